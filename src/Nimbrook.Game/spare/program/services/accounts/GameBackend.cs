namespace CorvaneGames.Module.Services.GameBackend;

/// <summary>The way to the modules. One that was asked for once is remembered, even when it is removed later.</summary>
public static class GameBackend
{
    static IGameBackendService? service;
    static AuthenticationGBSModule? authentication;
    static CommonGBSModule? common;

    /// <summary>The first one stays.</summary>
    public static void Init(IGameBackendService gameBackendService) => service ??= gameBackendService;

    public static AuthenticationGBSModule? AuthenticationModule => authentication ??= service?.GetModule<AuthenticationGBSModule>();

    static PersistencyGBSModule? persistency;
    static LiveEventGBSModule? liveEvent;

    public static CommonGBSModule? CommonModule => common ??= service?.GetModule<CommonGBSModule>();
    public static LiveEventGBSModule? LiveEventModule => liveEvent ??= service?.GetModule<LiveEventGBSModule>();
    public static PersistencyGBSModule? PersistencyModule => persistency ??= service?.GetModule<PersistencyGBSModule>();

    /// <summary>Whether somebody has asked for the module and it was there.</summary>
    public static bool AuthenticationModuleEnabled => authentication != null;
    public static bool CommonModuleEnabled => common != null;
    public static bool LiveEventModuleEnabled => liveEvent != null;
    public static bool PersistencyModuleEnabled => persistency != null;
}

public static class GameBackendServiceUtils
{
    /// <summary>Whether there is a backend behind the adapter that can be reached.</summary>
    public static bool IsAvailable() => HasBackend(nameof(IsAvailable));

    static bool HasBackend(string method) => UsedAdapter switch
    {
        GameBackendServiceConsts.Adapter.GAMESPARKS => false,
        GameBackendServiceConsts.Adapter.MOCK => true,
        var name => throw new GameBackendServiceException($"You should implement the 'GameBackendServiceUtils.{method}' method for the {name} adapter."),
    };

    /// <summary>Null when no service keeps values for the backend.</summary>
    public static IPersistencyService? GetLocalDBProvider() =>
        ServiceLocator.Instance.HasService(typeof(IPersistencyService)) ? ServiceLocator.Instance.GetService<IPersistencyService>() : null;

    /// <summary>From the context; null when it holds no text.</summary>
    internal static string? UsedAdapter =>
        Context.GetInstance().GetData(GameBackendServiceConsts.Context.NAME, GameBackendServiceConsts.Context.KEY__USED_ADAPTER) as string;

    /// <summary>The id of this installation; null when no service keeps one.</summary>
    public static string? GetHalvixUserID() => ServiceLocator.Instance.HasService(typeof(IUserService)) ? ServiceLocator.Instance.GetService<IUserService>()!.GetUserID() : null;

    public static string? GetGameSparksDeviceAuthPlayerID() => Stored("gamesparksPlayerID");
    public static string? GetStoredDeviceID() => Stored("gamesparksDeviceID");

    public static string GetPlatform() => GameBackendServiceConsts.GSEvent.PLATFORM_ANDROID;

    public static bool IsAuthenticated() => HasBackend(nameof(IsAuthenticated));
    static string? Stored(string key) => GetLocalDBProvider()?[key, null] as string;
}

/// <summary>Handed to the error callbacks of the modules.</summary>
public sealed class GameBackendServiceException(string message) : Exception(message);
