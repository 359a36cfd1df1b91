namespace Nimbrook;

// The numbers under which the shop knows what is sold.
public sealed partial class Billing
{
    public const int NoBillingID = -1;                      // the others below 0 are sold like all

    public const int BattlePassBillindIDDefault = 23, BattlePassDLCBillingID = 29, BattlePassBillindIDTest1 = 31, BattlePassBillindIDTest2 = 32, BattlePassBillindIDGold = 38, SubscriptionBillindID = 201,
        MiniBattlePassWithoutLeafBillingID = 422, MiniBattlePassPlusBillingID = 438, DailyQuestBillingID = 428, IslandBattlePassBillingID = 449, FestivalVipBillingID = 436, EventVipBillingID = 582,
        MiniBattlePassGiftBillindIDLeft = -33, MiniBattlePassGiftBillindIDRight = -34, EnergyGiftBillindID1 = -35, EnergyGiftBillindID2 = -36, EnergyGiftBillindID3 = -37;

    // Packs of events and festivals. The third of an event is the first of a festival.
    public const int EventPaidPack1BillingIDA = 41, EventPaidPack1BillingIDB = 42, EventPaidPack1BillingIDC = 43,
        EventPaidPack1BillingIDFestivalA = 43, EventPaidPack1BillingIDFestivalB = 440, EventPaidPack1BillingIDFestivalC = 441,
        EventPaidPack2BillingIDA = 583, EventPaidPack2BillingIDB = 584, EventPaidPack2BillingIDFestivalA = 583, EventPaidPack2BillingIDFestivalB = 584, EventPaidPack3A = 585, EventPaidPack3B = 586,
        BlackFridayBillingID1 = 44, BlackFridayBillingID2 = 45, BlackFridayBillingID3 = 46, BlackFridayBillingID4 = 47, BlackFridayBillingID5 = 48, BlackFridayBillingID6 = 49, BlackFridayBillingID7 = 437;

    // Offers.
    public const int BoosterBillingID1 = 305, BoosterBillingID2 = 306, BoosterBillingID3 = 307, BoosterBillingID4 = 426, BoosterBillingID5 = 427,
        ResourceBillingID1 = 308, ResourceBillingID2 = 309, ResourceBillingID3 = 310, ResourceBillingID4 = 311, ResourceBillingID5 = 312, ResourceBillingID6 = 313,
        PrimaryPackBillingID1 = 401, PrimaryPackBillingID2 = 402, PrimaryPackBillingID3 = 403, PrimaryPackBillingID4 = 404, PrimaryPackBillingID5 = 405, PrimaryPackBillingID6 = 406,
        PrimaryPackExtra3BillingID1 = 407, PrimaryPackExtra3BillingID2 = 408, PrimaryPackExtra4BillingID1 = 409, PrimaryPackExtra4BillingID2 = 410,
        PrimaryPackExtra5BillingID1 = 411, PrimaryPackExtra5BillingID2 = 412, PrimaryPackExtra6BillingID1 = 413, PrimaryPackExtra6BillingID2 = 414,
        DeluxeChestBillingID1 = 415, DeluxeChestBillingID2 = 416, DeluxeChestBillingID3 = 579, DeluxeOptionalChestBillingID1 = 417, DeluxeOptionalChestBillingID2 = 418, DeluxeOptionalChestBillingID3 = 419,
        ThreeDaysBillingID = 420, ThreeDaysBillingIDPlus1 = 424, ThreeDaysBillingIDPlus2 = 425,
        ElvesBookBillingID1 = 431, ElvesBookBillingID2 = 432, ElvesBookBillingID3 = 433, ElvesBookBillingID4 = 434, ElvesBookBillingID5 = 435,
        WelcomeBackBillingID1 = 442, WelcomeBackBillingID2 = 443, WelcomeBackBillingID3 = 444, WelcomeBackBillingID4 = 445, WelcomeBackBillingID5 = 446,
        AnniversaryBillingID1 = 447, AnniversaryBillingID2 = 448, EndlessTreasureBillingIDStart = 501, EndlessTreasureBillingIDEnd = 508, GrowthFundBillingID = 560, GemBankBillingID = 742;

    // For the island.
    public const int IslandUberShopBillingID1 = 453, IslandUberShopBillingID2 = 454, IslandUberShopBillingID3 = 455, IslandExtraWorkerBillingID = 456, IslandVigorOnceBillingID = 457,
        IslandDailyVigorBilling1 = 458, IslandDailyVigorBilling2 = 459, IslandDailyVigorBilling3 = 460, IslandWorkdayVigorBillingID = 461, IslandWeekendVigorBillingID = 462, IslandQuickBuildBillingID = 463;

    public static readonly int[] ThreeChooseOnePackBillingIDList = [.. Enumerable.Range(536, 9)], LimitCumulativePackBillingIDList = [545, 546, 547], InfinityPackBillingIDList = [.. Enumerable.Range(548, 8)],
        GrowthFundBillingIDList = [GrowthFundBillingID, 569, 570, 571], MysteryBoxBillingIDList = [.. Enumerable.Range(561, 6)];
}
