namespace Nimbrook;

/// <summary>
/// Which kinds of things the player has met. Each brings a gift that waits in the book until it is taken. The camp and the island keep
/// this on the kinds themselves, events and festivals as names in the store.
/// </summary>
public static partial class Menu_ItemsDiscovered
{
    const float SecondsUntilSave = 1;

    /// <summary>Found, and their gifts still wait, in the order in which they were found.</summary>
    public static readonly List<MatchObjectDefinition> NewDiscoveryList = [], NewIslandDiscoveryList = [];

    /// <summary>Something was found or taken: marks and pages of the book follow.</summary>
    public static event Action? Changed;

    /// <summary>How many gifts wait in the book of this place.</summary>
    public static int WaitingHere => KindsWaiting.Count();

    static bool IsPlaying => Game.Instance.CurrentLevel is { m_state: LevelStateID.Playing };

    /// <summary>A thing stands awake in the player's world, perhaps the first of its kind. A new event map or island is full of them before it is played.</summary>
    public static void TryItemDiscovered(DrawnObject thing, bool isEventForceLoad = false, bool isIslandForceLoad = false)
    {
        if (thing.Definition is not { HasChain: true } kind || Game.GameState == GameStateID.InFriendCamp) return;

        if (Game.InAnEventArea)
        {
            if (isEventForceLoad || IsPlaying) FindInEvent(kind);
        }
        else if (Game.InDemonIsland)
        {
            if (isIslandForceLoad || IsPlaying) Find(kind, onIsland: true);
        }
        else if (Game.InAHomeArea && !thing.MustBeBuilt) Find(kind, onIsland: false);
    }

    /// <summary>A building of the leaf season is whole.</summary>
    public static void TryItemDiscovered_Building(DrawnObject building)
    {
        if (!Game.InAHomeArea && (Game.InAnEventArea || !IsPlaying)) return;
        if (building.Definition is not { HasChain: true, m_discoveryState: < DiscoveryItemStateID.JustDiscoveredAndUnlockable } kind) return;

        kind.m_discoveryState = DiscoveryItemStateID.JustDiscoveredAndUnlockable;
        AddToNewDiscoveryList(kind);
        ShowDiscoveryTip(kind);
    }

    /// <summary>What both books show is found in both at once.</summary>
    static void Find(MatchObjectDefinition kind, bool onIsland)
    {
        bool isInBook = ShouldDisplayInDiscovery(kind), isInIslandBook = ShouldDisplayInIslandDiscovery(kind);
        if (!(onIsland ? isInIslandBook : isInBook) || !IsUnknown(kind.m_discoveryState) || !IsUnknown(kind.m_islandDiscoveryState)) return;

        if (isInBook)
        {
            kind.m_discoveryState = DiscoveryItemStateID.JustDiscoveredAndUnlockable;
            AddToNewDiscoveryList(kind);
        }
        if (isInIslandBook)
        {
            kind.m_islandDiscoveryState = DiscoveryItemStateID.JustDiscoveredAndUnlockable;
            AddToNewIslandDiscoveryList(kind);
        }
        ShowDiscoveryTip(kind);
        QmAnalyticsHelper.SendDiscoverEvent(Game.CurrentLevelID);
        if (kind.PrefabName == "DI_A_StormPort_4") QmAnalyticsHelper.FirebaseTrackEvent("demonisland_step9_build_stormport4");
        ExLandC.CountWhatIsFree(kind.PrefabName);
        Game.Instance.SaveLevelOrCamp(SecondsUntilSave, false);
    }

    static bool IsUnknown(DiscoveryItemStateID state) => state < DiscoveryItemStateID.JustDiscoveredAndUnlockable;

    public static void AddToNewDiscoveryList(MatchObjectDefinition kind) => Add(kind, NewDiscoveryList);
    public static void AddToNewIslandDiscoveryList(MatchObjectDefinition kind) => Add(kind, NewIslandDiscoveryList);

    static void Add(MatchObjectDefinition kind, List<MatchObjectDefinition> waiting)
    {
        if (!kind.HasChain) { Log.Error($"{kind} has no chain, so no book can show it"); return; }

        if (!waiting.Contains(kind)) waiting.Add(kind);
        Changed?.Invoke();
    }

    /// <summary>Says so when nothing else is showing, and lets the tasks begin that belong to it.</summary>
    public static void ShowDiscoveryTip(MatchObjectDefinition kind)
    {
        ChainGoalManager.Instance.TryFindChainGoal(kind);
        if (isQuiet) return;

        UIManager.Instance.TryShowTipActionWithoutUI(false, () =>
        {
            Toast.ShowTip(LanguageManager.GetText("Script/Info_ObjectDiscovered").With(kind.Name), InfoTextColorID.Green, Toast.TextTypeID.Text, kind);
            AudioPlayer.PlaySound("SFX_JustDiscoveredItem");
        });
    }

    static bool isQuiet;                                // many at once

    /// <summary>What stands in a place when it is entered has been met, too, and nobody is told of it one by one.</summary>
    public static void LookAround()
    {
        isQuiet = true;
        try
        {
            foreach (var (kind, things) in DrawnObject.DrawnObjectLists)
                if (kind.HasChain && things.Find(static thing => thing is { Dead: false, InFog: false, MatchState: not (MatchStateID.Icon or MatchStateID.Keyhole or MatchStateID.Death) }) is { } awake)
                    TryItemDiscovered(awake, isEventForceLoad: true, isIslandForceLoad: true);
        }
        finally { isQuiet = false; }
    }
}
