/*
 * Creates nodes from assets, downloads content and swaps scenes for the rest of the game.
 * Downloads report through callbacks and the shared abDownloadState, which must be Downloading
 * before TryGetAllAsset does anything. LoadSceneAsync remembers its last scene in currentScene, so
 * that the next call knows what to let go of.
 */
namespace Nimbrook;

public enum DownloadState { None, GetDownloadSize, Downloading, Success, fail }

public static partial class AddressableManager
{
    public static IEnumerator<Wait> InstantiateGameObjectAsync(string? key, Action<Node?>? loadResultCallBack)
    {
        // The node is made and handed over during the call itself, before anyone runs the returned
        // routine.
        loadResultCallBack?.Invoke(InstantiateGameObject(key));
        return Done;
    }

    public static IEnumerator<Wait> InstantiateGameObjectOldPathAsync(string? key, Action<Node?>? loadResultCallBack) =>
        InstantiateGameObjectAsync(key, loadResultCallBack);

    /// <summary>
    /// An unknown key counts as 0 users.
    /// </summary>
    public static int GetRefCountByKey(string key) => used.TryGetValue(key, out var known) ? known.Users : 0;

    public static DownloadState abDownloadState;

    public static Load<bool> DownloadDependenciesAsync(string key, Action? successCB = null, Action? failCB = null)
    {
        var download = Assets.Download(key);
        // Any status but Succeeded leads to failCB.
        download.Done += done => (done.Status == LoadStatus.Succeeded ? successCB : failCB)?.Invoke();
        return download;
    }

    /// <summary>There is nothing to weigh.</summary>
    public static IEnumerator<Wait> TryGetAllAssetSize(Action<string, float>? callback)
    {
        // With no size to find out, this goes straight to Success and leaves the callback
        // uncalled.
        abDownloadState = DownloadState.Success;
        return Done;
    }

    /// <summary>The callback gets a text for the player and the share that has arrived. Does nothing unless the state asks for it.</summary>
    public static IEnumerator<Wait> TryGetAllAsset(Action<string, float>? callback)
    {
        // Returns while the download may still be running; its end is told by the callback and the
        // state alone.
        if (abDownloadState == DownloadState.Downloading) DownloadDependenciesAsync(Everything, Succeed, Fail);
        return Done;

        void Succeed()
        {
            // Set before the callback runs, so that code in the callback already sees the new
            // state.
            abDownloadState = DownloadState.Success;
            SetDownloadOver(callback);
        }

        void Fail()
        {
            abDownloadState = DownloadState.fail;
            callback?.Invoke(LanguageManager.GetText("Fixed/Download/Failed"), 1);
        }
    }

    public static void SetDownloadOver(Action<string, float>? callBack) => callBack?.Invoke(LanguageManager.GetText("Fixed/Download/Complete"), 1);

    const string LoaderScene = "Scene__GameLoader";

    static Scene? currentScene;   // the last one that was loaded here

    /// <summary>Adds a scene, lets go of the one before and makes the new one active. The steps in between end before that.</summary>
    public static IEnumerator<Wait> LoadSceneAsync(string sceneAssetName, Action<float>? progressAction = null, Action? action = null, IEnumerator<Wait>? iEnumeratorBeforeActive = null)
    {
        // The method is an iterator, so even this first step waits until the routine is run.
        var load = Scene.Add(sceneAssetName);
        while (!load.IsDone)
        {
            progressAction?.Invoke(load.Progress);
            yield return Wait.Frame;
        }
        // After a failed load the earlier scene stays current and active, and action isn't called.
        if (load.Status != LoadStatus.Succeeded) yield break;

        // On the first load currentScene is empty, and neither branch runs.
        if (currentScene && currentScene.Name == LoaderScene)
        {
            // The loader's scene is emptied but not removed. Scene.Active isn't yet the new scene
            // here, as that is set only at the end; doing it earlier would destroy the new roots.
            // ToArray keeps the loop independent of changes to Roots.
            foreach (var root in Scene.Active.Roots.ToArray()) root.Destroy();
        }
        else if (currentScene)
        {
            // Any other scene is removed whole, and the routine waits until it is gone.
            var removal = Scene.Remove(currentScene);
            while (!removal.IsDone) yield return Wait.Frame;
        }
        currentScene = load.Result;

        // Runs after the old scene has been let go but before the new one is active, for work that
        // must be finished by then.
        if (iEnumeratorBeforeActive != null) yield return Wait.For(iEnumeratorBeforeActive);

        Scene.Active = currentScene!;
        action?.Invoke();
    }

    /// <summary>Takes an address with backslashes, too.</summary>
    public static IEnumerator<Wait> LoadAssetOldPathAsync<T>(string? key, Action<T?>? loadResultCallBack) where T : Asset =>
        LoadAssetAsync(key?.Replace('\\', '/'), loadResultCallBack);

    /// <summary>Loads without counting.</summary>
    public static Load<T> LoadAssetAsync<T>(string assetName) where T : Asset => Assets.Load<T>(assetName);

    public static bool Release(Asset asset) => Release(asset.Address);
}
