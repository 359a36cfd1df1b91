namespace Nimbrook;

/// <summary>Something that is read before the game begins. Without a vital one no camp may be opened: its next save would lose what could not be understood.</summary>
public sealed record LoadStep(string Name, Action Read, bool IsVital = false, LoadScriptID Reports = LoadScriptID.NONE);

/// <summary>Reads the tables and the player's records, in the order of the features.</summary>
public static class GameData
{
    static readonly LoadStep[] tables = [.. Features.All.SelectMany(static feature => feature.Tables)], records = [.. Features.All.SelectMany(static feature => feature.Records)];

    static Task<bool>? readingTables;

    /// <summary>Over once panels may ask for what stands in them.</summary>
    public static Task TablesRead => readingTables ?? Task.CompletedTask;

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
        await MayWriteOverNewer();
        if (!await Read(records, static (step, _) => LoadScript.IncLoadProgress(step.Reports))) return false;

        App.Mark("records");
        LoadScript.FinishLoadProgress();
        return true;
    }

    /// <summary>What only a newer version of the game knows would be missing in the next save.</summary>
    static async Task MayWriteOverNewer()
    {
        bool mayGoOn = !LocalSaveManager.DataCalibration.IsFromNewerVersion;
        if (!mayGoOn) App.ShowError(LanguageManager.GetText("Home/Newer"), (LanguageManager.GetText("Home/PlayAnyway"), () => mayGoOn = true), (LanguageManager.GetText("Script/Button_Exit"), App.Quit));
        await Wait.Until(() => mayGoOn);
    }

    /// <summary>Once more when a cloud copy has replaced them. Tells how much of it is done.</summary>
    public static Task<bool> ReadRecords(Action<float> progress) => Read(records, (_, done) => progress((float)done / records.Length));

    static async Task<bool> Read(LoadStep[] steps, Action<LoadStep, int>? read = null)
    {
        int done = 0;
        foreach (var step in steps)
        {
            try { QmSaveLoad.Give(step.Read); }
            catch (Exception error)
            {
                Log.Error(error, $"reading {step.Name}:");
                if (step.IsVital)
                {
                    App.ShowError($"The game's {step.Name} could not be read. Your camp is safe.", ("Quit", App.Quit));
                    return false;
                }
            }
            read?.Invoke(step, ++done);
            await Wait.Breath;
        }
        return true;
    }
}
