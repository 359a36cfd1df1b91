using System.Globalization;

namespace Nimbrook;

/// <summary>What the program is called, and where it runs.</summary>
public static partial class AppSettings
{
    public const int buildNumber = 0, applicationIconBadgeNumber = 0;
    public const string bundleIdentifier = "";

    /// <summary>Language and country of the device, such as "en_US".</summary>
    public static string CurrentLocale => CultureInfo.CurrentCulture.Name is { Length: > 0 } name ? name.Replace('-', '_') : "en_US";

    public static string version => App.Version;
}

public static class QmAppVersionConsts
{
    public const string LOCAL_DB_LIVE_APP_VERSION = "liveAppVersion";
    public const bool FORCE_UPDATE = false;
}
