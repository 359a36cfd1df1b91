namespace Nimbrook;

/// <summary>The chest for films, beside those that were won.</summary>
public sealed class UI_ChestRoom_Free : UI_FilmOffer
{
    public Label itemName = null!;
    public Node[] ADProgressBlues = [];                     // one for each film
    public Component_Vexa_DrawnObjectIcon Icon = null!;

    bool isCounted;                                         // that the player sees the film, since the room was opened

    protected override bool IsOver => VideoChest.ChestsLeft == 0;
    protected override bool Rests => VideoChest.Rests;
    protected override string RestsFor => UIGlobal.GetFormatTime(VideoChest.RestsFor);

    protected override void OnShown()
    {
        base.OnShown();
        isCounted = false;
    }

    protected override void Refresh()
    {
        base.Refresh();
        if (ADButton.IsOn && !isCounted) QmAnalyticsHelper.FirebaseTrackEvent("freechest_video_show");
        isCounted |= ADButton.IsOn;
        for (int i = 0; i < ADProgressBlues.Length; i++) ADProgressBlues[i].IsOn = IsOver || i < VideoChest.FilmsSeen;
        itemName.Text = MatchObjectDefinition.GetDefinition(VideoChest.ChestName)?.Name ?? "";
        Icon.Show(VideoChest.ChestName);
    }

    public void PlayAD() => VideoChest.PlayAD(() => { if (!IsDestroyed) Refresh(); });

    public void Event_Item_Pressed()
    {
        if (MatchObjectDefinition.GetDefinition(VideoChest.ChestName) is { } kind) UIGlobal.ShowDrawnObjectInfoWindow(kind, hideFirstUI: false);
    }
}
