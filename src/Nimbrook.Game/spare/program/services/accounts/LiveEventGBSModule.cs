namespace CorvaneGames.Module.Services.GameBackend;

/// <summary>Who knows which event goes on in the camps.</summary>
public interface ILiveEventRemoteAdapter
{
    void GetLiveEvent(string id, Action<LiveEventRO> onSuccess, Action<GameBackendServiceException>? onError);
    void GetActiveLiveEvent(Action<LiveEventRO> onSuccess, Action<GameBackendServiceException>? onError);
    void IsLiveEventActive(string id, Action<bool> onSuccess, Action<GameBackendServiceException>? onError);
}

public sealed class LiveEventGBSModule() : AbstractGameBackendServiceModule<ILiveEventRemoteAdapter>("LiveEvent"), ILiveEventRemoteAdapter
{
    protected override ILiveEventRemoteAdapter ChooseAdapter(bool isGameSparks) => isGameSparks ? new GameSparksLiveEventRemoteAdapter() : new LiveEventRemoteAdapterMockImpl();

    public void GetLiveEvent(string id, Action<LiveEventRO> onSuccess, Action<GameBackendServiceException>? onError) =>
        Ask(adapter => adapter.GetLiveEvent(id, onSuccess, onError), onError);

    public void GetActiveLiveEvent(Action<LiveEventRO> onSuccess, Action<GameBackendServiceException>? onError) =>
        Ask(adapter => adapter.GetActiveLiveEvent(onSuccess, onError), onError);

    public void IsLiveEventActive(string id, Action<bool> onSuccess, Action<GameBackendServiceException>? onError) =>
        Ask(adapter => adapter.IsLiveEventActive(id, onSuccess, onError), onError);
}

sealed class GameSparksLiveEventRemoteAdapter : ILiveEventRemoteAdapter
{
    public void GetLiveEvent(string id, Action<LiveEventRO> onSuccess, Action<GameBackendServiceException>? onError) { }

    public void GetActiveLiveEvent(Action<LiveEventRO> onSuccess, Action<GameBackendServiceException>? onError)
    {
        if (LiveEventRO.Announced is { } found) onSuccess(found);
        else onError?.Invoke(new("there is no event"));
    }

    public void IsLiveEventActive(string id, Action<bool> onSuccess, Action<GameBackendServiceException>? onError) { }
}

sealed class LiveEventRemoteAdapterMockImpl : ILiveEventRemoteAdapter
{
    public void GetLiveEvent(string id, Action<LiveEventRO> onSuccess, Action<GameBackendServiceException>? onError) => throw new NotImplementedException();
    public void GetActiveLiveEvent(Action<LiveEventRO> onSuccess, Action<GameBackendServiceException>? onError) => throw new NotImplementedException();
    public void IsLiveEventActive(string id, Action<bool> onSuccess, Action<GameBackendServiceException>? onError) => throw new NotImplementedException();
}
