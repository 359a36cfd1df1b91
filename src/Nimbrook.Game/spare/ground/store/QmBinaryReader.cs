using System.Runtime.CompilerServices;

namespace Nimbrook;

/// <summary>Reads records from their older, binary form. What does not fit the file is an exception of <see cref="IsDamage"/>.</summary>
public sealed class QmBinaryReader : IDisposable
{
    readonly BinaryReader reader;

    public QmBinaryReader(string path) => reader = new(File.OpenRead(path));
    public QmBinaryReader(byte[] data) => reader = new(new MemoryStream(data, writable: false));

    public static bool IsDamage(Exception error) => error is IOException or InvalidDataException or FormatException or InsufficientExecutionStackException;

    public T Read<T>()
    {
        object value = default(T) switch
        {
            bool => reader.ReadBoolean(),
            byte => reader.ReadByte(),
            sbyte => reader.ReadSByte(),
            int => reader.ReadInt32(),
            long => reader.ReadInt64(),
            ulong => reader.ReadUInt64(),
            float => reader.ReadSingle(),
            Vector3 => new Vector3(reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle()),
            _ when typeof(T) == typeof(string) => reader.ReadString(),
            _ => throw new NotImplementedException($"Cannot read type {typeof(T).FullName}. It's not yet implemented."),
        };
        return (T)value;
    }

    /// <summary>Into a field. What was read is the answer, too, because a yes often stands before what it announces.</summary>
    public T Read<T>(out T value) => value = Read<T>();

    public DateTime ReadTime()
    {
        long ticks = Read<long>();
        return ticks >= 0 && ticks <= DateTime.MaxValue.Ticks ? new(ticks) : throw new InvalidDataException($"{ticks} is no time");
    }

    public List<T> ReadList<T>()
    {
        Read<byte>();
        return ReadValues<T>();
    }

    /// <summary>Most records list their values without the byte in front.</summary>
    public List<T> ReadValues<T>()
    {
        var values = new List<T>();
        for (int left = ReadCount(); left > 0; left--) values.Add(Read<T>());
        return values;
    }

    public Dictionary<string, int> ReadCounts()
    {
        var counts = new Dictionary<string, int>();
        for (int left = ReadCount(); left > 0; left--) counts[Read<string>()] = Read<int>();
        return counts;
    }

    public T ReadRecord<T>() where T : new()
    {
        RuntimeHelpers.EnsureSufficientExecutionStack();   // in a damaged file things may lie within things for ever
        var record = new T();
        ((IBinarySerialization)record).Read(this);
        return record;
    }

    public bool ReadIfThere<T>(out T? record) where T : class, IBinarySerialization, new()
    {
        record = Read<bool>() ? ReadRecord<T>() : null;
        return record != null;
    }

    /// <summary>After damage the list holds those before it.</summary>
    public void ReadRecords<T>(out List<T> records) where T : new()
    {
        records = [];
        for (int left = ReadCount(); left > 0; left--) records.Add(ReadRecord<T>());
    }

    /// <summary>For the part of a record without which the rest is still of use. After damage nothing that follows makes sense, so it keeps the values it has.</summary>
    public static void ReadRest(IBinarySerialization record, Action read)
    {
        try { read(); }
        catch (Exception error) when (IsDamage(error)) { Log.Error(error, $"Only the beginning of {record.GetType().Name} can be read"); }
    }

    /// <summary>Each entry takes a byte at least.</summary>
    public int ReadCount()
    {
        int count = Read<int>();
        long left = reader.BaseStream.Length - reader.BaseStream.Position;
        return count >= 0 && count <= left ? count : throw new InvalidDataException($"{count} entries in {left} bytes");
    }

    public void Dispose() => reader.Dispose();
}
