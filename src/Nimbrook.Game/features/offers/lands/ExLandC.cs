namespace Nimbrook;

/// <summary>Rich land of the camp and of the Far Shore. Nobody earns it: once it is bought, its golden mist lifts for good.</summary>
public sealed partial class ExLandC
{
    public enum LandId { None, PremiumLand1, PremiumLand2, PremiumLand3, PremiumLand0, GemLand1, IslandPremiumLand1, IslandPremiumLand2, IslandGemLand1, IslandGemLand2 }

    /// <param name="LuckyBillingId">Under which the lucky pack sells it for less. 0 like the other: for gems.</param>
    /// <param name="Pieces">So many cells the map has there.</param>
    /// <param name="PercentLess">Than its things cost one by one.</param>
    /// <param name="OfferedAbove">The lucky pack offers it when the camp glows brighter than this.</param>
    internal sealed record Land(LandId Id, string SaveId, GameActionTypeID Goal, int BillingId, int LuckyBillingId, int Pieces, int PercentLess, int OfferedAbove);

    const int LuckyGemPrice = 299;

    /// <summary>In the order in which the lucky pack offers them.</summary>
    internal static readonly Land[] Lands =
    [
        new(LandId.PremiumLand1, PremiumCurrencyPackDefinition.PremiumLand1, GameActionTypeID.PremiumLand, 24, 559, Pieces: 46, PercentLess: 58, OfferedAbove: 25),
        new(LandId.PremiumLand3, PremiumCurrencyPackDefinition.PremiumLand3, GameActionTypeID.PremiumLand3, 26, 558, Pieces: 30, PercentLess: 58, OfferedAbove: 3),
        new(LandId.PremiumLand2, PremiumCurrencyPackDefinition.PremiumLand2, GameActionTypeID.PremiumLand2, 25, 557, Pieces: 20, PercentLess: 79, OfferedAbove: 3),
        new(LandId.GemLand1, PremiumCurrencyPackDefinition.GemLand1, GameActionTypeID.GemLand1, 0, 0, Pieces: 15, PercentLess: 38, OfferedAbove: 9),
        new(LandId.PremiumLand0, PremiumCurrencyPackDefinition.PremiumLand0, GameActionTypeID.PremiumLand0, 421, 556, Pieces: 10, PercentLess: 10, OfferedAbove: 4),
    ];

    /// <summary>Only their own mist offers them.</summary>
    internal static readonly Land[] LandsOfShore =
    [
        new(LandId.IslandPremiumLand1, PremiumCurrencyPackDefinition.IslandPremiumLand1, GameActionTypeID.IslandPremiumLand1, 716, 0, Pieces: 20, PercentLess: 0, OfferedAbove: 0),
        new(LandId.IslandPremiumLand2, PremiumCurrencyPackDefinition.IslandPremiumLand2, GameActionTypeID.IslandPremiumLand2, 717, 0, Pieces: 33, PercentLess: 0, OfferedAbove: 0),
        new(LandId.IslandGemLand1, PremiumCurrencyPackDefinition.IslandGemLand1, GameActionTypeID.IslandGemLand1, 0, 0, Pieces: 11, PercentLess: 0, OfferedAbove: 0),
        new(LandId.IslandGemLand2, PremiumCurrencyPackDefinition.IslandGemLand2, GameActionTypeID.IslandGemLand2, 0, 0, Pieces: 16, PercentLess: 0, OfferedAbove: 0),
    ];

    public static ExLandC Instance { get; } = new();

    internal static Land? Find(LandId id) => Find(land => land.Id == id);
    internal static Land? Find(string saveId) => Find(land => land.SaveId == saveId);
    internal static Land? Under(Component_FogArea area) => Find(land => land.Goal == area.m_fogGoal?.GoalType);
    static Land? Find(Predicate<Land> isIt) => Array.Find(Lands, isIt) ?? Array.Find(LandsOfShore, isIt);

    public string GetOriginSaveId(LandId id) => Find(id)?.SaveId ?? "";
    public int GetBillingId(bool origin, LandId id) => Find(id) is { } land ? origin ? land.BillingId : land.LuckyBillingId : 0;
    public int GetGemPrice(bool origin, LandId id) => Find(id) is not { BillingId: 0 } land ? -1 : origin ? (int)(PremiumCurrencyPackDefinition.DefinitionMap[land.SaveId]?.Cost ?? 0) : LuckyGemPrice;

