namespace Nimbrook;

// Keys of the store: what was bought on the pages of the gift centre.
public static partial class Consts
{
    public const string AnniversaryBilling_UpdateTime = "ASB_UT", AnniversaryBilling_UpdateTimeEveryDay = "ASB_UTED", AnniversaryBilling_BuyLimitPay1 = "ASB_BLP1",
        AnniversaryBilling_BuyLimitPay2 = "ASB_BLP2", AnniversaryBilling_MinimumGuaranteeTimes = "ASB_MGT", AnniversaryBilling_ElfPackPip = "ASB_EPP",
        AnniversaryBilling_ValueElfPackPip = "ASB_VEPP", AnniversaryBilling_ElfShopPip = "ASB_ESP";

    public const string ThreeDays_LastTime = "TD_LT", ThreeDays_HasPaid = "TD_HP", ThreeDays_BuyTime = "TD_BT", ThreeDays_ReceiveIndex1 = "TD_RI1",
        ThreeDays_ReceiveIndex2 = "TD_RI2", ThreeDays_ReceiveIndex3 = "TD_RI3", ThreeDays_LastUITime = "TD_LUT", ThreeDays_CountBuyTime = "TD_CBT",
        ThreeDays_CountBuyTimePlus = "TD_CBTP", ThreeDays_CountBuyTimePlus_TrackEvent = "TD_CBTP_TE", ThreeDays_CountBuyTimePlus2_TrackEvent = "TD_CBTP2_TE",
        ThreeDays_NotBuyTimesPlus2 = "TD_NBTP2", ThreeDays_TypeIndex = "TD_TI", ThreeDays_PipThisTime = "TD_PTT";
}
