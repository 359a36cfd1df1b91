namespace Nimbrook;

public static partial class CnConst
{
    public static partial class Mail
    {
        public static string CommonMailTitle => Text("Mail/CommonMailTitle");
        public static string MiniBpMailBody => Text("Mail/MiniBpMailBody");
        public static string BpMailBody => Text("Mail/BpMailBody");
        public static string DailyQuestMailBody => Text("Mail/DailyQuestMailBody");

        public static partial class RankReward
        {
            public static string ElfPower => Text("Mail/RankReward/ElfPower");
            public static string Merge => Text("Mail/RankReward/Merge");
            public static string MergeChallenge => Text("Mail/RankReward/MergeChallenge");
            public static string Event => Text("Mail/RankReward/Event");
        }

        public static class RankProgress
        {
            public static string ElfPower => Text("Mail/RankProgress/ElfPower");
            public static string Merge => Text("Mail/RankProgress/Merge");
            public static string Unknown => Text("Mail/RankProgress/Unknown");
        }
    }

    public static partial class MainRank
    {
        public static partial class ErrorMsg
        {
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
            public static string Tip_ElfPower_Pre1 => Text("RisingOnTheCharts/Tip/Tip_ElfPower_Pre1");
            public static string Tip_Merge_Pre1 => Text("RisingOnTheCharts/Tip/Tip_Merge_Pre1");
            public static string Tip_OpenRank => Text("RisingOnTheCharts/Tip/Tip_OpenRank");
        }

        public static class Title
        {
            public static string ElfPower => Text("RisingOnTheCharts/Title/ElfPower");
            public static string Merge => Text("RisingOnTheCharts/Title/Merge");
            public static string MergeChallenge => Text("RisingOnTheCharts/Title/MergeChallenge");
        }

        public static partial class Body
        {
        }
    }

    public static partial class Subscript
    {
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
