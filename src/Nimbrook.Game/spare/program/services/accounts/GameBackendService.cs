namespace CorvaneGames.Module.Services.GameBackend;

/// <summary>What the game asks of a remote backend, in modules.</summary>
public interface IGameBackendService
{
    bool IsAuthenticated { get; }
    bool IsAvailable { get; }
    void AddModule<T>() where T : IGameBackendServiceModule, new();
    T? GetModule<T>() where T : class, IGameBackendServiceModule;

    void RemoveModule<T>() where T : IGameBackendServiceModule;
}

/// <summary>Keeps the modules. Authentication and the common module are always there, the others are chosen by the context.</summary>
public sealed class GameBackendService : AbstractService, IService, IGameBackendService
{
    readonly Dictionary<Type, IGameBackendServiceModule> gbsModuleMap = [];

    public bool IsAuthenticated => GameBackend.AuthenticationModule?.IsAuthenticated == true;
    public bool IsAvailable => GameBackendServiceUtils.IsAvailable();

    public void Awake() => GameBackend.Init(this);

    public void Start()
    {
        AddModule<AuthenticationGBSModule>();
        AddModule<CommonGBSModule>();
        if (Context.GetInstance().GetData(GameBackendServiceConsts.Context.NAME, GameBackendServiceConsts.Context.KEY__ENABLED_MODULES) is IEnumerable<Type> enabled)
            foreach (var type in enabled) AddModule(type);
        GameBackend.AuthenticationModule?.Authenticate(null, static error => Log.Warn("the game backend refuses the player: " + error.Message));
    }

    public void Destroy()
    {
        foreach (var module in gbsModuleMap.Values) module.Destroy();
        gbsModuleMap.Clear();
    }

    public void AddModule<T>() where T : IGameBackendServiceModule, new() => AddModule(typeof(T));

    /// <summary>It awakes and starts before the next one is made. One that is there already stays.</summary>
    public void AddModule(Type? type)
    {
        if (type == null || gbsModuleMap.ContainsKey(type) || Activator.CreateInstance(type) is not IGameBackendServiceModule module) return;

        module.Awake();
        module.Start();
        gbsModuleMap[type] = module;
    }

    public T? GetModule<T>() where T : class, IGameBackendServiceModule => gbsModuleMap.GetValueOrDefault(typeof(T)) as T;

    /// <summary>It is not destroyed: whoever holds it may go on.</summary>
    public void RemoveModule<T>() where T : IGameBackendServiceModule => gbsModuleMap.Remove(typeof(T));
}
