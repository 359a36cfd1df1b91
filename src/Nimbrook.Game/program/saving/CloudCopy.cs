/*
 * Sorts a downloaded answer into its parts, all or nothing. Read gives each key and text to
 * TryTake, and a single false there makes the whole result null. Ordinary records go into Texts
 * under their key, level collections are unpacked into it record by record, and Player,
 * LooseValues and Verification are kept apart from it. Nothing is written to the store here.
 */
using System.Globalization;

namespace Nimbrook;

/// <summary>A downloaded copy of all records, read and checked before anything of it is used.</summary>
sealed class CloudCopy
{
    public readonly Dictionary<string, string> Texts = [];   // as they go into the store
    public QmSyncObject? LooseValues, Player;
    public long? Time;                                       // milliseconds; null when the copy does not say
    public string Version = "";                              // of the game that wrote it, when the copy says so
    public bool BlockRank;
    public (string State, long BirthDate) Verification = ("None", long.MaxValue);

    public bool HasRecords => Holds(QmSaveLoad.PLAYER) || Holds(Consts.LEVEL_HOME);

    /// <summary>
    /// Missing, empty and {} all count as no record.
    /// </summary>
    bool Holds(string key) => Texts.GetValueOrDefault(key) is not (null or "" or "{}");

    /// <summary>Null when any part of it is spoilt.</summary>
    public static CloudCopy? Read(Dictionary<string, object>? answer)
    {
        if (answer == null) return null;

        var copy = new CloudCopy();
        foreach (var (key, value) in answer)
            if (!copy.TryTake(key, value?.ToString() ?? "")) return null;
        return copy;
    }

    bool TryTake(string key, string text)
    {
        // Stands before the parsing, so unreadable text under a local key does not spoil the copy.
        if (LocalSaveManager.OnlyLocal.Owns(key)) return true;
        if (key == GameLoginC.VerifyKey) { ReadVerification(text); return true; }
        if (text == "") return true;                         // there was no record
        if (!QmSyncObject.TryParse(text, out var data))
        {
            if (!SyncText.IsReadable(text)) return false;

            Texts[key] = text;                              // a list
            return true;
        }

        switch (key)
        {
            case QmSaveLoad.PlayerMetaDataFileName: Player = data; return true;
            case QmSaveLoad.PlayerPrefsFileName: LooseValues = data; return true;
            case Level_StatsList.CollectionName or Level_StatsList.Level_CollectionName:
                if (Level_StatsList.Unpack(text) is not { } records) return false;
                // Each level gets its own entry and the collection itself none, hence the return.
                foreach (var (level, record) in records)
                    if (!LocalSaveManager.OnlyLocal.Owns(level)) Texts[level] = record;
                return true;
            case "OptionTime":
                // Time stays null unless the parsed value is a long. The record also goes into
                // Texts, since break leads on to the end of the method, unlike return.
                var written = QuenbyJson.Deserialize(text) as Dictionary<string, object?>;
                (Time, Version) = (written?.GetValueOrDefault("time") as long?, written?.GetValueOrDefault("version") as string ?? "");
                break;
            case QmSaveLoad.OptionSetting.SaveKey: BlockRank = data.GetValue("BlockRank") is true; break;
        }
        Texts[key] = text;
        return true;
    }

    void ReadVerification(string text)
    {
        var state = QuenbyJson.Deserialize(text) as Dictionary<string, object?>;
        // Empty text keeps None and long.MaxValue. Without a readable birth date the state becomes
        // empty and the date stays at long.MaxValue.
        if (text != "") Verification = long.TryParse(state?.GetValueOrDefault(GameLoginC.BirthDate)?.ToString(), NumberStyles.Integer, CultureInfo.InvariantCulture, out long birthDate)
            ? (state!.GetValueOrDefault("IDVerify")?.ToString() ?? "", birthDate)
            : ("", Verification.BirthDate);
    }
}
