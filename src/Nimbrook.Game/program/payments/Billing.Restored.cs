namespace Nimbrook;

// Purchases that a store gives back without saying what was in them.
public sealed partial class Billing
{
    const int RareFriendsGrown = 86, RareFriendsSmall = 87;

    readonly Dictionary<int, BillingData> iosExtraBillingConfig = [];

    /// <summary>The shop names all that was paid for lately. The player gets what he has not had yet.</summary>
    public static void RestorePurchases() => QuenbySdk.HasPaid(NoBillingID);

    void InitializeIOSExtraBillingConfig()
    {
        iosExtraBillingConfig[BattlePassBillindIDGold] = new(BattlePassBillindIDGold);
        foreach (int id in (int[])[RareFriendsGrown, RareFriendsSmall]) iosExtraBillingConfig[id] = new(id, GetIOSExtraBillingDataGoodsList(id));
    }

    public static List<GoodsData> GetIOSExtraBillingDataGoodsList(int billingId) => billingId switch
    {
        RareFriendsGrown => GoodsData.GetGoodsData("Elf_Medusa_3,2;Elf_Panda_3,2;Elf_Dreadsteed_3,2;Elf_Thunderbird_3,2;Elf_MantaRay_3,2;Elf_RealPhoenix_3,2"),
        RareFriendsSmall => GoodsData.GetGoodsData("Elf_Medusa_1,2;Elf_Panda_1,2;Elf_Dreadsteed_1,2;Elf_Thunderbird_1,2;Elf_MantaRay_1,2;Elf_RealPhoenix_1,2"),
        _ => [],
    };
}
