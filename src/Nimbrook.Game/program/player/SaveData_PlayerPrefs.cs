namespace Nimbrook;

/// <summary>The small values of the store on their way to the cloud copy. Records and the keys of this device are not among them.</summary>
public sealed partial class SaveData_PlayerPrefs : ISyncObject
{
    /// <summary>Beside the records: documents of the backend, and what older programs left.</summary>
    static readonly HashSet<string> noNeedSaveKeys =
    [
        "IDVerify", "OptionTime", "StageActivity", "_WorldMap", "bot_emails", "configs", "emails", "login_data", "rank_leaderboard", "rank_user", "redcodes", "social",
        "user_codes", "user_emails", "versions", "database_float_Keys", "database_int_Keys", "database_string_Keys", "database_bool_Keys", "database_long_Keys", "BeforeUpMapUser",
    ];

    readonly List<(string Key, object Value)> values = [];

    public static SaveData_PlayerPrefs GetSaveDataObject()
    {
        var record = new SaveData_PlayerPrefs();
        foreach (var type in new[] { SaveValueType.Int, SaveValueType.String, SaveValueType.Float })
            foreach (var (key, entry) in LocalSaveManager.GetCacheDict())
                if (entry.Type == type && Travels(key))
                    record.values.Add((key, type switch { SaveValueType.Int => entry.IntValue, SaveValueType.Float => entry.FloatValue, _ => entry.StringValue }));
        return record;
    }

    static bool Travels(string key) =>
        !QmSaveLoad.HasOwnEntry(key) && !noNeedSaveKeys.Contains(key) && !key.StartsWith("Level_", StringComparison.Ordinal) && !key.StartsWith("ProgressionDupe_Case_", StringComparison.Ordinal);

    public QmSyncObject Export()
    {
        var data = new QmSyncObject();
        foreach (var (key, value) in values) data.SetValue(key, value);
        return data;
    }

    /// <summary>Stages the values for the store, each with the type in which it came.</summary>
    public void Import(QmSyncObject data)
    {
        foreach (string key in data.GetKeys())
        {
            if (LocalSaveManager.OnlyLocal.Owns(key)) continue;   // another device cannot know them

            object? value = data.GetValue(key);
            var type = value switch { int => SaveValueType.Int, float => SaveValueType.Float, _ => SaveValueType.String };
            LocalSaveManager.SetTempLocalData(key, type, data.GetString(key), value as int? ?? 0, value as float? ?? 0);
        }
    }
}
