/*
 * Stores a whole level in format 8 and reads formats from 1 on. Fields have no names, so Read must
 * take them in the order of Write and use the format number to tell which exist. Read loads the
 * board, objects and camera itself, sets defaults, and then lets ReadProgress take the rest
 * through ReadRest.
 */
namespace Nimbrook;

public sealed partial class SaveData_Level : IBinarySerialization
{
    public void Write(QmBinaryWriter w)
    {
        w.Write(8);
        w.Write(m_mapVersion);
        w.Write(m_currentPoints);
        w.WriteRecord(m_boardData);
        w.WriteRecords(m_drawnObjectsData);
        w.WriteRecord(m_cameraData);
        w.WriteRecords(m_goals);
        w.WriteRecord(m_playTimeData);
        // The flag is fixed to true, but it must be there because ReadIfThere expects one.
        w.WriteIfThere(true, m_enemyDirectorData);
        w.Write(m_rewardsSavedToFile);
        w.Write(m_levelComplete);
        w.Write(m_timeRemaining);
        w.Write(m_numTimePurchases);
        w.Write("");   // a version of the map that nobody reads
        w.Write(curLeafPoints);
    }

    public void Read(QmBinaryReader r)
    {
        r.Read(out int format);
        // From format 5 on the map version lies right after the format number, so it must be taken
        // before the points.
        if (format >= 5) r.Read(out m_mapVersion);
        if (format < 1) return;

        r.Read(out m_currentPoints);
        m_boardData = r.ReadRecord<SaveData_Board>();
        r.ReadRecords(out m_drawnObjectsData);
        if (format >= 2) m_cameraData = r.ReadRecord<SaveData_Camera>();

        // Set before the rest is read, for older saves: format 6 has goals and a timer, but keeps
        // -1 as time remaining.
        m_goals = [];
        m_playTimeData = new() { m_timeLeft = 1, m_originalTime = 1 };
        m_timeRemaining = -1;
        QmBinaryReader.ReadRest(this, () => ReadProgress(r, format));
    }

    void ReadProgress(QmBinaryReader r, int format)
    {
        if (format >= 3) r.ReadRecords(out m_goals);
        if (format >= 4)
        {
            m_playTimeData = r.ReadRecord<SaveData_Timer>();
            r.ReadIfThere(out m_enemyDirectorData);
            r.Read(out m_rewardsSavedToFile);
        }
        if (format >= 6) r.Read(out m_levelComplete);
        if (format >= 7)
        {
            r.Read(out m_timeRemaining);
            r.Read(out m_numTimePurchases);
        }
        if (format >= 8)
        {
            // Steps over the empty text that Write puts before the leaf points.
            r.Read<string>();
            r.Read(out curLeafPoints);
        }
    }
}
