/*
 * Gives the camp's dragon power, from the drawn objects at home and else from the saved stats, and
 * keeps the Unix second at which free energy ends.
 */
namespace Nimbrook;

// The camp while the player is away, and the island's energy.
public static partial class LocalDB
{
    const string EndOfFreeEnergy = "Key_DemonIslandInfiniteEnergyTime";

    public static int TryGetHomeDragonPower() => Game.InAHomeArea ? DrawnObject.TotalDragonPower : QmSaveLoad.LoadHomeStats()?.m_dragonPower ?? 0;

    /// <summary>
    /// The end itself is excluded: with 1000 stored, second 999 is free and 1000 is not.
    /// </summary>
    public static bool IsInfiniteEnergy() => TimeC.Cn.GetEpochTimestampFromNow(second: true) < GetLong(EndOfFreeEnergy);

    public static void UpdateDemonIslandInfiniteEnergyTime(long time, bool upload)
    {
        Set(EndOfFreeEnergy, time);
        if (upload) QmSaveLoad.TrySaveOrUpload(false, true);
    }
}
