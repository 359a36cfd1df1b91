namespace Nimbrook;

// How a level looks from outside, and how its end sounds.
public sealed partial class LevelData
{
    /// <summary>How hushed its place is: fully before the first win, not at all once it was won with every star.</summary>
    public int GetMapLocationDeadLevel()
    {
        int hushed = Component_FilledWithDeath.DeadLevels.Count, parts = MaxStars + 1;
        return MaxStars < 1 ? EverCompleted ? 0 : hushed : hushed * (parts - MaxStarsAchieved - (EverCompleted ? 1 : 0)) / parts;
    }

    /// <summary>"Make one Brook Keeper"</summary>
    public string WhatWins => GoalText.Fill("Goals/Text/Make", LevelCompletion_PrefabName, CategoryID.NONE, LevelCompletion_PrefabAmount);

    public void PlayLevelCompleteSound() => AudioPlayer.PlaySound($"SFX_LevelComplete_{LevelCompleteSoundIndex}");
}
