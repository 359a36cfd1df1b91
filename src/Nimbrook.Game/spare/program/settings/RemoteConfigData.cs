using System.Globalization;

namespace Nimbrook;

public static partial class RemoteConfigData
{
    /// <summary>Reads all again from what the backend sent last.</summary>
    public static void RequestAll()
    {
        foreach (var key in Enum.GetValues<RemoteConfigKey>()) Request(key, out _);
    }
    public static int GetRemoteConfigValueInt(RemoteConfigKey key) => int.TryParse(Member(key, ""), CultureInfo.InvariantCulture, out int value) ? value : 0;
}
