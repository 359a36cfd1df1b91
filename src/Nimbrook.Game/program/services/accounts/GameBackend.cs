namespace CorvaneGames.Module.Services.GameBackend;

/// <summary>The way to the modules. One that was asked for once is remembered, even when it is removed later.</summary>
public static partial class GameBackend
{
    static IGameBackendService? service;
    static AuthenticationGBSModule? authentication;
    static CommonGBSModule? common;

    /// <summary>The first one stays.</summary>
    public static void Init(IGameBackendService gameBackendService) => service ??= gameBackendService;

    public static AuthenticationGBSModule? AuthenticationModule => authentication ??= service?.GetModule<AuthenticationGBSModule>();
}

public static partial class GameBackendServiceUtils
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
}

/// <summary>Handed to the error callbacks of the modules.</summary>
public sealed class GameBackendServiceException(string message) : Exception(message);
