using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;

namespace Nimbrook;

/// <summary>Writes and reads the values of a record in the older, binary form.</summary>
public sealed class OldFields
{
    readonly QmBinaryWriter? writer;
    readonly QmBinaryReader? reader;
    readonly object? record;
    int format, since;

    internal OldFields(QmBinaryWriter writer) => this.writer = writer;
    internal OldFields(QmBinaryReader reader, object record) => (this.reader, this.record) = (reader, record);

    public bool IsReading => reader != null;

    /// <summary>Whether a record from before this format is read.</summary>
    public bool IsBefore(int format) => reader != null && this.format < format;

    // Only where the record has the value.
    QmBinaryWriter? Writer => since <= format ? writer : null;
    QmBinaryReader? Reader => since <= format ? reader : null;

    /// <summary>Comes first: the number of the last format, and of the first that can still be read.</summary>
    public OldFields Format(int last, int first = 1)
    {
        writer?.Write(last);
        format = reader?.Read<int>() ?? last;
        if (format >= first) return this;

        Log.Warn($"Unsupported save format ({format}) when loading: {record?.GetType().Name}");
        since = int.MaxValue;
        return this;
    }

    /// <summary>What follows came with this format.</summary>
    public OldFields Since(int format)
    {
        since = Math.Max(since, format);
        return this;
    }

    /// <summary>A value that nobody needs any more.</summary>
    public OldFields Gone<T>()
    {
        int size = typeof(T) == typeof(string) ? 1 : Unsafe.SizeOf<T>();
        for (int i = 0; i < size; i++) Writer?.Write(false);
        if (Reader != null) Reader.Read<T>();
        return this;
    }

    /// <summary>The same for a list.</summary>
    public OldFields GoneList<T>()
    {
        Writer?.Write(0);
        Reader?.ReadValues<T>();
        return this;
    }

    public OldFields Value(ref int value)
    {
        Writer?.Write(value);
        Reader?.Read(out value);
        return this;
    }

    public OldFields Value(ref float value)
    {
        Writer?.Write(value);
        Reader?.Read(out value);
        return this;
    }

    public OldFields Value(ref bool value)
    {
        Writer?.Write(value);
        Reader?.Read(out value);
        return this;
    }

    public OldFields Value(ref long value)
    {
        Writer?.Write(value);
        Reader?.Read(out value);
        return this;
    }

    public OldFields Value(ref ulong value)
    {
        Writer?.Write(value);
        Reader?.Read(out value);
        return this;
    }

    public OldFields Value([NotNullIfNotNull(nameof(value))] ref string? value)
    {
        Writer?.Write(value);
        Reader?.Read(out value);
        return this;
    }

    public OldFields Value(ref Vector3 value)
    {
        Writer?.Write(value);
        Reader?.Read(out value);
        return this;
    }

    public OldFields Time(ref DateTime time)
    {
        Writer?.Write(time.Ticks);
        time = Reader?.ReadTime() ?? time;
        return this;
    }

    /// <summary>One of several, saved as its number.</summary>
    public OldFields Number<T>(ref T value) where T : struct, Enum => Value(ref Unsafe.As<T, int>(ref value));

    /// <summary>One of several, saved as its name. A name that nobody knows changes nothing.</summary>
    public OldFields Name<T>(ref T value) where T : struct, Enum
    {
        Writer?.Write(value.ToString());
        if (Reader?.Read<string>() is not { } name) return this;

        if (Enum.TryParse(name, out T known) && Enum.IsDefined(known)) value = known;
        else Log.Error($"{typeof(T).Name} has no {name}");
        return this;
    }

    /// <summary>A record within this one. An empty one stands for none.</summary>
    public OldFields Record<T>([NotNullIfNotNull(nameof(record))] ref T? record) where T : class, IBinarySerialization, new()
    {
        Writer?.WriteRecord(record);
        if (Reader != null) record = Reader.ReadRecord<T>();
        return this;
    }

    /// <summary>The same where a yes or a no stands before it.</summary>
    public OldFields RecordIfThere<T>(ref T? record) where T : class, IBinarySerialization, new()
    {
        Writer?.WriteIfThere(true, record);
        Reader?.ReadIfThere(out record);
        return this;
    }

    public OldFields List<T>([NotNullIfNotNull(nameof(records))] ref List<T>? records) where T : class, IBinarySerialization, new()
    {
        Writer?.WriteRecords(records);
        Reader?.ReadRecords(out records);
        return this;
    }

    public OldFields List([NotNullIfNotNull(nameof(texts))] ref List<string>? texts)
    {
        Writer?.WriteValues(texts, Writer.Write);
        texts = Reader?.ReadValues<string>() ?? texts;
        return this;
    }

    public OldFields List([NotNullIfNotNull(nameof(numbers))] ref List<int>? numbers)
    {
        Writer?.WriteValues(numbers, Writer.Write);
        numbers = Reader?.ReadValues<int>() ?? numbers;
        return this;
    }

    /// <summary>Numbers of things.</summary>
    public OldFields List([NotNullIfNotNull(nameof(guids))] ref List<ulong>? guids)
    {
        Writer?.WriteValues(guids, Writer.Write);
        guids = Reader?.ReadValues<ulong>() ?? guids;
        return this;
    }

    public OldFields List([NotNullIfNotNull(nameof(flags))] ref List<bool>? flags)
    {
        Writer?.WriteValues(flags, Writer.Write);
        flags = Reader?.ReadValues<bool>() ?? flags;
        return this;
    }

    /// <summary>Numbers under names.</summary>
    public OldFields Counts([NotNullIfNotNull(nameof(counts))] ref Dictionary<string, int>? counts)
    {
        Writer?.WriteCounts(counts);
        counts = Reader?.ReadCounts() ?? counts;
        return this;
    }
}
