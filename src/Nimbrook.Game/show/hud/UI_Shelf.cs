namespace Nimbrook;

/// <summary>A card for everything that lies on a shelf of the camp today.</summary>
public sealed class UI_Shelf : Component
{
    const float SecondsBetweenLooks = 1;
    const int MostBesidePoster = 4, PerLineBesidePoster = 2;
    const float SizeOfTheOnlyOne = 1.6f;                // card beside the poster

    public Shelf shelf;                                 // from the template
    public Grid cards = null!;
    public UI_ShelfCard card = null!;                   // the first one; the others are copies
    public UI_ShelfCard? poster;                        // large, for what comes first, while there is room

    readonly List<UI_ShelfCard> all = [];
    float untilLook;
    int perLine;
    Vector3 above;                                      // where the cards hang from while there is no poster
    float aside;                                        // of the poster beside cards
    HashSet<HudButton> shown = [];

    public int Count => shown.Count;

    public void Fill()
    {
        var lying = UIPanel_MainPanel.On(shelf).ToList();
        shown = [.. lying];
        if (poster.Alive() is { } large)
        {
            if (perLine == 0) (perLine, above, aside) = (cards.PerLine, cards.Node.Position, large.Node.Position.X);
            bool hasPoster = Count is > 0 and <= MostBesidePoster + 1;
            large.Show(hasPoster ? lying[0] : null);
            if (hasPoster) lying.RemoveAt(0);
            large.Node.Position = large.Node.Position with { X = lying.Count > 0 ? aside : above.X };
            large.flags.Alive()?.IsOn = lying.Count == 0;
            cards.Node.Scale = new(hasPoster && lying.Count == 1 ? SizeOfTheOnlyOne : 1);
            (cards.PerLine, cards.From) = hasPoster ? (PerLineBesidePoster, Pivot.Center) : (perLine, Pivot.Top);
            cards.Node.Position = hasPoster ? large.Node.Position with { X = above.X + cards.Cell.X } : above;
        }
        if (all.Count == 0) all.Add(card);
        while (all.Count < lying.Count) all.Add(card.Node.Copy(cards.Node).Get<UI_ShelfCard>()!);
        for (int i = 0; i < all.Count; i++) all[i].Show(lying.ElementAtOrDefault(i));
        cards.Arrange();
    }

    protected override void OnShown() => Fill();

    protected override void OnFrame()
    {
        if ((untilLook -= Time.Delta) > 0) return;

        untilLook = SecondsBetweenLooks;
        if (!shown.SetEquals(UIPanel_MainPanel.On(shelf))) Fill();
        foreach (var one in all) one.Refresh();
        poster.Alive()?.Refresh();
    }
}

/// <summary>A panel that is such a shelf, and nothing else. It is as high as its rows.</summary>
public sealed class UIPanel_Shelf : PopupUIBase
{
    const int RowsOfTemplate = 2;

    public Image window = null!;                        // filled by the template
    public UI_Shelf things = null!;

    float less;                                         // than in the template

    public override bool IsShelf => true;

    public override void InitPanel() => InitAsPopup();

    public override void OnShowBegin()
    {
        things.Fill();
        int rows = Math.Max(1, (things.Count + things.cards.PerLine - 1) / things.cards.PerLine);
        float before = less;
        less = (RowsOfTemplate - rows) * things.cards.Cell.Y;
        window.Size = window.Size with { Y = window.Size.Y + before - less };
        foreach (var part in window.Node.Parent!.Children)
            if (part != window.Node) part.Position += new Vector3(0, (before - less) / 2, 0);
    }
}
