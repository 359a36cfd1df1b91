/*
 * Gives the game's texts by name, so that callers write a property instead of a key string. A
 * property holds no text: each read calls Text with a key made of the nested class names and the
 * property name, joined by slashes, such as "Mail/RankReward/Unknown". The nesting of the classes
 * therefore mirrors the keys, and a new entry has to fit in both. GetDayName is the one method
 * with a choice to make: it adds its two numbers and picks a day property, or falls back to the
 * digits.
 */
namespace Nimbrook;

public static partial class CnConst
{
    public static partial class Common
    {
        /// <summary>
        /// These are properties and not constants, so they cannot serve as case labels, attribute
        /// arguments or default values of parameters.
        /// </summary>
        public static string Gem => Text("Common/Gem");
        public static string OK => Text("Common/OK");
        public static string Reward => Text("Common/Reward");
        public static string Stage => Text("Common/Stage");
        public static string Place => Text("Common/Place");
        /// <summary>
        /// Day, Hour, Minute and Second are four separate entries; putting a number and a unit
        /// together is left to the caller.
        /// </summary>
        public static string Day => Text("Common/Day");
        public static string Hour => Text("Common/Hour");
        public static string Minute => Text("Common/Minute");
        public static string Second => Text("Common/Second");
        public static string Complete => Text("Common/Complete");
        public static string Claimed => Text("Common/Claimed");
        public static string GetNow => Text("Common/GetNow");
        public static string QuitGame => Text("Common/QuitGame");
        public static string ReLogin => Text("Common/ReLogin");
        /// <summary>
        /// GetDayName gives this for the sum 1: index 0 with fromZero 1, or index 1 with fromZero
        /// 0.
        /// </summary>
        public static string FirstDay => Text("Common/FirstDay");
        public static string Land => Text("Common/Land");
        public static string QuitPackBody => Text("Common/QuitPackBody");
        public static string GoNow => Text("Common/GoNow");
        /// <summary>
        /// The underscore is part of the key, so it has to stay in the string.
        /// </summary>
        public static string Rank_1 => Text("Common/Rank_1");
        public static string Rank_2 => Text("Common/Rank_2");
        public static string NickName => Text("Common/NickName");
        /// <summary>
        /// The two countdown texts have separate keys; neither is made from the other, so a change
        /// to one leaves the other alone.
        /// </summary>
        public static string ActiveCountDown => Text("Common/ActiveCountDown");
        public static string ActiveCountDown2 => Text("Common/ActiveCountDown2");
        public static string LeftDays => Text("Common/LeftDays");
        public static string CD1 => Text("Common/CD1");
        public static string LackFragment => Text("Common/LackFragment");
        public static string ReplaceBuild => Text("Common/ReplaceBuild");
        public static string LessOneDay => Text("Common/LessOneDay");
        public static string Expired => Text("Common/Expired");
        /// <summary>
        /// The numbers in this name are fixed parts of the key and do not follow any rule or
        /// setting.
        /// </summary>
        public static string Merge5To2 => Text("Common/Merge5To2");
        public static string Continue30Day => Text("Common/Continue30Day");
        public static string EveryDayClaim => Text("Common/EveryDayClaim");
        public static string TotalGainGem => Text("Common/TotalGainGem");
        public static string EventForceOverBody => Text("Common/EventForceOverBody");
        public static string EventFinish => Text("Common/EventFinish");
        public static string EventPaid3Title => Text("Common/EventPaid3Title");
        public static string EventPaid3Tip => Text("Common/EventPaid3Tip");
        public static string LoginOutTip1 => Text("Common/LoginOutTip1");
        /// <summary>
        /// From here to SeventhDay the properties serve the sums 2 to 7 in GetDayName. Its switch
        /// reads only the property of the matching arm, so one call looks up one text.
        /// </summary>
        public static string SecondDay => Text("Common/SecondDay");
        public static string ThirdDay => Text("Common/ThirdDay");
        public static string FourthDay => Text("Common/FourthDay");
        public static string FifthDay => Text("Common/FifthDay");
        public static string SixthDay => Text("Common/SixthDay");
        /// <summary>
        /// The last day with a name: index 6 with fromZero 1 gives 7 and ends here, while index 7
        /// gives 8 and comes back as "8". Sums of 0 or below come back as digits too.
        /// </summary>
        public static string SeventhDay => Text("Common/SeventhDay");
        public static string NotFinish => Text("Common/NotFinish");

