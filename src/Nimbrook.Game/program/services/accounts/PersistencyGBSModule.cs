/*
 * Reads and writes texts by key through the adapter that ChooseAdapter picks. The module
 * implements the same interface as its adapters, so callers can use either alike. Each data call
 * is wrapped in a lambda and given to Ask of the base class together with onError, and results
 * come back through the callbacks. Namespace does not take that way: it goes straight to the
 * adapter.
 */
namespace CorvaneGames.Module.Services.GameBackend;

/// <summary>Texts by key on the backend. Calls with a namespace fall back to the adapter's own when they are given none.</summary>
public partial interface IPersistencyRemoteAdapter
{
    string? Namespace { get; set; }

    void GetData(string key, Action<string, string?> onSuccess, Action<GameBackendServiceException>? onError);
    void GetData(string key, string? nameSpace, Action<string?, string, string?> onSuccess, Action<GameBackendServiceException>? onError);
    void SetData(string key, string value, Action? onSuccess, Action<GameBackendServiceException>? onError);
    void SetData(string key, string value, string? nameSpace, Action? onSuccess, Action<GameBackendServiceException>? onError);
}

public sealed partial class PersistencyGBSModule() : AbstractGameBackendServiceModule<IPersistencyRemoteAdapter>("Persistency"), IPersistencyRemoteAdapter
{
    protected override IPersistencyRemoteAdapter ChooseAdapter(bool isGameSparks) => isGameSparks ? new GameSparksPersistencyRemoteAdapter() : new MockPersistencyRemoteAdapter();

    public string? Namespace
    {
        get => adapter?.Namespace;
        // Without an adapter the value is not kept, so set it once there is one.
        set { if (adapter != null) adapter.Namespace = value; }
    }

    /// <summary>
    /// The lambda's parameter hides the inherited adapter, so the call goes to the one that Ask
    /// hands over.
    /// </summary>
    public void GetData(string key, Action<string, string?> onSuccess, Action<GameBackendServiceException>? onError) =>
        Ask(adapter => adapter.GetData(key, onSuccess, onError), onError);

    public void GetData(string key, string? nameSpace, Action<string?, string, string?> onSuccess, Action<GameBackendServiceException>? onError) =>
        Ask(adapter => adapter.GetData(key, nameSpace, onSuccess, onError), onError);

    public void SetData(string key, string value, Action? onSuccess, Action<GameBackendServiceException>? onError) =>
        Ask(adapter => adapter.SetData(key, value, onSuccess, onError), onError);

    public void SetData(string key, string value, string? nameSpace, Action? onSuccess, Action<GameBackendServiceException>? onError) =>
        Ask(adapter => adapter.SetData(key, value, nameSpace, onSuccess, onError), onError);
}
