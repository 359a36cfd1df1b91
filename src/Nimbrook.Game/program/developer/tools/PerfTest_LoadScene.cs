using System.Diagnostics;

namespace Nimbrook;

/// <summary>For developers: goes to a place and tells how long that took.</summary>
static class PerfTest_LoadScene
{
    static readonly Dictionary<string, long> times = [];    // milliseconds, of the last visit in this run

    static IEnumerable<string> Places => [Consts.LEVEL_HOME, Consts.LEVEL_ISLAND, .. LevelDataManager.LevelIndexInfoDict.Values.Select(static levels => levels[0])];

    public static void Open() => DeveloperPage.List(
        "Places",
        [.. Places.Select(static place => new DeveloperTool(times.TryGetValue(place, out long time) ? $"{place}: {time} ms" : place, () => GoTo(place).Forget()))]);

    /// <summary>An islet that was not begun before is not begun by that.</summary>
    static async Task GoTo(string place)
    {
        bool isBegun = Level.LevelSaveFileExists(place);
        var watch = Stopwatch.StartNew();
        Game.Instance.LoadLevel(place);
        await Wait.Until(static () => Game.GameState == GameStateID.LoadingLevel);
        await Wait.Until(static () => Game.GameState == GameStateID.InLevel && Game.Instance.CurrentLevel is { m_state: LevelStateID.Playing });
        times[place] = watch.ElapsedMilliseconds;
        Log.Info($"{place} loads in {times[place]} ms");
        if (!isBegun && !Game.InAHomeArea && !Game.InDemonIsland) Game.Instance.DeleteCurrentLevel = true;
        Open();
    }
}
