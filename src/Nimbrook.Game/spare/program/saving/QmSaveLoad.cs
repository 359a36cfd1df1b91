/*
 * Turns old binary saves into the present form, packs text for transport, sorts record ids into
 * groups and clears progress for testers. DeserializeSaveDataIntoSyncObjects takes the record type
 * from GetDataType, reads the bytes with Deserialize and exports the result. The id methods return
 * new sets and leave their input alone, and they share coreFiles as the list of what counts as
 * core.
 */
using System.IO.Compression;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Nimbrook;

public static partial class QmSaveLoad
{
    /// <summary>Only for testers: all that was played, but for the camp itself. Nobody is asked.</summary>
    public static void ClearAllCache()
    {
        // A missing DebugSetting instance ends the method too, just like a flag that is off.
        if (DebugSetting.Instance is not { DebugGuideFlag: true }) return;

        App.Settings.Transaction(() =>
        {
            foreach (var record in Records)
                if (record.GoesWithGame) LocalSaveManager.DeleteKey(record.Key);
            foreach (var level in LevelDataManager.LevelData.Values)
            {
                // This keeps the camp's level data and its statistics, since both are deleted
                // below by level id.
                if (level.LevelID == Consts.LEVEL_HOME) continue;

                ClearLevelData(level.LevelID);
                LocalSaveManager.DeleteKey(GetLevelStatsFileName(level.LevelID));
            }
        });
    }

    /// <summary>Old files by their keys, in the present form. What cannot be read is named in the log and left out.</summary>
    public static Dictionary<string, QmSyncObject> DeserializeSaveDataIntoSyncObjects(IReadOnlyDictionary<string, byte[]> saveData)
    {
        var present = new Dictionary<string, QmSyncObject>(saveData.Count);
        // The copy is passed over without a log entry. A record that reads well but is no
        // ISyncObject lands in the error branch, as does a null from Deserialize, which has by
        // then logged the type; the entry here adds the key.
        foreach (var (key, bytes) in saveData)
            if (key == "Level_Home_homeStats") continue;   // a copy
            else if (Deserialize(bytes, GetDataType(key)) is ISyncObject record) present[key] = record.Export();
            else Log.Error($"[MIGRATE] Failed to deserialize: {key}");
        return present;
    }

    public static string Compress(string str)
    {
        using var packed = new MemoryStream();
        // The inner using closes the gzip stream before the bytes are taken, because its last
        // block and trailer are written only on closing. ToArray still works on the closed memory
        // stream.
        using (var gzip = new GZipStream(packed, CompressionMode.Compress)) gzip.Write(Encoding.UTF8.GetBytes(str));
        return Convert.ToBase64String(packed.ToArray());
    }

    /// <summary>
    /// These two bytes open every gzip stream. Shorter data does not match the pattern and gives
    /// false.
    /// </summary>
    public static bool IsGZipped(byte[] data) => data is [0x1F, 0x8B, ..];

    public static byte[]? TryConvertFromBase64(string base64Str)
    {
        // Four characters of Base64 hold at most three bytes, so a buffer as long as the text is
        // large enough: 8 characters give up to 6 bytes. A false result therefore means malformed
        // text, and the slice cuts off the unused end.
        byte[] bytes = new byte[base64Str.Length];
        return Convert.TryFromBase64String(base64Str, bytes, out int length) ? bytes[..length] : null;
    }

    /// <summary>What every upload carried at the time of the older form.</summary>
    static readonly HashSet<string> coreFiles =
    [
        MONSTERS, PLAYER, TUTORIAL, OBJECT_STATES, METRICS, SETTINGS, HOME_STATS, BRING_HOME, DRAGON_BOOK, HOME_REWARD_LIST, UserModalPlayer,
        "BattlePassActivity", "CompetitionSeason", "ChangeClothes", "BabyTaskTask", "BabyTaskChapter",
    ];

    /// <summary>The driftlands but for the one that can be visited now.</summary>
    public static HashSet<string> ExtractOldEvents(IEnumerable<string> ids) =>
        [.. ids
            .Where(static id => LevelDataManager.LevelData.TryGetValue(id, out var level)
                && level.IsEventLevel
                && id != EventArea.Event.LevelOf(EventArea.Event.Current)
                && id != EventArea.Festival.LevelOf(EventArea.Festival.Current))];

    /// <summary>
    /// Ids is walked twice, once to find the old events and once to leave them out. Ids that
    /// LevelData does not know are kept.
    /// </summary>
    public static HashSet<string> DiscardOldEvents(IReadOnlyCollection<string> ids) => [.. ids.Except(ExtractOldEvents(ids))];
    public static HashSet<string> ExtractCamp(IEnumerable<string> ids) => [.. ids.Where(static id => id == Consts.LEVEL_HOME)];
    public static HashSet<string> ExtractCoreFiles(IEnumerable<string> ids) => [.. ids.Where(coreFiles.Contains)];
    public static bool HasCoreFiles(IEnumerable<string> ids) => ids.Any(coreFiles.Contains);

    /// <summary>
    /// Empty text would make the parser throw, so it comes back unchanged; other text must be valid
    /// JSON.
    /// </summary>
    public static string ConvertJsonString(string str) => str == "" ? str : JsonSerializer.Serialize(JsonSerializer.Deserialize<JsonElement>(str), readable);
    /// <summary>
    /// Only the last part of the key names the file: a/b becomes b.txt in the data folder,
    /// replacing one already there.
    /// </summary>
    public static void PrintSaveDataToFile(string key, string str) => File.WriteAllText(Path.Combine(App.DataFolder, Path.GetFileName(key) + ".txt"), ConvertJsonString(str));

    public static bool HasCamp(IEnumerable<string> ids) => ids.Contains(Consts.LEVEL_HOME);

    /// <summary>
    /// The relaxed encoder leaves characters such as accented letters as they are, where the
    /// default would write escapes.
    /// </summary>
    static readonly JsonSerializerOptions readable = new() { WriteIndented = true, IndentSize = 4, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };
}
