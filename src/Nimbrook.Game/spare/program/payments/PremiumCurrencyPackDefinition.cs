/*
 * Recognises certain packs by their SaveID and fetches their definitions. The tests compare the
 * pack's own id with fixed ids or prefixes, while the static getters look up the same kind of id
 * in DefinitionMap. Offers of the CRM kind are known by prefix and are fetched through
 * GetBundlePackDefinition with the id that the caller gives.
 */
namespace Nimbrook;

public partial class PremiumCurrencyPackDefinition
{
    public bool HasValueStamp => ValueStampText != "";

    public bool IsPremiumLand0 => SaveID == PremiumLand0;
    /// <summary>
    /// True for PremiumLand1 alone, not for premium land in general; 0, 2 and 3 have tests of their
    /// own.
    /// </summary>
    public bool IsPremiumLand => SaveID == PremiumLand1;
    public bool IsPremiumLand2 => SaveID == PremiumLand2;
    public bool IsPremiumLand3 => SaveID == PremiumLand3;
    public bool IsGemLand1 => SaveID == GemLand1;
    public bool IsIslandPremiumLand1 => SaveID == IslandPremiumLand1;
    public bool IsIslandPremiumLand2 => SaveID == IslandPremiumLand2;
    /// <summary>
    /// The 1 is appended to the text, not added to a number.
    /// </summary>
    public bool IsBabyDragonPack => SaveID == BabyDragons + 1;
    /// <summary>
    /// Fits "crm_offer_7", but not an id that begins with "crm_premium_land_offer", so this and the
    /// next test are never both true.
    /// </summary>
    public bool IsCRMOffer => SaveID.StartsWith("crm_offer", StringComparison.Ordinal);
    public bool IsCRMPremiumLandOffer => SaveID.StartsWith("crm_premium_land_offer", StringComparison.Ordinal);
    public static PremiumCurrencyPackDefinition? GetCRMOffer(string bundleId) => GetBundlePackDefinition(bundleId);

    public static PremiumCurrencyPackDefinition? GetPremiumLand0Definition() => DefinitionMap[PremiumLand0];
    /// <summary>
    /// Number 1 again, as in IsPremiumLand.
    /// </summary>
    public static PremiumCurrencyPackDefinition? GetPremiumLandDefinition() => DefinitionMap[PremiumLand1];
    public static PremiumCurrencyPackDefinition? GetPremiumLand2Definition() => DefinitionMap[PremiumLand2];
    public static PremiumCurrencyPackDefinition? GetPremiumLand3Definition() => DefinitionMap[PremiumLand3];
    public static PremiumCurrencyPackDefinition? GetGemLand1Definition() => DefinitionMap[GemLand1];
    public static PremiumCurrencyPackDefinition? GetIslandPremiumLand1Definition() => DefinitionMap[IslandPremiumLand1];
    public static PremiumCurrencyPackDefinition? GetIslandPremiumLand2Definition() => DefinitionMap[IslandPremiumLand2];
    public static PremiumCurrencyPackDefinition? GetIslandGemLand1Definition() => DefinitionMap[IslandGemLand1];
    public static PremiumCurrencyPackDefinition? GetIslandGemLand2Definition() => DefinitionMap[IslandGemLand2];
    public static PremiumCurrencyPackDefinition? GetTimedEventOffer() => DefinitionMap[EventOffer];
    public static PremiumCurrencyPackDefinition? GetMonthlyCardDefinition() => DefinitionMap["dailypass"];
}
