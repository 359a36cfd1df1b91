using CorvaneGames.Nimbrook.Goals;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class GoalTests
{
    const string Flower = "Dreamflower_1", Bloom = "Dreamflower_2";

    /// <summary>A merge that wins the level still counts for its goals, as it comes from the same hand.</summary>
    [Fact]
    public void Each_goal_counts_what_it_asks_for() => Fresh.Start(static () =>
    {
        var (board, level) = Open(5);
        level.LevelCompletion_PrefabName = Bloom;
        var goals = new (Goal Goal, int Expected)[]
        {
            (new() { GoalType = GameActionTypeID.Match, TargetCategory = CategoryID.ANY }, 1),
            (new() { GoalType = GameActionTypeID.Match, PrefabName = Flower }, 1),
            (new() { GoalType = GameActionTypeID.Match, PrefabName = Bloom }, 0),
            (new() { GoalType = GameActionTypeID.Match, TargetCategory = CategoryID.Eggs }, 0),
            (new() { GoalType = GameActionTypeID.Match5Plus, TargetCategory = CategoryID.ANY }, 0),
            (new() { GoalType = GameActionTypeID.Create, PrefabName = Bloom }, 1),
            (new() { GoalType = GameActionTypeID.Have, PrefabName = Bloom }, 1),
            (new() { GoalType = GameActionTypeID.HealLandCell, TimesToComplete = 3 }, 1),
            (new() { GoalType = GameActionTypeID.HealDeadLandWithMatch }, 1),
            (new() { GoalType = GameActionTypeID.HaveHealedLand, TimesToComplete = 9 }, 5),
        };
        Add(level, [.. goals.Select(static row => row.Goal)]);
        board.Board.GetCell(0, 0)!.MakeDead(1);
        board.Board.GetCell(3, 0)!.MakeDead(1);
        foreach (int x in new[] { 0, 1, 4 }) board.Place(Flower, x, 0);
        board.Board.GetCell(3, 0)!.TryInstantHeal();
        foreach (var (goal, _) in goals) goal.Reset();

        board.Drag(new(4, 0), new(2, 0));
        Assert.True(DrawnObject.CurrentLevel!.IsStaying);
        // With the last dead cell every goal to heal land is done, however many it asked for.
        Assert.Equal(goals.Select(static row => row.Goal.GoalType == GameActionTypeID.HealLandCell ? 3 : row.Expected), goals.Select(static row => row.Goal.TimesDoneSoFar));
    });

    /// <summary>"Merge three of what comes before it" helps nobody.</summary>
    [Fact]
    public void Whatever_is_to_be_made_is_told_by_name() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path);
        var toMake = GoalManager.AllGoals.FindAll(static goal => goal.GoalType == GameActionTypeID.Create);
        Assert.StartsWith("Merge three Pebble Piles.", toMake.Find(static goal => goal.PrefabName == "LivingStone_3")!.HelpText);
        DrawnObject.CreateInFreeCell("Mushroom_3").Forget();
        game.Seconds(1);
        Assert.Equal("Merge three Redcap Pairs.\nFirst you need: Button Cap. Harvest more from: Redcap Pair", toMake.Find(static goal => goal.PrefabName == "Mushroom_4")!.HelpText);
        Assert.DoesNotContain(toMake, static goal => GoalText.MadeOf(goal.PrefabName, goal.GoalType) == null);
    });

    /// <summary>"Harvest more from: Redcap Pair" and "Show me" mean the same.</summary>
    [Fact]
    public void A_wish_leads_to_whom_it_names() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path);
        foreach (string giver in new[] { "Mushroom_3", "Mushroom_5", "Green_Tree_3", "Water_4", "RainbowFlower_5", "Shell_4" }) DrawnObject.CreateInFreeCell(giver).Forget();
        game.Seconds(1);
        var named = GoalManager.AllGoals.FindAll(static goal => goal is { GoalType: GameActionTypeID.Create, LevelID: Consts.LEVEL_HOME } && goal.HelpText.Contains("Harvest more from"));
        Assert.True(named.Count > 10);
        Assert.All(named, static goal => Assert.EndsWith($": {Ways.Find(goal.PrefabName, goal.TargetCategory, goal.GoalType)!.Definition!.Name}", goal.HelpText));
    });

    /// <summary>Berries lie under the mist, too, but nobody has to wait for that.</summary>
    [Fact]
    public void What_can_be_merged_now_comes_before_the_mist() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path);
        foreach (var tree in DrawnObject.DrawnObjectLists.Where(static all => all.Key.PrefabName.StartsWith("Green_Tree_", StringComparison.Ordinal)).SelectMany(static all => all.Value).ToList()) tree.DestroyDrawnObject(DeathReasonID.Sold);
        var berries = MatchObjectDefinition.Definitions["Fruit_Berries"]!;
        Assert.Equal("More lies under the mist.", GoalText.WayTo(berries));

        DrawnObject.CreateInFreeCell("Green_Tree_2").Forget();
        game.Seconds(1);
        Assert.Equal("Merge three Little Saplings. Harvest more from: Berry Bush", GoalText.WayTo(berries));
    });

    /// <summary>It counts however it comes into the camp, and what the player knows is none.</summary>
    [Fact]
    public void Whoever_has_done_all_looks_for_something_new() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path);
        var camp = DrawnObject.CurrentLevel!.Data!;
        foreach (var goal in camp.ChainGoals.Values.SelectMany(static chain => chain).Where(static goal => !goal.IsFind && !goal.LocalID.Contains('+')))
            (goal.TimesDoneSoFar, goal.Complete, goal.Receive) = (goal.TimesToComplete, true, true);
        camp.TryUpdateActiveGoalSetIfChainsExist();
        var find = Assert.Single(camp.ActiveStarGoals, static goal => goal.IsFind);
        Assert.False(MatchObjectDefinition.Definitions[find.PrefabName]!.IsKnown);

        DrawnObject.CreateInFreeCell(find.PrefabName).Forget();
        Assert.True(game.Until(() => find.Complete));
        find.Receive = true;
        camp.TryUpdateActiveGoalSetIfChainsExist();
        Assert.DoesNotContain(camp.ActiveStarGoals, goal => goal.PrefabName == find.PrefabName && goal.IsFind);
    });

    /// <summary>Its nest costs gems. Until the purse holds them, or such a nest lies there, other cards come first.</summary>
    [Fact]
    public void Something_new_can_wait_for_gems() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path);
        PlayedStart.SkipLessons(game);
        MatchObjectDefinition.Definitions["Dragon_Frost_0"]!.m_discoveryState = DiscoveryItemStateID.Discovered;
        var find = GoalManager.AllGoals.Find(static goal => goal is { IsFind: true, PrefabName: "Dragon_Frost_1_Root" })!;
        Currencies.Premium = 100;
        Assert.False(Wishes.HasGemsFor(find));
        Currencies.Premium = 400;
        Assert.True(Wishes.HasGemsFor(find));

        Currencies.Premium = 100;
        DrawnObject.CreateInFreeCell("Dragon_Frost_Nest").Forget();
        game.Seconds(1);
        Assert.True(Wishes.HasGemsFor(find));
    });

    /// <summary>Of the camp, of tasks and of Odda. Somewhere below it is a thing that no merge has to make, and that is told.</summary>
    [Fact]
    public void Each_wish_names_a_way() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path);
        var wished = new[] { ("Goals", "Object Target Prefab Name"), ("ChainGoals", "Object Target Prefab Name"), ("DailyQuests", "Requested Item ID"), ("DailyTaskData", "PrefabName") }
            .SelectMany(static sheet => new ExcelTextDatabase().InitByResources(sheet.Item1).Rows.Where(static row => !row.HasColumn("Level ID") || row.Cell("Level ID").String == Consts.LEVEL_HOME).Select(row => row.Cell(sheet.Item2).String))
            .Distinct().Select(MatchObjectDefinition.GetDefinition).OfType<MatchObjectDefinition>().ToList();
        Assert.True(wished.Count > 20);
        Assert.All(wished, static kind => Assert.Contains(Ways.Before(kind).Append(kind), static part => (Sources.Tell(part) ?? Sources.TellWhereItWaits(part)) != null));
    });

    /// <summary>"Show me" leads to what helps now. A thing with "-" sleeps.</summary>
    [Theory]
    [InlineData("Create LivingStone_3", "LivingStone_2 LivingStone_1 LivingStone_1 LivingStone_1", "LivingStone_1")]
    [InlineData("Create LivingStone_3", "LivingStone_3 LivingStone_2 Boulder_1", "Boulder_1")]
    [InlineData("Create LivingStone_3", "LivingStone_2 LivingStone_1-", "LivingStone_1")]
    [InlineData("Create LivingStone_3", "Shell_1- LivingStone_1-", "LivingStone_1")]       // there is seldom a stone in a shell
    [InlineData("Create LivingStone_3", "LivingStone_2", "LivingStone_2")]
    [InlineData("Match LifeFlowers", "Dreamflower_5 Dreamflower_4 Dreamflower_4 Dreamflower_4", "Dreamflower_4")]
    [InlineData("HealLandCell NONE", "Dreamflower_4- Life_Orb_1_Root", "Life_Orb_1_Root")]
    public void A_task_leads_to_what_helps(string task, string things, string found) => Fresh.Start(task, things, found, static (task, onLand, found) =>
    {
        string[] wanted = task.Split(' '), things = onLand.Split(' ');
        var (board, _) = Open(things.Length);
        MatchRecipe.Load(DrawnSheet.Of("""
            Match Input Item | Default Output
            LivingStone_1 | LivingStone_2
            LivingStone_2 | LivingStone_3
            Dreamflower_4 | Dreamflower_5
            """));
        LootTable.Load(DrawnSheet.Of("Loot Table Name | Default Item | Item 1 | Chance 1\nShell | Dreamflower_4 | LivingStone_1 | 0.1"));
        MatchObjectDefinition.Load(DrawnSheet.Of("""
            Prefab | W | H | Saves | Can Drag | Can Select | Key - Chain | Chain Order | Categories | Break: Breaks Into
            LivingStone_1 | 1 | 1 | x | x | x | Stones | 1 | |
            LivingStone_2 | 1 | 1 | x | x | x | Stones | 2 | |
            LivingStone_3 | 1 | 1 | x | x | x | Stones | 3 | |
            Boulder_1 | 1 | 1 | x | | x | | | | LivingStone_1
            Shell_1 | 1 | 1 | x | x | x | | | | Shell
            Dreamflower_4 | 1 | 1 | x | x | x | | | LifeFlowers |
            Dreamflower_5 | 1 | 1 | x | x | x | | | LifeFlowers |
            Life_Orb_1_Root | 1 | 1 | x | x | x | | | LifeOrbs |
            """));
        for (int x = 0; x < things.Length; x++)
        {
            board.Place(things[x].TrimEnd('-'), x, 0);
            if (things[x][^1] == '-') board.Board.GetCell(x, 0)!.MakeDead(1);
        }
        board.Frames(30);
        bool isCategory = Enum.TryParse(wanted[1], out CategoryID category);
        Assert.Equal(found, Ways.Find(isCategory ? "" : wanted[1], category, Enum.Parse<GameActionTypeID>(wanted[0])).Alive()?.GetPrefabName);
    });

    [Fact]
    public void What_is_complete_stays_complete_and_nothing_counts_while_loading() => Fresh.Start(static () =>
    {
        var (board, level) = Open(5);
        var have = new Goal { GoalType = GameActionTypeID.Have, PrefabName = Flower, TimesToComplete = 2 };
        var points = new Goal { GoalType = GameActionTypeID.Score, TimesToComplete = 50 };
        Add(level, have, points);

        GoalManager.Instance.DisableGoalProgression();
        board.Place(Flower, 0, 0);
        DrawnObject.CurrentLevel!.UpdatePointsCount(20);
        Assert.Equal((0, 0), (have.TimesDoneSoFar, points.TimesDoneSoFar));

        GoalManager.Instance.EnableGoalProgression();
        GoalManager.Instance.HomeLoaded_RefreshHaveObjectGoals();
        Assert.Equal((1, 20), (have.TimesDoneSoFar, points.TimesDoneSoFar));

        board.At(0, 0).DestroyDrawnObject(DeathReasonID.Sold);
        GoalManager.Instance.HomeLoaded_RefreshHaveObjectGoals();
        Assert.Equal(0, have.TimesDoneSoFar);

        board.Place(Flower, 1, 0);
        board.Place(Flower, 3, 0);
        board.At(1, 0).DestroyDrawnObject(DeathReasonID.Sold);
        GoalManager.Instance.HomeLoaded_RefreshHaveObjectGoals();
        Assert.True(have is { Complete: true, TimesDoneSoFar: 2 });
    });

    [Theory]
    // what happens to the second one of two that are needed, whether the level is won
    [InlineData("appears", true)]
    [InlineData("sleeps", false)]
    [InlineData("wakes", true)]
    [InlineData("was there", true)]
    public void A_level_is_won_by_what_lives_on_it(string how, bool isWon) => Fresh.Start(how, isWon, static (how, isWon) =>
    {
        var (board, level) = Open(4);
        (level.LevelCompletion_PrefabName, level.LevelCompletion_PrefabAmount) = (Bloom, 2);
        board.Place(Bloom, 0, 0);
        if (how is "sleeps" or "wakes") board.Board.GetCell(3, 0)!.MakeDead(1);
        if (how == "was there") GoalManager.Instance.DisableGoalProgression();
        board.Place(Bloom, 3, 0);
        if (how == "wakes") board.Board.GetCell(3, 0)!.TryInstantHeal();
        if (how == "was there") GoalManager.Instance.EnableGoalProgression();
        board.Frames(2);
        Assert.Equal(isWon, DrawnObject.CurrentLevel!.m_state == LevelStateID.Complete);
    });

    /// <summary>What an earlier visit left in memory does not help the next one.</summary>
    [Fact]
    public void Goals_go_on_from_their_save_and_begin_anew_without_one() => Fresh.Start(static () =>
    {
        var (_, level) = Open(1);
        Goal half = new() { TimesToComplete = 4 }, done = new(), untouched = new();
        Add(level, half, done, untouched);
        half.SetSatisfactionCount(2);
        done.SatisfyOnce();
        var saved = GoalManager.Instance.GetSaveDataObjects(level);

        GoalManager.Instance.InitLevelGoals(level, null);
        Assert.Equal((0, false), (half.TimesDoneSoFar, done.Complete));

        GoalManager.Instance.InitLevelGoals(level, [.. saved, new() { m_localID = "gone" }]);
        Assert.Equal((2, true, 0), (half.TimesDoneSoFar, done.Complete, untouched.TimesDoneSoFar));
    });

    [Fact]
    public void A_camp_shows_one_goal_of_each_chain_until_its_star_is_taken() => Fresh.Start(static () =>
    {
        var (_, camp) = Open(1);
        camp.IsAHomeArea = true;
        Add(camp, new() { ChainID = GoalChainID.A }, new() { ChainID = GoalChainID.A }, new() { ChainID = GoalChainID.B });
        camp.TryUpdateActiveGoalSetIfChainsExist();
        Assert.Equal("0 2", Shown());

        camp.AllGoalsIDMap["0"].SatisfyOnce();
        camp.TryUpdateActiveGoalSetIfChainsExist();
        Assert.Equal("0 2", Shown());

        camp.AllGoalsIDMap["0"].DropReward();
        camp.AllGoalsIDMap["2"].SatisfyOnce();
        camp.AllGoalsIDMap["2"].DropReward();
        camp.TryUpdateActiveGoalSetIfChainsExist();
        Assert.Equal("1", Shown());

        string Shown() => string.Join(' ', camp.ActiveStarGoals.Select(static goal => goal.LocalID));
    });

    /// <summary>A rock gives stones, seven a week. What stood there yesterday stays, but not for ever. What the book lacks (?) may take longer, and gives way when a fortnight has brought nothing for it.</summary>
    [Theory]
    [InlineData("LivingStone_3 LivingStone_2", "Boulder_1", "", "LivingStone_2")]
    [InlineData("LivingStone_3 LivingStone_2", "Boulder_1 LivingStone_2 LivingStone_2 LivingStone_1", "", "LivingStone_3")]
    [InlineData("LivingStone_3 LivingStone_2", "Boulder_1 LivingStone_2 LivingStone_2 LivingStone_1", "1:-1", "LivingStone_2")]
    [InlineData("LivingStone_3 LivingStone_2", "Boulder_1 LivingStone_2 LivingStone_2 LivingStone_1", "0:-3", "LivingStone_2")]
    [InlineData("LivingStone_3 LivingStone_2!", "Boulder_1 LivingStone_2 LivingStone_2 LivingStone_1", "0:-1", "LivingStone_2")]      // it is done, and its star waits
    [InlineData("LivingStone_3 Treasure_Gem_2", "Treasure_Gem_1 Treasure_Gem_1 Treasure_Gem_1 LivingStone_2 LivingStone_2 LivingStone_1", "", "Treasure_Gem_2")]     // nobody gives a stone
    [InlineData("Treasure_Gem_2? LivingStone_3? LivingStone_2?", "Boulder_1", "", "LivingStone_2")]
    [InlineData("Treasure_Gem_2? LivingStone_3? LivingStone_2?", "Boulder_1", "1:-13:9", "LivingStone_3")]
    [InlineData("Treasure_Gem_2? LivingStone_3? LivingStone_2?", "Boulder_1", "1:-14:9", "LivingStone_2")]
    public void The_camp_wishes_for_what_has_a_way(string wishes, string things, string shown, string chosen) => Fresh.Start(wishes, things, shown, chosen, static (wishes, things, shown, chosen) =>
    {
        string[] there = things.Split(' ');
        var (board, _) = Open(there.Length);
        LootTable.Load(DrawnSheet.Of("Loot Table Name | Default Item\nStones | LivingStone_1"));
        MatchObjectDefinition.Load(DrawnSheet.Of("""
            Prefab | W | H | Saves | Can Drag | Can Select | Key - Chain | Chain Order | A Week | Harvest Loot
            LivingStone_1 | 1 | 1 | x | x | x | Stones | 1 | 7 |
            LivingStone_2 | 1 | 1 | x | x | x | Stones | 2 | |
            LivingStone_3 | 1 | 1 | x | x | x | Stones | 3 | |
            Treasure_Gem_1 | 1 | 1 | x | x | x | Gems | 1 | 7 |
            Treasure_Gem_2 | 1 | 1 | x | x | x | Gems | 2 | |
            Boulder_1 | 1 | 1 | x | x | x | | | | Stones
            """));
        for (int x = 0; x < there.Length; x++) board.Place(there[x], x, 0);
        board.Frames(30);
        if (shown.Split(':') is [var id, var days, .. var missing]) LocalSaveManager.SetString(Consts.CKey_Wishes, string.Join(':', [id, $"{DateOnly.FromDateTime(TimeC.Cn.Now).DayNumber + int.Parse(days)}", .. missing]));
        List<Goal> chain =
        [
            .. wishes.Split(' ').Select(static (thing, place) => new Goal
            {
                LocalID = $"{place}", GoalType = thing.EndsWith('?') ? GameActionTypeID.Have : GameActionTypeID.Create, IsFind = thing.EndsWith('?'), PrefabName = thing.TrimEnd('!', '?'), Complete = thing.EndsWith('!'),
            }),
        ];
        Assert.Equal(chosen, Wishes.Choose([chain]).Single().PrefabName);

        // A task that something found has set off shows when it has a way: with nothing but a rock, three stones are three evenings away.
        var task = new ChainGoal(DrawnSheet.Of($"Goal ID | Objective Type | Object Target Prefab Name\nfound | Create | {chosen}")[0]);
        Assert.Equal(there.Length > 1, Wishes.IsWithinReach(task));
    });

    static (PlayedBoard, LevelData) Open(int width)
    {
        App.Settings = new MemoryStore();
        var board = MergeBoard.Of(width, 1);
        var level = LevelDataManager.LevelData["Level_Test"] = DrawnObject.CurrentLevel!.Data!;
        GoalManager.Instance.InitLevelGoals(level, null);
        return (board, level);
    }

    static void Add(LevelData level, params Goal[] goals)
    {
        for (int i = 0; i < goals.Length; i++)
        {
            (goals[i].LevelID, goals[i].LocalID) = (level.LevelID, $"{i}");
            Assert.True(level.TryAddGoal(goals[i]));
        }
    }
}
