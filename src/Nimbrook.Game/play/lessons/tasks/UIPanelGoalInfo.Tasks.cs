using System.Diagnostics.CodeAnalysis;

namespace Nimbrook;

public sealed partial class UIPanelGoalInfo
{
    public void SetGoalInfoPanelTextAndState_Tutor(Goal task)
    {
        (goal, _chainGoal) = (task, null);
        List<GoodsData> brings = [.. (RewardItemSystem.ParseRewardGroup(task.RewardPrefabName)?.groupData ?? []).Select(static one => new GoodsData(GoodsType.Item, one.name, one.count))];
        Tell(LanguageManager.GetText("Tut/Header/Tip_HomeLevelGoal_1"), task.IconPrefabName, task.Text, task.HelpText, task.TimesDoneSoFar, task.TimesToComplete, brings);
        SkipQuestPanel.IsOn = false;
        searchBtn.IsOn = task.PrefabName != "" || task.TargetCategory > CategoryID.NONE || IsAboutIslets(task) || IsAboutGlow(task);
        skipPanelGrid.Arrange();
    }

    static bool IsAboutIslets([NotNullWhen(true)] Goal? task) => task is { GoalType: GameActionTypeID.CompleteLevel or GameActionTypeID.CompleteChallengeLevel };

    static bool IsAboutGlow([NotNullWhen(true)] Goal? task) => task is { GoalType: GameActionTypeID.DragonPower };

    void ShowWhatGlows()
    {
        ClickCloseBtnEvent();
        UIPanel_GoalFogInfo_GoPanel.ShowWay();
    }

    /// <summary>The map, at the islet that is meant.</summary>
    void ShowIslet(Goal task)
    {
        ClickCloseBtnEvent();
        string challenge = task.GoalType == GameActionTypeID.CompleteChallengeLevel ? LevelDataManager.GetLevel5Data()?.LevelID ?? "" : "";
        LevelManager.Instance.ShowLevelPanel(new(showAssignLevel: challenge != "", challenge));
    }
}
