namespace Nimbrook;

// What was found in the event and in the festival that run now, by name. Both are forgotten when they end.
public static partial class Menu_ItemsDiscovered
{
    public static readonly List<string> NewEventDiscoveryList = [], EventDiscoveryList = [], NewFestivalDiscoveryList = [], FestivalDiscoveryList = [];

    static readonly (string Key, List<string> Names)[] stored =
    [
        (Consts.E_NewDiscovery, NewEventDiscoveryList), (Consts.E_Discovery, EventDiscoveryList),
        (Consts.F_NewDiscovery, NewFestivalDiscoveryList), (Consts.F_Discovery, FestivalDiscoveryList),
    ];

    static (List<string> Known, List<string> Fresh) Names => Game.InAFestivalArea ? (FestivalDiscoveryList, NewFestivalDiscoveryList) : (EventDiscoveryList, NewEventDiscoveryList);

    static void FindInEvent(MatchObjectDefinition kind)
    {
        var (known, fresh) = Names;
        bool belongs = Game.InAFestivalArea ? kind.IsFestivalChain : kind.IsEventChain;
        if (!belongs || kind.Prediscovered || known.Contains(kind.PrefabName) || fresh.Contains(kind.PrefabName)) return;

        fresh.Add(kind.PrefabName);
        SaveNames();
        ShowDiscoveryTip(kind);
        Changed?.Invoke();
    }

    static void SaveNames()
    {
        foreach (var (key, names) in stored)
            if (names.Count > 0 || LocalSaveManager.HasKey(key)) LocalSaveManager.SetString(key, string.Join(',', names));
    }

    static void LoadNames()
    {
        foreach (var (key, names) in stored)
        {
            names.Clear();
            names.AddRange(LocalSaveManager.GetString(key, "").Split(',', StringSplitOptions.RemoveEmptyEntries));
        }
    }

    /// <summary>When the same driftland comes again, everything there can be found anew.</summary>
    public static void ResetEventDiscoveryList() => Forget(stored[..2]);
    public static void ResetFestivalDiscoveryList() => Forget(stored[2..]);

    /// <summary>The gifts of what was found and never looked at are the player's all the same.</summary>
    static void Forget((string Key, List<string> Names)[] lists)
    {
        if (lists[0].Names.Count > 0) LocalSaveManager.Watch(null, () =>        // paid for good, whatever comes back
        {
            Currencies.Credit(CurrencyID.Emblems, lists[0].Names.Count * CoinsForFind, forceAdd: true, Source);
            LocalSaveManager.DeleteKey(lists[0].Key);
        });
        foreach (var (key, names) in lists)
        {
            names.Clear();
            LocalSaveManager.DeleteKey(key);
        }
        Changed?.Invoke();
    }
}
