namespace Nimbrook;

// The numbers under which the shop knows what it sells.
public sealed partial class Billing
{
    public const int
        BlackFridayBillingID1 = 44,
        BlackFridayBillingID2 = 45,
        BlackFridayBillingID3 = 46,
        BlackFridayBillingID4 = 47,
        BlackFridayBillingID5 = 48,
        BlackFridayBillingID6 = 49,
        BlackFridayBillingID7 = 437,
        BoosterBillingID1 = 305,
        BoosterBillingID2 = 306,
        BoosterBillingID3 = 307,
        BoosterBillingID4 = 426,
        BoosterBillingID5 = 427,
        ThreeDaysBillingID = 420,
        ThreeDaysBillingIDPlus1 = 424,
        ThreeDaysBillingIDPlus2 = 425,
        WelcomeBackBillingID1 = 442,
        WelcomeBackBillingID2 = 443,
        WelcomeBackBillingID3 = 444,
        WelcomeBackBillingID4 = 445,
        WelcomeBackBillingID5 = 446,
        AnniversaryBillingID1 = 447,
        AnniversaryBillingID2 = 448;
}
