/*
 * Starts the framework once and then answers what it knows of the program. Init checks the
 * configuration, loads the services and sends InitComplete. The properties go through Read, which
 * looks in the context each time and throws before Init has accepted a configuration.
 */
namespace Nimbrook;

/// <summary>What the framework has to know about the game.</summary>
public sealed record QmAppConfig(string QmAppID)
{
    /// <summary>Forgets the player.</summary>
    public Action? OnDeleteDataFromDeviceCallback { get; init; }

    public bool Validate() => QmAppID != "";

    public QmMode? Mode { get; init; }
}

/// <summary>The framework below the services. What it tells of the program stands in its context, as far as somebody put it there.</summary>
public static class QmApp
{
    public const string InitComplete = "qmapp-init-complete";
    const string ContextName = "ctx/coreapp";

    /// <summary>
    /// Set earlier than Initialized: it opens the properties, while Initialized says that the
    /// services are loaded too.
    /// </summary>
    static bool isConfigured;

    public static bool Initialized { get; private set; }

    static T Read<T>(string key, T otherwise, string name)
    {
        if (!isConfigured)
            throw QmExceptionHelper.CreateException(QmCoreErrors.SERVICE_PARAMTERS_ARE_NOT_SET_IN_CONTEXT__ERROR_CODE, typeof(QmApp), "CoreAppConsts.Context.KEY__" + name);

        // A missing value and one of another type both give the default. An enum must therefore be
        // put in as that enum; its name as a string would be passed over.
        return Context.GetInstance().GetData(ContextName, key) is T value ? value : otherwise;
    }

    /// <summary>Tells everybody when it is ready, again each time it is called.</summary>
    public static void Init(QmAppConfig config)
    {
        if (!Initialized)
        {
            QmErrorRepository.Start();
            // Thrown before any flag is set, so Init can be called again with a better
            // configuration.
            if (!config.Validate()) throw QmExceptionHelper.CreateException(QmCoreErrors.SDK_NOT_CONFIGURED_PROPERLY_TO_RUN, (Type?)null, typeof(QmApp).FullName!);

            // Must come before LoadServices, so that services can read the properties while they
            // load; until then Read throws.
            isConfigured = true;
            ServiceLocator.Instance.LoadServices();
            // Stands last, so if loading throws, the next Init goes through all the steps again.
            Initialized = true;
        }
        EventDispatcher.DispatchEvent(InitComplete);
    }

    public static string? PlatformStr => Read<string?>("platformstr", null, "PLATFORM_STR");
    public static string? EnvironmentStr => Read<string?>("environmentstr", null, "ENVIRONMENT_STR");
    /// <summary>
    /// Counts as DEBUG when the context says nothing, so a production build has to put its mode
    /// there.
    /// </summary>
    public static QmMode RunMode => Read("apprunmode", QmMode.DEBUG, "APP_RUN_MODE");
    public static string? BundleID => Read<string?>("bundleid", null, "BUNDLE_ID");
    public static string? AppVersion => Read<string?>("bundleversion", null, "BUNDLE_VERSION");
    /// <summary>
    /// -1 means that no build number was put in the context.
    /// </summary>
    public static int AppBuildNumber => Read("bundlebuildnumber", -1, "BUNDLE_BUILD_NUMBER");

    public static string? AppID => Read<string?>("qmappid", null, "QM_APP_ID");
    public static QmPlatform Platform => Read("platform", QmPlatform.UNKNOWN, "PLATFORM");
    public static QmEnvironment Environment => Read("environment", QmEnvironment.UNKNWON, "ENVIRONMENT");
}

public enum QmMode { DEBUG, PRODUCTION, PRODUCTION_DEBUG }

/// <summary>
/// UNKNOWN comes first and is thus 0, the value of a field that was never set, and also what
/// Platform falls back on.
/// </summary>
public enum QmPlatform { UNKNOWN, ORRIN_EDITOR, IOS, ANDROID, AMAZON }

public enum QmEnvironment { UNKNWON, DEVELOPMENT, TEST, STAGING, PRODUCTION }
