/*
 * Turns what single features report into named events with pairs of key and text. Nearly all go
 * through Send, with numbers made into text by TextOf and enums sent by the names of their
 * members; play time goes to Sdk_TrackEvent directly. Nothing is kept between calls, so each event
 * holds just what its caller passes. Where a value may be missing, its key is left out and not
 * sent empty.
 */
namespace CorvaneGames.Nimbrook;

/// <summary>
/// The names of the members are sent as text, so renaming one changes the value in the event.
/// </summary>
public enum ItemBagAnalyticsActionType { SendToBag, Receive, TimeEnd }

// What single features tell.
public static partial class QmAnalyticsHelper
{
    /// <summary>
    /// In characters, and for each text of an error on its own.
    /// </summary>
    const int LongestError = 60;

    public static void TrackBillStatistics(string page, ActionType action, string title, string billingID = "")
    {
        // Only an empty ID leaves out the key.
        if (billingID == "") Send("billing_statistics", ("page", page), ("action", $"{action}"), ("title", title));
        else Send("billing_statistics", ("page", page), ("action", $"{action}"), ("billingID", billingID), ("title", title));
    }

    /// <summary>
    /// The extra texts are numbered by their position, from ex_0: "a", "b" go out as ex_0 = a and
    /// ex_1 = b. A text put in front moves the others to new keys.
    /// </summary>
    public static void TrackNormalStatistics(string source, ActionType action, params string[] ex) =>
        Send("normal_statistics", [("source", source), ("actionType", $"{action}"), .. ex.Select(static (text, i) => ($"ex_{i}", text))]);

    /// <param name="target">What the player has afterwards, when that differs.</param>
    public static void TrackGemMonitor(string source, int cur, int? target = null)
    {
        // Null means that no target is told; a target of 0 is a real value and is sent.
        if (target is { } after) Send("GemMonitor", ("source", source), ("current", TextOf(cur)), ("target", TextOf(after)));
        else Send("GemMonitor", ("source", source), ("current", TextOf(cur)));
    }

    public static void TrackItemBag(IReadOnlyList<GoodsData> itemList, string endTime, ItemBagAnalyticsActionType actionType)
    {
        // On receiving, only the name of the first item is told. For the other actions, and for an
        // empty list, the whole list goes out as JSON, or an empty text when the serializer gives
        // null.
        string items = actionType == ItemBagAnalyticsActionType.Receive && itemList.Count > 0 ? itemList[0].goodsName : QmJson.Serialize(itemList) ?? "";
        Send("ItemBag", ("item", items), ("endTime", endTime), ("actionType", $"{actionType}"));
    }

    /// <param name="mergeType">3 or 5: how many become more.</param>
    public static void TrackAutoMerge(bool isFree, int mergeType, int totalMergeCount) =>
        Send("AutoMerge", ("isFree", isFree ? "1" : "0"), ("mergeType", TextOf(mergeType)), ("totalMergeCount", TextOf(totalMergeCount)));

    public static void EnterEvent(string eventName) => Send("EnterEvent", ("eventName", eventName));
    public static void TrackFogUnlock(string fogNumber, string rewards) => Send("FogUnlockReceiveReward", ("fogNumber", fogNumber), ("rewards", rewards));
    /// <summary>
    /// ADTicketManager calls this after saving, so totalAmount is the new stock, while changeAmount
    /// is what was asked for. Spending 5 of 2 tickets is told as -5 with a total of 0.
    /// </summary>
    public static void TrackAddADTicket(int num, int totalAmount, string source) => Send("AddADTicket", ("changeAmount", TextOf(num)), ("totalAmount", TextOf(totalAmount)), ("source", source));
    public static void TrackMonthly(string type, int leftDay) => Send("MonthlyCard", ("mType", type), ("leftDay", TextOf(leftDay)));
    public static void TrackEventWonder(string type, string param) => Send("EventWonder", ("mType", type), ("param", param));
    /// <summary>
    /// The state goes out as "True" or "False", unlike the "1" and "0" of AutoMerge.
    /// </summary>
    public static void TrackSubscriptState(string template, bool state) => Send("SubscriptState", ("subscriptTemplate", template), ("state", $"{state}"));
    public static void TrackCumulative(string phase) => Send("CumulativePayment", ("receivePhase", phase));
    public static void TrackGrowthFund(string phase) => Send("GrowthFund", ("receivePhase", phase));
    public static void TrackMysteryBox(string drawType, string elf) => Send("MysteryBox", ("receivePhase", drawType), ("drawElf", elf));

    /// <summary>
    /// The three task events differ only in their name and share their keys through SendTask.
    /// </summary>
    public static void TrackSevenDayTask(string source, string taskId, int curScore, int progress, int day) => SendTask("SevenDayTask", source, taskId, curScore, progress, day);
    public static void TrackHalloweenTask(string source, string taskId, int curScore, int progress, int day) => SendTask("halloween_task", source, taskId, curScore, progress, day);
    public static void TrackThanksgivingTask(string source, string taskId, int curScore, int progress, int day) => SendTask("thanksgiving_task", source, taskId, curScore, progress, day);
    public static void TrackHalloweenActivity(string source, int amount, string from) => Send("halloween_activity", ("source", source), ("amount", TextOf(amount)), ("from", from));
    public static void TrackThanksgivingActivity(string source, int amount, string from) => Send("thanksgiving_activity", ("source", source), ("amount", TextOf(amount)), ("from", from));

    /// <param name="step">-1 when the panel only opens.</param>
    public static void TrackLimitTimeActivity(string aType, int step)
    {
        // A step of 0 is left out just like -1.
        if (step > 0) Send("LimitTimeActivity", ("aType", aType), ("step", TextOf(step)));
        else Send("LimitTimeActivity", ("aType", aType));
    }

    /// <summary>Something was wrong, and the game went on without it.</summary>
    public static void TrackError(string errorMsg, params string[] otherParam) =>
        Send("ErrorMsg", [("errorMsg", Short(errorMsg)), .. otherParam.Select(static (text, i) => ($"param{i}", Short(text)))]);

    /// <summary>
    /// A text of exactly 60 characters stays whole; one of 75 loses its last 15, with no sign that
    /// it was cut.
    /// </summary>
    static string Short(string text) => text.Length > LongestError ? text[..LongestError] : text;

    public static void TrackEvent_LogOnly(string msgSource, string msg) => Send("logOvO", ("msgSource", msgSource), ("msg", msg));
    public static void SendDiscoverEvent(string level) => Send("discover", ("level", level));

    /// <param name="partTime">Seconds since this was told last.</param>
    public static void TrackPlayTime(long partTime, string scene) => Sdk_TrackEvent("track_engagement", [new("value", TextOf(partTime)), new("curScene", scene)], ignoreMonitor: true);

    /// <summary>
    /// A key changed here changes for the seven-day, Halloween and Thanksgiving tasks at once.
    /// </summary>
    static void SendTask(string type, string source, string taskId, int curScore, int progress, int day) =>
        Send(type, ("source", source), ("taskId", taskId), ("curScore", TextOf(curScore)), ("progress", TextOf(progress)), ("day", TextOf(day)));
}
