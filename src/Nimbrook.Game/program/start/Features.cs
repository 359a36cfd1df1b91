namespace Nimbrook;

/// <summary>
/// Every part of the game that adds to the shared lists, a line each. Tables and records are read, panels made and places left in this
/// order: whoever needs another stands below it. A method that has no line here is refused by the build.
/// </summary>
public static partial class Features
{
    public static readonly Feature[] All =
    [
        Tuning(),
        Services(),
        Settings(),
        Saving(),
        Start(),
        Player(),

        Wallet(),
        Rewarding(),
        Merging(),
        Copies(),
        Things(),
        Creatures(),
        Book(),
        Enemies(),
        Fog(),
        Assist(),
        Chests(),
        Bag(),
        Effects(),
        Dragging(),
        Hud(),
        Dialogs(),
        Teaching(),
        Tips(),
        Tasks(),
        Levels(),
        Discovery(),

        Payments(),
        AlarmClocks(),
        Backups(),
        Bundles(),
        Adverts(),
        FreeGifts(),
        Returning(),
        Shops(),
        EggBank(),
        Today(),
        GemShop(),
        EndlessGifts(),
        LandOffers(),
        Picking(),
        MonthlyPasses(),
        DailyTasks(),
        DailyTrade(),
        Rankings(),                 // newcomers meet one contest an evening: these end soon, and the week can wait
        FirstWeek(),
        Gifts(),
        Packs(),
        Chains(),
        Lands(),
        TimedTasks(),
        Sales(),
        Offers(),
        PersonalOffers(),
        Ladder(),
        Moments(),
        Periods(),
        Season(),
        WeeklyPass(),
        Events(),
        CampEvent(),
        DriftlandShops(),
        Forest(),
        InLevelEvents(),
        Parties(),
        Anniversary(),
        Nursery(),
        Profile(),
        LandRankings(),
        Friends(),
        Leaf(),
        Mail(),
        Boat(),
        Island(),
        Craftsmen(),
        Castles(),
        MistOfShore(),
        CodexOfShore(),
        IslandPass(),
        IslandShops(),
        Mini(),
        Counting(),

        Developers(),
    ];

    /// <summary>Where the player reads more about a kind of thing: first its own book, last the collection of everything.</summary>
    public static IEnumerable<Action> PagesOf(MatchObjectDefinition kind) => All.Select(feature => feature.PageOf?.Invoke(kind)).OfType<Action>();

    /// <summary>Runs one thing of each feature, in their order. One that fails keeps none of the others from it.</summary>
    public static void Run(Func<Feature, Action?> what)
    {
        foreach (var feature in All)
            try { what(feature)?.Invoke(); }
            catch (Exception error) { Log.Error(error); }
    }

    /// <summary>The same for what has happened to something.</summary>
    public static void Run<T>(Func<Feature, Action<T>?> what, T to)
    {
        foreach (var feature in All)
            try { what(feature)?.Invoke(to); }
            catch (Exception error) { Log.Error(error); }
    }
}
