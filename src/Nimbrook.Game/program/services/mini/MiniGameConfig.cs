namespace Brevin.MiniGame;

/// <summary>What the edition for mini-game platforms knows of itself, its player and what it sells. The platform fills it in.</summary>
public static class MiniGameConfig
{
    const string EventService = "http://events.invalid/track";

    public static string versionName = "", versionCode = "", os = "", channel = "", appid = "", packageName = "", platform = "android";
    public static string openId = "", unionId = "", LoginCode = "";             // of the player
    public static ClickHouseConfig trackConfig = new("");
    public static int payTimes, totalPayAmount;                                 // purchases of this run, and what they cost in yuan
    public static List<BannerConfig> bannerConfigArray = [];
    public static List<InterstitialConfig> interConfigArray = [];
    public static List<RewardedVideoConfig> videoConfigArray = [];
    public static List<PayIdConfig> payConfigArray = [];

    public static void LoadMiniGameConfig()
    {
        var build = VersionSetting.GetInstance();
        (versionName, versionCode) = (build.mainVersionName, build.mainVersionCode);
        trackConfig = new(EventService);
    }

    public static string? GetConfig(int configId)
    {
        switch (configId)
        {
            case QuenbySdk.CONFIG_KEY_APP_ID: return appid;
            case QuenbySdk.CONFIG_KEY_VERSION_CODE: return versionCode;
            case QuenbySdk.CONFIG_KEY_VERSION_NAME: return versionName;
            case QuenbySdk.CONFIG_KEY_PACKAGE_NAME: return packageName;
        }
        Log.Error($"configId:{configId} need add MiniGameConfig.GetConfig");
        return null;
    }
}

/// <summary>Where events are reported to.</summary>
public sealed record ClickHouseConfig(string url);

/// <summary>Something that is sold. It costs so many yuan, or so many coins of the platform.</summary>
public sealed record PayIdConfig(string payid, string currency, string price, int amount, string desc, int rmb);

/// <summary>A place for adverts, and the platform's name for it.</summary>
public abstract record AdConfig(string tag, string adUnitId);

public sealed record BannerConfig(string tag, string adUnitId, int adIntervals = 0) : AdConfig(tag, adUnitId);
public sealed record InterstitialConfig(string tag, string adUnitId) : AdConfig(tag, adUnitId);
public sealed record RewardedVideoConfig(string tag, string adUnitId) : AdConfig(tag, adUnitId);

/// <summary>How something went on the platform.</summary>
public record ActionResult(int errcode = 0, string errmsg = "");
