namespace CorvaneGames.Module.Services.GameBackend;

public partial interface ICommonRemoteAdapter
{
    /// <summary>The server's time in seconds and in milliseconds.</summary>
    void GetCurrentServerUTC(string callbackPayload, Action<string, double?, double?> onSuccess, Action<GameBackendServiceException>? onError);
    void GetApplicationSettings(string appId, Action<RemoteAppSettings> onSuccess, Action<GameBackendServiceException>? onError);
    void GetClientIP(string callbackPayload, Action<string, string> onSuccess, Action<GameBackendServiceException>? onError);
}

public sealed record RemoteAppSettings(string CurrentVersion, bool ForceUpdate, Dictionary<string, string> DataMap);

public partial class CommonGBSModule
{
    public void GetCurrentServerUTC(string callbackPayload, Action<string, double?, double?> onSuccess, Action<GameBackendServiceException>? onError) =>
        Ask(adapter => adapter.GetCurrentServerUTC(callbackPayload, onSuccess, onError), onError);

    public void GetApplicationSettings(string appId, Action<RemoteAppSettings> onSuccess, Action<GameBackendServiceException>? onError) =>
        Ask(adapter => adapter.GetApplicationSettings(appId, onSuccess, onError), onError);

    public void GetClientIP(string callbackPayload, Action<string, string> onSuccess, Action<GameBackendServiceException>? onError) =>
        Ask(adapter => adapter.GetClientIP(callbackPayload, onSuccess, onError), onError);
}

partial class GameSparksCommonRemoteAdapter
{
    public void GetCurrentServerUTC(string callbackPayload, Action<string, double?, double?> onSuccess, Action<GameBackendServiceException>? onError) { }
    public void GetApplicationSettings(string appId, Action<RemoteAppSettings> onSuccess, Action<GameBackendServiceException>? onError) { }
    public void GetClientIP(string callbackPayload, Action<string, string> onSuccess, Action<GameBackendServiceException>? onError) { }
}

partial class MockCommonRemoteAdapter
{
    public void GetCurrentServerUTC(string callbackPayload, Action<string, double?, double?> onSuccess, Action<GameBackendServiceException>? onError) => throw new NotImplementedException();
    public void GetApplicationSettings(string appId, Action<RemoteAppSettings> onSuccess, Action<GameBackendServiceException>? onError) => throw new NotImplementedException();
    public void GetClientIP(string callbackPayload, Action<string, string> onSuccess, Action<GameBackendServiceException>? onError) => throw new NotImplementedException();
}
