namespace Nimbrook;

public sealed partial class SaveData_ElvesBook : IBinarySerialization
{
    public void Write(QmBinaryWriter w)
    {
        w.Write(1);
        w.WriteValues(seenBreeds, w.Write);
        w.WriteValues(discoveredBreeds, w.Write);
    }

    public void Read(QmBinaryReader r)
    {
        if (r.Read<int>() < 1) return;

        seenBreeds = r.ReadValues<string>();
        discoveredBreeds = r.ReadValues<string>();
    }
}
