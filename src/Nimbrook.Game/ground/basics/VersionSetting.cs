namespace Nimbrook;

/// <summary>What this program was built as.</summary>
public sealed record VersionSetting(string mainVersionName, string mainVersionCode, string platformTypeStr)
{
    static VersionSetting? instance;

    /// <summary>For a platform on which games are opened without being installed.</summary>
    public bool IsMini => platformTypeStr is nameof(StaticParam.PlatformType.CN_WX_WEBGL) or nameof(StaticParam.PlatformType.CN_DY_WEBGL);

    public static VersionSetting GetInstance() => instance ??= new(App.Version, "", StaticParam.BranchName);

    /// <summary>Before the game begins, by whoever knows better.</summary>
    public static void Set(VersionSetting build) => instance = build;
}
