namespace Nimbrook;

// How a level looks from outside, and how its end sounds.
public sealed partial class LevelData
{
    /// <summary>"Make one: Brook Keeper"</summary>
    public string WhatWins => GoalText.Fill("Goals/Text/Make", LevelCompletion_PrefabName, CategoryID.NONE, LevelCompletion_PrefabAmount);

    public void PlayLevelCompleteSound() => AudioPlayer.PlaySound($"SFX_LevelComplete_{LevelCompleteSoundIndex}");
}
