namespace Nimbrook;

/// <summary>What the player knows of the brooklings, and who of them is here.</summary>
public static class ElvesBook
{
    public const int Many = 5;
    const int Few = 3;
    const int GlowOfKnowing = 45;                       // nobody gets so far who has not merged any

    static readonly HashSet<string> seen = [], discovered = [];

    /// <summary>From the player's records. Who comes from an older game has met some already.</summary>
    public static void Init(SaveData_ElvesBook? data)
    {
        seen.Clear();
        discovered.Clear();
        seen.UnionWith(data?.seenBreeds ?? [.. ElvesBreed.All.Where(static breed => DiscoveryChain.IsDiscoveredBreed(breed.Id)).Select(static breed => breed.Id)]);
        discovered.UnionWith(data?.discoveredBreeds ?? seen.ToList());
    }

    static void Save() => QmSaveLoad.SaveDragonBook(new() { seenBreeds = [.. seen], discoveredBreeds = [.. discovered] });

    /// <summary>Those that were met first, then those that an update has brought.</summary>
    public static List<ElvesBreed> Breeds => [.. ElvesBreed.All.OrderBy(static breed => discovered.Contains(breed.Id) ? 0 : breed.IsUpdate ? 1 : 2).ThenBy(static breed => breed.SortOrder)];

    public static bool IsDiscovered(ElvesBreed breed) => discovered.Contains(breed.Id);
    public static bool IsSeen(ElvesBreed breed) => seen.Contains(breed.Id);
    public static bool HasNews => discovered.Count > seen.Count;
    public static bool IsOpenToPlayer => discovered.Count > 0;

    public static void SetSeen(ElvesBreed breed)
    {
        if (seen.Add(breed.Id)) Save();
    }

    /// <summary>Looks who has come. What was met once stays known.</summary>
    public static void Update()
    {
        bool isNew = false;
        foreach (var breed in ElvesBreed.All)
            if (!IsDiscovered(breed) && breed.Ages.Exists(static kind => CountOf(kind) > 0)) isNew |= discovered.Add(breed.Id);
        if (isNew) Save();
    }

    /// <summary>Whether the player knows how it looks.</summary>
    public static bool IsKnown(MatchObjectDefinition kind) => kind.m_discoveryState != DiscoveryItemStateID.Undiscovered || CountOf(kind) > 0;

    /// <summary>What still sleeps on hushed land is not here yet.</summary>
    public static int CountOf(MatchObjectDefinition kind) => DrawnObject.DrawnObjectLists.TryGetValue(kind, out var alike) ? alike.Count(IsHere) : 0;

    static bool IsHere(DrawnObject one) => one && !one.Dead;

    /// <summary>Those who are here, in the order in which they came.</summary>
    public static List<DrawnObject> Members(MatchObjectDefinition kind) => DrawnObject.DrawnObjectLists.TryGetValue(kind, out var alike) ? alike.FindAll(IsHere) : [];

    /// <summary>How many of them would merge now: five, three or none. Some players wait for five.</summary>
    public static int MergeSize(MatchObjectDefinition kind)
    {
        if (kind.MatchRecipe == null || DrawnObject.DrawnObjectLists.GetValueOrDefault(kind) is not { } alike) return 0;

        int ready = alike.Count(MayMerge);
        return ready >= Many ? Many : ready >= MergeRules.Here.LeastOf(kind) ? Few : 0;
    }

    static bool MayMerge(DrawnObject one) =>
        one && one is { AvailableForGeneralUse: true, Selected: false, WasUnlockedWithGems: false, Definition.Matchable: true } and (not Monster or Monster { CanComeToMerge: true });

    /// <summary>Of those who have hatched: the most, and the oldest, that could merge now. Together they glow brighter. Null when none could.</summary>
    public static MatchObjectDefinition? Brighter =>
        ElvesBreed.All.SelectMany(static breed => breed.Ages).Where(static kind => !kind.IsEgg && MergeSize(kind) > 0).MaxBy(static kind => (MergeSize(kind), kind.ItemLevel));

    /// <summary>Of its younger ages the oldest that could merge now.</summary>
    public static MatchObjectDefinition? Towards(MatchObjectDefinition wanted) =>
        ElvesBreed.Of(wanted)?.Ages.TakeWhile(kind => kind != wanted).LastOrDefault(static kind => !kind.IsEgg && MergeSize(kind) > 0);

    internal static LessonState LessonAboutMerging() =>
        DrawnObject.TotalDragonPower >= GlowOfKnowing ? LessonState.Over
        : !UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_DragonBook) && Brighter != null ? LessonState.Ready
        : LessonState.Coming;

    internal static void SeeMerge(Merge merge)
    {
        if (Game.InHomeCampArea && merge.Kind is MonsterDefinition) Lessons.Deed(TutorStep.Tip_Brighter);
    }

    /// <summary>How many of the ages could merge now.</summary>
    public static int CountMergesForDragonBookPIP() => ElvesBreed.All.Sum(static breed => breed.Ages.Count(static kind => MergeSize(kind) > 0));

    /// <summary>Whoever sleeps or works comes for it. A merge that is refused leaves nobody claimed.</summary>
    public static DrawnObject? Merge(MatchObjectDefinition kind)
    {
        int size = MergeSize(kind);
        if (size == 0) return null;

        var group = Members(kind).FindAll(MayMerge).GetRange(0, size);
        foreach (var one in group) (one as Monster).Alive()?.ComeToMerge();

        return group[0].TryMergeWith(group[1..]) ? group[0] : null;
    }
}
