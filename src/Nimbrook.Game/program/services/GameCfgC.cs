/*
 * Answers which edition runs and how it differs from the others. The edition switches compare
 * GetAppId, which keeps the id once it has been read, while the backend's settings lie in a
 * dictionary that TryLoadCommonCfg replaces as a whole from the remote configuration. Before that,
 * or when a key is missing, the getters fall back: no polling, the epoch as the seven-day start,
 * the new event setting on.
 */
using System.Globalization;

namespace Nimbrook;

/// <summary>The edition that runs, what differs between editions, and what the backend sets for all of them.</summary>
public static partial class GameCfgC
{
    /// <summary>What the backend sets for all editions. Dates are written yyyyMMddHHmmss.</summary>
    public static class Common
    {
        public const string Polling = "polling", SevenDayStart = "seven_day_start", NewEventSetting = "new_event_setting", LuckyPackExDate = "lucky_pack_ex";
    }

    /// <summary>The remote configuration was answered, well or not.</summary>
    public static bool IsRemoteCfgRequest;

    static AppId appId = AppId.None;
    static Dictionary<string, object?> common = [];
    static bool? isPaymentOpen;         // as far as it is known

    public static AppId GetAppId()
    {
        if (appId != AppId.None) return appId;

        // Name and number are both accepted, so "QQ" and "1101" give the same edition. A failure
        // is not kept: the next call reads, and logs, again.
        if (!Enum.TryParse(QuenbySdk.GetConfig(QuenbySdk.CONFIG_KEY_APP_ID), out AppId read)) { Log.Error("the application id is unreadable"); return AppId.None; }
        return appId = read;
    }

    /// <summary>
    /// With an unreadable id the edition is None, for which the switches written with "is not" or
    /// "!=" say true and the others false.
    /// </summary>
    public static bool IsBlockAd() => GetAppId() is AppId.Yofun or AppId.Thunder;
    /// <summary>
    /// Relies on the order of AppId: TapTap (1005) and all after it count, QQ (1101) and Web (1201)
    /// included. None is 99999 and would pass the comparison, so it is excluded by name.
    /// </summary>
    public static bool IsQuDao() => GetAppId() is > AppId.Douyin and not AppId.None;
    public static bool IsLimitUploadSaveData() => GetAppId() is not (AppId.M4399 or AppId.Yofun or AppId.Thunder);
    public static bool NeedSkipGetLatestVersion() => GetAppId() != AppId.Official;
    public static bool NeedSkipIdentityVerification() => GetAppId() is not (AppId.Official or AppId.Ios);
    public static bool NeedHideEnterBtn() => GetAppId() is AppId.WeixinMini or AppId.Douyin or AppId.Honor or AppId.QQ;
    public static bool NeedHidePolicyBtn() => GetAppId() is not (AppId.WeixinMini or AppId.Official or AppId.Ios or AppId.Douyin);
    public static bool NeedHidePolicyBtnAtSetting() => GetAppId() is not (AppId.Oppo or AppId.Xiaomi);
    public static bool NeedHideRemoveAccountAtSetting() => GetAppId() is not (AppId.Huawei or AppId.Bilibili);
    public static bool NeedLoginEveryTimes() => GetAppId() == AppId.Bilibili;
    public static bool ForceCheckLoginRepeat() => GetAppId() == AppId.Yofun;
    public static bool NeedShowAIHelp() => GetAppId() is not (AppId.Bilibili or AppId.Thunder);

    /// <summary>Only a mini-game on iOS can have its payments blocked.</summary>
    public static bool IsBlockPayment()
    {
        if (!QuenbySdk.IsMiniIOSSystem()) return false;

        // An unreadable setting leaves null, so it is looked up again at the next call, and null
        // does not block. Once read, the value is kept.
        if (isPaymentOpen == null && bool.TryParse(RemoteCfgC.Instance.TryGetConfigString(RemoteCfgC.RemoteKey.OpenMiniIosPay), out bool isOpen)) isPaymentOpen = isOpen;
        return isPaymentOpen == false;
    }

    public static void TryLoadCommonCfg()
    {
        string text = RemoteCfgC.Instance.TryGetConfigString(RemoteCfgC.RemoteKey.Common);
        if (QuenbyJson.Deserialize(text) is Dictionary<string, object?> read) { common = read; return; }

        // Old settings are dropped rather than kept, so the getters return to their defaults.
        common = [];
        if (text != "") Log.Error("the common configuration is unreadable");
    }

    public static string GetCommonCfg(string key) => ServerUtils.GetString(common, key);
    public static bool GetPollingState() => GetCommonCfg(Common.Polling) == "y";
    public static DateTime GetSevenDayStartTime() => TryReadDate(Common.SevenDayStart, out var start) ? start : TimeC.Cn.Epoch;
    public static bool GetUseNewEventSetting() => !TryReadDate(Common.NewEventSetting, out var from) || TimeC.Cn.Now > from;
    public static string GetLuckyPackExDate() => GetCommonCfg(Common.LuckyPackExDate);

    static bool TryReadDate(string key, out DateTime date) => DateTime.TryParseExact(GetCommonCfg(key), Consts.TimeFormat_second, CultureInfo.InvariantCulture, DateTimeStyles.None, out date);
}