    /// <summary>As it stands on a button; of gems only the number.</summary>
    public string GetPrice(bool origin, LandId id) => Find(id) is { BillingId: 0 } ? $"{GetGemPrice(origin, id)}" : UIGlobal.GetOrrinIdPrice(GetBillingId(origin, id));

    public bool IsNewPremiumLandBillingID(int billingId) => billingId > 0 && Array.Exists(Lands, land => land.LuckyBillingId == billingId);

    /// <summary>It is bought.</summary>
    public bool LandIsUnlock(string landSaveId) => landSaveId switch
    {
        PremiumCurrencyPackDefinition.PremiumLand0 => ShopSaveManager.Record.DidPurchasePremiumLand0,
        PremiumCurrencyPackDefinition.PremiumLand1 => ShopSaveManager.Record.DidPurchasePremiumLand,
        PremiumCurrencyPackDefinition.PremiumLand2 => ShopSaveManager.Record.DidPurchasePremiumLand2,
        PremiumCurrencyPackDefinition.PremiumLand3 => ShopSaveManager.Record.DidPurchasePremiumLand3,
        PremiumCurrencyPackDefinition.GemLand1 => ShopSaveManager.Record.DidPurchaseGemLand1,
        PremiumCurrencyPackDefinition.IslandPremiumLand1 => ShopSaveManager.Record.DidPurchaseIslandPremiumLand1,
        PremiumCurrencyPackDefinition.IslandPremiumLand2 => ShopSaveManager.Record.DidPurchaseIslandPremiumLand2,
        PremiumCurrencyPackDefinition.IslandGemLand1 => ShopSaveManager.Record.DidPurchaseIslandGemLand1,
        PremiumCurrencyPackDefinition.IslandGemLand2 => ShopSaveManager.Record.DidPurchaseIslandGemLand2,
        _ => false,
    };

    /// <summary>The player has bought some, so he knows where it is sold.</summary>
    internal static bool HasAny => Array.Exists(Lands, static land => Instance.LandIsUnlock(land.SaveId) || IsOnItsWay(land));

    /// <summary>Paid, and not yet granted.</summary>
    internal static bool IsOnItsWay(Land land) => land.BillingId > 0 && (Billing.HasOpenOrder(land.BillingId) || Billing.HasOpenOrder(land.LuckyBillingId));

    /// <summary>What is for sale on the board is counted each time the player comes home.</summary>
    internal static void TrackWhatIsOffered()
    {
        if (!Game.InHomeCampArea) return;

        foreach (var land in Lands)
            if (land.BillingId > 0 && DrawnObject.TotalDragonPower > land.OfferedAbove && !Instance.LandIsUnlock(land.SaveId)) BasePackManager.Track("PremiumLand", QmAnalyticsHelper.ActionType.Show, land.BillingId);
    }

    /// <summary>Lands of the Far Shore are counted from the pier that frees them to the moment they open.</summary>
    static void Count(string what, Land land)
    {
        if (Game.InDemonIsland) QuenbySdk.TrackEvent("demonisland_premiumland", $"{what}_{land.Id},1,is_pay,{(InnerMetrics.NumPurchasesMade > 0 ? "1" : "0")}");
    }

    internal static void CountWhatIsFree(string foundThing)
    {
        LandId[] free = foundThing switch
        {
            "DI_A_StormPort_5" => [LandId.IslandGemLand1, LandId.IslandPremiumLand1],
            "DI_A_StormPort_Max" => [LandId.IslandGemLand2, LandId.IslandPremiumLand2],
            _ => [],
        };
        foreach (var id in free) Count("unlock", Find(id)!);
    }

    /// <summary>The next land to offer. None when the player owns them all, null while the camp does not glow brightly enough for those that are left.</summary>
    public LandId? GetMaxUnlockLand()
    {
        int glow = GameUtil.GetCampDragonPower();
        bool areAllBought = true;
        foreach (var land in Lands)
        {
            if (LandIsUnlock(land.SaveId)) continue;
            if (glow > land.OfferedAbove && !IsOnItsWay(land)) return land.Id;

            areAllBought = false;
        }
        return areAllBought ? LandId.None : null;
    }
}
