using Nimbrook;

namespace CorvaneGames.Nimbrook.Activity;

public sealed partial class SaveData_CompetitionSeason : IBinarySerialization
{
    public override void Write(QmBinaryWriter w)
    {
        w.Write(27);
        w.WriteRecord(startTime);
        w.WriteRecord(endTime);
    }

    public override void Read(QmBinaryReader r)
    {
        r.Read<int>();
        startTime = r.ReadRecord<SaveData_TimeStamp>();
        endTime = r.ReadRecord<SaveData_TimeStamp>();
    }
}
