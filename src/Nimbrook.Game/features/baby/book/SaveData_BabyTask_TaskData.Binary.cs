namespace Nimbrook;

public sealed partial class SaveData_BabyTask_TaskData : IBinarySerialization
{
    public override void Write(QmBinaryWriter w)
    {
        w.Write(55);
        w.WriteRecords(taskDataList);
    }

    public override void Read(QmBinaryReader r)
    {
        if (r.Read<int>() >= 55) r.ReadRecords(out taskDataList);
    }
}
