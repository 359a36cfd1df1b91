namespace Nimbrook;

public enum QmMode { DEBUG, PRODUCTION, PRODUCTION_DEBUG }
public enum QmPlatform { UNKNOWN, ORRIN_EDITOR, IOS, ANDROID, AMAZON }
public enum QmEnvironment { UNKNWON, DEVELOPMENT, TEST, STAGING, PRODUCTION }

public partial record QmAppConfig
{
    public QmMode? Mode { get; init; }
}

public static partial class QmApp
{
    public static string? PlatformStr => Read<string?>("platformstr", null, "PLATFORM_STR");
    public static string? EnvironmentStr => Read<string?>("environmentstr", null, "ENVIRONMENT_STR");
    public static QmMode RunMode => Read("apprunmode", QmMode.DEBUG, "APP_RUN_MODE");
    public static string? BundleID => Read<string?>("bundleid", null, "BUNDLE_ID");
    public static string? AppVersion => Read<string?>("bundleversion", null, "BUNDLE_VERSION");
    public static int AppBuildNumber => Read("bundlebuildnumber", -1, "BUNDLE_BUILD_NUMBER");

    public static string? AppID => Read<string?>("qmappid", null, "QM_APP_ID");
    public static QmPlatform Platform => Read("platform", QmPlatform.UNKNOWN, "PLATFORM");
    public static QmEnvironment Environment => Read("environment", QmEnvironment.UNKNWON, "ENVIRONMENT");
}
