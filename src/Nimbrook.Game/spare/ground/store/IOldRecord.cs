namespace Nimbrook;

/// <summary>A record that lists its values in the order of the older, binary form.</summary>
public interface IOldRecord : IBinarySerialization
{
    void Fields(OldFields f);

    void IBinarySerialization.Write(QmBinaryWriter w) => Fields(new(w));
    void IBinarySerialization.Read(QmBinaryReader r) => Fields(new(r, this));
}

/// <summary>The file that the record had then.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class OldFileAttribute(string name) : Attribute
{
    public string Name => name;
}
