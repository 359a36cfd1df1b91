namespace Nimbrook;

// Pictures of the player's own. They lie on this computer alone, and so does the list of them.
public partial class Monster
{
    const string PictureOfKind = "unique_picture_";

    static readonly Dictionary<string, Picture?> uploaded = [];     // by their path

    /// <param name="path">"/images/" and a name; empty for none. The one before goes.</param>
    public static void SetUploadPicDictMap(string prefabName, string path)
    {
        string before = LocalSaveManager.GetString(PictureOfKind + prefabName, "");
        LocalSaveManager.OnlyLocal.SetLocalString(PictureOfKind + prefabName, path);
        if (before != "" && before != path) QmFileHandler.Delete(FileOf(before));
    }

    /// <summary>Null when there is none, or its file has gone.</summary>
    public static Picture? UploadedPictureOf(string prefabName)
    {
        string path = LocalSaveManager.GetString(PictureOfKind + prefabName, "");
        if (path == "" || uploaded.TryGetValue(path, out var picture)) return uploaded.GetValueOrDefault(path);

        return uploaded[path] = File.Exists(FileOf(path)) ? Assets.ReadPicture(FileOf(path)) : null;
    }

    /// <summary>Whoever wrote the save may have written any path: only the name in it counts.</summary>
    static string FileOf(string path) => Path.Combine(App.DataFolder, "images", Path.GetFileName(path));
}
