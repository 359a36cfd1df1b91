using System.Text.Json;
using Nimbrook.Engine;

namespace Nimbrook.Bench;

/// <summary>What an evening has left: the figures of the camp, what was new, what is wished for, and how many of each thing there are.</summary>
sealed record Day(
    int Number, int Glow, int Stars, int IsletStars, int Islets,
    int Land, int Free,
    int Coins, int Stone, int Gems, int Energy,
    int Merges, int FirstMerge, int Idle,
    string[] New, string[] Wishes, Dictionary<string, int> Things, string[] Notes, Dictionary<string, int>? Seconds = null)
{
    /// <summary>All that can be new: things found, islets won, land out of the mist.</summary>
    public static HashSet<string> Known() =>
    [
        .. MatchObjectDefinition.Definitions.Values.Where(static kind => (kind.IsKnown || kind.IsKnownOnIsland) && !kind.Prediscovered).Select(static kind => kind.Name),
        .. LevelDataManager.LevelData.Values.Where(static level => level.EverCompleted).Select(static level => $"won {level.LevelID}"),
        .. LevelDataManager.LevelData.Values.Where(static level => level.IsUnLock()).Select(static level => $"open {level.LevelID}"),
    ];

    /// <summary>What his book still only hints at.</summary>
    public static IEnumerable<string> Unmet() =>
        from kind in MatchObjectDefinition.Definitions.Values
        where kind is { HasChain: true, IsKnown: false, IsKnownOnIsland: false }
        where Menu_ItemsDiscovered.ShouldDisplayInDiscovery(kind) || Menu_ItemsDiscovered.ShouldDisplayInIslandDiscovery(kind)
        orderby kind.ChainPosition
        group kind.PrefabName by kind.EnglishChainName into chain
        orderby chain.Key
        select $"{chain.Key}: {string.Join(", ", chain)}";

    /// <summary>The player stands in his camp.</summary>
    public static Day Of(int number, HashSet<string> before, CalmPlayer player, IEnumerable<string> errors) => new(
        number, DrawnObject.TotalDragonPower, LevelDataManager.TotalHomeStarsEarned, LevelDataManager.TotalLevelStarsEarned, LevelDataManager.GetNumLevelsWon(),
        Board.Instance.AllCells.Count(static cell => !cell.Fogged), Board.Instance.EmptyLivingCells.Count,
        Has(CurrencyID.Emblems), Has(CurrencyID.Stone), Has(CurrencyID.Premium), Has(CurrencyID.Energy),
        player.Merges, (int)player.FirstMerge, (int)player.Idle, [.. Known().Except(before).Order()], [.. Wished()], Owned(), [.. player.Notes, .. errors], player.Seconds);

    static int Has(CurrencyID currency) => Currencies.GetCurrencyAmount(currency);

    /// <summary>What the cards beside the land ask for.</summary>
    static IEnumerable<string> Wished() =>
    [
        .. NewTutorTaskSystem.Instance.ActiveTasks.Where(static task => !task.Complete).Select(static task => Tell(task.LocalID, task.Text, task.TimesDoneSoFar, task.TimesToComplete)),
        .. GoalManager.StarGoals.Where(static goal => !goal.Complete).Select(static goal => Tell(goal.LocalID, goal.Text, goal.TimesDoneSoFar, goal.TimesToComplete)),
        .. ChainGoalManager.Instance.Shown.Select(static task => $"{task.GoalId}|{task.GoalId}"),
    ];

    static string Tell(string id, string text, int done, int times) => $"{id}|{text} ({done}/{times})";

    public static Dictionary<string, int> Owned() => DrawnObject.DrawnObjectLists
        .Where(static kind => kind.Key.HasChain)
        .Select(static kind => (kind.Key.PrefabName, Count: kind.Value.Count(static one => one is { Dead: false, InFog: false })))
        .Where(static kind => kind.Count > 0)
        .ToDictionary();

    public string Line =>
        $"day {Number,3}: Glow {Glow,4}, stars {Stars,2} + {IsletStars,2}, {Islets,2} islets, land {Land}, {Free} free, "
        + $"{Coins} coins, {Stone} stone, {Gems} gems, {Energy} energy, "
        + $"{Merges} merges, first after {FirstMerge} s, idle {Idle} s, {New.Length} new, {Wishes.Length} wishes";

    public void AddTo(string file) => File.AppendAllText(file, JsonSerializer.Serialize(this) + "\n");
    public static List<Day> Read(string file) => File.Exists(file) ? [.. File.ReadLines(file).Select(static line => JsonSerializer.Deserialize<Day>(line)!)] : [];
}
