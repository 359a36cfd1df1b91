namespace Nimbrook;

/// <summary>An entry of the remote configuration: what a pack sells. It is read once after each answer; one that cannot be read keeps the pack closed.</summary>
public sealed class PackConfig<T>(string key) where T : class
{
    int answer;
    T? value;
    bool isSwitchedOn;

    public T? Value
    {
        get
        {
            Read();
            return value;
        }
    }

    /// <summary>By an entry of its own, the key with "_isOpen".</summary>
    public bool IsSwitchedOn
    {
        get
        {
            Read();
            return isSwitchedOn;
        }
    }

    void Read()
    {
        var remote = RemoteCfgC.Instance;
        if (answer == remote.Answers) return;

        answer = remote.Answers;
        value = remote.TryGetConfigString(key) is { Length: > 0 } text ? QmJson.Deserialize<T>(text) : null;
        isSwitchedOn = bool.TryParse(remote.TryGetConfigString(key + "_isOpen"), out bool isOn) && isOn;
    }
}
