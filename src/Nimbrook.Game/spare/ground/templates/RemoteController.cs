/*
 * Answers how a download ended and hands out atlases by name.
 */
namespace Nimbrook;

public partial class RemoteController
{
    /// <summary>None before the first download has ended.</summary>
    public LoadStatus GetDownloadResult(string key) => downloads.TryGetValue(key, out var download) && download.IsDone ? download.Status : LoadStatus.None;

    public void RequestAtlas(string atlasName, Action<Atlas> callback)
    {
        // The callback runs before this returns, or not at all if the atlas is missing.
        if (Assets.Get<Atlas>(atlasName).Alive() is { } atlas) callback(atlas);
        else Log.Error("There is no atlas " + atlasName);
    }
}
