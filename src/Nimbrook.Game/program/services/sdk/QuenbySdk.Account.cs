/*
 * Offers the game the calls for settings, log-in and cloud functions, each handed on by name with
 * Ask, which returns a value, or Tell, which does not. The outcome of a log-in therefore arrives
 * later, as a message such as onWXLogSuccess or onWXLogFailed.
 */
namespace Nimbrook;

public static partial class QuenbySdk
{
    /// <summary>
    /// The app id and the debug key are both 1, so one switch cannot have a case for each.
    /// </summary>
    public const int CONFIG_KEY_APP_ID = 1, CONFIG_KEY_DEBUG = 1, CONFIG_KEY_LEADER_BOARD_URL = 2, CONFIG_KEY_API_VERSION = 3, CONFIG_KEY_SCREEN_WIDTH = 4,
        CONFIG_KEY_SCREEN_HEIGHT = 5, CONFIG_KEY_LANGUAGE = 6, CONFIG_KEY_COUNTRY = 7, CONFIG_KEY_VERSION_CODE = 8, CONFIG_KEY_VERSION_NAME = 9,
        CONFIG_KEY_PACKAGE_NAME = 10, CONFIG_KEY_UUID = 11;

    public static string GetConfig(int configId) => Ask("", "getConfig", configId);
    /// <summary>
    /// The id stays last here too, because MiniRoad reads it from the end of the arguments.
    /// </summary>
    public static string GetConfig(string packageName, int configId) => Ask("", "getConfig", packageName, configId);
    public static bool GetRemoteConfigBoolean(string remoteKey) => Ask(false, "getRemoteConfigBoolean", remoteKey);
    public static bool IsDebug() => false;

    public static void Login() => Tell("login");
    public static void Logout() => Tell("logout");
    public static void LogoutAccount() => Tell("logoutAccount");
    /// <summary>
    /// Returns nothing; the answer comes as onWXPreLogState.
    /// </summary>
    public static void IsLogin() => Tell("isLogin");
    public static void WXVerify(string name, string idCard) => Tell("adultVerify", name, idCard);
    public static void ShowGameProtocolDialog() => Tell("showGameProtocolDialog");

    /// <summary>The signed-in user as JSON; "logInfo" holds the ids.</summary>
    public static string Me() => Ask("", "me");

    /// <summary>Functions named "api_…" need no log-in.</summary>
    public static void CallTxCloudFunc(string funcName, string jsonObj) =>
        Tell(funcName.StartsWith("api_", StringComparison.Ordinal) ? "cloudFuncWithoutLogin" : "cloudFunc", funcName, jsonObj);
}
