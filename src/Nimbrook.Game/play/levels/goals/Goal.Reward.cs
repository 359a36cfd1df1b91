namespace Nimbrook;

// At home each goal drops a star when it is tapped.
public sealed partial class Goal
{
    const float SecondsUntilSaveOfReward = 0.3f;

    static readonly string[] lesserStars = ["Fallen_Star_0", "Fallen_Star_1", "Fallen_Star_2", "Fallen_Star_3"];

    public bool HasOverrideStar => OverrideStarRewardIndex >= 0 && OverrideStarRewardIndex < PrefabDB.kPrefabNames_FallenStars.Length;

    public string GetNormalRewardPrefab()
    {
        if (HasOverrideStar) return PrefabDB.kPrefabNames_FallenStars[OverrideStarRewardIndex];
        if (RewardPrefabName != "") return RewardPrefabName;

        return LevelDataManager.LevelData.TryGetValue(LevelID, out var level) ? level.GoalRewardPrefab : "";
    }

    /// <summary>Now and then a purple star falls in place of a star that holds less.</summary>
    static string WithLuck(string reward) => Array.IndexOf(lesserStars, reward) >= 0 && PurpleStarManager.CanCreatePurpleStar() ? PrefabDB.kPrefabName_PurpleStar : reward;

    /// <summary>Once; the reward is on the board within this call.</summary>
    public void DropReward()
    {
        if (!Complete || Receive) return;

        Receive = true;
        string reward = WithLuck(GetNormalRewardPrefab());
        if (reward != "") Drop(reward).Forget();
        AudioPlayer.PlaySound("SFX_StarImpact");
        Game.Instance.SaveLevelOrCamp(SecondsUntilSaveOfReward, false);
    }

    static async Task Drop(string reward)
    {
        var fallen = await DrawnObject.CreateInFreeCell(reward, PrefabDB.Find(PrefabDB.kPrefabName_Particles_EarthImpact), shakeCameraVerticalImpact: true);
        if (fallen is { } star && star.HasCategory(CategoryID.NormalFallenStars)) Element_GoalStar_Anim.PutOn(star);
    }
}
