/*
 * Ties the version check into the shared feature list: the answer to GetLatestVersion goes to
 * VersionManager, a failure to its Retry, and Escape closes nothing while the version update panel
 * is in front.
 */
namespace Nimbrook;

public static partial class Features
{
    static Feature Start() => new()
    {
        Answers = { [CloudFuncC.FuncName.GetLatestVersion] = new() { Data = VersionManager.Instance.ResponseGetLatestVersion, Failed = VersionManager.Instance.Retry } },
        Gallery =
        [
            new("UIPanel_Logo_16tip", static () => PanelGallery.Show("Prefabs/Vexa/Cover&Logo/UIPanel_Logo_16tip")),
            new("UIPanel_PrivacyUpdate", static () => PanelGallery.Show(Consts.UIPanel_PrivacyUpdate)),
            new(UIPanel_LoginOutPanel.Prefab, static () => PanelGallery.Show(UIPanel_LoginOutPanel.Prefab)),
        ],
        PanelsToAnswer = [Consts.UIPanel_VersionUpdate],
    };
}
