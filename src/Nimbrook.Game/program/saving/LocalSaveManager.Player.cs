namespace Nimbrook;

// What this device knows of its player.
public static partial class LocalSaveManager
{
    /// <summary>Forgets the player. What this device knows by itself stays: that the terms are accepted, and the last version.</summary>
    public static void DeleteAll()
    {
        App.Settings.Transaction(() =>
        {
            foreach (var (key, _) in App.Settings.Entries())
                if (key is not (Single.StatePolicy or Single.LastLoginVersionCode)) DeleteKey(key);
        });
    }

    /// <summary>What the start screen must know before anybody has logged in.</summary>
    public static class Single
    {
        public const string StatePolicy = "unique_policy", LastLoginVersionCode = "unique_last_version_code";

        public static void SetPolicyState() => OnlyLocal.SetLocalBool(StatePolicy, true);
        public static bool GetPolicyState() => OnlyLocal.GetLocalBool(StatePolicy, false);
        public static void SetLastVersionCode() => OnlyLocal.SetLocalString(LastLoginVersionCode, QuenbySdk.GetConfig(QuenbySdk.CONFIG_KEY_VERSION_CODE));
        public static int GetLastVersionCode() => OnlyLocal.GetLocalInt(LastLoginVersionCode, 0);
    }
}
