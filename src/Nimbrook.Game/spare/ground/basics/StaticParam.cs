namespace Nimbrook;

public static partial class StaticParam
{
    public static string AAVersionPath => $"{GetBranchName(VersionSetting.GetInstance().platformTypeStr)}/{VersionSetting.GetInstance().mainVersionName}";

    /// <summary>Some editions share a branch.</summary>
    public static string GetBranchName(string edition = BranchName) => (Enum.TryParse(edition, out PlatformType platform) ? platform : PlatformType.None) switch
    {
        PlatformType.CN_DY_Android or PlatformType.CN_DY_WEBGL => "CN_DY",
        PlatformType.CN_WX_WEBGL => "CN_WX",
        var other => Enum.IsDefined(other) ? other.ToString() : "Other",
    };
}
