namespace CorvaneGames.Module.Services.GameBackend;

/// <summary>Texts by key on the backend. Calls with a namespace fall back to the adapter's own when they are given none.</summary>
public interface IPersistencyRemoteAdapter
{
    string? Namespace { get; set; }

    void GetData(string key, Action<string, string?> onSuccess, Action<GameBackendServiceException>? onError);
    void GetData(string key, string? nameSpace, Action<string?, string, string?> onSuccess, Action<GameBackendServiceException>? onError);
    void SetData(string key, string value, Action? onSuccess, Action<GameBackendServiceException>? onError);
    void SetData(string key, string value, string? nameSpace, Action? onSuccess, Action<GameBackendServiceException>? onError);

    void SetDataPartially(string key, string value, Action? onSuccess, Action<GameBackendServiceException>? onError);
    void SetDataPartially(string key, string value, string? nameSpace, Action? onSuccess, Action<GameBackendServiceException>? onError);
    void ClearData(string key, Action? onSuccess, Action<GameBackendServiceException>? onError);
    void ClearData(string key, string? nameSpace, Action? onSuccess, Action<GameBackendServiceException>? onError);

    /// <summary>Gives all data of the player whose account the token opens.</summary>
    void SyncDataWithFacebookAuth(string accessToken, Action<IReadOnlyDictionary<string, string>> onSuccess, Action<GameBackendServiceException>? onError);
}

public sealed class PersistencyGBSModule() : AbstractGameBackendServiceModule<IPersistencyRemoteAdapter>("Persistency"), IPersistencyRemoteAdapter
{
    protected override IPersistencyRemoteAdapter ChooseAdapter(bool isGameSparks) => isGameSparks ? new GameSparksPersistencyRemoteAdapter() : new MockPersistencyRemoteAdapter();

    public string? Namespace
    {
        get => adapter?.Namespace;
        set { if (adapter != null) adapter.Namespace = value; }
    }

    public void GetData(string key, Action<string, string?> onSuccess, Action<GameBackendServiceException>? onError) =>
        Ask(adapter => adapter.GetData(key, onSuccess, onError), onError);

    public void GetData(string key, string? nameSpace, Action<string?, string, string?> onSuccess, Action<GameBackendServiceException>? onError) =>
        Ask(adapter => adapter.GetData(key, nameSpace, onSuccess, onError), onError);

    public void SetData(string key, string value, Action? onSuccess, Action<GameBackendServiceException>? onError) =>
        Ask(adapter => adapter.SetData(key, value, onSuccess, onError), onError);

    public void SetData(string key, string value, string? nameSpace, Action? onSuccess, Action<GameBackendServiceException>? onError) =>
        Ask(adapter => adapter.SetData(key, value, nameSpace, onSuccess, onError), onError);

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
