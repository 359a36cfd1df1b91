namespace Nimbrook;

/// <summary>Values that hang on the edition of the game.</summary>
public static class StaticParam
{
    public enum PlatformType { None, CN_Android_Normal, CN_DY_Android, CN_DY_WEBGL, CN_WX_WEBGL, CN_IOS_Normal }

    /// <summary>Creatures that may be awake on a board.</summary>
    public const int MaxActiveMonster = 16;
    public const string BranchName = nameof(PlatformType.CN_Android_Normal);

    public static string AAVersionPath => $"{GetBranchName(VersionSetting.GetInstance().platformTypeStr)}/{VersionSetting.GetInstance().mainVersionName}";

    /// <summary>Some editions share a branch.</summary>
    public static string GetBranchName(string edition = BranchName) => (Enum.TryParse(edition, out PlatformType platform) ? platform : PlatformType.None) switch
    {
        PlatformType.CN_DY_Android or PlatformType.CN_DY_WEBGL => "CN_DY",
        PlatformType.CN_WX_WEBGL => "CN_WX",
        var other => Enum.IsDefined(other) ? other.ToString() : "Other",
    };
}
