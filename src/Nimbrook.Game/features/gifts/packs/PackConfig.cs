namespace Nimbrook;

/// <summary>An entry of the remote configuration: what a pack sells. It is read once, when it is there; one that cannot be read keeps the pack closed.</summary>
public sealed class PackConfig<T>(string key) where T : class
{
    bool isRead;
    bool? isSwitchedOn;

    public T? Value
    {
        get
        {
            if (!isRead && TextOf(key) is { Length: > 0 } text) (isRead, field) = (true, QmJson.Deserialize<T>(text));
            return field;
        }
    }

    /// <summary>By an entry of its own, the key with "_isOpen".</summary>
    public bool IsSwitchedOn
    {
        get
        {
            if (isSwitchedOn == null && TextOf(key + "_isOpen") is { Length: > 0 } text) isSwitchedOn = bool.TryParse(text, out bool isOn) && isOn;
            return isSwitchedOn == true;
        }
    }

    static string TextOf(string key) => RemoteCfgC.Instance.TryGetConfigString(key);
}
