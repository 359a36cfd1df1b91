using CorvaneGames.Module.Services.GameBackend;

namespace Nimbrook;

/// <summary>Starts the services, and hands them out.</summary>
public static class QmServices
{
    public const string AppID = "nimbrook";

    // In the order of their start. One that failed goes on where it was when the player tries again.
    static readonly (Type Type, IService Service)[] services =
    [
        (typeof(IGameBackendService), new GameBackendService()),
    ];

    static Action? initCallback;

    public static bool isReady { get; private set; }

    /// <summary>Calls back when all of them run. When one cannot start the player is told which, and may try again.</summary>
    public static void Init(Action callback)
    {
        initCallback = callback;
        EventDispatcher.AddEventListener(QmApp.InitComplete, static (_, _) => Boot());
        ContextInitializer.Initialize();
        QmApp.Init(new(AppID) { OnDeleteDataFromDeviceCallback = LocalSaveManager.DeleteAll });
    }

    static void Boot()
    {
        foreach (var (type, service) in services)
            try { ServiceLocator.Instance.BootService(type, service); }
            catch (Exception error)
            {
                Log.Error(error, $"starting {type.Name}:");
                App.ShowError($"The service {type.Name} could not be started.", ("Try again", Boot), ("Quit", App.Quit));
                return;
            }
        isReady = true;
        initCallback?.Invoke();
    }

    public static IGameBackendService? GetGameBackendService() => ServiceLocator.Instance.GetService<IGameBackendService>();
}
