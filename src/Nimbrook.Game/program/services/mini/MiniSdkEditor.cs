using System.Globalization;

namespace Brevin.MiniGame;

/// <summary>As much of a platform as any computer has.</summary>
/// <param name="store">Its own, for the platform may empty it.</param>
public class MiniSdkEditor(ISettingsStore store) : MiniSdkInterface, IDisposable
{
    public virtual void InitSdk(Action<int> ret) => ret(0);
    public virtual string? Me() => "";
    public virtual void IsLogin(Action<bool> preLogin) { }
    public virtual void Login(Action<string> loginSuccess, Action<string> loginFail) { }
    public virtual void SetClipboardData(string text, Action<bool> result) { }

    public bool HasLocalKey(string key) => store.Has(key);
    public void DeleteLocalKey(string key) => store.Delete(key);
    public void DeleteAll() => store.DeleteAll();
    public void SetLocalString(string key, string value) => store.Set(key, value);
    public string? GetLocalStringSync(string key, string? defaultValue) => store.Has(key) ? store.GetText(key, "") : defaultValue;
    public void SetLocalInt(string key, int value) => store.Set(key, value);
    public int GetLocalIntSync(string key, int defaultValue) => store.GetInt(key, defaultValue);
    public void SetLocalFloat(string key, float value) => store.Set(key, value);
    public float GetLocalFloatSync(string key, float defaultValue) => store.GetFloat(key, defaultValue);

    public void Dispose() => store.Dispose();

    public bool IsIOSSystem() => false;
    public Vector3 GetHorizonSafeAreaOffsetAndMenuOffset() => default;
    public void SetPreferredFramesPerSecond(int frames) => Time.MaxFrameRate = frames;

    public Dictionary<string, object?> GetSystemInfo() => new()
    {
        ["model"] = "computer", ["system"] = Environment.OSVersion.VersionString, ["platform"] = MiniGameConfig.platform, ["language"] = CultureInfo.CurrentCulture.Name,
        ["pixelRatio"] = 1.0, ["screenWidth"] = (double)Screen.Width, ["screenHeight"] = (double)Screen.Height, ["statusBarHeight"] = 0.0,
        ["safeArea"] = new Dictionary<string, object?> { ["left"] = 0.0, ["right"] = (double)Screen.Width, ["top"] = 0.0, ["bottom"] = (double)Screen.Height, ["width"] = (double)Screen.Width, ["height"] = (double)Screen.Height },
        ["version"] = App.Version,
    };
}
