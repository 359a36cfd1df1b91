namespace Nimbrook;

/// <summary>What the framework has to know about the game.</summary>
public sealed record QmAppConfig(string QmAppID)
{
    public bool Validate() => QmAppID != "";
}

/// <summary>The framework below the services.</summary>
public static class QmApp
{
    public const string InitComplete = "qmapp-init-complete";

    public static bool Initialized { get; private set; }

    /// <summary>Tells everybody when it is ready, again each time it is called.</summary>
    public static void Init(QmAppConfig config)
    {
        if (!Initialized)
        {
            QmErrorRepository.Start();
            if (!config.Validate()) throw QmExceptionHelper.CreateException(QmCoreErrors.SDK_NOT_CONFIGURED_PROPERLY_TO_RUN, (Type?)null, typeof(QmApp).FullName!);

            ServiceLocator.Instance.LoadServices();
            Initialized = true;
        }
        EventDispatcher.DispatchEvent(InitComplete);
    }
}
