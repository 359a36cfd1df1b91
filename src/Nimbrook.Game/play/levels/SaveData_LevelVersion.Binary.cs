namespace Nimbrook;

/// <summary>It is the beginning of a level, and never written alone.</summary>
public sealed partial class SaveData_LevelVersion : IBinarySerialization
{
    public void Write(QmBinaryWriter w) { }

    public void Read(QmBinaryReader r)
    {
        if (r.Read<int>() >= 5) r.Read(out version);
    }
}
