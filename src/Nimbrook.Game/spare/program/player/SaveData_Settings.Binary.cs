/*
 * Lists the settings in file order for reading and writing, with later formats adding fields at
 * the end. Sound and music are stored only as on or off, so a volume of 0.4 is written as true and
 * comes back as 1.
 */
namespace Nimbrook;

[OldFile(QmSaveLoad.SETTINGS)]
public sealed partial class SaveData_Settings : IOldRecord
{
    void IOldRecord.Fields(OldFields f)
    {
        bool sound = m_SoundVolume > 0, music = m_MusicVolume > 0;
        f.Format(8).Value(ref sound).Value(ref music).Value(ref m_tutorialOn).Value(ref m_noPurchaseModeOn)
            .Since(2).Value(ref m_performanceVsBatteryRatio)
            .Since(3).Value(ref m_tapConfirmOn)
            .Since(4).Value(ref m_campAutonomyOn)
            .Since(5).Value(ref m_playerName)
            .Since(6).Value(ref m_rvChaliceWatchCount).Value(ref m_rvChaliceWatchTime).Value(ref m_rvDragonSleepWatchCount).Value(ref m_rvDragonSleepWatchTime)
            .Since(7).Value(ref m_isSprockEnabled)
            .Since(8).Value(ref m_preferDragonMerge).Value(ref goodsShipOn);
        // Files of format 1 lack this value, and those below 4 lack the next, so both are filled
        // in here.
        if (f.IsBefore(2)) m_performanceVsBatteryRatio = 1;
        if (f.IsBefore(4)) m_campAutonomyOn = true;
        if (f.IsReading) (m_SoundVolume, m_MusicVolume) = (sound ? 1 : 0, music ? 1 : 0);
    }
}
