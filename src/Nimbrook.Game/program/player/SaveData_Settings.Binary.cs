/*
 * Stores the player's settings as a run of bare values behind a format number. Nothing in the
 * stream names a value, so Read must take them in the order and with the types in which Write puts
 * them; a new value goes last, under a higher format number, with its own check in Read.
 */
namespace Nimbrook;

public sealed partial class SaveData_Settings : IBinarySerialization
{
    public override void Write(QmBinaryWriter w)
    {
        w.Write(8);
        // Only on or off is kept: a volume of 0.3 comes back as 1.
        w.Write(m_SoundVolume > 0);
        w.Write(m_MusicVolume > 0);
        w.Write(m_tutorialOn);
        w.Write(m_noPurchaseModeOn);
        w.Write(m_performanceVsBatteryRatio);
        w.Write(m_tapConfirmOn);
        w.Write(m_campAutonomyOn);
        w.Write(m_playerName);
        w.Write(m_rvChaliceWatchCount);
        w.Write(m_rvChaliceWatchTime);
        w.Write(m_rvDragonSleepWatchCount);
        w.Write(m_rvDragonSleepWatchTime);
        w.Write(m_isSprockEnabled);
        w.Write(m_preferDragonMerge);
        w.Write(goodsShipOn);
    }

    public override void Read(QmBinaryReader r)
    {
        // The two defaults set next stay where a record is too old to hold these values. Format 3
        // ends with m_tapConfirmOn, so m_campAutonomyOn remains true.
        r.Read(out int format);
        (m_performanceVsBatteryRatio, m_campAutonomyOn) = (1, true);
        if (format < 1) return;

        m_SoundVolume = r.Read<bool>() ? 1 : 0;
        m_MusicVolume = r.Read<bool>() ? 1 : 0;
        r.Read(out m_tutorialOn);
        r.Read(out m_noPurchaseModeOn);
        if (format >= 2) r.Read(out m_performanceVsBatteryRatio);
        if (format >= 3) r.Read(out m_tapConfirmOn);
        if (format >= 4) r.Read(out m_campAutonomyOn);
        if (format >= 5) r.Read(out m_playerName);
        if (format >= 6)
        {
            r.Read(out m_rvChaliceWatchCount);
            r.Read(out m_rvChaliceWatchTime);
            r.Read(out m_rvDragonSleepWatchCount);
            r.Read(out m_rvDragonSleepWatchTime);
        }
        if (format >= 7) r.Read(out m_isSprockEnabled);
        if (format < 8) return;

        r.Read(out m_preferDragonMerge);
        r.Read(out goodsShipOn);
    }
}
