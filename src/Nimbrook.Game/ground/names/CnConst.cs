namespace Nimbrook;

/// <summary>Texts that features ask for by name. They come from the text table, under "Fixed/" and the same name.</summary>
public static partial class CnConst
{
    static string Text(string name) => LanguageManager.GetText("Fixed/" + name);

    public static partial class Common
    {
        public static string Buy => Text("Common/Buy");
        public static string Purchased => Text("Common/Purchased");
        public static string QuitPackTitle => Text("Common/QuitPackTitle");
        public static string AirBalloonBody => Text("Common/AirBalloonBody");
        public static string Goto => Text("Common/Goto");
        public static string Score => Text("Common/Score");
        public static string RMB => Text("Common/RMB");
        public static string Sellout => Text("Common/Sellout");
        public static string Claim => Text("Common/Claim");
        public static string SpOffPackTitle1 => Text("Common/SpOffPackTitle1");
        public static string SpOffPackTitle2 => Text("Common/SpOffPackTitle2");
        public static string SpOffPackBody1 => Text("Common/SpOffPackBody1");
        public static string SpOffPackBody2 => Text("Common/SpOffPackBody2");
        public static string SevenDayPackTitle => Text("Common/SevenDayPackTitle");
        public static string SevenDayPackBody => Text("Common/SevenDayPackBody");
        public static string ConcentrateWorkTip => Text("Common/ConcentrateWorkTip");
        public static string LimitBuy => Text("Common/LimitBuy");
        public static string DailyReward => Text("Common/DailyReward");
        public static string AIHelpExTipTitle => Text("Common/AIHelpExTipTitle");
        public static string AIHelpExTip_Bilibili => Text("Common/AIHelpExTip_Bilibili");
        public static string AIHelpExTip_Thunder => Text("Common/AIHelpExTip_Thunder");
        public static string ElfPower => Text("Common/ElfPower");
    }
}
