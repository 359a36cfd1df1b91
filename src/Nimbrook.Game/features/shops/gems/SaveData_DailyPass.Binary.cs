namespace Nimbrook;

public sealed partial class SaveData_DailyPass : IBinarySerialization
{
    public void Write(QmBinaryWriter w)
    {
        w.Write(Version);
        w.Write(GemsPerDay);
        w.Write(TotalDaysStartedWith);
        w.Write(DaysCollected);
        w.Write(DaysLeftToCollect);
        w.Write(CreationTime.Ticks);
        w.Write(LastCollectedTime.Ticks);
        w.Write(LastUpdatedTime.Ticks);
    }

    public void Read(QmBinaryReader r)
    {
        int format = r.Read<int>();
        if (format < 1) return;

        r.Read(out GemsPerDay);
        r.Read(out TotalDaysStartedWith);
        r.Read(out DaysCollected);
        r.Read(out DaysLeftToCollect);
        CreationTime = r.ReadTime();
        LastCollectedTime = r.ReadTime();
        LastUpdatedTime = format >= 2 ? r.ReadTime() : LastCollectedTime;
    }
}
