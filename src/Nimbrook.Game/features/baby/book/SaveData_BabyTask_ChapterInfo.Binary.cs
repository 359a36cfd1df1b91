namespace Nimbrook;

public sealed partial class SaveData_BabyTask_ChapterInfo : IBinarySerialization
{
    public override void Write(QmBinaryWriter w)
    {
        w.Write(22);
        w.Write(ChapterID);
        w.Write(isUnlock);
        w.WriteValues(pictureUnlockArray, w.Write);
        w.WriteValues(isCollectArray, w.Write);
    }

    public override void Read(QmBinaryReader r)
    {
        if (r.Read<int>() < 22) return;

        r.Read(out ChapterID);
        r.Read(out isUnlock);
        pictureUnlockArray = r.ReadValues<int>();
        isCollectArray = r.ReadValues<int>();
    }
}
