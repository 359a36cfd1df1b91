using System.Globalization;

namespace Nimbrook;

public static partial class LocalSaveManager
{
    /// <summary>Values that belong to this device and never leave it, stored as text.</summary>
    public static partial class OnlyLocal
    {
        /// <summary>The counts of panels that opened by themselves travel, although their key looks like one of the device.</summary>
        public static bool Owns(string key) =>
            key.StartsWith("unique_", StringComparison.Ordinal) || key.StartsWith("LK_", StringComparison.Ordinal) && key != Consts.CKey_AutoOpenTimes;

        public static void SetLocalString(string key, string value) => SetString(key, value);
        public static int GetLocalInt(string key, int defaultValue) => int.TryParse(GetString(key, ""), NumberStyles.Integer, CultureInfo.InvariantCulture, out int value) ? value : defaultValue;
        public static void SetLocalBool(string key, bool value) => SetBool(key, value);
        public static bool GetLocalBool(string key, bool defaultValue) => GetBool(key, defaultValue);
    }
}
