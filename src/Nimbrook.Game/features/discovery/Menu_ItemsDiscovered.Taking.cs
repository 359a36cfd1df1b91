namespace Nimbrook;

// The gifts of the book. They are the player's before anything flies.
public static partial class Menu_ItemsDiscovered
{
    const int GemsForFind = 1, CoinsForFind = 1;
    const string Source = "discover";
    const double SecondsBetweenReveals = 300;

    static double nextReveal;

    /// <summary>What each find brings here.</summary>
    public static (CurrencyID Currency, int Amount, string Picture) Gift => Game.InAnEventArea ? (CurrencyID.Emblems, CoinsForFind, "icon_coin") : (CurrencyID.Premium, GemsForFind, "icon_gem");

    /// <summary>Those whose gifts wait in the book of this place.</summary>
    public static IEnumerable<MatchObjectDefinition> KindsWaiting => Game.Visiting ? []
        : Game.InAnEventArea ? Names.Fresh.Select(MatchObjectDefinition.GetDefinition).OfType<MatchObjectDefinition>()
        : Game.InDemonIsland ? NewIslandDiscoveryList
        : NewDiscoveryList;

    public static bool IsFound(MatchObjectDefinition kind) => StateOf(kind) >= DiscoveryItemStateID.JustDiscoveredAndUnlockable;
    public static bool IsKnown(MatchObjectDefinition kind) => StateOf(kind) == DiscoveryItemStateID.Discovered;    // its gift was taken

    /// <summary>As the book of this place shows it. Gifts are taken at home: in a neighbour's camp nobody is promised one.</summary>
    public static DiscoveryItemStateID StateOf(MatchObjectDefinition kind) =>
        Stored(kind) is DiscoveryItemStateID.JustDiscoveredAndUnlockable && Game.Visiting ? DiscoveryItemStateID.Discovered : Stored(kind);

    static DiscoveryItemStateID Stored(MatchObjectDefinition kind)
    {
        if (Game.InDemonIsland) return kind.m_islandDiscoveryState;
        if (!Game.InAnEventArea || kind.Prediscovered) return kind.m_discoveryState;

        var (known, fresh) = Names;
        return known.Contains(kind.PrefabName) ? DiscoveryItemStateID.Discovered : fresh.Contains(kind.PrefabName) ? DiscoveryItemStateID.JustDiscoveredAndUnlockable : DiscoveryItemStateID.Undiscovered;
    }

    /// <summary>True when its gift, a gem or in events a coin, is in the wallet.</summary>
    public static bool TryClaim(MatchObjectDefinition kind) => StateOf(kind) == DiscoveryItemStateID.JustDiscoveredAndUnlockable && Claim([kind]);

    /// <summary>Answers how many gifts there were. All come with one save.</summary>
    public static int TakeAll() => KindsWaiting.ToList() is { Count: > 0 } waiting && Claim(waiting) ? waiting.Count : 0;

    /// <summary>The book shows what it gives. While it is closed, that is said.</summary>
    internal static void TakeAllFromAfar() => Rewards.SayGot(Gift.Currency, TakeAll() * Gift.Amount);

    static bool Claim(List<MatchObjectDefinition> kinds)
    {
        if (!OfferClaim.Run(() => kinds.ForEach(Game.InAnEventArea ? TakeFromEvent : Take))) return false;

        Changed?.Invoke();
        return true;
    }

    static void Take(MatchObjectDefinition kind)
    {
        kind.m_discoveryState = kind.m_islandDiscoveryState = DiscoveryItemStateID.Discovered;
        NewDiscoveryList.Remove(kind);
        NewIslandDiscoveryList.Remove(kind);
        Currencies.Credit(CurrencyID.Premium, GemsForFind, forceAdd: true, Source);
        LocalDB.UpdateGemSourceInOneDay(GemSourceFrom.Reward, GemsForFind);
    }

    static void TakeFromEvent(MatchObjectDefinition kind)
    {
        var (known, fresh) = Names;
        fresh.Remove(kind.PrefabName);
        known.Add(kind.PrefabName);
        SaveNames();
        Currencies.CreditOrPutBack(CurrencyID.Emblems, CoinsForFind, Globals.GetScreenCenter_WorldSpace());
    }

    /// <summary>True when it is worth a moment of its own. Who takes many gifts is not stopped at each.</summary>
    public static bool PlayUnlocked(MatchObjectDefinition kind)
    {
        AudioPlayer.PlaySound("SFX_Unlock");
        if (Time.RealNow < nextReveal) return false;

        nextReveal = Time.RealNow + SecondsBetweenReveals;
        AudioPlayer.PlaySound(kind is BeingDefinition ? "SFX_DiscoverNewDragonReveal" : "SFX_DiscoverNewObjectReveal");
        return true;
    }
}
