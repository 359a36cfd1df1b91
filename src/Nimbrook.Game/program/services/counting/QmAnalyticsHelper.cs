using System.Globalization;
using Nimbrook;

namespace CorvaneGames.Nimbrook;

/// <summary>Counts what happens in the game: an event is a name with keys and values. Nothing is kept here; each goes to the publisher's services at once.</summary>
public static partial class QmAnalyticsHelper
{
    public enum ActionType { ButtonShow, Show, Open, AutoOpen, Create, Buy, PanelShow, ClaimReward }

    const string SentOnce = "OnlyOnceT.", HighestValue = "UserProperty.";

    /// <summary>Ends a text that was put together by hand; "1" or "0" follows.</summary>
    public const string premiumUser = "is_pay,";

    static string HasPaid => InnerMetrics.NumPurchasesMade > 0 ? "1" : "0";

    /// <param name="spValue">Keys and values in turn, separated by commas.</param>
    /// <param name="ignoreMonitor">Without what the player has in his wallet.</param>
    public static void TrackEvent(string category, string spValue, bool ignoreMonitor = false)
    {
        if (Game.HasResetMainPanel && !ignoreMonitor) spValue += $"{(spValue.EndsWith(',') ? "" : ",")}GemMonitor,{Currencies.Premium},EmblemsMonitor,{Currencies.Emblems}";
        QuenbySdk.TrackEvent(category, spValue);
    }

    /// <summary>The fields keep their order. Those of the player follow, or take the place of their namesakes.</summary>
    public static void Sdk_TrackEvent(string type, IEnumerable<KeyValuePair<string, string>>? fields, bool ignoreMonitor)
    {
        if (type == "") return;

        var all = new OrderedDictionary<string, string>();
        foreach (var (key, value) in fields ?? []) all[key] = value;
        all["roleId"] = GameLoginC.Uid;
        if (!ignoreMonitor) (all["openId"], all["isPay"]) = (GameLoginC.OpenId, HasPaid);
        TrackEvent(type, string.Concat(all.Select(static field => $"{field.Key},{field.Value.Replace(',', '-')},")), ignoreMonitor);
    }

    public static void FirebaseTrackEvent(string type, IEnumerable<KeyValuePair<string, string>>? fields = null) => Sdk_TrackEvent(type, fields, false);

    /// <summary>Once on this device.</summary>
    public static void FirebaseTrackEventOnlyOnce(string type, IEnumerable<KeyValuePair<string, string>>? fields = null)
    {
        if (LocalSaveManager.GetInt(SentOnce + type, 0) > 0) return;

        LocalSaveManager.SetInt(SentOnce + type, 1);
        FirebaseTrackEvent(type, fields);
    }

    public static void TrackBrevinEventOnlyOnce(string type, IEnumerable<KeyValuePair<string, string>>? fields = null) => FirebaseTrackEventOnlyOnce(type, fields);

    public static void SetUserProperty(string key, string value) => QuenbySdk.SetUserProperty(key, value);

    /// <summary>Tells of records only.</summary>
    public static void SetUserPropertyIfGreater(string key, int value)
    {
        if (value <= LocalSaveManager.GetInt(HighestValue + key, 0)) return;

        LocalSaveManager.SetInt(HighestValue + key, value);
        SetUserProperty(key, TextOf(value));
    }

    static void Send(string type, params (string Key, string Value)[] fields) => Sdk_TrackEvent(type, fields.Select(static field => KeyValuePair.Create(field.Key, field.Value)), false);

    /// <summary>With whether the player has paid, but without who he is.</summary>
    public static void SendPlain(string category, params (string Key, object Value)[] fields) =>
        TrackEvent(category, string.Concat(fields.Select(static field => $"{field.Key},{TextOf(field.Value)},")) + premiumUser + HasPaid);

    static string TextOf(object value) => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";
}
