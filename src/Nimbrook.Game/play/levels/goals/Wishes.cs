using System.Globalization;
using CorvaneGames.Nimbrook.Goals;

namespace Nimbrook;

/// <summary>Camp and Far Shore wish for what they can have in an evening or two. What has no way yet waits for its turn. Once the goals of the first months are done, one of the camp's wishes is always for its book.</summary>
static class Wishes
{
    const float LongestWay = 2;                         // evenings
    const int DaysToStay = 3;                           // then another takes its place, until nothing is missing for it
    const int DaysOfFind = 14;                          // something new gives way when hardly anything has come for it; gems for a nest take nine evenings
    const double LeastOfFind = 0.2;                     // of what was missing
    const int DaysToRest = 28;                          // since it came, or came nearer; then it may have another turn, after all that had none
    const int LandAnEvening = 12, GlowAnEvening = 8, EveningsAWeek = 7;
    const int Rounds = 20;                              // of those that come again when the others are done, so that there is always one

    static int Today => DateOnly.FromDateTime(TimeC.Cn.Now).DayNumber;

    /// <summary>One for each chain, of those whose stars were not taken yet.</summary>
    public static List<Goal> Choose(IEnumerable<List<Goal>> chains)
    {
        var since = Shown();
        foreach (var goal in chains.SelectMany(static chain => chain))
            if (goal.IsOver) since.Remove(KeyOf(goal));
        var chosen = chains.Select(chain => Choose(chain.FindAll(static goal => !goal.IsOver), since)).OfType<Goal>().ToList();
        if (Game.InDemonIsland && chosen.Exists(HasWay)) chosen.RemoveAll(static goal => !HasWay(goal));
        if (!Game.Visiting)
        {
            foreach (var goal in chosen) since.TryAdd(KeyOf(goal), (Today, 0));
            var days = since.Select(static one => string.Create(CultureInfo.InvariantCulture, $"{one.Key}:{one.Value.Day}:{one.Value.Missing}"));
            LocalSaveManager.SetWithPlace(Consts.CKey_Wishes, string.Join(',', days));
        }
        return chosen;
    }

    /// <summary>One that is done, the one that stood there yesterday, the first that has a way, or at last the nearest. What comes again comes after all that is new.</summary>
    static Goal? Choose(List<Goal> open, Dictionary<string, (int Day, int Missing)> since)
    {
        return open.Find(static goal => goal.Complete)
            ?? Next([.. open.TakeWhile(static goal => !goal.IsFind)])
            ?? NextFind(open.FindAll(static goal => goal.IsFind), since)
            ?? Next(open.FindAll(static goal => !goal.IsFind))
            ?? open.MinBy(EveningsFor);

        Goal? Next(List<Goal> goals) => goals.Find(goal => since.ContainsKey(KeyOf(goal)) && IsNear(goal)) ?? goals.Find(IsNear);

        bool IsNear(Goal goal) => EveningsFor(goal) <= (since.TryGetValue(KeyOf(goal), out var shown) && Today - shown.Day >= DaysToStay ? 0 : LongestWay);
    }

    /// <summary>The one that stood there, as long as enough comes for it; else the nearest that can be had at all, however long it takes. What had its turn waits for all others.</summary>
    static Goal? NextFind(List<Goal> finds, Dictionary<string, (int Day, int Missing)> since)
    {
        var same = finds.Find(goal => DaysSince(goal) < DaysOfFind && HasWay(goal));
        var others = finds.Where(goal => DaysSince(goal) >= DaysToRest).OrderBy(goal => since.ContainsKey(KeyOf(goal))).ThenBy(static goal => Evenings(ThingOf(goal)));
        if ((same ?? others.FirstOrDefault(HasWay)) is not { } find) return null;

        int missing = find.Progress.Needed - find.Progress.Done;
        if (same == null || missing <= since[KeyOf(same)].Missing * (1 - LeastOfFind)) since[KeyOf(find)] = (Today, missing);
        return find;

        int DaysSince(Goal goal) => since.TryGetValue(KeyOf(goal), out var shown) ? Today - shown.Day : int.MaxValue;
    }

