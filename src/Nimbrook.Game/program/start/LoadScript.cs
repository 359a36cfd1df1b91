namespace Nimbrook;

/// <summary>Everything that is read before the game begins.</summary>
public enum LoadScriptID
{
    NONE, ABTest, Events, Billing, Globals, LocText, TomeTips, PrimeTilesets, Currencies, LootTables, MatchRecipes, MatchObjectDefinitions, ProjectileDefinitions,
    MonsterDefinitions, EnemyDefinitions, BuildMenu_ItemDefinitions, ShopMenu_ItemDefinitions, EnemyScenarioDefinitions, LevelData, Goals, Shouts, EggNestChestMap,
    RetentionChests, MatchRecipeCleanup, LoadPlayerData, LoadSettings, LoadAllOwnedMonsters, LoadTutorial, LoadObjectDefState, LoadInnerMetrics,
    TimedShopMenu_ItemDefinitions, SleepingTimeData, CinematicsData, EggBankItemDropData, LoadAudioManager, LoadEggBank, LoadPurchaseHistory, LoadWorldMap, LoadBreeds,
    AssetMap, AssetBundles, EventObjectConfig, ForestConfig, DemonIsland, DemonIsland_Obstacle, DemonIsland_Chest, DemonIsland_Workers, DemonIsland_Mine,
    DemonIsland_Castle, DemonIsland_LuckyDraw, IslandMenu_ItemDefinitions, FFEvent, FogUnlock,
}

/// <summary>Moves the middle part of the bar, for each thing by what its reading costs.</summary>
public static class LoadScript
{
    const float ScriptProgressRate = 0.8f;              // the rest comes at the end

    static readonly float totalLoadWeight = ScriptProgressRate * Enum.GetValues<LoadScriptID>().Sum(Weight);

    static float Weight(LoadScriptID id) => id switch
    {
        LoadScriptID.NONE or >= LoadScriptID.IslandMenu_ItemDefinitions => 0,
        LoadScriptID.MatchObjectDefinitions => 6,
        LoadScriptID.MonsterDefinitions => 4,
        LoadScriptID.LevelData or LoadScriptID.Goals => 3,
        LoadScriptID.LootTables or LoadScriptID.MatchRecipes or LoadScriptID.ProjectileDefinitions or LoadScriptID.LoadObjectDefState => 2,
        LoadScriptID.EggNestChestMap or LoadScriptID.LoadTutorial => 0.5f,
        LoadScriptID.LoadSettings or LoadScriptID.LoadInnerMetrics or LoadScriptID.SleepingTimeData or LoadScriptID.CinematicsData or LoadScriptID.EggBankItemDropData
            or (>= LoadScriptID.LoadAudioManager and <= LoadScriptID.LoadBreeds) => 0.2f,
        _ => 1,
    };

    public static void IncLoadProgress(LoadScriptID id) => GameStartUIC.Instance.Alive()?.AddProgressInGameLoader(Weight(id) / totalLoadWeight);
    public static void FinishLoadProgress() => GameStartUIC.Instance.Alive()?.AddProgressInGameLoader(1 - ScriptProgressRate);
}
