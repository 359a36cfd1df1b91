/*
 * Stores one buff as a format number and then its fields, which Read must take back in the order
 * in which Write put them.
 */
namespace Nimbrook;

public sealed partial class SaveData_BuffImprove : IBinarySerialization
{
    public void Write(QmBinaryWriter w)
    {
        w.Write(21);
        w.Write(buffId.ToString());
        w.Write(buffValue);
        w.Write(buffType.ToString());
        w.WriteRecord(startTime);
        w.WriteRecord(endTime);
        w.Write(numberOfTimes);
        w.Write(sourceName);
    }

    public void Read(QmBinaryReader r)
    {
        int format = r.Read<int>();
        // Below 20 all fields keep their defaults. Format 20 ends before sourceName, so that alone
        // keeps its default.
        if (format < 20) return;

        buffId = Globals.GetEnumValue<BuffImproveID>(r.Read<string>());
        r.Read(out buffValue);
        buffType = Globals.GetEnumValue<BuffTimeTypeID>(r.Read<string>());
        startTime = r.ReadRecord<SaveData_TimeStamp>();
        endTime = r.ReadRecord<SaveData_TimeStamp>();
        r.Read(out numberOfTimes);
        if (format >= 21) r.Read(out sourceName);
    }
}
