namespace Nimbrook.Engine;

/// <summary>Content where people write it: in the folder in which the program was started, or above. The game itself reads its own copy.</summary>
public static class WrittenContent
{
    /// <summary>Null when it is not here.</summary>
    public static string? Folder(string name)
    {
        for (var above = new DirectoryInfo(Directory.GetCurrentDirectory()); above != null; above = above.Parent)
            if (Path.Combine(above.FullName, "content", name) is var folder && Directory.Exists(folder)) return folder;
        return null;
    }
}
