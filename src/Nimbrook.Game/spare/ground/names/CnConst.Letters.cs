/*
 * Gives the texts for mail, rankings and subscriptions as read-only properties. Reading one calls
 * Text with a key that spells out the path of nested classes and then the property name, joined by
 * slashes. Nothing is stored here, so a later read asks Text again.
 */
namespace Nimbrook;

public static partial class CnConst
{
    public static partial class Mail
    {
        public static string BpCompensation => Text("Mail/BpCompensation");
        public static string BpCompensationContent => Text("Mail/BpCompensationContent");
        public static string EventMailBody => Text("Mail/EventMailBody");
    }

    public static partial class MainRank
    {
        public static partial class ErrorMsg
        {
            /// <summary>
            /// The key is a plain string, so renaming the class or the property leaves it as it is.
            /// </summary>
            public static string ClaimError => Text("MainRank/ErrorMsg/ClaimError");
        }

        public static partial class RankName
        {
            public static string OpenData => Text("MainRank/RankName/OpenData");
        }
    }

    public static partial class RisingOnTheCharts
    {
        public static partial class Tip
        {
            /// <summary>
            /// Tip stands twice in the key, once for the class and once as part of the name.
            /// </summary>
            public static string Tip_ElfPower => Text("RisingOnTheCharts/Tip/Tip_ElfPower");
            public static string Tip_Merge => Text("RisingOnTheCharts/Tip/Tip_Merge");
        }

        public static partial class Body
        {
            public static string RewardPanelRank => Text("RisingOnTheCharts/Body/RewardPanelRank");
            public static string RewardPanelProgress => Text("RisingOnTheCharts/Body/RewardPanelProgress");
        }
    }

    public static partial class Subscript
    {
        public static partial class Content
        {
            public static string SubscriptInOption => Text("Subscript/Content/SubscriptInOption");
            public static string SubscriptInDailyPass => Text("Subscript/Content/SubscriptInDailyPass");
            public static string ClaimReminder => Text("Subscript/Content/ClaimReminder");
        }
    }
}
