namespace Nimbrook;

public sealed partial class SaveData_BabyTask_TaskInfo : IBinarySerialization
{
    public override void Write(QmBinaryWriter w)
    {
        w.Write(44);
        w.Write(taskID);
        w.Write(isUnlock);
        w.Write(IsCollected);
        w.Write(IsPlayOver);
    }

    public override void Read(QmBinaryReader r)
    {
        r.Read<int>();
        r.Read(out taskID);
        r.Read(out isUnlock);
        r.Read(out IsCollected);
        r.Read(out IsPlayOver);
    }
}
