/*
 * Saves settings, metrics and home statistics through the common Save, each under its own fixed
 * key.
 */
namespace Nimbrook;

public static partial class QmSaveLoad
{
    public static void SaveSettings(SaveData_Settings data) => Save(SETTINGS, data);

    public static void SaveMetrics(SaveData_InnerMetrics data) => Save(METRICS, data);

    public static void SaveHomeStats(SaveData_HomeStats data) => Save(HOME_STATS, data);
}
