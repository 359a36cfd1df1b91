namespace Nimbrook;

/// <summary>A record that also has the older, binary form: first the number of its format, then its values in the order of that time.</summary>
public interface IBinarySerialization
{
    void Write(QmBinaryWriter w);
    void Read(QmBinaryReader r);
}
