namespace Nimbrook;

// At home each goal drops a star when it is tapped.
public sealed partial class Goal
{
    const float SecondsUntilSaveOfReward = 0.3f;

    public bool HasOverrideStar => OverrideStarRewardIndex >= 0 && OverrideStarRewardIndex < PrefabDB.kPrefabNames_FallenStars.Length;

    public string GetNormalRewardPrefab()
    {
        if (HasOverrideStar) return PrefabDB.kPrefabNames_FallenStars[OverrideStarRewardIndex];
        if (RewardPrefabName != "") return RewardPrefabName;

        return LevelDataManager.LevelData.TryGetValue(LevelID, out var level) ? level.GoalRewardPrefab : "";
    }

    /// <summary>Once; the reward is on the board within this call.</summary>
    public void DropReward()
    {
        if (!Complete || Receive) return;

        Receive = true;
        string reward = GetNormalRewardPrefab();
        if (reward != "") DrawnObject.CreateInFreeCell(reward, PrefabDB.Find(PrefabDB.kPrefabName_Particles_EarthImpact), shakeCameraVerticalImpact: true).Forget();
        if (MatchObjectDefinition.GetDefinition(reward)?.HasCategory(CategoryID.NormalFallenStars) == true && PurpleStarManager.CanCreatePurpleStar()) DrawnObject.CreateInFreeCell(PrefabDB.kPrefabName_PurpleStar).Forget();
        AudioPlayer.PlaySound("SFX_StarImpact");
        Game.Instance.SaveLevelOrCamp(SecondsUntilSaveOfReward, false);
    }
}
