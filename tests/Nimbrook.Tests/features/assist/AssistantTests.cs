using Brevin;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class AssistantTests
{
    const string Small = "Dreamflower_1", Middle = "Dreamflower_2";

    /// <summary>So many flowers, in groups of so many; merges, and how much of each is left. Nothing merges on by itself.</summary>
    [Theory]
    [InlineData(8, 3, 2, 2, 2)]
    [InlineData(9, 3, 3, 0, 3)]
    [InlineData(11, 5, 2, 1, 4)]
    [InlineData(4, 5, 0, 4, 0)]
    public void All_full_groups_merge_and_are_paid_once(int flowers, int size, int merges, int left, int made) => Fresh.Start(flowers, size, merges, left, made, static (flowers, size, merges, left, made) =>
    {
        var board = MergeBoard.Of(6, 4);
        new Node("Globals").Add<Globals>();
        MatchObjectDefinition.Definitions[Small]!.chainType = DiscoveryChainType.Resource;
        for (int i = 0; i < flowers; i++) board.Place(Small, i % 6, i / 6 * 2);
        List<DiscoveryChainType> types = [DiscoveryChainType.Resource];
        Assert.Equal(merges == 0 ? [] : [new(Small, merges, merges * size, Middle, made, left)], MergeItemManager.Plans(types, size));

        int paid = 0;
        MergeItemManager.DrawnObjectAuto321(types, size, () => paid++).Forget();
        board.Frames(500);
        Assert.Equal((Math.Min(1, merges), left, made, false, false), (paid, MergeBoard.Count(Small), MergeBoard.Count(Middle), DrawnObject.autoMatching, Monster.PausedByGuide));
        BoardChecker.Check(board.Board);
    });

    [Fact]
    public void Wick_leads_to_the_helper() => LessonStartTests.NewsLeadsTo(TutorStep.Tip_Broom, Consts.UIPanel_MergeAssist_OpenTips);

    /// <summary>Each save has either the old land and all gems, or neither.</summary>
    [Fact]
    public void What_is_merged_is_paid_for_wherever_the_program_stops() => Fresh.Start(static () =>
    {
        const int gems = 100;
        using var folder = new TemporaryFolder();
        var saves = new HashSet<string>();
        var store = new StoppableStore(folder.Path) { Telling = () => { saves.Add($"{Currencies.Premium} gems, {MergeBoard.Count("Magic_Coin_1_Root")} coins"); return ""; } };
        using var game = MergeChallengeTests.Start(store, folder.Path);
        Currencies.SetCurrencyAmount(CurrencyID.Premium, gems, true);
        LocalDB.UpdateHomeFreeMergeTimes(-1);
        for (int i = 0; i < 3; i++) DrawnObject.CreateInFreeCell("Magic_Coin_1_Root").Forget();
        game.Seconds(3);
        saves.Clear();

        UIManager.Instance.OpenUIPanel(Consts.UIPanel_MergeAssist);
        foreach (string button in new[] { "Three", "Start", "Pay" })
        {
            game.Seconds(1);
            game.Tap(button);
        }
        game.Seconds(8);
        Assert.Equal([$"{gems} gems, 3 coins", $"{gems - UIPanelMergeAssistant.GetCost(isFiveIntoTwo: false, 1)} gems, 0 coins"], saves);
        Assert.Empty(game.Errors);
    });

    /// <summary>A task that has no card of its own is paid at once, and so long nothing can be.</summary>
    [Fact]
    public void What_is_due_while_it_merges_is_given_afterwards() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path);
        LocalSaveManager.SetString(Consts.CKey_ChainGoal_CacheReward, "homes_1,");
        ChainGoalManager.Instance.Load();
        int stones = MergeBoard.Count("Stone_2_Root");
        DrawnObject.autoMatching = true;
        ChainGoalManager.Instance.TryClaimReward();
        game.Seconds(2);
        Assert.Equal(stones, MergeBoard.Count("Stone_2_Root"));

        DrawnObject.autoMatching = false;
        Assert.True(game.Until(() => MergeBoard.Count("Stone_2_Root") == stones + 1));
    });

    [Fact]
    public void Tidying_puts_like_beside_like_and_loses_nothing() => Fresh.Start(static () =>
    {
        var board = MergeBoard.Of(6, 5);
        new Node("Globals").Add<Globals>();
        foreach (var (name, chain) in new[] { (Small, "Flowers"), (Middle, "Flowers"), ("Dragon_Rock_0", "Eggs") })
            (MatchObjectDefinition.Definitions[name]!.m_locKey_Chain, MatchObjectDefinition.Definitions[name]!.HasChain) = (chain, true);
        (int X, int Y)[] corners = [(0, 0), (5, 0), (0, 4), (5, 4)];
        foreach (var (x, y) in corners)
        {
            board.Place(Small, x, y);
            board.Place("Dragon_Rock_0", x == 0 ? 1 : 4, y);
        }
        Assert.Equal(4, Globals.CountStrays());             // in each corner a flower; two eggs are near enough to each other

        int paid = 0;
        Globals.DrawnObjectAutoSort(() => paid++).Forget();
        Assert.Equal((1, 8), (paid, DrawnObject.GetSaveDataForAllDrawnObjects().Count));

        board.Frames(600);
        foreach (string name in new[] { Small, "Dragon_Rock_0" })
        {
            var flowers = DrawnObject.GetDefObject(name)!;
            Assert.All(
                flowers,
                one => Assert.Contains(flowers, other => other != one
                    && Math.Abs(one.m_metaCell!.Anchor.m_xIndex - other.m_metaCell!.Anchor.m_xIndex) + Math.Abs(one.m_metaCell.Anchor.m_yIndex - other.m_metaCell.Anchor.m_yIndex) <= 2));
        }
        Assert.False(DrawnObject.autoSorting || Monster.PausedByGuide);
        Assert.Equal(0, Globals.CountStrays());
        BoardChecker.Check(board.Board);
    });

    [Theory]
    [InlineData(false, 200, 30)]
    [InlineData(true, 0, 50)]
    [InlineData(true, 9, 50)]
    [InlineData(true, 10, 100)]
    [InlineData(true, 120, 600)]
    public void Five_into_two_costs_more_the_more_it_merges(bool isFiveIntoTwo, int merges, int gems) => Assert.Equal(gems, UIPanelMergeAssistant.GetCost(isFiveIntoTwo, merges));
}
