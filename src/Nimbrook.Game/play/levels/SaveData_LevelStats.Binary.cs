namespace Nimbrook;

public sealed partial class SaveData_LevelStats : IBinarySerialization
{
    public void Write(QmBinaryWriter w)
    {
        w.Write(4);
        w.Write(m_timesWon);
        w.Write(m_timesLost);
        w.Write(m_maxStarsAchieved);
        w.Write(m_highScore);
        w.Write(m_bestTime);
        w.Write(m_timesWonSinceLastReward);
        w.Write(m_numProgressRewardsCollected);
        w.Write(m_timesExitedWithoutEnd);
    }

    public void Read(QmBinaryReader r)
    {
        int format = r.Read<int>();
        m_timesExitedWithoutEnd = 1;
        if (format < 1) return;

        r.Read(out m_timesWon);
        r.Read(out m_timesLost);
        r.Read(out m_maxStarsAchieved);
        r.Read(out m_highScore);
        r.Read(out m_bestTime);
        if (format < 3)
        {
            r.ReadList<string>();   // nobody needs them any more
            r.Read<int>();
        }
        if (format < 2) return;

        r.Read(out m_timesWonSinceLastReward);
        r.Read(out m_numProgressRewardsCollected);
        if (format >= 4) r.Read(out m_timesExitedWithoutEnd);
    }
}
