namespace Nimbrook;

public sealed partial class SaveData_BabyTask_ChapterData : IBinarySerialization
{
    public override void Write(QmBinaryWriter w)
    {
        w.Write(55);
        w.WriteRecords(chapterDataList);
    }

    public override void Read(QmBinaryReader r)
    {
        r.Read<int>();
        r.ReadRecords(out chapterDataList);
    }
}
