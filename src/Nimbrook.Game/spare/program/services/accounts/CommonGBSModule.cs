namespace CorvaneGames.Module.Services.GameBackend;

/// <summary>General questions to the backend. The payload comes back with the answer, so that a caller can tell his questions apart.</summary>
public interface ICommonRemoteAdapter
{
    /// <summary>The server's time in seconds and in milliseconds.</summary>
    void GetCurrentServerUTC(string callbackPayload, Action<string, double?, double?> onSuccess, Action<GameBackendServiceException>? onError);
    void GetApplicationSettings(string appId, Action<RemoteAppSettings> onSuccess, Action<GameBackendServiceException>? onError);
    void GetClientIP(string callbackPayload, Action<string, string> onSuccess, Action<GameBackendServiceException>? onError);
}

public sealed class CommonGBSModule() : AbstractGameBackendServiceModule<ICommonRemoteAdapter>("Common"), ICommonRemoteAdapter
{
    protected override ICommonRemoteAdapter ChooseAdapter(bool isGameSparks) => isGameSparks ? new GameSparksCommonRemoteAdapter() : new MockCommonRemoteAdapter();

    public void GetCurrentServerUTC(string callbackPayload, Action<string, double?, double?> onSuccess, Action<GameBackendServiceException>? onError) =>
        Ask(adapter => adapter.GetCurrentServerUTC(callbackPayload, onSuccess, onError), onError);

    public void GetApplicationSettings(string appId, Action<RemoteAppSettings> onSuccess, Action<GameBackendServiceException>? onError) =>
        Ask(adapter => adapter.GetApplicationSettings(appId, onSuccess, onError), onError);

    public void GetClientIP(string callbackPayload, Action<string, string> onSuccess, Action<GameBackendServiceException>? onError) =>
        Ask(adapter => adapter.GetClientIP(callbackPayload, onSuccess, onError), onError);
}

/// <summary>Nobody is asked, so no answer ever comes: callers must not wait for one.</summary>
sealed class GameSparksCommonRemoteAdapter : ICommonRemoteAdapter
{
    public void GetCurrentServerUTC(string callbackPayload, Action<string, double?, double?> onSuccess, Action<GameBackendServiceException>? onError) { }
    public void GetApplicationSettings(string appId, Action<RemoteAppSettings> onSuccess, Action<GameBackendServiceException>? onError) { }
    public void GetClientIP(string callbackPayload, Action<string, string> onSuccess, Action<GameBackendServiceException>? onError) { }
}

sealed class MockCommonRemoteAdapter : ICommonRemoteAdapter
{
    public void GetCurrentServerUTC(string callbackPayload, Action<string, double?, double?> onSuccess, Action<GameBackendServiceException>? onError) => throw new NotImplementedException();
    public void GetApplicationSettings(string appId, Action<RemoteAppSettings> onSuccess, Action<GameBackendServiceException>? onError) => throw new NotImplementedException();
    public void GetClientIP(string callbackPayload, Action<string, string> onSuccess, Action<GameBackendServiceException>? onError) => throw new NotImplementedException();
}

public sealed record RemoteAppSettings(string CurrentVersion, bool ForceUpdate, Dictionary<string, string> DataMap);
