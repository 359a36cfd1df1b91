/*
 * Keeps the platform's small values in the given store and answers the rest with do-nothing
 * defaults, which MiniPlatform overrides.
 */
namespace Brevin.MiniGame;

/// <summary>As much of a platform as any computer has.</summary>
/// <param name="store">Its own, for the platform may empty it.</param>
public partial class MiniSdkEditor(ISettingsStore store) : MiniSdkInterface, IDisposable
{
    public virtual void InitSdk(Action<int> ret) => ret(0);
    public virtual string? Me() => "";
    /// <summary>
    /// Never calls back here, so a caller that waits for an answer needs an override.
    /// </summary>
    public virtual void IsLogin(Action<bool> preLogin) { }
    public virtual void Login(Action<string> loginSuccess, Action<string> loginFail) { }
    public virtual void SetClipboardData(string text, Action<bool> result) { }

    public bool HasLocalKey(string key) => store.Has(key);
    public void DeleteAll() => store.DeleteAll();
    public void SetLocalString(string key, string value) => store.Set(key, value);
    /// <summary>
    /// Asks Has first, so that a stored empty text comes back as such and only a missing key gives
    /// the default.
    /// </summary>
    public string? GetLocalStringSync(string key, string? defaultValue) => store.Has(key) ? store.GetText(key, "") : defaultValue;

    public void Dispose() => store.Dispose();
    public void SetPreferredFramesPerSecond(int frames) => Time.MaxFrameRate = frames;
}
