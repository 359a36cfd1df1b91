namespace Nimbrook;

/// <summary>Fetches the content of events and of the island, and remembers how that went. What ships with the game is there at once.</summary>
public sealed partial class RemoteController : SingletonClass<RemoteController>
{
    readonly Dictionary<string, Load<bool>> downloads = [];

    /// <summary>For developers: the next downloads take their time, or fail.</summary>
    internal Func<string, Load<bool>> Fetch = Assets.Download;

    /// <summary>The running download of the key, or a new one.</summary>
    public Load<bool> DownloadDependencies(string key) => IsDownLoading(key) ? downloads[key] : downloads[key] = Fetch(key);

    public bool IsDownLoading(string key) => downloads.TryGetValue(key, out var download) && !download.IsDone;
}
