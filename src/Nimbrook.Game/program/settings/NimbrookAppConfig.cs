using System.Diagnostics.CodeAnalysis;
using System.Text.Json.Nodes;

namespace Nimbrook;

/// <summary>
/// Switches of whole features. Some are decided. The operator turns the others in <c>content/platform/settings/switches.json</c>, for everybody or
/// for a group of players.
/// </summary>
public static partial class NimbrookAppConfig
{
    public const bool DAILY_QUEST_ENABLED = true, UPDATE_OPTIMISATION_ENABLED = true, MINUTE_TRACKING_ENABLED = true;
    public const int CHALLENGE_LEVEL_VARIANT = 0;
    public const int AUTO_SAVE_INTERVAL = 300;      // seconds until a level goes to the cloud by itself; on this device each change is saved within two (Game.Saving)

    static readonly PackConfig<JsonObject> forAll = new("switches"), forGroup = new("switches_of_groups");
    static readonly int childModeAtStart = LocalSaveManager.GetInt("child_mode_on", 0);

    /// <summary>Payments are finished after they were granted. Only tests leave them open.</summary>
    public static bool COMPLETE_TRANSACTIONS = true;

    /// <summary>For children: nothing can be bought.</summary>
    public static bool CHILD_MODE_ON => childModeAtStart == 1 || Setting("child_mode_on", 0) == 1;

    public static int INITIAL_GEM_AMOUNT => Setting(OvConsts.SETTINGS__KEY__INITIAL_GEM_AMOUNT, 0);
    public static bool ALARM_BONUSES_ENABLED => Setting(OvConsts.AB_TEST_KEY__ALARM_BONUSES_ENABLED, false);
    public static bool TIMED_BUNDLE_CHESTS_ENABLED => Setting(OvConsts.AB_TEST_KEY__TIMED_BUNDLES_ENABLED, false);
    public static bool LOOT_BOX_INFO_ENABLED => Setting(OvConsts.LOOT_BOX_INFO_ENABLED_FIELD, true);
    public static int PREMIUM_TIMED_BUNDLE_CHESTS_STATE => Setting(OvConsts.AB_TEST_KEY__PREMIUM_TIMED_BUNDLE_CHESTS_STATE, 0);
    public static bool MANUAL_WAKE_SLEEP_ENABLED => Setting(OvConsts.AB_TEST_KEY__DRAGON_SLEEP_MANUAL_CONTROL_ENABLED, false);
    public static int PURPLE_STARS_AB_TEST => Setting(OvConsts.AB_TEST_KEY__PURPLE_STAR_DROP_RATE, 0);
    public static float LOCKED_CHEST_APPEARANCE_MULTIPLIER => Setting(OvConsts.AB_TEST_KEY__LOCKED_CHEST_APPEARANCE, 1f);
    public static float LOCKED_CHEST_FREQUENCY_MULTIPLIER => Setting(OvConsts.AB_TEST_KEY__LOCKED_CHEST_FREQUENCY, 1f);
    public static float LOCKED_CHEST_TIER_CONST => Setting(OvConsts.AB_TEST_KEY__LOCKED_CHEST_TIER, 2f);
    public static bool FRIEND_REPORTING_ENABLED => Setting(OvConsts.REPORTING_ENABLED, LocalSaveManager.GetBool(OvConsts.REPORTING_ENABLED, true));
    public static int PROGRESSION_HOME_DUPE_DURATION => Seconds(OvConsts.PROGRESSION_DUPE_DURATION_HOME_FIELD, 3600);
    public static int PROGRESSION_EVENT_DUPE_DURATION => Seconds(OvConsts.PROGRESSION_DUPE_DURATION_EVENT_FIELD, 600);

    static int Seconds(string key, int usual) => Setting(key, LocalSaveManager.GetInt(key, usual));

    static T Setting<T>(string key, T otherwise) => TryRead(forGroup, key, out T? its) || TryRead(forAll, key, out its) ? its : otherwise;

    static bool TryRead<T>(PackConfig<JsonObject> switches, string key, [NotNullWhen(true)] out T? value)
    {
        value = default;
        return switches.Value?[key] is JsonValue written && written.TryGetValue(out value) && value != null;
    }
}
