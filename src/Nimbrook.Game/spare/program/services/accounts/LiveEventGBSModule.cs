namespace CorvaneGames.Module.Services.GameBackend;

public partial interface ILiveEventRemoteAdapter
{
    void GetLiveEvent(string id, Action<LiveEventRO> onSuccess, Action<GameBackendServiceException>? onError);
    void IsLiveEventActive(string id, Action<bool> onSuccess, Action<GameBackendServiceException>? onError);
}

public partial class LiveEventGBSModule
{
    public void GetLiveEvent(string id, Action<LiveEventRO> onSuccess, Action<GameBackendServiceException>? onError) =>
        Ask(adapter => adapter.GetLiveEvent(id, onSuccess, onError), onError);

    public void IsLiveEventActive(string id, Action<bool> onSuccess, Action<GameBackendServiceException>? onError) =>
        Ask(adapter => adapter.IsLiveEventActive(id, onSuccess, onError), onError);
}

partial class GameSparksLiveEventRemoteAdapter
{
    public void GetLiveEvent(string id, Action<LiveEventRO> onSuccess, Action<GameBackendServiceException>? onError) { }
    public void IsLiveEventActive(string id, Action<bool> onSuccess, Action<GameBackendServiceException>? onError) { }
}

partial class LiveEventRemoteAdapterMockImpl
{
    public void GetLiveEvent(string id, Action<LiveEventRO> onSuccess, Action<GameBackendServiceException>? onError) => throw new NotImplementedException();
    public void IsLiveEventActive(string id, Action<bool> onSuccess, Action<GameBackendServiceException>? onError) => throw new NotImplementedException();
}
