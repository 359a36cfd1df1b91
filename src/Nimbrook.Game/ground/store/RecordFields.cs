using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;

namespace Nimbrook;

/// <summary>
/// Goes through the values of a record, which lists them once: writes its text, reads its tree, and writes and reads its older, binary form.
/// What a save doesn't have keeps the value that a new record has.
/// </summary>
public sealed class RecordFields
{
    readonly SyncWriter? text;
    readonly QmSyncObject? tree;
    readonly QmBinaryWriter? writer;
    readonly QmBinaryReader? reader;
    readonly object? record;
    int format, since;

    internal RecordFields(SyncWriter text) => this.text = text;
    internal RecordFields(QmSyncObject tree) => this.tree = tree;
    internal RecordFields(QmBinaryWriter writer) => this.writer = writer;
    internal RecordFields(QmBinaryReader reader, object record) => (this.reader, this.record) = (reader, record);

    public bool IsReading => tree != null || reader != null;
    /// <summary>For the few values that the older form has in another order or in other words.</summary>
    public bool IsOlder => writer != null || reader != null;

    /// <summary>Whether the older form is read, and from before this format of it.</summary>
    public bool IsBefore(int format) => reader != null && this.format < format;

    // Only where the older form has the value.
    QmBinaryWriter? Writer => since <= format ? writer : null;
    QmBinaryReader? Reader => since <= format ? reader : null;

    /// <summary>Comes first in a record with an older form: the number of its last format, and of the first that can still be read.</summary>
    public RecordFields Format(int last, int first = 1)
    {
        writer?.Write(last);
        format = reader?.Read<int>() ?? last;
        if (format >= first) return this;

        Log.Warn($"Unsupported save format ({format}) when loading: {record?.GetType().Name}");
        since = int.MaxValue;
        return this;
    }

    /// <summary>What follows came with this format of the older form.</summary>
    public RecordFields Since(int format)
    {
        since = Math.Max(since, format);
        return this;
    }

    /// <summary>What follows is younger than the older form: every new value.</summary>
    public RecordFields Later() => Since(int.MaxValue);

    /// <summary>A value of the older form that nobody needs any more.</summary>
    public RecordFields Gone<T>()
    {
        int size = typeof(T) == typeof(string) ? 1 : Unsafe.SizeOf<T>();
        for (int i = 0; i < size; i++) Writer?.Write(false);
        if (Reader != null) Reader.Read<T>();
        return this;
    }

    /// <summary>The same for a list.</summary>
    public RecordFields GoneList<T>()
    {
        Writer?.Write(0);
        Reader?.ReadValues<T>();
        return this;
    }

    public RecordFields Value<TKey>(TKey key, ref int value) where TKey : struct, Enum
    {
        if (text != null) text.Set(key, value);
        else if (tree?.Has(key) == true) value = tree.GetInt(key);
        Writer?.Write(value);
        Reader?.Read(out value);
        return this;
    }

    public RecordFields Value<TKey>(TKey key, ref float value) where TKey : struct, Enum
    {
        if (text != null) text.Set(key, value);
        else if (tree?.Has(key) == true) value = tree.GetFloat(key);
        Writer?.Write(value);
        Reader?.Read(out value);
        return this;
    }

    public RecordFields Value<TKey>(TKey key, ref bool value) where TKey : struct, Enum
    {
        if (text != null) text.Set(key, value);
        else if (tree?.Has(key) == true) value = tree.GetBool(key);
        Writer?.Write(value);
        Reader?.Read(out value);
        return this;
    }

    public RecordFields Value<TKey>(TKey key, ref long value) where TKey : struct, Enum
    {
        if (text != null) text.Set(key, value);
        else if (tree?.Has(key) == true) value = tree.GetLong(key);
        Writer?.Write(value);
        Reader?.Read(out value);
        return this;
    }

    public RecordFields Value<TKey>(TKey key, ref ulong value) where TKey : struct, Enum
    {
        if (text != null) text.Set(key, value);
        else if (tree?.Has(key) == true) value = tree.GetULong(key);
        Writer?.Write(value);
        Reader?.Read(out value);
        return this;
    }

    /// <summary>Where a new record has a text, none that was read is null.</summary>
    public RecordFields Value<TKey>(TKey key, [NotNullIfNotNull(nameof(value))] ref string? value) where TKey : struct, Enum
    {
        if (text != null) text.Set(key, value);
        else if (tree?.Has(key) == true) value = tree.GetString(key) ?? (value == null ? null : "");
        Writer?.Write(value);
        Reader?.Read(out value);
        return this;
    }

    public RecordFields Value<TKey>(TKey key, ref Vector3 value) where TKey : struct, Enum
    {
        if (text != null) SyncData_Vector3.Put(text, key, value);
        else if (tree?.Has(key) == true) value = SyncData_Vector3.Read(tree.Node(key));
        Writer?.Write(value);
        Reader?.Read(out value);
        return this;
    }

    /// <summary>In ticks.</summary>
    public RecordFields Time<TKey>(TKey key, ref DateTime time) where TKey : struct, Enum
    {
        if (text != null) text.Set(key, time.Ticks);
        else if (tree?.Has(key) == true) time = tree.GetTime(key);
        Writer?.Write(time.Ticks);
        time = Reader?.ReadTime() ?? time;
        return this;
    }

