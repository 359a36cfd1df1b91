using Nimbrook;

namespace CorvaneGames.Nimbrook;

/// <summary>Counts what happens in the game: an event is a name with keys and values.</summary>
public static partial class QmAnalyticsHelper
{
    public enum ActionType { ButtonShow, Show, Open, AutoOpen, Create, Buy, PanelShow, ClaimReward }

    /// <summary>Ends a text that was put together by hand; "1" or "0" follows.</summary>
    public const string premiumUser = "is_pay,";

    /// <param name="spValue">Keys and values in turn, separated by commas.</param>
    public static void TrackEvent(string category, string spValue, bool ignoreMonitor = false) => Count();

    /// <summary>The fields keep their order.</summary>
    public static void FirebaseTrackEvent(string type, IEnumerable<KeyValuePair<string, string>>? fields = null) => Count();
    public static void FirebaseTrackEventOnlyOnce(string type, IEnumerable<KeyValuePair<string, string>>? fields = null) => Count();
    public static void TrackBrevinEventOnlyOnce(string type, IEnumerable<KeyValuePair<string, string>>? fields = null) => Count();

    public static void SetUserProperty(string key, string value) => Count();
    public static void SetUserPropertyIfGreater(string key, int value) => Count();

    public static void TrackEvent_LogOnly(string msgSource, string msg) => Count();
    public static void TrackBillStatistics(string page, ActionType action, string title, string billingID = "") => Count();
    public static void TrackNormalStatistics(string source, ActionType action, params string[] ex) => Count();
    public static void TrackError(string errorMsg, params string[] otherParam) => Count();

    public static void TrackBrevinEventAfterPurchase(string googleBillingId) => Count();
    public static void TrackBrevinEventPlayerFirstPurchase() => Count();
    public static void TrackBrevinEventUnlockFogArea() => Count();
    public static void TrackBrevinEventUnlockLevel(int maxLevelCount) => Count();
    public static void TrackBrevinEventGardenWonder() => Count();
    public static void TrackGemMonitor(string source, int cur, int? target = null) => Count();
    public static void TrackAddADTicket(int num, int totalAmount, string source) => Count();
    public static void TrackMonthly(string type, int leftDay) => Count();
    public static void TrackItemBag(IReadOnlyList<GoodsData> itemList, string endTime, string actionType) => Count();
    public static void TrackAutoMerge(bool isFree, int mergeType, int totalMergeCount) => Count();
    public static void TrackFogUnlock(string fogNumber, string rewards) => Count();

    static void Count() => NotBuilt.Yet("events that are counted");
}
