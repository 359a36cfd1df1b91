namespace Nimbrook;

// Keys of the store: what was bought on the pages of the gift centre.
public static partial class Consts
{
    public const string AnniversaryBilling_UpdateTime = "ASB_UT", AnniversaryBilling_UpdateTimeEveryDay = "ASB_UTED", AnniversaryBilling_BuyLimitPay1 = "ASB_BLP1",
        AnniversaryBilling_BuyLimitPay2 = "ASB_BLP2", AnniversaryBilling_MinimumGuaranteeTimes = "ASB_MGT", AnniversaryBilling_ElfPackPip = "ASB_EPP",
        AnniversaryBilling_ValueElfPackPip = "ASB_VEPP", AnniversaryBilling_ElfShopPip = "ASB_ESP";
}
