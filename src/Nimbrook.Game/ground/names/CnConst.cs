namespace Nimbrook;

/// <summary>Texts that features ask for by name. They come from the text table, under "Fixed/" and the same name.</summary>
public static partial class CnConst
{
    static string Text(string name) => LanguageManager.GetText("Fixed/" + name);

    public static class Common
    {
        public static string Gem => Text("Common/Gem");
        public static string Buy => Text("Common/Buy");
        public static string Purchased => Text("Common/Purchased");
        public static string QuitPackTitle => Text("Common/QuitPackTitle");
        public static string QuitPackBody => Text("Common/QuitPackBody");
        public static string AirBalloonBody => Text("Common/AirBalloonBody");
        public static string Goto => Text("Common/Goto");
        public static string GoNow => Text("Common/GoNow");
        public static string OK => Text("Common/OK");
        public static string Rank_1 => Text("Common/Rank_1");
        public static string Rank_2 => Text("Common/Rank_2");
        public static string NickName => Text("Common/NickName");
        public static string Score => Text("Common/Score");
        public static string Reward => Text("Common/Reward");
        public static string Stage => Text("Common/Stage");
        public static string RMB => Text("Common/RMB");
        public static string Sellout => Text("Common/Sellout");
        public static string Place => Text("Common/Place");
        public static string ActiveCountDown => Text("Common/ActiveCountDown");
        public static string ActiveCountDown2 => Text("Common/ActiveCountDown2");
        public static string LeftDays => Text("Common/LeftDays");
        public static string Day => Text("Common/Day");
        public static string Hour => Text("Common/Hour");
        public static string Minute => Text("Common/Minute");
        public static string Second => Text("Common/Second");
        public static string CD1 => Text("Common/CD1");
        public static string LackFragment => Text("Common/LackFragment");
        public static string ReplaceBuild => Text("Common/ReplaceBuild");
        public static string LessOneDay => Text("Common/LessOneDay");
        public static string Expired => Text("Common/Expired");
        public static string Merge5To2 => Text("Common/Merge5To2");
        public static string Complete => Text("Common/Complete");
        public static string Claim => Text("Common/Claim");
        public static string Claimed => Text("Common/Claimed");
        public static string SpOffPackTitle1 => Text("Common/SpOffPackTitle1");
        public static string SpOffPackTitle2 => Text("Common/SpOffPackTitle2");
        public static string SpOffPackBody1 => Text("Common/SpOffPackBody1");
        public static string SpOffPackBody2 => Text("Common/SpOffPackBody2");
        public static string SevenDayPackTitle => Text("Common/SevenDayPackTitle");
        public static string SevenDayPackBody => Text("Common/SevenDayPackBody");
        public static string ConcentrateWorkTip => Text("Common/ConcentrateWorkTip");
        public static string LimitBuy => Text("Common/LimitBuy");
        public static string Continue30Day => Text("Common/Continue30Day");
        public static string EveryDayClaim => Text("Common/EveryDayClaim");
        public static string GetNow => Text("Common/GetNow");
        public static string TotalGainGem => Text("Common/TotalGainGem");
        public static string DailyReward => Text("Common/DailyReward");
        public static string AIHelpExTipTitle => Text("Common/AIHelpExTipTitle");
        public static string AIHelpExTip_Bilibili => Text("Common/AIHelpExTip_Bilibili");
        public static string AIHelpExTip_Thunder => Text("Common/AIHelpExTip_Thunder");
        public static string EventForceOverBody => Text("Common/EventForceOverBody");
        public static string EventFinish => Text("Common/EventFinish");
        public static string EventPaid3Title => Text("Common/EventPaid3Title");
        public static string EventPaid3Tip => Text("Common/EventPaid3Tip");
        public static string QuitGame => Text("Common/QuitGame");
        public static string ReLogin => Text("Common/ReLogin");
        public static string LoginOutTip1 => Text("Common/LoginOutTip1");
        public static string FirstDay => Text("Common/FirstDay");
        public static string SecondDay => Text("Common/SecondDay");
        public static string ThirdDay => Text("Common/ThirdDay");
        public static string FourthDay => Text("Common/FourthDay");
        public static string FifthDay => Text("Common/FifthDay");
        public static string SixthDay => Text("Common/SixthDay");
        public static string SeventhDay => Text("Common/SeventhDay");
        public static string ElfPower => Text("Common/ElfPower");
        public static string NotFinish => Text("Common/NotFinish");
        public static string Land => Text("Common/Land");

        /// <summary>Days from one to seven have a name.</summary>
        public static string GetDayName(int index, int fromZero) => (index + fromZero) switch
        {
            1 => FirstDay, 2 => SecondDay, 3 => ThirdDay, 4 => FourthDay, 5 => FifthDay, 6 => SixthDay, 7 => SeventhDay,
            var day => $"{day}",
        };
    }
}
