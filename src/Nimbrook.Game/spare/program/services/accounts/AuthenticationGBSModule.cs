namespace CorvaneGames.Module.Services.GameBackend;

public interface IAuthenticationRemoteAdapter
{
    bool IsAuthenticated { get; }
    void Authenticate(Action onSuccess, Action<GameBackendServiceException> onError);

    void IsPlayerActive(Action<bool, string?> onSuccess, Action<GameBackendServiceException>? onError);
}

/// <summary>Makes the player known to the backend. The others ask it before they do anything.</summary>
public sealed class AuthenticationGBSModule() : AbstractGameBackendServiceModule<IAuthenticationRemoteAdapter>("Authentication")
{
    public bool IsAuthenticated => adapter?.IsAuthenticated == true;

    /// <summary>No backend is asked yet, so everybody is welcome.</summary>
    protected override IAuthenticationRemoteAdapter ChooseAdapter(bool isGameSparks) => new MockAuthenticationRemoteAdapter();

    public void Authenticate(Action? onSuccess, Action<GameBackendServiceException>? onError)
    {
        if (adapter == null) { onError?.Invoke(NotSet); return; }

        adapter.Authenticate(() =>
        {
            onSuccess?.Invoke();
            EventDispatcher.DispatchEvent(GameBackendServiceConsts.QmEvent.GBS_AUTHENTICATION_SUCCESS);
        }, error =>
        {
            onError?.Invoke(error);
            EventDispatcher.DispatchEvent(GameBackendServiceConsts.QmEvent.GBS_AUTHENTICATION_ERROR);
        });
    }

    static GameBackendServiceException NotSet => new("Authentication adapter is not set. Try again later.");

    public void IsPlayerActive(Action<bool, string?> onSuccess, Action<GameBackendServiceException>? onError)
    {
        if (adapter == null) onError?.Invoke(NotSet);
        else adapter.IsPlayerActive(onSuccess, onError);
    }
}

sealed class MockAuthenticationRemoteAdapter : IAuthenticationRemoteAdapter
{
    public bool IsAuthenticated { get; private set; }

    public void Authenticate(Action onSuccess, Action<GameBackendServiceException> onError)
    {
        IsAuthenticated = true;
        onSuccess();
    }

    public void IsPlayerActive(Action<bool, string?> onSuccess, Action<GameBackendServiceException>? onError) => onSuccess(true, null);
}
