namespace Nimbrook;

/// <summary>What the framework has to know about the game.</summary>
public sealed partial record QmAppConfig(string QmAppID)
{
    /// <summary>Forgets the player.</summary>
    public Action? OnDeleteDataFromDeviceCallback { get; init; }

    public bool Validate() => QmAppID != "";
}

/// <summary>The framework below the services. What it tells of the program stands in its context, as far as somebody put it there.</summary>
public static partial class QmApp
{
    public const string InitComplete = "qmapp-init-complete";
    const string ContextName = "ctx/coreapp";

    static bool isConfigured;

    public static bool Initialized { get; private set; }

    static T Read<T>(string key, T otherwise, string name)
    {
        if (!isConfigured)
            throw QmExceptionHelper.CreateException(QmCoreErrors.SERVICE_PARAMTERS_ARE_NOT_SET_IN_CONTEXT__ERROR_CODE, typeof(QmApp), "CoreAppConsts.Context.KEY__" + name);

        return Context.GetInstance().GetData(ContextName, key) is T value ? value : otherwise;
    }

    /// <summary>Tells everybody when it is ready, again each time it is called.</summary>
    public static void Init(QmAppConfig config)
    {
        if (!Initialized)
        {
            QmErrorRepository.Start();
            if (!config.Validate()) throw QmExceptionHelper.CreateException(QmCoreErrors.SDK_NOT_CONFIGURED_PROPERLY_TO_RUN, (Type?)null, typeof(QmApp).FullName!);

            isConfigured = true;
            ServiceLocator.Instance.LoadServices();
            Initialized = true;
        }
        EventDispatcher.DispatchEvent(InitComplete);
    }
}
