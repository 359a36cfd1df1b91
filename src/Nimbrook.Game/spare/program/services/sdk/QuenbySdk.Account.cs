namespace Nimbrook;

public static partial class QuenbySdk
{
    public static int GetRemoteConfigInt(string remoteKey) => Ask(0, "getRemoteConfigInt", remoteKey);
    public static long GetRemoteConfigLong(string remoteKey) => Ask(0L, "getRemoteConfigLong", remoteKey);
    public static double GetRemoteConfigDouble(string remoteKey) => Ask(0.0, "getRemoteConfigDouble", remoteKey);
    public static string GetRemoteConfigString(string remoteKey) => Ask("", "getRemoteConfigString", remoteKey);
    public static string? GetExtraData() => Ask<string?>(null, "getExtraData");
    public static string EncodeParams(string dataStr) => Ask("", "encodeParams", dataStr);
    public static string GetAppStoreVersion() => "Default";
    public static void ShowRealNameInputDialog() => Tell("showRealNameInputDialog");
}
