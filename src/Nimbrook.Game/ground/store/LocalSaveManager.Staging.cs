/*
 * Holds a downloaded copy in memory until it is complete. InitTemp empties the collections,
 * SetTempLocalData fills staged, and SetTempToLocal writes it in one transaction, runs the actions
 * and empties everything again.
 */
namespace Nimbrook;

public static partial class LocalSaveManager
{
    static readonly Dictionary<string, object> staged = [];
    static readonly List<string> stagedDeletions = [];
    static readonly List<Action> stagedActions = [];

    /// <summary>Begins to collect a downloaded copy, which then reaches the store in one step.</summary>
    public static void InitTemp()
    {
        staged.Clear();
        stagedDeletions.Clear();
        stagedActions.Clear();
    }

    public static void SetTempLocalData(string key, SaveValueType type, string? strValue, int intValue, float floatValue) =>
        staged[key] = type switch { SaveValueType.Int => intValue, SaveValueType.Float => floatValue, _ => strValue ?? "" };

    public static void SetTempToLocal()
    {
        App.Settings.Transaction(() =>
        {
            foreach (var (key, value) in staged)
                if (value is int whole) SetInt(key, whole);
                else if (value is float number) SetFloat(key, number);
                else SetString(key, (string)value);
            // Deletions come after the writes, so a key that is in both ends up deleted.
            foreach (string key in stagedDeletions) DeleteKey(key);
        });

        // They run after the transaction, each in its own try, so one that throws does not stop
        // the others.
        foreach (var action in stagedActions)
            try { action(); }
            catch (Exception error) { Log.Error(error, "tempActionList error ???"); }
        InitTemp();
    }
}
