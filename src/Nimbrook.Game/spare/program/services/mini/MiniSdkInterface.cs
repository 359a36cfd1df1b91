namespace Brevin.MiniGame;

public partial interface MiniSdkInterface
{
    void DeleteLocalKey(string key);
    void SetLocalInt(string key, int value);
    int GetLocalIntSync(string key, int defaultValue);
    void SetLocalFloat(string key, float value);
    float GetLocalFloatSync(string key, float defaultValue);
    Dictionary<string, object?> GetSystemInfo();
    bool IsIOSSystem();

    /// <summary>Left and right of the screen, and for the platform's menu, in pixels.</summary>
    Vector3 GetHorizonSafeAreaOffsetAndMenuOffset();
}
