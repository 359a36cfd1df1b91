/*
 * Sorts record ids into old events, camp and core files, and writes JSON text indented for
 * reading. The Extract methods return new sets, so duplicates collapse and the caller's collection
 * stays as it was. An id counts as an old event only when LevelData has it as an event level and
 * it belongs to neither the current event nor the current festival.
 */
using System.Text.Json;

namespace Nimbrook;

public static partial class QmSaveLoad
{
    /// <summary>What every upload carried at the time of the older form.</summary>
    static readonly HashSet<string> coreFiles =
    [
        MONSTERS, PLAYER, TUTORIAL, OBJECT_STATES, METRICS, SETTINGS, HOME_STATS, BRING_HOME, DRAGON_BOOK, Activity_BattlePass, CompetitionSeason, HOME_REWARD_LIST, Activity_Clothes,
        Activity_BabyTask_Task, Activity_BabyTask_Chapter, UserModalPlayer,
    ];

    /// <summary>The driftlands but for the one that can be visited now.</summary>
    public static HashSet<string> ExtractOldEvents(IEnumerable<string> ids) =>
        [.. ids.Where(static id => LevelDataManager.LevelData.TryGetValue(id, out var level) && level.IsEventLevel && id != EventArea.Event.LevelOf(EventArea.Event.Current) && id != EventArea.Festival.LevelOf(EventArea.Festival.Current))];

    /// <summary>
    /// Walks ids twice, hence a collection and not a bare sequence. Ids unknown to LevelData stay
    /// in.
    /// </summary>
    public static HashSet<string> DiscardOldEvents(IReadOnlyCollection<string> ids) => [.. ids.Except(ExtractOldEvents(ids))];
    public static HashSet<string> ExtractCamp(IEnumerable<string> ids) => [.. ids.Where(static id => id == Consts.LEVEL_HOME)];
    public static HashSet<string> ExtractCoreFiles(IEnumerable<string> ids) => [.. ids.Where(coreFiles.Contains)];
    public static bool HasCoreFiles(IEnumerable<string> ids) => ids.Any(coreFiles.Contains);

    /// <summary>
    /// Empty text is no valid JSON and would make the parser throw, so it is passed through.
    /// </summary>
    public static string ConvertJsonString(string str) => str == "" ? str : JsonSerializer.Serialize(JsonSerializer.Deserialize<JsonElement>(str), readable);
    public static void PrintSaveDataToFile(string key, string str) => File.WriteAllText(Path.Combine(App.DataFolder, Path.GetFileName(key) + ".txt"), ConvertJsonString(str));
}
