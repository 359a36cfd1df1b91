/*
 * Finds extra lands by save id or by pack.
 */
namespace Nimbrook;

public partial class ExLandC
{
    public LandId GetLandId(string landSaveId) => Find(landSaveId)?.Id ?? LandId.None;

    /// <summary>
    /// The check above 0 keeps a pack without a billing id from matching such a land.
    /// </summary>
    public bool IsExLand(PremiumCurrencyPackDefinition pack) => pack.BillingId > 0 && Array.Exists(Lands, land => pack.BillingId == land.BillingId || pack.BillingId == land.LuckyBillingId);
}
