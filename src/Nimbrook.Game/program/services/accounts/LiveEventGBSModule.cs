namespace CorvaneGames.Module.Services.GameBackend;

/// <summary>Who knows which event goes on in the camps.</summary>
public partial interface ILiveEventRemoteAdapter
{
    void GetActiveLiveEvent(Action<LiveEventRO> onSuccess, Action<GameBackendServiceException>? onError);
}

public sealed partial class LiveEventGBSModule() : AbstractGameBackendServiceModule<ILiveEventRemoteAdapter>("LiveEvent"), ILiveEventRemoteAdapter
{
    protected override ILiveEventRemoteAdapter ChooseAdapter(bool isGameSparks) => isGameSparks ? new GameSparksLiveEventRemoteAdapter() : new LiveEventRemoteAdapterMockImpl();

    public void GetActiveLiveEvent(Action<LiveEventRO> onSuccess, Action<GameBackendServiceException>? onError) =>
        Ask(adapter => adapter.GetActiveLiveEvent(onSuccess, onError), onError);
}

/// <summary>It stands in the settings that the services send: the one that goes on, or else the next one.</summary>
sealed partial class GameSparksLiveEventRemoteAdapter : ILiveEventRemoteAdapter
{
    const string Setting = "live_event";

    /// <summary>Each caller gets a record of his own.</summary>
    public void GetActiveLiveEvent(Action<LiveEventRO> onSuccess, Action<GameBackendServiceException>? onError)
    {
        if (RemoteCfgC.Instance.TryGetConfigString(Setting) is { Length: > 0 } text && QmJson.Deserialize<LiveEventRO>(text) is { } found) onSuccess(found);
        else onError?.Invoke(new("there is no event"));
    }
}

sealed partial class LiveEventRemoteAdapterMockImpl : ILiveEventRemoteAdapter
{
    public void GetActiveLiveEvent(Action<LiveEventRO> onSuccess, Action<GameBackendServiceException>? onError) => throw new NotImplementedException();
}
