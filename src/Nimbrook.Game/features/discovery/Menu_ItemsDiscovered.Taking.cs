namespace Nimbrook;

// The gifts of the book. They are the player's before anything flies.
public static partial class Menu_ItemsDiscovered
{
    const int GemsForFind = 1, CoinsForFind = 1;
    const string Source = "discover";

    /// <summary>As the book of this place shows it.</summary>
    public static DiscoveryItemStateID StateOf(MatchObjectDefinition kind)
    {
        if (Game.InDemonIsland) return kind.m_islandDiscoveryState;
        if (!Game.InAnEventArea || kind.Prediscovered) return kind.m_discoveryState;

        var (known, fresh) = Names;
        return known.Contains(kind.PrefabName) ? DiscoveryItemStateID.Discovered : fresh.Contains(kind.PrefabName) ? DiscoveryItemStateID.JustDiscoveredAndUnlockable : DiscoveryItemStateID.Undiscovered;
    }

    /// <summary>True when its gift, a gem or in events a coin, is in the wallet.</summary>
    public static bool TryClaim(MatchObjectDefinition kind)
    {
        if (StateOf(kind) != DiscoveryItemStateID.JustDiscoveredAndUnlockable) return false;

        if (!OfferClaim.Run(() => { if (Game.InAnEventArea) TakeFromEvent(kind); else Take(kind); })) return false;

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
}
