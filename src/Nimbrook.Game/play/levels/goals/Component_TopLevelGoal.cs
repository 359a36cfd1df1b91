namespace Nimbrook;

/// <summary>At the top of a level: how many there are of what wins it.</summary>
public sealed class Component_TopLevelGoal : Component
{
    public Component_Vexa_DrawnObjectIcon TopLevelGoalObj = null!;
    public Label TopLevelGoalText = null!;

    static LevelData? Level => Game.Instance.CurrentLevel?.Data;

    public void ShowLevelGoal()
    {
        if (Level is not { HasWinCondition: true, IsAHomeArea: false } level) return;

        TopLevelGoalObj.Show(level.LevelCompletion_PrefabName);
        RefreshGoalCount();
    }

    public void RefreshGoalCount() => UpdateGoalCount(GoalManager.NumberThatCounts(DrawnObject.GetDefObject(Level?.LevelCompletion_PrefabName ?? "")));

    public void UpdateGoalCount(int num) => TopLevelGoalText.Text = $"{num} / {Level?.LevelCompletion_PrefabAmount}";
}
