namespace Nimbrook;

/// <summary>A board: the best three on their podium, the others below each other, and the player's own line always in sight.</summary>
public sealed class UI_RankBoard : Component
{
    const int OnPodium = 3;

    public List<UI_RankItemCard> winners = [];          // by their places
    public List<Component_Vexa_DrawnObjectIcon> companions = [];        // the brooklings on their steps
    public WrapList list = null!;
    public ScrollView view = null!;
    public UI_RankItemCard own = null!;
    public Node nobody = null!;
    public bool leadsToCamps;                           // a button on each line

    IReadOnlyList<RankData> rows = [];
    Func<RankData, string> points = static row => $"{row.Point}";
    Func<int, IReadOnlyList<GoodsData>?> gifts = static _ => null;

    /// <param name="rows">The best first.</param>
    /// <param name="points">What stands below a camp's name.</param>
    /// <param name="gifts">What a place brings.</param>
    public void Show(IReadOnlyList<RankData> rows, Func<RankData, string> points, Func<int, IReadOnlyList<GoodsData>?>? gifts = null)
    {
        (this.rows, this.points, this.gifts) = (rows, points, gifts ?? (static _ => null));
        for (int place = 0; place < OnPodium; place++)
        {
            winners[place].Node.IsOn = companions[place].Node.IsOn = place < rows.Count;
            if (place >= rows.Count) continue;

            Fill(winners[place], rows[place]);
            winners[place]._playerAvatar.Node.IsOn = gifts == null;
            companions[place].Show(ProfilePicture.CompanionOf(rows[place].AvatarUrl));
        }
        list.Fill = (node, _, entry) => Fill(node.Get<UI_RankItemCard>()!, this.rows[entry + OnPodium]);
        list.Count = Math.Max(0, rows.Count - OnPodium);
        list.Refresh();
        view.ToStart();
        var mine = rows.FirstOrDefault(static row => row.IsSelf);
        (own.Node.IsOn, nobody.IsOn) = (mine != null, rows.Count == 0);
        if (mine != null) Fill(own, mine);
    }

    void Fill(UI_RankItemCard card, RankData row) => card.SetBaseInfo(row, points(row), gifts(row.Rank), leadsToCamps);
}
