namespace Nimbrook;

/// <summary>Values that hang on the edition of the game.</summary>
public static class StaticParam
{
    /// <summary>Creatures that may be awake on a board.</summary>
    public const int MaxActiveMonster = 16;
    public const string BranchName = "CN_Android_Normal";

    public static string AAVersionPath => $"{BranchName}/{App.Version}";
}
