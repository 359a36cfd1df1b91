namespace CorvaneGames.Module.Services.GameBackend;

public static partial class GameBackend
{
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

public static partial class GameBackendServiceUtils
{
    /// <summary>The id of this installation; null when no service keeps one.</summary>
    public static string? GetHalvixUserID() => ServiceLocator.Instance.HasService(typeof(IUserService)) ? ServiceLocator.Instance.GetService<IUserService>()!.GetUserID() : null;

    public static string? GetGameSparksDeviceAuthPlayerID() => Stored("gamesparksPlayerID");
    public static string? GetStoredDeviceID() => Stored("gamesparksDeviceID");

    public static string GetPlatform() => GameBackendServiceConsts.GSEvent.PLATFORM_ANDROID;

    public static bool IsAuthenticated() => HasBackend(nameof(IsAuthenticated));
    static string? Stored(string key) => GetLocalDBProvider()?[key, null] as string;
}
