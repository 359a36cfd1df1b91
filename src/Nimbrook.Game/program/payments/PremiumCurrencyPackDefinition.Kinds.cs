using System.Globalization;

namespace Nimbrook;

// What a pack is, which its save id says, and how it is found.
public sealed partial class PremiumCurrencyPackDefinition
{
    public const string PremiumLand0 = "premium_land_0", PremiumLand1 = "premium_land_1", PremiumLand2 = "premium_land_2", PremiumLand3 = "premium_land_3", GemLand1 = "GemLand1",
        IslandPremiumLand1 = "IslandPremiumLand1", IslandPremiumLand2 = "IslandPremiumLand2", IslandGemLand1 = "IslandGemLand1", IslandGemLand2 = "IslandGemLand2",
        StarterPackSaveId = "StarterPack_1", BattlePassPayMoneyID = "battlepass";
    const string StarterPack = "starter_pack", EventOffer = "event_offer", BabyDragons = "baby_dragons_", AlarmBonus = "alarm_bonus_", TimedBundle = "timedbundlechest_";

    public bool IsPremiumLand0 => SaveID == PremiumLand0;
    public bool IsPremiumLand => SaveID == PremiumLand1;
    public bool IsPremiumLand2 => SaveID == PremiumLand2;
    public bool IsPremiumLand3 => SaveID == PremiumLand3;
    public bool IsGemLand1 => SaveID == GemLand1;
    public bool IsIslandPremiumLand1 => SaveID == IslandPremiumLand1;
    public bool IsIslandPremiumLand2 => SaveID == IslandPremiumLand2;
    public bool IsStarterPack => SaveID == StarterPack;
    public bool IsBabyDragonPack => SaveID == BabyDragons + 1;
    public bool IsBabyDragonPack2 => SaveID == BabyDragons + 2;
    public bool IsAlarmBonus => SaveID.StartsWith(AlarmBonus, StringComparison.Ordinal);
    public bool IsEventOffer => SaveID == EventOffer;
    public bool IsTimedBundle => SaveID.StartsWith(TimedBundle, StringComparison.Ordinal);
    public bool IsCRMOffer => SaveID.StartsWith("crm_offer", StringComparison.Ordinal);
    public bool IsCRMPremiumLandOffer => SaveID.StartsWith("crm_premium_land_offer", StringComparison.Ordinal);
    public bool IsSubscription => SubscriptionDays > 0;
    public bool IsBattlePassPayID => SaveID == BattlePassPayMoneyID;
    public bool IsPrimaryPack => Tags?.Contains(Consts.PremiumShop_Tag_PrimaryPack) == true;

    /// <summary>The pack with that billing id.</summary>
    public static PremiumCurrencyPackDefinition? GetPackDefinition(int billingId) =>
        DefinitionPayOrrinIDs.TryGetValue(billingId.ToString(CultureInfo.InvariantCulture), out var saveId) ? DefinitionMap[saveId] : null;

    /// <summary>The pack with that save id.</summary>
    public static PremiumCurrencyPackDefinition? GetBundlePackDefinition(string? packId) => string.IsNullOrEmpty(packId) ? null : DefinitionMap[packId];
    public static PremiumCurrencyPackDefinition? GetCRMOffer(string bundleId) => GetBundlePackDefinition(bundleId);
    public static PremiumCurrencyPackDefinition? GetTimedBundleChestDefinition(string id) => GetBundlePackDefinition(id);

    public static PremiumCurrencyPackDefinition? GetPremiumLand0Definition() => DefinitionMap[PremiumLand0];
    public static PremiumCurrencyPackDefinition? GetPremiumLandDefinition() => DefinitionMap[PremiumLand1];
    public static PremiumCurrencyPackDefinition? GetPremiumLand2Definition() => DefinitionMap[PremiumLand2];
    public static PremiumCurrencyPackDefinition? GetPremiumLand3Definition() => DefinitionMap[PremiumLand3];
    public static PremiumCurrencyPackDefinition? GetGemLand1Definition() => DefinitionMap[GemLand1];
    public static PremiumCurrencyPackDefinition? GetIslandPremiumLand1Definition() => DefinitionMap[IslandPremiumLand1];
    public static PremiumCurrencyPackDefinition? GetIslandPremiumLand2Definition() => DefinitionMap[IslandPremiumLand2];
    public static PremiumCurrencyPackDefinition? GetIslandGemLand1Definition() => DefinitionMap[IslandGemLand1];
    public static PremiumCurrencyPackDefinition? GetIslandGemLand2Definition() => DefinitionMap[IslandGemLand2];
    public static PremiumCurrencyPackDefinition? GetStarterPackDefinition() => DefinitionMap[StarterPack];
    public static PremiumCurrencyPackDefinition? GetBattlePassDefinition() => DefinitionMap[BattlePassPayMoneyID];
    public static PremiumCurrencyPackDefinition? GetTimedEventOffer() => DefinitionMap[EventOffer];
    public static PremiumCurrencyPackDefinition? GetMonthlyCardDefinition() => DefinitionMap["dailypass"];
    public static PremiumCurrencyPackDefinition? GetConcentrateWorkDefinition() => DefinitionMap["dailypass_plus"];
}
