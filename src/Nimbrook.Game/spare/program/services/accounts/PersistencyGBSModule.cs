namespace CorvaneGames.Module.Services.GameBackend;

public partial interface IPersistencyRemoteAdapter
{
    void SetDataPartially(string key, string value, Action? onSuccess, Action<GameBackendServiceException>? onError);
    void SetDataPartially(string key, string value, string? nameSpace, Action? onSuccess, Action<GameBackendServiceException>? onError);
    void ClearData(string key, Action? onSuccess, Action<GameBackendServiceException>? onError);
    void ClearData(string key, string? nameSpace, Action? onSuccess, Action<GameBackendServiceException>? onError);

    /// <summary>Gives all data of the player whose account the token opens.</summary>
    void SyncDataWithFacebookAuth(string accessToken, Action<IReadOnlyDictionary<string, string>> onSuccess, Action<GameBackendServiceException>? onError);
}

public partial class PersistencyGBSModule
{
    public void SetDataPartially(string key, string value, Action? onSuccess, Action<GameBackendServiceException>? onError) =>
        Ask(adapter => adapter.SetDataPartially(key, value, onSuccess, onError), onError);

    public void SetDataPartially(string key, string value, string? nameSpace, Action? onSuccess, Action<GameBackendServiceException>? onError) =>
        Ask(adapter => adapter.SetDataPartially(key, value, nameSpace, onSuccess, onError), onError);

    public void ClearData(string key, Action? onSuccess, Action<GameBackendServiceException>? onError) =>
        Ask(adapter => adapter.ClearData(key, onSuccess, onError), onError);

    public void ClearData(string key, string? nameSpace, Action? onSuccess, Action<GameBackendServiceException>? onError) =>
        Ask(adapter => adapter.ClearData(key, nameSpace, onSuccess, onError), onError);

    public void SyncDataWithFacebookAuth(string accessToken, Action<IReadOnlyDictionary<string, string>> onSuccess, Action<GameBackendServiceException>? onError) =>
        Ask(adapter => adapter.SyncDataWithFacebookAuth(accessToken, onSuccess, onError), onError);
}
