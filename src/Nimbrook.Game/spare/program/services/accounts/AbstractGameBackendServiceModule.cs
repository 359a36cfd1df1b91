namespace CorvaneGames.Module.Services.GameBackend;

public interface IGameBackendServiceModule
{
    void Awake();
    void Start();
    void Destroy();
}

public enum EnumModuleStatus { NOT_STARTED, AWAKE, STARTED, DESTROYED }

/// <summary>A module talks to the backend through its adapter, which the context names. Each call ends in at most one of its callbacks.</summary>
public abstract class AbstractGameBackendServiceModule<TAdapter>(string name) : IGameBackendServiceModule where TAdapter : class
{
    protected TAdapter? adapter;

    public EnumModuleStatus Status { get; private set; }

    protected abstract TAdapter ChooseAdapter(bool isGameSparks);

    public void Awake()
    {
        adapter = ChooseAdapter(GameBackendServiceUtils.UsedAdapter == GameBackendServiceConsts.Adapter.GAMESPARKS);
        Status = EnumModuleStatus.AWAKE;
    }

    public void Start() => Status = EnumModuleStatus.STARTED;

    public void Destroy()
    {
        adapter = null;
        Status = EnumModuleStatus.DESTROYED;
    }

    /// <summary>Only who is authenticated gets through to the adapter.</summary>
    protected void Ask(Action<TAdapter> question, Action<GameBackendServiceException>? onError)
    {
        if (adapter == null) onError?.Invoke(new($"{name} module adapter is not set."));
        else if (GameBackend.AuthenticationModule?.IsAuthenticated != true) onError?.Invoke(new("You must authenticate to the backend service first"));
        else question(adapter);
    }
}
