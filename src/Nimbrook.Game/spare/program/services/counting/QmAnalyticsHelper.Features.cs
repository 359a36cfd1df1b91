namespace CorvaneGames.Nimbrook;

public static partial class QmAnalyticsHelper
{
    public static void TrackError(string errorMsg, params string[] otherParam) =>
        Send("ErrorMsg", [("errorMsg", Short(errorMsg)), .. otherParam.Select(static (text, i) => ($"param{i}", Short(text)))]);
}
