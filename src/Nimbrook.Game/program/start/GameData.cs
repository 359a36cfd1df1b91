namespace Nimbrook;

/// <summary>Reads the tables and the player's records, in the order in which they need each other.</summary>
public static class GameData
{
    /// <summary>Without a vital one no camp may be opened: its next save would lose what could not be understood.</summary>
    sealed record Step(string Name, Action Read, bool IsVital = false, LoadScriptID Reports = LoadScriptID.NONE);

    static readonly Step[] tables =
    [
        new("tuning values", Globals.Init, IsVital: true, LoadScriptID.Globals),
        new("file names", UGameFileNames.Instance.Init),
        new("loot tables", LootTable.LoadLootTables, Reports: LoadScriptID.LootTables),
        new("loot lists", LootListDefinition.LoadPredefinedBundles),
        new("merges", MatchRecipe.LoadRecipes, Reports: LoadScriptID.MatchRecipes),
        new("objects", MatchObjectDefinition.LoadMatchObjectDefs, IsVital: true, LoadScriptID.MatchObjectDefinitions),
        new("creatures", MonsterDefinition.LoadMonsterDefs, IsVital: true, LoadScriptID.MonsterDefinitions),
        new("shouts", Shouts.LoadShouts, Reports: LoadScriptID.Shouts),
        new("things to build", BuildMenu_ItemDefinition.LoadDefinitions, Reports: LoadScriptID.BuildMenu_ItemDefinitions),
        new("tips", TomeTip.LoadTips, Reports: LoadScriptID.TomeTips),
    ];

    static readonly Step[] records =
    [
        new("wallet and progress", QmSaveLoad.LoadPlayerData, IsVital: true, LoadScriptID.LoadPlayerData),
        new("settings", QmSaveLoad.LoadSettings, Reports: LoadScriptID.LoadSettings),
        new("discoveries", QmSaveLoad.LoadObjectStates, IsVital: true, LoadScriptID.LoadObjectDefState),
        new("creatures of the camp", static () => OwnedMonsterManager.Init(QmSaveLoad.LoadMonsters()), IsVital: true, LoadScriptID.LoadAllOwnedMonsters),
        new("counts", QmSaveLoad.LoadMetrics, Reports: LoadScriptID.LoadInnerMetrics),
        new("tips that were read", QmSaveLoad.LoadTutorial, Reports: LoadScriptID.LoadTutorial),
        new("levels", LevelDataManager.ReloadFromSave, IsVital: true, LoadScriptID.LevelData),
        new("goals", GoalManager.Instance.LoadGoals, Reports: LoadScriptID.Goals),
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
        foreach (var step in tables) LoadScript.IncLoadProgress(step.Reports);
        await Wait.Until(static () => GameLoginC.IsDownloadSuccessOnce && GameCfgC.IsRemoteCfgRequest);
        if (!await Read(records, static (step, _) => LoadScript.IncLoadProgress(step.Reports))) return false;

        App.Mark("records");
        LoadScript.FinishLoadProgress();
        return true;
    }

    /// <summary>Once more when a cloud copy has replaced them. Tells how much of it is done.</summary>
    public static Task<bool> ReadRecords(Action<float> progress) => Read(records, (_, done) => progress((float)done / records.Length));

    static async Task<bool> Read(Step[] steps, Action<Step, int>? read = null)
    {
        int done = 0;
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
            read?.Invoke(step, ++done);
            await Wait.Breath;
        }
        return true;
    }
}
