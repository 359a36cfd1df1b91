using System.Globalization;

namespace Brevin.MiniGame;

public partial class MiniSdkEditor
{
    public void DeleteLocalKey(string key) => store.Delete(key);
    public void SetLocalInt(string key, int value) => store.Set(key, value);
    public int GetLocalIntSync(string key, int defaultValue) => store.GetInt(key, defaultValue);
    public void SetLocalFloat(string key, float value) => store.Set(key, value);
    public float GetLocalFloatSync(string key, float defaultValue) => store.GetFloat(key, defaultValue);

    public bool IsIOSSystem() => false;
    public Vector3 GetHorizonSafeAreaOffsetAndMenuOffset() => default;

    public Dictionary<string, object?> GetSystemInfo() => new()
    {
        ["model"] = "computer", ["system"] = Environment.OSVersion.VersionString, ["platform"] = MiniGameConfig.platform, ["language"] = CultureInfo.CurrentCulture.Name,
        ["pixelRatio"] = 1.0, ["screenWidth"] = (double)Screen.Width, ["screenHeight"] = (double)Screen.Height, ["statusBarHeight"] = 0.0,
        ["safeArea"] = new Dictionary<string, object?>
        {
            ["left"] = 0.0,
            ["right"] = (double)Screen.Width,
            ["top"] = 0.0,
            ["bottom"] = (double)Screen.Height,
            ["width"] = (double)Screen.Width,
            ["height"] = (double)Screen.Height,
        },
        ["version"] = App.Version,
    };
}