        /// <summary>Days from one to seven have a name.</summary>
        public static string GetDayName(int index, int fromZero) => (index + fromZero) switch
        {
            1 => FirstDay, 2 => SecondDay, 3 => ThirdDay, 4 => FourthDay, 5 => FifthDay, 6 => SixthDay, 7 => SeventhDay,
            var day => $"{day}",
        };
    }

    public static partial class Mail
    {
        /// <summary>
        /// These two belong together by name only; title and content are looked up one by one, so a
        /// caller that needs both reads both.
        /// </summary>
        public static string BpCompensation => Text("Mail/BpCompensation");
        public static string BpCompensationContent => Text("Mail/BpCompensationContent");
        public static string EventMailBody => Text("Mail/EventMailBody");

        public static partial class RankReward
        {
            /// <summary>
            /// One class deeper than the mail texts above, so the key has three parts. Moving the
            /// property up a level would break the match between path and key.
            /// </summary>
            public static string Unknown => Text("Mail/RankReward/Unknown");
        }
    }

    public static partial class MainRank
    {
        public static partial class ErrorMsg
        {
            /// <summary>
            /// ErrorMsg and RankName are only containers: they keep the names apart and supply the
            /// middle part of the key.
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
            /// The prefix Tip_ is part of the property name and comes on top of the class Tip, so
            /// the key holds both.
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
        public static partial class Title
        {
            /// <summary>
            /// Content has a property of the same name. Only the nested class tells them apart,
            /// here and in the key, so callers have to write Title or Content with it.
            /// </summary>
            public static string LevelEnergyRecovery => Text("Subscript/Title/LevelEnergyRecovery");
        }

        public static partial class Content
        {
            /// <summary>
            /// Asks for "Subscript/Content/LevelEnergyRecovery", a different entry from the one in
            /// Title. When copying lines between the two classes, change the middle of the key as
            /// well, or both show one text.
            /// </summary>
            public static string LevelEnergyRecovery => Text("Subscript/Content/LevelEnergyRecovery");
            public static string ElfEnergyRecovery => Text("Subscript/Content/ElfEnergyRecovery");
            public static string MonthlyCardReceive => Text("Subscript/Content/MonthlyCardReceive");
            public static string SubscriptInOption => Text("Subscript/Content/SubscriptInOption");
            public static string SubscriptInDailyPass => Text("Subscript/Content/SubscriptInDailyPass");
            public static string ClaimReminder => Text("Subscript/Content/ClaimReminder");
        }
    }

    public static partial class PayRecharge
    {
        public static partial class Title
        {
            /// <summary>
            /// The 2 is part of the name; DailyPass without it stands in Body, under another middle
            /// part.
            /// </summary>
            public static string DailyPass2 => Text("PayRecharge/Title/DailyPass2");
        }

        public static partial class Body
        {
            public static string DailyPass => Text("PayRecharge/Body/DailyPass");
            public static string Subscription => Text("PayRecharge/Body/Subscription");
            /// <summary>
            /// Tip99 and Tip101 are names with a number, not a range: there is no lookup by number,
            /// so a further tip needs a property of its own.
            /// </summary>
            public static string Tip99 => Text("PayRecharge/Body/Tip99");
            public static string Tip101 => Text("PayRecharge/Body/Tip101");
        }
    }

