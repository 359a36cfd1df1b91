namespace Nimbrook;

/// <summary>Reads the tables and the player's records, in the order in which they need each other.</summary>
public static class GameData
{
    /// <summary>Without a vital one no camp may be opened: its next save would lose what could not be understood.</summary>
    sealed record Step(string Name, Action Read, bool IsVital = false);

    static readonly Step[] tables =
    [
        new("tuning values", Globals.Init, IsVital: true),
        new("file names", UGameFileNames.Instance.Init),
        new("loot tables", LootTable.LoadLootTables),
        new("loot lists", LootListDefinition.LoadPredefinedBundles),
        new("merges", MatchRecipe.LoadRecipes),
        new("objects", MatchObjectDefinition.LoadMatchObjectDefs, IsVital: true),
        new("things to build", BuildMenu_ItemDefinition.LoadDefinitions),
        new("tips", TomeTip.LoadTips),
    ];

    static readonly Step[] records =
    [
        new("wallet and progress", QmSaveLoad.LoadPlayerData, IsVital: true),
        new("settings", QmSaveLoad.LoadSettings),
        new("discoveries", QmSaveLoad.LoadObjectStates, IsVital: true),
        new("counts", QmSaveLoad.LoadMetrics),
        new("tips that were read", QmSaveLoad.LoadTutorial),
        new("levels", LevelDataManager.ReloadFromSave, IsVital: true),
        new("goals", GoalManager.Instance.LoadGoals),
    ];

    static Task<bool>? readingTables;

    /// <summary>Can begin before anybody has logged in.</summary>
    public static void BeginWithTables() => readingTables = Read(tables);

    /// <summary>False when the game cannot be played; the player has been told.</summary>
    public static async Task<bool> LoadAll()
    {
        if (readingTables == null) BeginWithTables();
        if (!await readingTables!) return false;

        App.Mark("tables");
        await Wait.Until(static () => GameLoginC.IsDownloadSuccessOnce && GameCfgC.IsRemoteCfgRequest);
        bool isRead = await ReadRecords();
        App.Mark("records");
        return isRead;
    }

    /// <summary>Once more when a cloud copy has replaced them.</summary>
    public static Task<bool> ReadRecords() => Read(records);

    static async Task<bool> Read(Step[] steps)
    {
        foreach (var step in steps)
        {
            try { step.Read(); }
            catch (Exception error)
            {
                Log.Error(error, $"reading {step.Name}:");
                if (step.IsVital)
                {
                    App.ShowError($"The game's {step.Name} could not be read.", ("Quit", App.Quit));
                    return false;
                }
            }
            GameStartUIC.Instance.Alive()?.AddProgressInGameLoader(1f / (tables.Length + records.Length));
            await Wait.Breath;
        }
        return true;
    }
}
