/*
 * Restarts the timers of energy and island energy, each with the length of its own cycle.
 */
namespace Nimbrook;

public static partial class Currencies
{
    public static void ResetEnergyFromFullEnergy() => s_nextEnergyTime = new(EnergyCycle);
    public static void ResetIslandEnergyFromFullEnergy() => s_nextIslandEnergyTime = new(k_islandEnergyEveryNSeconds);
}