    public static partial class Payment
    {
        public static partial class Body
        {
            /// <summary>
            /// Payment and PayRecharge both have a class Body, so the outer name is needed to reach
            /// the right one.
            /// </summary>
            public static string CommonBody => Text("Payment/Body/CommonBody");
        }
    }

    public static partial class GrowthFund
    {
        public static string DescLabel1 => Text("GrowthFund/DescLabel1");
        public static string DescLabel2 => Text("GrowthFund/DescLabel2");
    }

    public static partial class CumulativePayment
    {
        public static string Progress => Text("CumulativePayment/Progress");
        public static string NeedPayNum => Text("CumulativePayment/NeedPayNum");
        public static string NeedPayDay => Text("CumulativePayment/NeedPayDay");
        /// <summary>
        /// BottomDesc and BottomDesc_LeastZero are two full entries. No amount is tested here, so
        /// the caller must decide which one fits.
        /// </summary>
        public static string BottomDesc => Text("CumulativePayment/BottomDesc");
        public static string BottomDesc_LeastZero => Text("CumulativePayment/BottomDesc_LeastZero");
        /// <summary>
        /// Chosen by the caller in place of NeedPayDay; no colour is taken out here, it is simply
        /// another key.
        /// </summary>
        public static string NeedPayDay_NoColor => Text("CumulativePayment/NeedPayDay_NoColor");
    }

    public static partial class LuckPack
    {
        /// <summary>
        /// The numbers have gaps, so code cannot count through these tips; it has to name them.
        /// </summary>
        public static string MainTip21 => Text("LuckPack/MainTip21");
        public static string MainTip23 => Text("LuckPack/MainTip23");
        public static string MainTip25 => Text("LuckPack/MainTip25");
        public static string PriceTip1 => Text("LuckPack/PriceTip1");
        public static string PriceTip2 => Text("LuckPack/PriceTip2");
    }

    public static partial class FogUnlockPack
    {
        /// <summary>
        /// Written with a small first letter in property and key alike, unlike the other names in
        /// these classes. Keep the string as it is if the property is ever renamed.
        /// </summary>
        public static string functionUnlock => Text("FogUnlockPack/functionUnlock");
        public static string newPack => Text("FogUnlockPack/newPack");
    }

    public static partial class DemonIsland
    {
        public static string SeeYou => Text("DemonIsland/SeeYou");
        public static string Worker_Tip4 => Text("DemonIsland/Worker_Tip4");
    }

    public static partial class ItemBag
    {
        public static string CellFull => Text("ItemBag/CellFull");
        /// <summary>
        /// The class name comes back in the property name, so it stands twice in the key.
        /// </summary>
        public static string ItemBagDesc => Text("ItemBag/ItemBagDesc");
        public static string ItemBagDetailTitle => Text("ItemBag/ItemBagDetailTitle");
        public static string ItemBagDetailDesc => Text("ItemBag/ItemBagDetailDesc");
    }

    /// <summary>
    /// Without partial, a second declaration of this class in CnConst would not compile; new
    /// entries go in here.
    /// </summary>
    public static class GameClub
    {
        public static string GameClubText => Text("GameClub/GameClubText");
    }

    /// <summary>
    /// Closed in the same way, and so is Unlock inside it.
    /// </summary>
    public static class JumpTip
    {
        public static class Unlock
        {
            /// <summary>
            /// The entries of Unlock are named after a place or feature. Nothing here checks
            /// whether it is open; the caller does that and then reads the text.
            /// </summary>
            public static string ChestRoom => Text("JumpTip/Unlock/ChestRoom");
            public static string Event => Text("JumpTip/Unlock/Event");
            public static string Friend => Text("JumpTip/Unlock/Friend");
            public static string MergeChallenge => Text("JumpTip/Unlock/MergeChallenge");
            public static string Airship => Text("JumpTip/Unlock/Airship");
            public static string BattlePass => Text("JumpTip/Unlock/BattlePass");
        }
    }
}
