/*
 * Gives code fixed members for the texts of shop offers, payments and spending limits. Reading a
 * property passes its literal key to Text and returns the answer, with nothing stored here. A key
 * follows the classes around the member, joined by slashes: Payment.Title.SoulEgg asks for
 * "Payment/Title/SoulEgg". That is a habit the compiler does not check, so a new or renamed member
 * needs its key written to match by hand.
 */
namespace Nimbrook;

public static partial class CnConst
{
    public static partial class PayRecharge
    {
        public static partial class Title
        {
            /// <summary>
            /// Title and Body are groups within the offer, which makes these keys three parts long;
            /// offers without groups have two.
            /// </summary>
            public static string DailyPass => Text("PayRecharge/Title/DailyPass");
            public static string Subscription => Text("PayRecharge/Title/Subscription");
        }

        public static partial class Body
        {
            public static string Rewards => Text("PayRecharge/Body/Rewards");
        }
    }

    /// <summary>
    /// Holds wording only. No age or amount is compared here, so the caller decides which of the
    /// texts fits a player.
    /// </summary>
    public static class SpendingLimit
    {
        public static string Title => Text("SpendingLimit/Title");
        public static string Under12 => Text("SpendingLimit/Under12");
        public static string Under16 => Text("SpendingLimit/Under16");
        public static string Under18 => Text("SpendingLimit/Under18");
        public static string NoPrice => Text("SpendingLimit/NoPrice");
    }

    public static partial class Payment
    {
        /// <summary>
        /// Has the same six names as Body below. A title and its body are tied only by that name,
        /// so a new kind of notice needs an entry in both.
        /// </summary>
        public static class Title
        {
            public static string EventRush => Text("Payment/Title/EventRush");
            public static string EventEnd => Text("Payment/Title/EventEnd");
            public static string ElfWakeUp => Text("Payment/Title/ElfWakeUp");
            public static string SoulEgg => Text("Payment/Title/SoulEgg");
            public static string MergeChallengeRush => Text("Payment/Title/MergeChallengeRush");
            public static string MergeChallenge => Text("Payment/Title/MergeChallenge");
        }

        public static partial class Body
        {
            /// <summary>
            /// Differs from the title of the same name only in the middle of the key, "Body" for
            /// "Title"; a copied line with the old middle would compile and ask for the title.
            /// </summary>
            public static string EventRush => Text("Payment/Body/EventRush");
            public static string EventEnd => Text("Payment/Body/EventEnd");
            public static string ElfWakeUp => Text("Payment/Body/ElfWakeUp");
            public static string SoulEgg => Text("Payment/Body/SoulEgg");
            public static string MergeChallengeRush => Text("Payment/Body/MergeChallengeRush");
            public static string MergeChallenge => Text("Payment/Body/MergeChallenge");
        }
    }

    /// <summary>
    /// The members lie directly in the class, so their keys have two parts, as in
    /// "MysteryBox/DrawToday".
    /// </summary>
    public static class MysteryBox
    {
        public static string DrawToday => Text("MysteryBox/DrawToday");
        public static string Description => Text("MysteryBox/Description");
        public static string NotEnoughTicket => Text("MysteryBox/NotEnoughTicket");
        public static string GoToPackContent => Text("MysteryBox/GoToPackContent");
        public static string DrawSuccess => Text("MysteryBox/DrawSuccess");
        public static string ClickToCheck => Text("MysteryBox/ClickToCheck");
        public static string ExtraGift => Text("MysteryBox/ExtraGift");
        public static string GoToDraw => Text("MysteryBox/GoToDraw");
    }

    public static partial class GrowthFund
    {
        /// <summary>
        /// A plain member called Title, not a group as in Payment: GrowthFund.Title is already the
        /// text.
        /// </summary>
        public static string Title => Text("GrowthFund/Title");
        public static string CurElfPower => Text("GrowthFund/CurElfPower");
        public static string NeedElfPower => Text("GrowthFund/NeedElfPower");
        public static string BuyFundFirst => Text("GrowthFund/BuyFundFirst");
    }

    public static partial class CumulativePayment
    {
        public static string DescBuy => Text("CumulativePayment/DescBuy");
        public static string NextLevelLabel => Text("CumulativePayment/NextLevelLabel");
        public static string ReceivedAllReward => Text("CumulativePayment/ReceivedAllReward");
    }

    public static partial class LuckPack
    {
        /// <summary>
        /// The number is part of the name and the key; each tip is asked for by itself, not by an
        /// index.
        /// </summary>
        public static string MainTip1 => Text("LuckPack/MainTip1");
        public static string MainTip2 => Text("LuckPack/MainTip2");
    }

    public static partial class FogUnlockPack
    {
        /// <summary>
        /// The small first letters stand in the keys, too, so a change of case in the member alone
        /// would make the two differ.
        /// </summary>
        public static string panelTitle => Text("FogUnlockPack/panelTitle");
        public static string fog => Text("FogUnlockPack/fog");
        public static string nextFog => Text("FogUnlockPack/nextFog");
    }

    /// <summary>
    /// Members repeat "GiftChest" after the class name, and so do the keys:
    /// "GiftChestOrb/GiftChestTitle".
    /// </summary>
    public static class GiftChestOrb
    {
        public static string GiftChestTitle => Text("GiftChestOrb/GiftChestTitle");
        public static string GiftChestDesc => Text("GiftChestOrb/GiftChestDesc");
    }

    /// <summary>
    /// Title and Content here are texts themselves, while Subscript has groups of those names.
    /// </summary>
    public static class ADTicket
    {
        public static string Title => Text("ADTicket/Title");
        public static string Content => Text("ADTicket/Content");
        public static string Skip => Text("ADTicket/Skip");
        public static string Watch => Text("ADTicket/Watch");
        public static string NoAD => Text("ADTicket/NoAD");
        public static string HoldingNum => Text("ADTicket/HoldingNum");
    }

    /// <summary>
    /// Shares its four member names with LandBaron; only the first part of the key tells them
    /// apart, "AngelBenediction/Tab1" from "LandBaron/Tab1".
    /// </summary>
    public static class AngelBenediction
    {
        public static string Tab1 => Text("AngelBenediction/Tab1");
        public static string Tab2 => Text("AngelBenediction/Tab2");
        public static string Desc1 => Text("AngelBenediction/Desc1");
        public static string Desc2 => Text("AngelBenediction/Desc2");
    }

    /// <summary>
    /// A separate set of keys, so changing a text of AngelBenediction leaves the one of the same
    /// name here alone.
    /// </summary>
    public static class LandBaron
    {
        public static string Tab1 => Text("LandBaron/Tab1");
        public static string Tab2 => Text("LandBaron/Tab2");
        public static string Desc1 => Text("LandBaron/Desc1");
        public static string Desc2 => Text("LandBaron/Desc2");
    }
}
