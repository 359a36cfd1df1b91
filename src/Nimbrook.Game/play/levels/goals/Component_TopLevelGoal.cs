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

    /// <summary>What it is, and that it wins the islet.</summary>
    public void Event_Tapped()
    {
        if (Level is { HasWinCondition: true } level && MatchObjectDefinition.GetDefinition(level.LevelCompletion_PrefabName) is { } wanted)
            UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button(
                LanguageManager.GetText("SceneUI/ToLevelWin/Title"), level.WhatWins, LanguageManager.GetText("Script/Button_Okay"), obscureScreen: true, wanted,
                showSpinningRaysForFocalObject: true));
    }

    public void RefreshGoalCount() => UpdateGoalCount(GoalManager.NumberThatCounts(DrawnObject.GetDefObject(Level?.LevelCompletion_PrefabName ?? "")));

    public void UpdateGoalCount(int num) => TopLevelGoalText.Text =
        Game.Instance.CurrentLevel is { IsStaying: true } ? LanguageManager.GetText("SceneUI/GoalProgress/Completed") : $"{num} / {Level?.LevelCompletion_PrefabAmount}";
}
