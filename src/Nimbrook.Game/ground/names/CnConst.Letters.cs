/*
 * Gives code fixed members for the keys of texts about mail, rankings and subscriptions. Two kinds
 * stand side by side: constants, which hold only a key beginning with "Fixed/", and properties,
 * which pass their key to Text and return its answer. Both are strings, so the compiler does not
 * notice when one is used where the other is meant. Keys are written out as literals, so renaming
 * a member or class leaves its key as it was.
 */
namespace Nimbrook;

public static partial class CnConst
{
    /// <summary>Only the names of the texts, as letters have them.</summary>
    public static partial class Mail
    {
        /// <summary>
        /// Constants are copied into the code that uses them when it is compiled, so a changed key
        /// needs its users built again.
        /// </summary>
        public const string CommonMailTitle = "Fixed/Mail/CommonMailTitle";
        public const string MiniBpMailBody = "Fixed/Mail/MiniBpMailBody";
        public const string BpMailBody = "Fixed/Mail/BpMailBody";
        public const string DailyQuestMailBody = "Fixed/Mail/DailyQuestMailBody";

        public static partial class RankReward
        {
            /// <summary>
            /// The class name is part of the key: ElfPower here and in RankProgress are two
            /// different texts.
            /// </summary>
            public const string ElfPower = "Fixed/Mail/RankReward/ElfPower";
            public const string Merge = "Fixed/Mail/RankReward/Merge";
            public const string MergeChallenge = "Fixed/Mail/RankReward/MergeChallenge";
            public const string Event = "Fixed/Mail/RankReward/Event";
        }

        public static class RankProgress
        {
            public const string ElfPower = "Fixed/Mail/RankProgress/ElfPower";
            public const string Merge = "Fixed/Mail/RankProgress/Merge";
            /// <summary>
            /// Stands only in this group; nothing here falls back to it, so the caller has to
            /// choose it.
            /// </summary>
            public const string Unknown = "Fixed/Mail/RankProgress/Unknown";
        }
    }

    public static partial class MainRank
    {
        public static partial class ErrorMsg
        {
            /// <summary>
            /// Asks Text again at each read; a static readonly field would keep whatever the first
            /// answer was.
            /// </summary>
            public static string RequestError => Text("MainRank/ErrorMsg/RequestError");
        }

        public static partial class RankName
        {
            public static string ElfPower => Text("MainRank/RankName/ElfPower");
            public static string Star => Text("MainRank/RankName/Star");
            public static string Level => Text("MainRank/RankName/Level");
        }
    }

    public static partial class RisingOnTheCharts
    {
        public static partial class Tip
        {
            /// <summary>
            /// The "Tip_" at the start of the name belongs to the key as well, after the group
            /// "Tip".
            /// </summary>
            public static string Tip_ElfPower_Pre1 => Text("RisingOnTheCharts/Tip/Tip_ElfPower_Pre1");
            public static string Tip_Merge_Pre1 => Text("RisingOnTheCharts/Tip/Tip_Merge_Pre1");
            public static string Tip_OpenRank => Text("RisingOnTheCharts/Tip/Tip_OpenRank");
        }

        /// <summary>Names of texts, too: letters have them for their title.</summary>
        public static class Title
        {
            /// <summary>
            /// Unlike the tips above, these give the key and not the text, so whoever shows one
            /// must look it up first.
            /// </summary>
            public const string ElfPower = "Fixed/RisingOnTheCharts/Title/ElfPower";
            public const string Merge = "Fixed/RisingOnTheCharts/Title/Merge";
            public const string MergeChallenge = "Fixed/RisingOnTheCharts/Title/MergeChallenge";
        }

        public static partial class Body
        {
        }
    }

    public static partial class Subscript
    {
        /// <summary>
        /// Names shared with Title below, such as ElfEnergyRecovery, lead to different keys:
        /// "Subscript/SubscriptName/…" here, "Subscript/Title/…" there.
        /// </summary>
        public static class SubscriptName
        {
            public static string LevelEnergyRecovery => Text("Subscript/SubscriptName/LevelEnergyRecovery");
            public static string ElfEnergyRecovery => Text("Subscript/SubscriptName/ElfEnergyRecovery");
            public static string VersionUpdate => Text("Subscript/SubscriptName/VersionUpdate");
            public static string EventState => Text("Subscript/SubscriptName/EventState");
            public static string ActivityState => Text("Subscript/SubscriptName/ActivityState");
            public static string MonthlyCardReceive => Text("Subscript/SubscriptName/MonthlyCardReceive");
            public static string FriendGift => Text("Subscript/SubscriptName/FriendGift");
        }

        public static partial class Title
        {
            public static string ElfEnergyRecovery => Text("Subscript/Title/ElfEnergyRecovery");
            public static string MonthlyCardReceive => Text("Subscript/Title/MonthlyCardReceive");
        }

        public static partial class Content
        {
            public static string SubscriptAllReward => Text("Subscript/Content/SubscriptAllReward");
            public static string SubscriptAll => Text("Subscript/Content/SubscriptAll");
        }
    }
}
