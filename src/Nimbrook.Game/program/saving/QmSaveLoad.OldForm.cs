/*
 * Turns records between their older binary form and objects, and unpacks gzipped text. A file name
 * leads through GetDataType to a class, of which Deserialize creates an instance that then reads
 * itself from the bytes; Serialize goes the other way. KeysOfOldForm gives the names under which
 * such records can lie. Both lookups also read the records that the other parts of the class have
 * added, so a record with an OlderForm is found without an entry in the table here. Damaged input
 * ends as null with a logged error, so callers have to check for null.
 */
using System.IO.Compression;
using System.Text;
using CorvaneGames.Nimbrook.Activity;

namespace Nimbrook;

/// <summary>Saves in the older, binary form, and their way into the present one. The game itself neither reads nor writes them.</summary>
public static partial class QmSaveLoad
{
    /// <summary>
    /// GetDataType looks here first, then at the OlderForm of an added record, and only then at the
    /// ending of the name: a name unknown to both that ends with Stats gives SaveData_LevelStats,
    /// any other SaveData_Level. A key belongs in one of the two places only, or KeysOfOldForm
    /// would give it twice.
    /// </summary>
    static readonly Dictionary<string, Type> dataTypes = new()
    {
        [MONSTERS] = typeof(SaveData_OwnedMonsters),
        [BRING_HOME] = typeof(SaveData_BringHome),
        [OBJECT_STATES] = typeof(SaveData_ObjectDefState),
        [METRICS] = typeof(SaveData_InnerMetrics),
        [HOME_STATS] = typeof(SaveData_HomeStats),
        [PLAYER] = typeof(SaveData_PlayerData),
        [SETTINGS] = typeof(SaveData_Settings),
        [TUTORIAL] = typeof(SaveData_Tutorial),
        [DRAGON_BOOK] = typeof(SaveData_ElvesBook),
        [PURCHASE_HISTORY] = typeof(SaveData_PurchaseHistory),
        [Activity_BattlePass] = typeof(SaveData_BattlePassActivity),
        [CompetitionSeason] = typeof(SaveData_CompetitionSeason),
        [HOME_REWARD_LIST] = typeof(SaveData_HomeRewardList),
        [Activity_Clothes] = typeof(SaveData_ClothesData),
        [Activity_BabyTask_Task] = typeof(SaveData_BabyTask_TaskData),
        [Activity_BabyTask_Chapter] = typeof(SaveData_BabyTask_ChapterData),
        [UserModalPlayer] = typeof(SaveData_UserModalPlayer),
        [PlayerMetaDataFileName] = typeof(SaveData_PlayerMetaData),
        [PlayerPrefsFileName] = typeof(SaveData_PlayerPrefs),
    };

    /// <summary>All other files are those of levels.</summary>
    public static Type GetDataType(string name) =>
        dataTypes.GetValueOrDefault(name) ?? all!.GetValueOrDefault(name)?.OlderForm ?? (name.EndsWith(Stats, StringComparison.Ordinal) ? typeof(SaveData_LevelStats) : typeof(SaveData_Level));

    /// <summary>Of all that is saved now.</summary>
    internal static IEnumerable<string> KeysOfOldForm() => dataTypes.Keys.Concat(Records.Where(static record => record.OlderForm != null).Select(static record => record.Key)).Concat(LevelDataManager.LevelData.Keys.SelectMany(static id => new[] { GetLevelFileName(id), GetLevelStatsFileName(id) }));

    public static byte[] Serialize(IBinarySerialization obj)
    {
        using var stream = new MemoryStream();
        using var writer = new QmBinaryWriter(new BinaryWriter(stream));
        obj.Write(writer);
        // Has to come before ToArray, which copies only what the stream holds at that moment.
        writer.Save();
        return stream.ToArray();
    }

    /// <summary>Null, with an error that names the record, when it cannot be read.</summary>
    public static IBinarySerialization? Deserialize(byte[] bytes, Type type)
    {
        // The type needs a public constructor without parameters. This stands before the try, so
        // the lack of one throws instead of giving null.
        if (Activator.CreateInstance(type) is not IBinarySerialization record)
        {
            Log.Error($"[MIGRATE] {type.Name} has no older form");
            return null;
        }

        // Only what IsDamage accepts becomes null; any other exception goes on to the caller. A
        // record that was half filled when the reading failed is dropped, never returned.
        try
        {
            using var reader = new QmBinaryReader(bytes);
            record.Read(reader);
            return record;
        }
        catch (Exception error) when (QmBinaryReader.IsDamage(error))
        {
            Log.Error(error, $"[MIGRATE] Failed to deserialize: {type.Name}");
            return null;
        }
    }

    /// <summary>
    /// The cast cannot fail, since the other overload creates exactly a T; its null passes through.
    /// </summary>
    public static T? Deserialize<T>(byte[] data) where T : class, IBinarySerialization => (T?)Deserialize(data, typeof(T));

    /// <summary>
    /// Takes the bytes as UTF-8 unless a byte order mark says otherwise. Invalid gzip data gives
    /// null and a logged error, and disposing the reader closes the streams beneath it.
    /// </summary>
    public static string? Decompress(byte[] gzip)
    {
        try
        {
            using var text = new StreamReader(new GZipStream(new MemoryStream(gzip), CompressionMode.Decompress), Encoding.UTF8);
            return text.ReadToEnd();
        }
        catch (InvalidDataException error)
        {
            Log.Error(error);
            return null;
        }
    }
}
