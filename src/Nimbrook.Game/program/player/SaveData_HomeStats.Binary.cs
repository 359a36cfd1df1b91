/*
 * Writes and reads the stats as a bare sequence without keys, so Write and Read must name the same
 * fields in the same order. The number in front tells Read where to stop: format 1 ends after
 * m_starsEarned, format 2 adds the sleep discount and the best home.
 */
namespace Nimbrook;

public sealed partial class SaveData_HomeStats : IBinarySerialization
{
    public override void Write(QmBinaryWriter w)
    {
        w.Write(2);
        w.Write(m_dragonPower);
        w.Write(m_unhealedLand);
        w.Write(m_healedLand);
        w.Write(m_fogTilesLeft);
        w.Write(m_runningScore);
        w.Write(m_bestDragon1);
        w.Write(m_bestDragon2);
        w.Write(m_bestDragon3);
        w.Write(m_starsEarned);
        w.Write(m_homeSleepDiscount);
        w.Write(m_bestHomeId);
    }

    public override void Read(QmBinaryReader r)
    {
        int format = r.Read<int>();
        if (format < 1) return;

        r.Read(out m_dragonPower);
        r.Read(out m_unhealedLand);
        r.Read(out m_healedLand);
        r.Read(out m_fogTilesLeft);
        r.Read(out m_runningScore);
        r.Read(out m_bestDragon1);
        r.Read(out m_bestDragon2);
        r.Read(out m_bestDragon3);
        r.Read(out m_starsEarned);
        if (format < 2) return;

        r.Read(out m_homeSleepDiscount);
        r.Read(out m_bestHomeId);
    }
}
