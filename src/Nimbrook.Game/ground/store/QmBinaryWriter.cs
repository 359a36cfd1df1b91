/*
 * Puts values one after another into a BinaryWriter, without keys or names, so a reader must take
 * them in the same order and with the same types. A collection is its count and then its items.
 * Null is written like an empty text or collection, and the two cannot be told apart afterwards.
 */
namespace Nimbrook;

/// <summary>Writes records in their older, binary form.</summary>
public sealed class QmBinaryWriter(BinaryWriter writer) : IDisposable
{
    /// <summary>
    /// File.Create empties a file that already exists.
    /// </summary>
    public QmBinaryWriter(string path) : this(new BinaryWriter(File.Create(path))) { }

    public void Write(sbyte data) => writer.Write(data);
    public void Write(bool data) => writer.Write(data);
    public void Write(int data) => writer.Write(data);
    public void Write(long data) => writer.Write(data);
    public void Write(ulong data) => writer.Write(data);
    public void Write(float data) => writer.Write(data);
    public void Write(string? data) => writer.Write(data ?? "");

    public void Write(Vector3 data)
    {
        Write(data.X);
        Write(data.Y);
        Write(data.Z);
    }

    public void Write(List<string>? data)
    {
        // The cast picks the overload for one byte; a bare 0 would be written as an int of four
        // and shift all that follows.
        Write((sbyte)0);
        WriteTexts(data);
    }

    /// <summary>Some records list their texts without the byte in front.</summary>
    public void WriteTexts(IReadOnlyCollection<string>? texts)
    {
        Write(texts?.Count ?? 0);
        foreach (string text in texts ?? []) Write(text);
    }

    public void WriteNumbers(IReadOnlyCollection<int>? numbers)
    {
        // 7 and 9 become 2, 7, 9, which is twelve bytes; null becomes a lone 0.
        Write(numbers?.Count ?? 0);
        foreach (int number in numbers ?? []) Write(number);
    }

    /// <summary>Readers expect a record here: an empty one stands for none.</summary>
    public void WriteRecord<T>(T? record) where T : class, IBinarySerialization, new() => (record ?? new()).Write(this);

    public void WriteIfThere<T>(bool isThere, T? record) where T : class, IBinarySerialization
    {
        // The flag is true just when a record follows, so it is false for a null record even if
        // isThere is true. WriteRecord has no such flag and writes an empty record instead.
        Write(isThere && record != null);
        if (isThere) record?.Write(this);
    }

    public void WriteRecords<T>(IReadOnlyCollection<T>? records) where T : IBinarySerialization
    {
        Write(records?.Count ?? 0);
        foreach (var record in records ?? []) record.Write(this);
    }

    public void Save(bool sequential = true) => writer.Flush();
    public void Dispose() => writer.Dispose();
}
