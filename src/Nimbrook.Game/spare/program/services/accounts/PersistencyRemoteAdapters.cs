namespace CorvaneGames.Module.Services.GameBackend;

/// <summary>Nobody is asked, so no answer ever comes.</summary>
sealed class GameSparksPersistencyRemoteAdapter : IPersistencyRemoteAdapter
{
    public string? Namespace { get; set; }

    public void GetData(string key, Action<string, string?> onSuccess, Action<GameBackendServiceException>? onError) { }
    public void GetData(string key, string? nameSpace, Action<string?, string, string?> onSuccess, Action<GameBackendServiceException>? onError) { }
    public void SetData(string key, string value, Action? onSuccess, Action<GameBackendServiceException>? onError) { }
    public void SetData(string key, string value, string? nameSpace, Action? onSuccess, Action<GameBackendServiceException>? onError) { }

    public void SetDataPartially(string key, string value, Action? onSuccess, Action<GameBackendServiceException>? onError) { }
    public void SetDataPartially(string key, string value, string? nameSpace, Action? onSuccess, Action<GameBackendServiceException>? onError) { }
    public void ClearData(string key, Action? onSuccess, Action<GameBackendServiceException>? onError) { }
    public void ClearData(string key, string? nameSpace, Action? onSuccess, Action<GameBackendServiceException>? onError) { }
    public void SyncDataWithFacebookAuth(string accessToken, Action<IReadOnlyDictionary<string, string>> onSuccess, Action<GameBackendServiceException>? onError) { }
}

/// <summary>Keeps the texts in memory.</summary>
sealed class MockPersistencyRemoteAdapter : IPersistencyRemoteAdapter
{
    readonly Dictionary<string, string> texts = [];

    public string? Namespace { get; set; }

    string Full(string key, string? nameSpace) => (nameSpace ?? Namespace) is { } space ? $"{space}_{key}" : key;

    public void GetData(string key, Action<string, string?> onSuccess, Action<GameBackendServiceException>? onError) => onSuccess(key, texts.GetValueOrDefault(key));

    public void GetData(string key, string? nameSpace, Action<string?, string, string?> onSuccess, Action<GameBackendServiceException>? onError) =>
        onSuccess(nameSpace, key, texts.GetValueOrDefault(Full(key, nameSpace)));

    public void SetData(string key, string value, Action? onSuccess, Action<GameBackendServiceException>? onError)
    {
        texts[key] = value;
        onSuccess?.Invoke();
    }

    public void SetData(string key, string value, string? nameSpace, Action? onSuccess, Action<GameBackendServiceException>? onError) =>
        SetData(Full(key, nameSpace), value, onSuccess, onError);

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
