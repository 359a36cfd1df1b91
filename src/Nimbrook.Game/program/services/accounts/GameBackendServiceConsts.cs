namespace CorvaneGames.Module.Services.GameBackend;

public static partial class GameBackendServiceConsts
{
    /// <summary>Where the service finds its settings.</summary>
    public static class Context
    {
        public const string NAME = "ctx/gamebackend", KEY__USED_ADAPTER = "gameBackendAdapter", KEY__ENABLED_MODULES = "enabledModules";
    }

    /// <summary>Who answers. The mock keeps all in memory.</summary>
    public static class Adapter
    {
        public const string MOCK = "Mock", GAMESPARKS = "Gamesparks";
    }

    public static class QmEvent
    {
        public const string GBS_AUTHENTICATION_SUCCESS = "qmevent-gbs-auth-success", GBS_AUTHENTICATION_ERROR = "qmevent-gbs-auth-error";
    }
}
