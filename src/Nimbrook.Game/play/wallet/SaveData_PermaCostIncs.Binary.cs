namespace Nimbrook;

public sealed partial class SaveData_PermaCostIncs : IBinarySerialization
{
    public void Write(QmBinaryWriter w)
    {
        w.Write(1);
        w.Write(PermaIncrements?.Count ?? 0);
        foreach (var (tag, increment) in PermaIncrements ?? [])
        {
            w.Write(tag);
            w.Write(increment);
        }
    }

    public void Read(QmBinaryReader r)
    {
        if (!r.ReadFormat(this)) return;

        PermaIncrements = [];
        for (int left = r.ReadCount(); left > 0; left--) PermaIncrements[r.Read<string>()] = r.Read<int>();
    }
}
