namespace Nimbrook;

/// <summary>Values that hang on the edition of the game.</summary>
public static partial class StaticParam
{
    public enum PlatformType { None, CN_Android_Normal, CN_DY_Android, CN_DY_WEBGL, CN_WX_WEBGL, CN_IOS_Normal }

    /// <summary>Creatures that may be awake on a board.</summary>
    public const int MaxActiveMonster = 16;
    public const string BranchName = nameof(PlatformType.CN_Android_Normal);
}
