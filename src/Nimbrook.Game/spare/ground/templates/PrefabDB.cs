namespace Nimbrook;

public static partial class PrefabDB
{
    /// <summary>The callback has been called when this returns; the routine is over already.</summary>
    public static IEnumerator<Wait> GetPrefab(string prefabName, Action<Template?> callback)
    {
        callback(Find(prefabName));
        return Enumerable.Empty<Wait>().GetEnumerator();
    }

    public static Task<bool> PrefabExists(string prefabName) => Task.FromResult(TryFind(prefabName, out _));

    /// <summary>Templates or pictures by name. What was not found is not in the answer.</summary>
    public static Task GetPrefabsAsync<T>(IEnumerable<string> assetNames, Action<Dictionary<string, T>>? callback) where T : Asset
    {
        var found = new Dictionary<string, T>();
        foreach (string name in assetNames)
            if (Load<T>(name).Alive() is { } asset) found[name] = asset;
        callback?.Invoke(found);
        return Task.CompletedTask;
    }

    public static Task GetPrefabAsync<T>(string prefabName, Action<T?>? callback) where T : Asset
    {
        callback?.Invoke(Load<T>(prefabName));
        return Task.CompletedTask;
    }

    public static readonly string[] kPrefabNames_Gems = ["Premium_1_Root", "Premium_2_Root", "Premium_3_Root"];
    public const string kPrefabName_ProgressionDupeCase = "ProgressionDupe_Case", kPrefabName_ProgressionDupeCase_1x1 = "ProgressionDupe_Case_1x1",
        kPrefabName_ProgressionDupeCase_1x2 = "ProgressionDupe_Case_1x2", kPrefabName_ProgressionDupeCase_2x2 = "ProgressionDupe_Case_2x2",
        kPrefabName_ProgressionDupeCase_2x1 = "ProgressionDupe_Case_2x1", kPrefabName_ProgressionDupeCase_3x2 = "ProgressionDupe_Case_3x2",
        kPrefabName_ProgressionDupeCase_3x3 = "ProgressionDupe_Case_3x3";
    public const string kPrefabName_Leaderboard_PlayerItem = "QmLeaderboard_PlayerItem",
        kPrefabName_Leaderboard_RewardDiamondItem = "QmLeaderboard_RewardDiamondItem",
        kPrefabName_Leaderboard_RewardPlatinumItem = "QmLeaderboard_RewardPlatinumItem",
        kPrefabName_Leaderboard_RewardGoldItem = "QmLeaderboard_RewardGoldItem",
        kPrefabName_Leaderboard_RewardSilverItem = "QmLeaderboard_RewardSilverItem",
        kPrefabName_Leaderboard_RewardBronzeItem = "QmLeaderboard_RewardBronzeItem";
    public const string kPrefabName_ChallengeTrophy_NoWins = "ChallengeTrophy_0", kPrefabName_ChallengeTrophy_1_Win = "ChallengeTrophy_1",
        kPrefabName_ChallengeTrophy_2_Wins = "ChallengeTrophy_2", kPrefabName_ChallengeTrophy_ChallengeMastered = "ChallengeTrophy_Complete",
        kPrefabName_Worldv2_ChallengeTrophy_NoWins = "World v2 Challenge Node - 0",
        kPrefabName_Worldv2_ChallengeTrophy_1_Win = "World v2 Challenge Node - 1",
        kPrefabName_Worldv2_ChallengeTrophy_2_Wins = "World v2 Challenge Node - 2",
        kPrefabName_Worldv2_ChallengeTrophy_ChallengeMastered = "World v2 Challenge Node - 3";
    public const string kPrefabName_AlarmBonus_2 = "Alarm_Bonus_2";
    public const string kPrefabName_RewardChest_Free = "Reward_Chest_Free", kPrefabName_RewardChest_Elite = "Reward_Chest_Elite",
        kPrefabName_RewardChest_Exalted = "Reward_Chest_Exalted", kPrefabName_Win_QualityStamp_Good = "Vexa Container - Quality Stamp - Good",
        kPrefabName_Win_QualityStamp_Great = "Vexa Container - Quality Stamp - Great",
        kPrefabName_Win_QualityStamp_Epic = "Vexa Container - Quality Stamp - Epic";

    public const string kPrefabName_HighlightBlue_1x1 = "Highlight_Blue1x1", kPrefabName_HighlightYellow_3x3 = "Highlight_Yellow3x3",
        kPrefabName_HighlightBlueCircle_1x1 = "Highlight Circle_Blue1x1", kPrefabName_HighlightBrownCircle_1x1 = "Highlight Circle_Brown1x1",
        kPrefabName_HighlightYellowCircle_1x1 = "Highlight Circle_Yellow1x1", kPrefabName_GreenHighlight_Iso = "Highlight_SelectedObject",
        kPrefabName_HighlightCircle_Iso = "Highlight Circle", kPrefabName_EnemyNexus0 = "Enemy_Spawn_Nexus_0_Root", Super_Egg_Name = "Super_Egg",
        kPrefabName_Tutorial_GoalStar = "Tutorial_GoalStar", kPrefabName_HomeInfo_HealLand = "HomeInfo_HealLand", kPrefabName_EggBankMystery = "EggBankMystery",
        kPrefabName_JeweledEgg_RevealFX = "JeweledEgg_RevealFX", kPrefabName_DecisionEgg_RevealFX = "DecisionEgg_RevealFX",
        kPrefabName_EggBankMysteryActive_InBankFX = "EggBankMysteryActive_InBankFX", kPrefabName_EggBankMysteryCampIdleFX = "EggBankMysteryCampIdleFX",
        kPrefabName_JeweledEggHudHitFX = "JeweledEggHudHitFX", kPrefabName_EggBankCampIdleFX = "EggBankCampIdleFX",
        kPrefabName_EggBankHudBounceFX = "EggBankHudBounceFX", kPrefabName_JeweledEggCampIdleFX = "JeweledEggCampIdleFX";
}
