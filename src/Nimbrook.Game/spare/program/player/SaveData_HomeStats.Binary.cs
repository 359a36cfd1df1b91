/*
 * Lists the home statistics in file order for reading and writing alike. The sleep discount and
 * best home id came with format 2, so format 1 ends at m_starsEarned.
 */
namespace Nimbrook;

[OldFile(QmSaveLoad.HOME_STATS)]
public sealed partial class SaveData_HomeStats : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Format(2)
        .Value(ref m_dragonPower).Value(ref m_unhealedLand).Value(ref m_healedLand)
        .Value(ref m_fogTilesLeft).Value(ref m_runningScore)
        .Value(ref m_bestDragon1).Value(ref m_bestDragon2).Value(ref m_bestDragon3)
        .Value(ref m_starsEarned)
        .Since(2).Value(ref m_homeSleepDiscount).Value(ref m_bestHomeId);
}
