namespace Nimbrook;

public static partial class Features
{
    static bool IsOnPlatform => QuenbySdk.Mini != null;

    static Feature Mini() => new()
    {
        Buttons =
        [
            new("recordingBtn") { Shows = static _ => IsOnPlatform, After = TutorStep.SD_MergeStep3 },
            new("UI_SideRewards", HudRow.Left)
            {
                Shelf = Shelf.Today,
                Order = 90,
                Look = "Mini/SideBarButton",
                Icon = "signpost",
                Tapped = static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_SideRewards),
                After = TutorStep.Tip_ItemStore,
                Shows = static place => place.IsAHomeArea && SideRewardManager.Instance.HasGift,
                News = static () => QuenbySdk.IsFromSidebarCard() ? HudButton.Mark : 0,
            },
            new("noticesBtn", HudRow.More)
            {
                Shelf = Shelf.Camp,
                Order = 30,
                Look = "Mini/NoticesButton",
                Icon = "face_finch",
                Tapped = static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_Subscript),
                After = TutorStep.Tip_ItemStore,
                Shows = static place => place.IsAHomeArea && IsOnPlatform,
                News = static () => UIPanel_Subscript.WasOpened ? 0 : HudButton.New,
            },
            new("addToDeskBtn", HudRow.More)
            {
                Shelf = Shelf.Camp,
                Order = 40,
                Icon = "icon_home",
                Tapped = static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_AddToDesk),
                After = TutorStep.Tip_ItemStore,
                Shows = static place => place.IsAHomeArea && IsOnPlatform,
                News = static () => UIPanel_AddToDesk.WasOpened ? 0 : HudButton.New,
            },
        ],
        GameReady = static () =>
        {
            UIPanel_MainPanel.Current!.ListenToRecorder();
            QuenbySdkListener.Event_CheckSceneSuccess += SideRewardManager.Instance.CheckIfCanNavigate;
            QuenbySdk.CheckScene();
        },
        EverySecond = static () => UIPanel_MainPanel.Current?.CheckRecording(),
        CloudSaved = MessageSubscriptionC.Instance.PlanNotices,
        Tools =
        [
            new("mini-game platform …", static () => DeveloperPage.List("Platform",
            [
                Behaving("came from the side bar", "sidebar=yes"), Behaving("did not come from there", "sidebar=no"),
                Behaving("notices: accept", "notices=accept"), Behaving("notices: decline", "notices=decline"),
                new("notices to be sent", static () => App.Sdk.Call("showNotices")),
                Behaving("recording: works", "recording=works"), Behaving("recording: fails to start", "recording=no-start"), Behaving("recording: fails to stop", "recording=no-stop"),
            ])),
        ],
    };

    /// <summary>The local services do so from now on.</summary>
    static DeveloperTool Behaving(string name, string option) => new(name, () => App.Sdk.Call("behave", [.. option.Split('=')]));
}
