/*
 * Reads the island's counters of power and energy, gained by source and spent by use. Each key
 * holds the enum's number, so renumbering an enum would read another counter; a missing one gives
 * 0.
 */
namespace Nimbrook;

public static partial class LocalDB
{
    public static int GetIslandPowerSourceInOneDay(IslandPowerSourceFrom sourceFrom) => LocalSaveManager.GetInt(KeyOf("IPo.Source", (int)sourceFrom), 0);
    public static int GetIslandPowerSpendInOneDay(IslandPowerSpendTo spendTo) => LocalSaveManager.GetInt(KeyOf("IPo.Spend", (int)spendTo), 0);
    public static int GetIslandEnergySourceInOneDay(IslandEnergySourceFrom sourceFrom) => LocalSaveManager.GetInt(KeyOf("IEn.Source", (int)sourceFrom), 0);
    public static int GetIslandEnergySpendInOneDay(IslandEnergySpendTo spendTo) => LocalSaveManager.GetInt(KeyOf("IEn.Spend", (int)spendTo), 0);
}