    static MatchObjectDefinition ThingOf(Goal find) => MatchObjectDefinition.GetDefinition(find.PrefabName)!;

    /// <summary>How far the camp is with something new, in things of the first tier. Its card asks twice a second.</summary>
    public static (int There, int Needed) PartsFor(Goal find)
    {
        var thing = ThingOf(find);
        double there = 0;
        foreach (var part in thing.ChainObj!.Chain)
        {
            if (part == thing) break;
            if (part != null) there += WorthHere(part);
        }
        double needed = Worth(thing);
        return ((int)Math.Min(there, needed), (int)needed);
    }

    /// <summary>For what it needs next, if that is bought.</summary>
    public static bool HasGemsFor(Goal find) => Ways.ShopFor(ThingOf(find)) is not { Gems: > 0 and var gems } || Currencies.CanAfford(CurrencyID.Premium, gems);

    static bool HasWay(Goal goal) => goal.Complete || float.IsFinite(EveningsFor(goal));

    /// <summary>The Far Shore has an "A1" of its own.</summary>
    static string KeyOf(Goal goal) => goal.LevelID == Consts.LEVEL_ISLAND ? "Shore/" + goal.LocalID : goal.LocalID;

    /// <summary>On which day each stood there first; something new on which day it last came nearer, and how much was missing then: "A14:739975:0,Find/Lantern_7:739976:12".</summary>
    static Dictionary<string, (int Day, int Missing)> Shown()
    {
        var since = new Dictionary<string, (int Day, int Missing)>();
        foreach (string one in LocalSaveManager.GetString(Consts.CKey_Wishes, "").Split(','))
            if (one.Split(':') is [var id, var day, .. var more] && int.TryParse(day, CultureInfo.InvariantCulture, out int number))
                since[id] = (number, more is [var left] && int.TryParse(left, CultureInfo.InvariantCulture, out int missing) ? missing : 0);
        return since;
    }

    public static List<Goal> ThatComeAgain(LevelData place) =>
        [.. from round in Enumerable.Range(1, Rounds) from goal in place.ChainGoals.Values.SelectMany(static chain => chain) where goal.ComesAgain select goal.Again(round)];

    public static bool IsWithinReach(ChainGoal task) =>
        task.TaskType != GameActionTypeID.Create
        || MatchObjectDefinition.GetDefinition(task.TargetPrefab) is not { HasChain: true } thing
        || EveningsToMake(thing, task.TimesToComplete - task.TimesDoneSoFar) <= LongestWay;

    /// <summary>With what the camp has, and what an evening brings.</summary>
    static float EveningsFor(Goal goal) => goal.GoalType switch
    {
        _ when goal.Errand is { } errand => errand.IsOpen() ? 0 : float.PositiveInfinity,
        GameActionTypeID.Create when MatchObjectDefinition.GetDefinition(goal.PrefabName) is { HasChain: true } thing =>
            EveningsToMake(thing, goal.TimesToComplete - goal.TimesDoneSoFar),
        GameActionTypeID.Have when goal.IsFind => EveningsToFind(ThingOf(goal)),
        GameActionTypeID.Have when MatchObjectDefinition.GetDefinition(goal.PrefabName) is { HasChain: true } building => EveningsToMake(building, 1),
        GameActionTypeID.IslandClearPile or GameActionTypeID.IslandUseMine or GameActionTypeID.IslandClearFog => EveningsToReach(goal.GoalType),
        GameActionTypeID.HaveHealedLand => EveningsToHeal(goal.TimesToComplete - Board.Instance.LivingCells.Count),
        _ => 0,
    };

    /// <summary>What lies under mist comes after all that is open, but a mist itself may be the wish.</summary>
    static float EveningsToReach(GameActionTypeID deed)
    {
        if (!Ways.IsUnderMist(deed)) return 0;
        if (!Ways.IsMistLeft) return float.PositiveInfinity;

        return (Ways.FirstFor(deed) is { } first ? EveningsToMake(first, 1) : 0) + (deed == GameActionTypeID.IslandClearFog ? 0 : LongestWay + 1);
    }

    /// <summary>Three make the next one. Those that stand there already count for greater ones only.</summary>
    static float EveningsToMake(MatchObjectDefinition thing, int times) =>
        EveningsToBring(PartsOf(thing), (times - Sources.SitesOf(thing)) * Worth(thing));

