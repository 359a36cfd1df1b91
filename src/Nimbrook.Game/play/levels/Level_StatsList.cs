namespace Nimbrook;

/// <summary>The levels' records for the cloud copy, packed into two texts: what the player achieved, and the levels that are in progress.</summary>
public static class Level_StatsList
{
    public const string CollectionName = "level_stats_list", Level_CollectionName = "level_list";
    const string statsEnding = "_stats", LevelEvent = "Level_Event_";

    /// <summary>Remembers the present texts; the packs can then be made on any thread.</summary>
    public static (Func<string> Stats, Func<string> Levels) Present()
    {
        var stats = new Dictionary<string, Func<string>>();
        var levels = new Dictionary<string, Func<string>>();
        string[] live = [.. new Enum[] { LocalDB.curEventLevelId, LocalDB.lastEventLevelId, LocalDB.curFestivalLevelId, LocalDB.lastFestivalLevelId }.Select(static level => LevelEvent + level)];
        foreach (var (key, type) in App.Settings.Entries())
            if (type == StoredType.Text && IsOfLevel(key)) (key.EndsWith(statsEnding, StringComparison.Ordinal) ? stats : levels)[key] = App.Settings.PresentText(key);

        return (() => Pack(stats, (key, text) => IsOfEvent(key) || WasPlayed(Read(text))),
                () => Pack(levels, (key, _) => IsOfEvent(key)
                    ? live.Contains(key)
                    : stats.TryGetValue(key + statsEnding, out var text) && Read(text()) is { m_timesExitedWithoutEnd: > 0 } record && WasPlayed(record)));
    }

    /// <summary>The records of a pack by their keys; null when it cannot be read.</summary>
    public static Dictionary<string, string>? Unpack(string pack)
    {
        if (JsonReader.Read(pack) is not Dictionary<string, object?> members) return null;

        var records = new Dictionary<string, string>();
        foreach (var (key, value) in members)
            if (value is string text && QmSyncObject.TryParse(text, out _)) records[key] = text;
            else return null;
        return records;
    }

    static string Pack(Dictionary<string, Func<string>> records, Func<string, string, bool> belongs)
    {
        var pack = new Dictionary<string, object?>();
        foreach (var (key, text) in records)
            if (text() is var record && SyncText.IsReadable(record) && belongs(key, record)) pack[key] = record;
        return JsonText.Of(pack);
    }

    internal static bool IsOfLevel(string key) => key.StartsWith("Level_", StringComparison.Ordinal)
        && !key.StartsWith("Level_Home", StringComparison.OrdinalIgnoreCase)
        && !key.StartsWith(Consts.LEVEL_ISLAND, StringComparison.Ordinal);
    static bool IsOfEvent(string key) => key.StartsWith(LevelEvent, StringComparison.OrdinalIgnoreCase);
    static bool WasPlayed(SaveData_LevelStats record) => record.m_timesWon + record.m_timesLost > 0;
    static SaveData_LevelStats Read(string text) => SyncKeys.Read<SaveData_LevelStats>(new QmSyncObject(text));
}
