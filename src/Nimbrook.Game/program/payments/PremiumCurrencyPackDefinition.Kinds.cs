using System.Globalization;

namespace Nimbrook;

// What a pack is, which its save id says, and how it is found.
public sealed partial class PremiumCurrencyPackDefinition
{
    public const string PremiumLand0 = "premium_land_0", PremiumLand1 = "premium_land_1", PremiumLand2 = "premium_land_2", PremiumLand3 = "premium_land_3", GemLand1 = "GemLand1",
        IslandPremiumLand1 = "IslandPremiumLand1", IslandPremiumLand2 = "IslandPremiumLand2", IslandGemLand1 = "IslandGemLand1", IslandGemLand2 = "IslandGemLand2",
        StarterPackSaveId = "StarterPack_1", BattlePassPayMoneyID = "battlepass";
    const string StarterPack = "starter_pack", EventOffer = "event_offer", BabyDragons = "baby_dragons_", AlarmBonus = "alarm_bonus_", TimedBundle = "timedbundlechest_";
    public bool IsStarterPack => SaveID == StarterPack;
    public bool IsBabyDragonPack2 => SaveID == BabyDragons + 2;
    public bool IsAlarmBonus => SaveID.StartsWith(AlarmBonus, StringComparison.Ordinal);
    public bool IsEventOffer => SaveID == EventOffer;
    public bool IsTimedBundle => SaveID.StartsWith(TimedBundle, StringComparison.Ordinal);
    public bool IsSubscription => SubscriptionDays > 0;
    public bool IsBattlePassPayID => SaveID == BattlePassPayMoneyID;
    public bool IsPrimaryPack => Tags?.Contains(Consts.PremiumShop_Tag_PrimaryPack) == true;

    /// <summary>The pack with that billing id.</summary>
    public static PremiumCurrencyPackDefinition? GetPackDefinition(int billingId) =>
        DefinitionPayOrrinIDs.TryGetValue(billingId.ToString(CultureInfo.InvariantCulture), out var saveId) ? DefinitionMap[saveId] : null;

    /// <summary>The pack with that save id.</summary>
    public static PremiumCurrencyPackDefinition? GetBundlePackDefinition(string? packId) => string.IsNullOrEmpty(packId) ? null : DefinitionMap[packId];
    public static PremiumCurrencyPackDefinition? GetTimedBundleChestDefinition(string id) => GetBundlePackDefinition(id);
    public static PremiumCurrencyPackDefinition? GetStarterPackDefinition() => DefinitionMap[StarterPack];
    public static PremiumCurrencyPackDefinition? GetBattlePassDefinition() => DefinitionMap[BattlePassPayMoneyID];
    public static PremiumCurrencyPackDefinition? GetConcentrateWorkDefinition() => DefinitionMap["dailypass_plus"];
}
