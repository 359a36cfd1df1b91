namespace Nimbrook;

public static partial class Features
{
    static Feature Levels() => new()
    {
        Records =
        [
            new("levels", LevelDataManager.ReloadFromSave, IsVital: true, LoadScriptID.LevelData),
            new("goals", GoalManager.Instance.LoadGoals, Reports: LoadScriptID.Goals),
        ],
        Panels =
        [
            new("PanelRoot_Normal", "UIPanel_LevelComplete", static panel => CommonUISystem.Instance.uiPanel_LevelComplete = panel.Get<UIPanel_LevelComplete>()),
            new("PanelRoot_Popup", "UIPanel_LevelOption", static panel => CommonUISystem.Instance.Modal_LevelOptions = panel.Get<Component_Vexa_ModalLevelOptions>()),
            new("PanelRoot_Popup", "UIPanel_BringHomeReward", static panel => CommonUISystem.Instance.bringHomeMenu = panel.Get<UIPanel_BringHomeReward>()),
        ],
        LeavePlace = CorvaneGames.Nimbrook.LevelUtils.Reset,
        PanelsToAnswer = [Consts.UIPanel_ChallengeCountdown],
    };
}
