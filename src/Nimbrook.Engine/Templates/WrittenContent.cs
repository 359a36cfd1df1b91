namespace Nimbrook.Engine;

/// <summary>Content in the folder where people write it. A program that was not built here has only its own copy.</summary>
public static class WrittenContent
{
    /// <summary>Null when it is not here.</summary>
    public static string? Folder(string name)
    {
        for (var above = Directory.GetParent(AppContext.BaseDirectory)?.Parent; above != null; above = above.Parent)
            if (Path.Combine(above.FullName, "content", name) is var folder && Directory.Exists(folder)) return folder;
        return null;
    }
}
