namespace Nimbrook;

public static partial class Features
{
    static Feature Start() => new()
    {
        Answers = { [CloudFuncC.FuncName.GetLatestVersion] = new() { Data = VersionManager.Instance.ResponseGetLatestVersion, Failed = VersionManager.Instance.Retry } },
        PanelsToAnswer = [Consts.UIPanel_VersionUpdate],
    };
}
