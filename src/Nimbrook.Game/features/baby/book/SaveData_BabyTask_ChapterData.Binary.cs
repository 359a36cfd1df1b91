namespace Nimbrook;

public sealed partial class SaveData_BabyTask_ChapterData : IBinarySerialization
{
    public void Write(QmBinaryWriter w)
    {
        w.Write(55);
        w.WriteRecords(chapterDataList);
    }

    public void Read(QmBinaryReader r)
    {
        r.Read<int>();
        r.ReadRecords(out chapterDataList);
    }
}