    /// <summary>One of several, saved as its number.</summary>
    public RecordFields Number<TKey, T>(TKey key, ref T value) where TKey : struct, Enum where T : struct, Enum => Value(key, ref Unsafe.As<T, int>(ref value));

    /// <summary>One of several, saved as its name. A name that nobody knows changes nothing.</summary>
    public RecordFields Name<TKey, T>(TKey key, ref T value) where TKey : struct, Enum where T : struct, Enum
    {
        string? name = IsReading ? null : value.ToString();
        Value(key, ref name);
        if (!IsReading || name == null) return this;

        if (Enum.TryParse(name, out T known) && Enum.IsDefined(known)) value = known;
        else Log.Error($"{typeof(T).Name} has no {name}");
        return this;
    }

    /// <summary>A record within this one. None is left out; in the older form an empty one stands for it.</summary>
    public RecordFields Record<TKey, T>(TKey key, [NotNullIfNotNull(nameof(record))] ref T? record) where TKey : struct, Enum where T : class, ISyncFields, new()
    {
        if (text != null && record != null) text.Set(key, record);
        else if (tree?.Has(key) == true) record = SyncKeys.Read<T>(tree.Node(key));
        if (Writer != null) Older(record ?? new()).Write(Writer);
        if (Reader != null) record = Reader.ReadRecord<T>();
        return this;
    }

    /// <summary>The same where the older form says first whether there is one.</summary>
    public RecordFields RecordIfThere<TKey, T>(TKey key, ref T? record) where TKey : struct, Enum where T : class, ISyncFields, new()
    {
        if (!IsOlder) return Record(key, ref record);

        Writer?.Write(record != null);
        if (Reader != null) record = Reader.Read<bool>() ? Reader.ReadRecord<T>() : null;
        else if (Writer != null && record != null) Older(record).Write(Writer);
        return this;
    }

    /// <summary>The same where an empty node stands for none, too.</summary>
    public RecordFields RecordOrEmpty<TKey, T>(TKey key, ref T? record) where TKey : struct, Enum where T : class, ISyncFields, new()
    {
        if (text != null) text.Set(key, record);
        else if (tree != null) tree.TryGetFilledRecord(key, out record);
        else RecordIfThere(key, ref record);
        return this;
    }

    /// <summary>Records under the names that they are given, or else under 0, 1, 2 … As with all lists, none is left out.</summary>
    public RecordFields List<TKey, T>(TKey key, [NotNullIfNotNull(nameof(records))] ref List<T>? records, Func<T, string?>? nameOf = null) where TKey : struct, Enum where T : class, ISyncFields, new()
    {
        if (text != null && records != null)
            if (nameOf != null) text.SetNamed(key, records, nameOf);
            else text.SetList(key, records);
        else if (tree?.Has(key) == true) records = tree.GetRecords<TKey, T>(key);
        Writer?.WriteValues(records, record => Older(record).Write(Writer));
        if (Reader != null) Reader.ReadRecords(out records);
        return this;
    }

    public RecordFields List<TKey>(TKey key, [NotNullIfNotNull(nameof(texts))] ref List<string>? texts) where TKey : struct, Enum
    {
        if (text != null && texts != null) text.SetList(key, texts);
        else if (tree?.Has(key) == true) texts = tree.GetTexts(key);
        Writer?.WriteValues(texts, Writer.Write);
        texts = Reader?.ReadValues<string>() ?? texts;
        return this;
    }

    public RecordFields List<TKey>(TKey key, [NotNullIfNotNull(nameof(numbers))] ref List<int>? numbers) where TKey : struct, Enum
    {
        if (text != null && numbers != null) text.SetList(key, numbers);
        else if (tree?.Has(key) == true) numbers = tree.GetInts(key);
        Writer?.WriteValues(numbers, Writer.Write);
        numbers = Reader?.ReadValues<int>() ?? numbers;
        return this;
    }

    /// <summary>Numbers of things.</summary>
    public RecordFields List<TKey>(TKey key, [NotNullIfNotNull(nameof(guids))] ref List<ulong>? guids) where TKey : struct, Enum
    {
        if (text != null && guids != null) text.SetList(key, guids);
        else if (tree?.Has(key) == true) guids = tree.GetGuids(key);
        Writer?.WriteValues(guids, Writer.Write);
        guids = Reader?.ReadValues<ulong>() ?? guids;
        return this;
    }

    public RecordFields List<TKey>(TKey key, [NotNullIfNotNull(nameof(flags))] ref List<bool>? flags) where TKey : struct, Enum
    {
        if (text != null && flags != null) text.SetList(key, flags);
        else if (tree?.Has(key) == true) flags = tree.GetBools(key);
        Writer?.WriteValues(flags, Writer.Write);
        flags = Reader?.ReadValues<bool>() ?? flags;
        return this;
    }

    /// <summary>Numbers under names.</summary>
    public RecordFields Counts<TKey>(TKey key, [NotNullIfNotNull(nameof(counts))] ref Dictionary<string, int>? counts) where TKey : struct, Enum
    {
        if (text != null && counts != null) text.SetCounts(key, counts);
        else if (tree?.Has(key) == true) counts = tree.GetCounts(key);
        Writer?.WriteCounts(counts);
        counts = Reader?.ReadCounts() ?? counts;
        return this;
    }

    static IBinarySerialization Older(object record) => (IBinarySerialization)record;
}
