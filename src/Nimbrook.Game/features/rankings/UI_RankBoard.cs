namespace Nimbrook;

/// <summary>A board: the best three on their podium, the others below each other, and the player's own line always in sight.</summary>
public sealed class UI_RankBoard : Component
{
    const int OnPodium = 3;
    const int Line = 104, Headline = 66;                // heights

    public List<UI_RankItemCard> winners = [];          // by their places
    public List<Component_Vexa_DrawnObjectIcon> companions = [];        // the brooklings on their steps
    public WrapList list = null!;
    public ScrollView view = null!;
    public UI_RankItemCard own = null!;
    public Node nobody = null!;
    public bool leadsToCamps;                           // a button on each line

    Func<RankData, string> points = static row => $"{row.Point}";
    Func<int, IReadOnlyList<GoodsData>?> gifts = static _ => null;

    /// <param name="rows">The best first.</param>
    /// <param name="points">What stands below a camp's name.</param>
    /// <param name="gifts">What a place brings.</param>
    /// <param name="headline">What stands above a place, where a group of them begins.</param>
    public void Show(IReadOnlyList<RankData> rows, Func<RankData, string> points, Func<int, IReadOnlyList<GoodsData>?>? gifts = null, Func<int, string?>? headline = null)
    {
        (this.points, this.gifts) = (points, gifts ?? (static _ => null));
        for (int place = 0; place < OnPodium; place++)
        {
            winners[place].Node.IsOn = companions[place].Node.IsOn = place < rows.Count;
            if (place >= rows.Count) continue;

            Fill(winners[place], rows[place]);
            winners[place]._playerAvatar.Node.IsOn = gifts == null;
            companions[place].Show(ProfilePicture.CompanionOf(rows[place].AvatarUrl));
        }
        var lines = new List<(string? Headline, int Row)>();
        for (int row = OnPodium; row < rows.Count; row++)
        {
            if (headline?.Invoke(row + 1) is { } text) lines.Add((text, row));
            lines.Add((null, row));
        }
        list.Fill = (node, _, entry) =>
        {
            var (text, row) = lines[entry];
            var (card, head) = (node.Child("Card")!, node.Child("Headline")!);
            (card.IsOn, head.IsOn) = (text == null, text != null);
            if (text == null) Fill(card.Get<UI_RankItemCard>()!, rows[row]);
            else head.Below<Label>(hidden: true)!.Text = text;
        };
        list.Count = lines.Count;
        list.Sizes = lines.ConvertAll(static line => line.Headline == null ? Line : Headline);
        view.ToStart();
        var mine = rows.FirstOrDefault(static row => row.IsSelf);
        (own.Node.IsOn, nobody.IsOn) = (mine != null, rows.Count == 0);
        if (mine != null) Fill(own, mine);
    }

    void Fill(UI_RankItemCard card, RankData row) => card.SetBaseInfo(row, points(row), gifts(row.Rank), leadsToCamps);
}
