namespace Brevin.MiniGame;

/// <summary>What a platform for mini-games does for the game. It answers later, when a frame begins.</summary>
public partial interface MiniSdkInterface
{
    /// <summary>Answers 0 when the platform is ready.</summary>
    void InitSdk(Action<int> ret);

    /// <summary>The player who is logged in, as JSON.</summary>
    string? Me();

    void IsLogin(Action<bool> preLogin);
    void Login(Action<string> loginSuccess, Action<string> loginFail);

    // The platform's own store of small values.
    bool HasLocalKey(string key);
    void DeleteAll();
    void SetLocalString(string key, string value);
    string? GetLocalStringSync(string key, string? defaultValue);

    void SetClipboardData(string text, Action<bool> result);

    void SetPreferredFramesPerSecond(int frames);
}
