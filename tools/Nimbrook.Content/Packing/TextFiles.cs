namespace Nimbrook.Content;

/// <summary>The texts of each language, the fonts that only some of them need, and the lists of words that names may not hold.</summary>
static class TextFiles
{
    public const string Folder = "content/texts", Fonts = Folder + "/fonts";

    public static void Write(string folder)
    {
        Directory.CreateDirectory(Path.Combine(folder, "fonts"));
        foreach (string file in Directory.GetFiles(Folder).Concat(Directory.GetFiles(Fonts))) File.Copy(file, Path.Combine(folder, Path.GetRelativePath(Folder, file)), overwrite: true);
    }
}
