namespace Nimbrook;

// Pictures of the player's own. They lie on this computer alone, and so does the list of them.
public partial class Monster
{
    const string PictureOfKind = "unique_picture_";

    static readonly Dictionary<string, Picture?> uploaded = [];     // by the path in the game's folder

    /// <param name="path">Below the game's folder; empty for none. The one before goes.</param>
    public static void SetUploadPicDictMap(string prefabName, string path)
    {
        string before = LocalSaveManager.GetString(PictureOfKind + prefabName, "");
        LocalSaveManager.OnlyLocal.SetLocalString(PictureOfKind + prefabName, path);
        if (before != "" && before != path) QmFileHandler.Delete(App.DataFolder + before);
    }

    /// <summary>Null when there is none, or its file has gone.</summary>
    public static Picture? UploadedPictureOf(string prefabName)
    {
        string path = LocalSaveManager.GetString(PictureOfKind + prefabName, "");
        if (path == "" || uploaded.TryGetValue(path, out var picture)) return uploaded.GetValueOrDefault(path);

        return uploaded[path] = File.Exists(App.DataFolder + path) ? Assets.ReadPicture(App.DataFolder + path) : null;
    }
}
