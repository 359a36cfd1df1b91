namespace CorvaneGames.Module.Services.GameBackend;

partial class GameSparksPersistencyRemoteAdapter
{
    public void SetDataPartially(string key, string value, Action? onSuccess, Action<GameBackendServiceException>? onError) { }
    public void SetDataPartially(string key, string value, string? nameSpace, Action? onSuccess, Action<GameBackendServiceException>? onError) { }
    public void ClearData(string key, Action? onSuccess, Action<GameBackendServiceException>? onError) { }
    public void ClearData(string key, string? nameSpace, Action? onSuccess, Action<GameBackendServiceException>? onError) { }
    public void SyncDataWithFacebookAuth(string accessToken, Action<IReadOnlyDictionary<string, string>> onSuccess, Action<GameBackendServiceException>? onError) { }
}

partial class MockPersistencyRemoteAdapter
{
    public void SetDataPartially(string key, string value, Action? onSuccess, Action<GameBackendServiceException>? onError) => SetData(key, value, onSuccess, onError);

    public void SetDataPartially(string key, string value, string? nameSpace, Action? onSuccess, Action<GameBackendServiceException>? onError) =>
        SetData(key, value, nameSpace, onSuccess, onError);

    public void ClearData(string key, Action? onSuccess, Action<GameBackendServiceException>? onError)
    {
        texts.Remove(key);
        onSuccess?.Invoke();
    }

    public void ClearData(string key, string? nameSpace, Action? onSuccess, Action<GameBackendServiceException>? onError) => ClearData(Full(key, nameSpace), onSuccess, onError);

    public void SyncDataWithFacebookAuth(string accessToken, Action<IReadOnlyDictionary<string, string>> onSuccess, Action<GameBackendServiceException>? onError) => onSuccess(texts);
}
