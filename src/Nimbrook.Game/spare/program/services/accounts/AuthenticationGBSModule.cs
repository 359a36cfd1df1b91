namespace CorvaneGames.Module.Services.GameBackend;

public partial interface IAuthenticationRemoteAdapter
{
    void IsPlayerActive(Action<bool, string?> onSuccess, Action<GameBackendServiceException>? onError);
}

public partial class AuthenticationGBSModule
{
    public void IsPlayerActive(Action<bool, string?> onSuccess, Action<GameBackendServiceException>? onError)
    {
        if (adapter == null) onError?.Invoke(NotSet);
        else adapter.IsPlayerActive(onSuccess, onError);
    }
}

partial class MockAuthenticationRemoteAdapter
{
    public void IsPlayerActive(Action<bool, string?> onSuccess, Action<GameBackendServiceException>? onError) => onSuccess(true, null);
}
