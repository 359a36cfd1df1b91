namespace Nimbrook;

/// <summary>The chest for films, beside those that were won.</summary>
public sealed class UI_ChestRoom_Free : Component
{
    public Label itemName = null!, ADCDLabel = null!;
    public Node ADBtn = null!, ADCD = null!, NOAD = null!, NoChestBg = null!;
    public Node[] ADProgressBlues = [];                     // one for each film
    public Component_Vexa_DrawnObjectIcon Icon = null!;

    int shownSecond = -1;

    protected override void OnShown() => shownSecond = -1;

    protected override void OnFrame()
    {
        int second = TimeC.Cn.Now.Second;
        if (second == shownSecond) return;

        shownSecond = second;
        bool isOver = VideoChest.ChestsLeft == 0, rests = !isOver && VideoChest.Rests, canWatch = AdManager.CanShowAD();
        (NoChestBg.IsOn, ADCD.IsOn) = (isOver, rests);
        (ADBtn.IsOn, NOAD.IsOn) = (!isOver && !rests && canWatch, !isOver && !rests && !canWatch);
        if (rests) ADCDLabel.Text = UIGlobal.GetFormatTime(VideoChest.RestsFor);
        for (int i = 0; i < ADProgressBlues.Length; i++) ADProgressBlues[i].IsOn = isOver || i < VideoChest.FilmsSeen;
        itemName.Text = MatchObjectDefinition.GetDefinition(VideoChest.ChestName)?.Name ?? "";
        Icon.Show(VideoChest.ChestName);
    }

    public void PlayAD() => VideoChest.PlayAD(() => shownSecond = -1);

    public void Event_Item_Pressed()
    {
        if (MatchObjectDefinition.GetDefinition(VideoChest.ChestName) is { } kind) UIGlobal.ShowDrawnObjectInfoWindow(kind, hideFirstUI: false);
    }
}
