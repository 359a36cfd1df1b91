/*
 * Passes account requests on by method name: Ask hands its answer straight back, while callers of
 * the Tell methods get no result from them. Cloud functions take one of two routes by the prefix
 * of their name, and its case counts.
 */
namespace Nimbrook;

public static partial class QuenbySdk
{
    public const int CONFIG_KEY_APP_ID = 1, CONFIG_KEY_VERSION_CODE = 8, CONFIG_KEY_VERSION_NAME = 9, CONFIG_KEY_UUID = 11;

    /// <summary>
    /// The CONFIG_KEY constants above are ids to pass here.
    /// </summary>
    public static string GetConfig(int configId) => Ask("", "getConfig", configId);

    public static void Login() => Tell("login");
    public static void Logout() => Tell("logout");
    public static void LogoutAccount() => Tell("logoutAccount");
    public static void IsLogin() => Tell("isLogin");
    public static void WXVerify(string name, string idCard) => Tell("adultVerify", name, idCard);
    public static void ShowGameProtocolDialog() => Tell("showGameProtocolDialog");

    /// <summary>The signed-in user as JSON; "logInfo" holds the ids.</summary>
    public static string Me() => Ask("", "me");

    /// <summary>Functions named "api_…" need no log-in.</summary>
    public static void CallTxCloudFunc(string funcName, string jsonObj) =>
        Tell(funcName.StartsWith("api_", StringComparison.Ordinal) ? "cloudFuncWithoutLogin" : "cloudFunc", funcName, jsonObj);
}
