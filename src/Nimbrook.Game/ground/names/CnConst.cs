namespace Nimbrook;

/// <summary>Texts that features ask for by name. They come from the text table, under "Fixed/" and the same name.</summary>
public static partial class CnConst
{
    static string Text(string name) => LanguageManager.GetText("Fixed/" + name);

    public static partial class Common
    {
        public static string Gem => Text("Common/Gem");
        public static string Buy => Text("Common/Buy");
        public static string Purchased => Text("Common/Purchased");
        public static string QuitPackTitle => Text("Common/QuitPackTitle");
        public static string AirBalloonBody => Text("Common/AirBalloonBody");
        public static string Goto => Text("Common/Goto");
        public static string OK => Text("Common/OK");
        public static string Score => Text("Common/Score");
        public static string Reward => Text("Common/Reward");
        public static string Stage => Text("Common/Stage");
        public static string RMB => Text("Common/RMB");
        public static string Sellout => Text("Common/Sellout");
        public static string Place => Text("Common/Place");
        public static string Day => Text("Common/Day");
        public static string Hour => Text("Common/Hour");
        public static string Minute => Text("Common/Minute");
        public static string Second => Text("Common/Second");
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
        public static string GetNow => Text("Common/GetNow");
        public static string DailyReward => Text("Common/DailyReward");
        public static string AIHelpExTipTitle => Text("Common/AIHelpExTipTitle");
        public static string AIHelpExTip_Bilibili => Text("Common/AIHelpExTip_Bilibili");
        public static string AIHelpExTip_Thunder => Text("Common/AIHelpExTip_Thunder");
        public static string QuitGame => Text("Common/QuitGame");
        public static string ReLogin => Text("Common/ReLogin");
        public static string FirstDay => Text("Common/FirstDay");
        public static string ElfPower => Text("Common/ElfPower");
        public static string Land => Text("Common/Land");
    }
}
