/*
 * Passes local reads, writes and deletions on to the string store, and stages deletions and
 * actions without carrying them out.
 */
using System.Globalization;

namespace Nimbrook;

public static partial class LocalSaveManager
{
    public static partial class OnlyLocal
    {
        public static string GetLocalString(string key, string defaultValue) => GetString(key, defaultValue);
        /// <summary>
        /// Invariant culture keeps the stored digits and sign independent of the device's language.
        /// </summary>
        public static void SetLocalInt(string key, int value) => SetString(key, value.ToString(CultureInfo.InvariantCulture));
        public static void DeleteLocal(string key) => DeleteKey(key);
    }

    public static void SetTempDeleteList(string key) => stagedDeletions.Add(key);
    public static void SetTempActionList(Action action) => stagedActions.Add(action);
}
