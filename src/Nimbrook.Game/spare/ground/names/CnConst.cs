namespace Nimbrook;

public static partial class CnConst
{
    public static partial class Common
    {
        public static string QuitPackBody => Text("Common/QuitPackBody");
        public static string GoNow => Text("Common/GoNow");
        public static string Rank_1 => Text("Common/Rank_1");
        public static string Rank_2 => Text("Common/Rank_2");
        public static string NickName => Text("Common/NickName");
        public static string ActiveCountDown => Text("Common/ActiveCountDown");
        public static string ActiveCountDown2 => Text("Common/ActiveCountDown2");
        public static string LeftDays => Text("Common/LeftDays");
        public static string CD1 => Text("Common/CD1");
        public static string LackFragment => Text("Common/LackFragment");
        public static string ReplaceBuild => Text("Common/ReplaceBuild");
        public static string LessOneDay => Text("Common/LessOneDay");
        public static string Expired => Text("Common/Expired");
        public static string Merge5To2 => Text("Common/Merge5To2");
        public static string Continue30Day => Text("Common/Continue30Day");
        public static string EveryDayClaim => Text("Common/EveryDayClaim");
        public static string TotalGainGem => Text("Common/TotalGainGem");
        public static string EventForceOverBody => Text("Common/EventForceOverBody");
        public static string EventFinish => Text("Common/EventFinish");
        public static string EventPaid3Title => Text("Common/EventPaid3Title");
        public static string EventPaid3Tip => Text("Common/EventPaid3Tip");
        public static string LoginOutTip1 => Text("Common/LoginOutTip1");
        public static string SecondDay => Text("Common/SecondDay");
        public static string ThirdDay => Text("Common/ThirdDay");
        public static string FourthDay => Text("Common/FourthDay");
        public static string FifthDay => Text("Common/FifthDay");
        public static string SixthDay => Text("Common/SixthDay");
        public static string SeventhDay => Text("Common/SeventhDay");
        public static string NotFinish => Text("Common/NotFinish");

        /// <summary>Days from one to seven have a name.</summary>
        public static string GetDayName(int index, int fromZero) => (index + fromZero) switch
        {
            1 => FirstDay, 2 => SecondDay, 3 => ThirdDay, 4 => FourthDay, 5 => FifthDay, 6 => SixthDay, 7 => SeventhDay,
            var day => $"{day}",
        };
    }
}
