namespace Nimbrook;

// Scenes: one after the other, but the loader's scene stays.
public static partial class AddressableManager
{
    const string LoaderScene = "Scene__GameLoader";

    static Scene? currentScene;   // the last one that was loaded here

    /// <summary>Adds a scene, lets go of the one before and makes the new one active. The steps in between end before that.</summary>
    public static IEnumerator<Wait> LoadSceneAsync(string sceneAssetName, Action<float>? progressAction = null, Action? action = null, IEnumerator<Wait>? iEnumeratorBeforeActive = null)
    {
        var load = Scene.Add(sceneAssetName);
        while (!load.IsDone)
        {
            progressAction?.Invoke(load.Progress);
            yield return Wait.Frame;
        }
        if (load.Status != LoadStatus.Succeeded) yield break;

        if (currentScene && currentScene.Name == LoaderScene)
        {
            foreach (var root in Scene.Active.Roots.ToArray()) root.Destroy();
        }
        else if (currentScene)
        {
            var removal = Scene.Remove(currentScene);
            while (!removal.IsDone) yield return Wait.Frame;
        }
        currentScene = load.Result;

        if (iEnumeratorBeforeActive != null) yield return Wait.For(iEnumeratorBeforeActive);

        Scene.Active = currentScene!;
        action?.Invoke();
    }
}
