/*
 * Writes values, lists and records to a BinaryWriter in a layout without names or type marks, so a
 * reader must take them in the same order. Each list starts with its count as an int, then its
 * items. Records write their own fields by calling back into this class through
 * IBinarySerialization. Disposing it disposes the writer underneath, also one handed in by the
 * caller.
 */
namespace Nimbrook;

/// <summary>Writes records in their older, binary form.</summary>
public sealed class QmBinaryWriter(BinaryWriter writer) : IDisposable
{
    public QmBinaryWriter(string path) : this(new BinaryWriter(File.Create(path))) { }

    public void Write(sbyte data) => writer.Write(data);
    public void Write(bool data) => writer.Write(data);
    public void Write(int data) => writer.Write(data);
    public void Write(long data) => writer.Write(data);
    public void Write(ulong data) => writer.Write(data);
    public void Write(float data) => writer.Write(data);
    /// <summary>
    /// BinaryWriter throws on a null string, so null is replaced first and can't be told from the
    /// replacement when read back.
    /// </summary>
    public void Write(string? data) => writer.Write(data ?? "");

    public void Write(Vector3 data)
    {
        Write(data.X);
        Write(data.Y);
        Write(data.Z);
    }

    public void Write(List<string>? data)
    {
        // This overload alone puts a zero byte before the count; WriteValues leaves it out.
        Write((sbyte)0);
        WriteValues(data, Write);
    }

    /// <summary>Most records list their values without the byte in front: w.WriteValues(names, w.Write).</summary>
    public void WriteValues<T>(IReadOnlyCollection<T>? values, Action<T> write)
    {
        // A null list is written like an empty one: a count of 0 and no items. Three values give
        // the int 3 and then each value through the given write.
        Write(values?.Count ?? 0);
        foreach (var value in values ?? []) write(value);
    }

    /// <summary>Readers expect a record here: an empty one stands for none.</summary>
    public void WriteRecord<T>(T? record) where T : class, IBinarySerialization, new() => (record ?? new()).Write(this);

    public void WriteIfThere<T>(bool isThere, T? record) where T : class, IBinarySerialization
    {
        // The flag is true only when a record really follows, so isThere with a null record writes
        // false and nothing more.
        Write(isThere && record != null);
        if (isThere) record?.Write(this);
    }

    public void WriteRecords<T>(IReadOnlyCollection<T>? records) where T : IBinarySerialization
    {
        Write(records?.Count ?? 0);
        foreach (var record in records ?? []) record.Write(this);
    }

    public void WriteCounts(Dictionary<string, int>? counts)
    {
        // Pairs follow in the dictionary's own enumeration order, name before count.
        Write(counts?.Count ?? 0);
        foreach (var (name, count) in counts ?? [])
        {
            Write(name);
            Write(count);
        }
    }

    public void Save(bool sequential = true) => writer.Flush();
    public void Dispose() => writer.Dispose();
}
