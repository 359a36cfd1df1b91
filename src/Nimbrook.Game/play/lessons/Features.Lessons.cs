namespace Nimbrook;

public static partial class Features
{
    static Feature Teaching() => new()
    {
        Tables = [new("tips", TomeTip.LoadTips, Reports: LoadScriptID.TomeTips)],
        Tools = [new("no more lessons", GrownCamp.SkipLessons), new("a grown camp", static () => GrownCamp.Grow().Forget())],
        LeavePlace = static () => UI_TutorManager.Instance.GameReload(),
        EveryFrame = Lessons.OnFrame,
        EverySecond = EggHints.Refresh,
        GameReloaded = Lessons.BeginGame,
        Records = [new("tips that were read", QmSaveLoad.LoadTutorial, Reports: LoadScriptID.LoadTutorial)],
        Panels = [new("PanelRoot_Tip", "Container_TomeTip", static panel => CommonUISystem.Instance.TomeTipWindowComponent = panel.Get<UIPanel_TomeTipDialog>(), IsForLoading: true)],
    };
}
