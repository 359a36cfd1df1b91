namespace Nimbrook;

// The numbers under which the shop knows what it sells.
public sealed partial class Billing
{
    public const int
        FestivalVipBillingID = 436,
        EventVipBillingID = 582,
        EventPaidPack1BillingIDA = 41,
        EventPaidPack1BillingIDB = 42,
        EventPaidPack1BillingIDC = 43,
        EventPaidPack1BillingIDFestivalA = 43,
        EventPaidPack1BillingIDFestivalB = 440,
        EventPaidPack1BillingIDFestivalC = 441,
        EventPaidPack2BillingIDA = 583,
        EventPaidPack2BillingIDB = 584,
        EventPaidPack2BillingIDFestivalA = 583,
        EventPaidPack2BillingIDFestivalB = 584,
        EventPaidPack3A = 585,
        EventPaidPack3B = 586,
        ElvesBookBillingID1 = 431,
        ElvesBookBillingID2 = 432,
        ElvesBookBillingID3 = 433,
        ElvesBookBillingID4 = 434,
        ElvesBookBillingID5 = 435;
}
