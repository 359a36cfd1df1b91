using System.Globalization;
using System.Text;

namespace Nimbrook;

public static partial class LocalSaveManager
{
    /// <summary>Whose save lies on this device, from when, and which version of the game wrote it.</summary>
    public static class DataCalibration
    {
        public const string LocalKey_ToCalibration = "unique_lk_tc_ovo";

        public static long lastSaveTime;     // milliseconds since 1970 of the game's clock
        public static string lastSaveId = "";
        public static string lastSaveVersion = "";   // before saves named it

        /// <summary>Something in it may be unknown here.</summary>
        public static bool IsFromNewerVersion => Version.TryParse(lastSaveVersion, out var theirs) && Version.TryParse(App.Version, out var ours) && theirs > ours;

        /// <summary>Now, but always later than the save before: else a clock that was set back would let an old cloud copy win.</summary>
        public static long NextSaveTime()
        {
            if (lastSaveTime == 0) LoadUsedKey();
            return Math.Max(TimeC.Cn.GetEpochTimestampFromNow(second: false), lastSaveTime + 1);
        }

        /// <param name="version">Of another device, when it wrote the save.</param>
        public static void SaveBaseLocal(long saveTime, string? version = null)
        {
            lastSaveTime = saveTime;
            lastSaveVersion = version ?? App.Version;
            lastSaveId = GameLoginC.Uid;
            var (owner, writer, entries) = (lastSaveId, lastSaveVersion, App.Settings.Entries());
            App.Settings.Set(LocalKey_ToCalibration, () => QmJson.Serialize(new Stamp { save_time = saveTime, uuid = owner, version = writer, usedKeyAndType = List(entries) })!);
        }

        /// <summary>False when there is no save on this device.</summary>
        public static bool LoadUsedKey()
        {
            var stamp = HasKey(LocalKey_ToCalibration) ? QmJson.Deserialize<Stamp>(GetString(LocalKey_ToCalibration, "")) : null;
            lastSaveTime = stamp?.save_time ?? 0;
            lastSaveId = stamp?.uuid ?? "";
            lastSaveVersion = stamp?.version ?? "";
            return stamp != null;
        }

        static string List((string Key, StoredType Type)[] entries)
        {
            var list = new StringBuilder();
            foreach (var (key, type) in entries)
                if (!OnlyLocal.Owns(key)) list.Append(CultureInfo.InvariantCulture, $"{key},{(int)type};");
            return list.ToString();
        }

        internal sealed class Stamp
        {
            public long save_time;
            public string? uuid, version;
            public string? usedKeyAndType;   // for older programs; the store knows its keys by itself
        }
    }
}
