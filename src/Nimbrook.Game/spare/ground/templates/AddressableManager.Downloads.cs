/*
 * Starts downloads and reports how they end, through callbacks and the shared abDownloadState. A
 * caller sets the state to Downloading before TryGetAllAsset, which then fetches everything and
 * moves the state to Success or fail.
 */
namespace Nimbrook;

public enum DownloadState { None, GetDownloadSize, Downloading, Success, fail }

public static partial class AddressableManager
{
    public static DownloadState abDownloadState;

    public static Load<bool> DownloadDependenciesAsync(string key, Action? successCB = null, Action? failCB = null)
    {
        var download = Assets.Download(key);
        // Just one of the two callbacks is chosen by the final status, and either may be null.
        download.Done += done => (done.Status == LoadStatus.Succeeded ? successCB : failCB)?.Invoke();
        return download;
    }

    /// <summary>There is nothing to weigh.</summary>
    public static IEnumerator<Wait> TryGetAllAssetSize(Action<string, float>? callback)
    {
        abDownloadState = DownloadState.Success;
        return Done;
    }

    /// <summary>The callback gets a text for the player and the share that has arrived. Does nothing unless the state asks for it.</summary>
    public static IEnumerator<Wait> TryGetAllAsset(Action<string, float>? callback)
    {
        // The download is started but not waited for: the routine returned here says nothing about
        // its end, the callback does.
        if (abDownloadState == DownloadState.Downloading) DownloadDependenciesAsync(Everything, Succeed, Fail);
        return Done;

        void Succeed()
        {
            abDownloadState = DownloadState.Success;
            SetDownloadOver(callback);
        }

        void Fail()
        {
            abDownloadState = DownloadState.fail;
            // The share is 1 after a failure too, so it can't be used to tell success.
            callback?.Invoke(LanguageManager.GetText("Fixed/Download/Failed"), 1);
        }
    }

    public static void SetDownloadOver(Action<string, float>? callBack) => callBack?.Invoke(LanguageManager.GetText("Fixed/Download/Complete"), 1);
}
