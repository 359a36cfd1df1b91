namespace Nimbrook;

/// <summary>What a castle gives with so many stars. Dim while it has fewer.</summary>
public sealed class CastleRewardsInfo : Component
{
    const float Dim = 0.55f;

    // filled by the template
    public Node obj_starMasks = null!;                  // says that it has fewer
    public Label lab_title_normal = null!;
    public Grid grid_rewards = null!;
    public UICommonIconItem rewardItem = null!;

    public void InitWithData(MatchObjectDefinition castle, PiecesMakingDefinition row, int stars)
    {
        obj_starMasks.IsOn = stars < row.Index;
        lab_title_normal.Text = InWords(row);
        for (int i = grid_rewards.Node.Children.Count - 1; i >= 0; i--) grid_rewards.Node.Children[i].DestroyNow();
        Fill(grid_rewards, rewardItem, castle, row);
        grid_rewards.Node.Get<Widget>()!.Alpha = obj_starMasks.IsOn ? Dim : 1;
    }

    public static string InWords(PiecesMakingDefinition row) =>
        LanguageManager.GetText("UI/DemonIsland/Building_UpRewardTip").With(row.PieceEggCount1 + row.PieceEggCount2, row.PieceAmount);

    /// <summary>Eggs with their number first, then each piece that may come.</summary>
    public static void Fill(Grid grid, UICommonIconItem item, MatchObjectDefinition castle, PiecesMakingDefinition? row)
    {
        if (row == null) return;

        Add(row.PieceEggCount1 > 0 ? row.GetEgg1PrefabName(castle) : null, row.PieceEggCount1);
        Add(row.PieceEggCount2 > 0 ? row.GetEgg2PrefabName(castle) : null, row.PieceEggCount2);
        foreach (var piece in row.PieceWeights.Elements) Add(piece.Element, 0);
        grid.Arrange();

        void Add(string? thing, int count)
        {
            if (thing == null) return;

            var icon = item.Node.Copy(grid.Node).Get<UICommonIconItem>()!;
            icon.Node.IsOn = true;
            icon.InitIconAsync(thing, count);
        }
    }
}
