namespace Brevin.MiniGame;

public static partial class MiniSdk
{
    public static void DeleteLocalKey(string key) => platform?.DeleteLocalKey(key);
    public static void SetLocalInt(string key, int value) => platform?.SetLocalInt(key, value);
    public static int GetLocalIntSync(string key, int defaultValue) => platform?.GetLocalIntSync(key, defaultValue) ?? defaultValue;
    public static void SetLocalFloat(string key, float value) => platform?.SetLocalFloat(key, value);
    public static float GetLocalFloatSync(string key, float defaultValue) => platform?.GetLocalFloatSync(key, defaultValue) ?? defaultValue;
    public static Dictionary<string, object?>? GetSystemInfo() => platform?.GetSystemInfo();
    public static bool IsIOSSystem() => platform?.IsIOSSystem() == true;
    public static Vector3 GetHorizonSafeAreaOffsetAndMenuOffset() => platform?.GetHorizonSafeAreaOffsetAndMenuOffset() ?? default;

    public static bool HasLocalKey(string key) => platform?.HasLocalKey(key) == true;
    public static void DeleteAll() => platform?.DeleteAll();
    public static void SetLocalString(string key, string value) => platform?.SetLocalString(key, value);
}
