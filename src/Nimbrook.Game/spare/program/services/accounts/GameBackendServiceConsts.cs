namespace CorvaneGames.Module.Services.GameBackend;

public static class GameBackendServiceConsts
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

    public const string SDK_VERSION = "3.0.2", SERVICE_MODULE_NAME = "GBS-API", LOG_WRITER_CATEGORY = "GameBackend";
    public const string LOCAL_DB_GAMESPARKS_PLAYER_ID = "gamesparksPlayerID", LOCAL_DB_DEVICE_ID = "gamesparksDeviceID",
        LOCAL_DB_GAMESPARKS_PLAYER_ALREADY_MAPPED_WITH_HALVIX_USER = "gamesparksHalvixMappingSucceeded";

    /// <summary>How the backend calls what is sent when somebody logs in.</summary>
    public static class GSEvent
    {
        public const string HALVIX_ID_ATTR = "halvixUserID", NEW_USER_ATTR = "newUser", PLAYER_ID_KEY = "userId", NEW_USER_KEY = "newPlayer", PLATFORM_KEY = "platform",
            PLATFORM_IOS = "ios", PLATFORM_ANDROID = "android", PLATFORM_UNKNOWN = "N/A", PLATFORM_ORRIN = "orrin";
        public const int SOCIAL_GAME_INVITATION_EXPIRE_DURATION = 900;      // seconds
    }
}

/// <summary>How the backend calls the questions of the modules and what they carry.</summary>
public static class CommonGBSModuleConsts
{
    public static class GSEvent
    {
        public const string GET_CURRENT_SERVER_UTC = "getCurrentServerUTC", GET_CURRENT_SERVER_UTC__ATTR__CALLBACKPAYLOAD = "callbackPayload",
            GET_CURRENT_SERVER_UTC__ATTR__SERVER_UTC_AS_S = "serverUTCAsS", GET_CURRENT_SERVER_UTC__ATTR__SERVER_UTC_AS_MS = "serverUTCAsMS",
            GET_APPLICATION_SETTINGS = "commonGetApplicationSettings", GET_APPLICATION_SETTINGS__ATTR__APPID = "appID", GET_APPLICATION_SETTINGS__ATTR__SETTINGS = "settings",
            GET_CLIENT_IP = "getClientIP", GET_CLIENT_IP__ATTR__CALLBACKPAYLOAD = "callbackPayload", GET_CLIENT_IP__CLIENT_IP = "clientIP";
    }
}

public static class LiveEventGBSModuleConsts
{
    public static class GSEvent
    {
        public const string LIVE_EVENT_CREATE = "liveEventCreate", LIVE_EVENT_CREATE__ATTR__ID = "liveEventID", LIVE_EVENT_CREATE__ATTR__DATA = "liveEventData",
            LIVE_EVENT_GET = "liveEventGet", LIVE_EVENT_GET__ATTR__ID = "liveEventID", LIVE_EVENT_GET_ACTIVE = "liveEventGetActive",
            LIVE_EVENT_GET_ACTIVE__ATTR__APPVERSION = "appVersion", LIVE_EVENT_IS_ACTIVE = "liveEventIsActive", LIVE_EVENT_IS_ACTIVE__ATTR__ID = "liveEventID",
            LIVE_EVENT_IS_ACTIVE__ATTR__IS_ACTIVE_FLAG = "isActive", LIVE_EVENT_UPDATE = "liveEventUpdate", LIVE_EVENT_UPDATE__ATTR__ID = "liveEventID",
            LIVE_EVENT_UPDATE__ATTR__DATA = "liveEventData";
    }
}

public static class PersistencyGBSModuleConsts
{
    public static class GSEvent
    {
        public const string SET_GAME_DATA = "setGameData", GET_GAME_DATA = "getGameData", GAME_DATA__ATTR__DATA_KEY = "dataKey", GAME_DATA__ATTR__DATA_VALUE = "dataValue",
            SET_GAME_DATA_PARTIALLY = "setGameDataPartially", SYNC_DATA_WITH_FACEBOOK_AUTH = "syncDataWithFacebookAuth",
            SYNC_DATA_WITH_FACEBOOK_AUTH__ATTR__ACCESS_TOKEN = "accessToken";
    }
}