    /// <summary>Nobody waits for something that does not come. Of friends who are known the shop has a nest as soon as they are wished for.</summary>
    static float EveningsToFind(MatchObjectDefinition thing)
    {
        float evenings = Evenings(thing);
        if (evenings is 0 or float.PositiveInfinity) return evenings;

        var parts = PartsOf(thing);
        return parts[0] is { IsEgg: true, IsKnown: true } || Sources.IsAnyHere(parts) ? evenings : float.PositiveInfinity;
    }

    static List<MatchObjectDefinition> PartsOf(MatchObjectDefinition thing) => [.. thing.ChainObj!.Chain.OfType<MatchObjectDefinition>().TakeWhile(part => part != thing)];

    /// <summary>A goal, a task or somebody in the camp wants things of just this kind.</summary>
    public static bool AskFor(MatchObjectDefinition kind) =>
        GoalManager.StarGoals.Exists(goal => !goal.Complete && goal.PrefabName == kind.PrefabName)
        || ChainGoalManager.Instance.Running.Any(task => task.TargetPrefab == kind.PrefabName)
        || Features.All.Any(feature => feature.AsksFor?.Invoke(kind) == true);

    /// <summary>What goals want, and all that it is made of.</summary>
    public static HashSet<string> Parts()
    {
        var wanted = GoalManager.StarGoals.FindAll(static goal => !goal.Complete).ConvertAll(static goal => goal.PrefabName);
        return [.. wanted, .. wanted.SelectMany(static thing => Ways.Before(MatchObjectDefinition.GetDefinition(thing))).Select(static kind => kind.PrefabName)];
    }

    /// <summary>So many of a thing can be given away in an evening or two.</summary>
    public static bool CanBeGiven(MatchObjectDefinition thing, int times) =>
        EveningsToBring(thing.HasChain ? [.. PartsOf(thing), thing] : [thing], times * Worth(thing)) <= LongestWay;

    static float EveningsToBring(List<MatchObjectDefinition> parts, double worth) =>
        Evenings(parts, worth) is var evenings && evenings is > 0 and <= LongestWay && !Sources.IsAnyHere(parts) ? float.PositiveInfinity : evenings;

    static float Evenings(MatchObjectDefinition thing) => Evenings(PartsOf(thing), Worth(thing));

    /// <summary>By what a week brings, whether anybody here gives it or not.</summary>
    static float Evenings(List<MatchObjectDefinition> parts, double worth)
    {
        double missing = worth - parts.Sum(WorthHere);
        return missing <= 0 ? 0 : (float)(missing * EveningsAWeek / (parts.FirstOrDefault()?.AWeek ?? 0));
    }

    /// <summary>Of all that the camp has of it.</summary>
    static double WorthHere(MatchObjectDefinition part) => Worth(part) * (Sources.SitesOf(part) + (DrawnObject.GetDefObject(part.PrefabName)?.Count(static one => !one.InFog) ?? 0));

    /// <summary>In things of the first tier.</summary>
    static double Worth(MatchObjectDefinition part) => Math.Pow(3, part.ChainPosition - 1);

    /// <summary>What lies under mist has to come to light first.</summary>
    static float EveningsToHeal(int missing)
    {
        int land = Board.Instance.DeadCells.Count, glow = DrawnObject.TotalDragonPower;
        var mist = Board.Instance.m_fogMap?.FogAreas.Values.Where(static area => area is { IsInChain: true, m_inCompletionPhase: false }) ?? [];
        foreach (var area in mist.OrderBy(static area => area.m_fogGoal!.TimesToComplete))
            if (land < missing) (land, glow) = (land + area.Fog.Sum(bank => Board.Instance.m_fogMap!.PlacesBelow(bank).Count()), area.m_fogGoal!.TimesToComplete);
        if (land < missing) return missing;

        float toHeal = Math.Min(missing, Board.Instance.DeadCells.Count), toGlow = glow - DrawnObject.TotalDragonPower;
        return Math.Max(toHeal / LandAnEvening, toGlow / GlowAnEvening);
    }
}
