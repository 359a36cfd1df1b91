/*
 * Allows an energy advert only while watches remain and no cooldown runs.
 */
namespace Nimbrook;

public static partial class EnergySystemManager
{
    public static bool IsEnergyADAvailable() => ADWatchEnableTimesLeft > 0 && !IsCoolingDown;
}
