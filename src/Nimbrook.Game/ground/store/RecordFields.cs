/*
 * Lets a record name each key and field once, in one chain of calls that serves both directions.
 * With a SyncWriter each method writes the field; with a tree it assigns the field through its ref
 * parameter, provided that the tree has the key. Each returns the same object, so that calls can
 * be chained. Reading goes by key, so the order of the calls matters only for the text. Number
 * treats the enum's memory as an int, so it fits only enums whose underlying type has four bytes.
 */
using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;

namespace Nimbrook;

/// <summary>
/// Goes through the values of a record, which lists them once: writes its text or reads its tree. What a save doesn't have keeps the value that a new record has.
/// </summary>
public sealed class RecordFields
{
    /// <summary>
    /// Each constructor sets one of these two and leaves the other null, which fixes the direction
    /// for the object's whole life.
    /// </summary>
    readonly SyncWriter? text;
    readonly QmSyncObject? tree;

    internal RecordFields(SyncWriter text) => this.text = text;
    internal RecordFields(QmSyncObject tree) => this.tree = tree;

    public bool IsReading => tree != null;

    public RecordFields Value<TKey>(TKey key, ref int value) where TKey : struct, Enum
    {
        // While writing, tree is null and the second branch does nothing. While reading, a field
        // that starts as 5 stays 5 if the key is missing, but becomes 0 if the save has a 0.
        if (text != null) text.Set(key, value);
        else if (tree?.Has(key) == true) value = tree.GetInt(key);
        return this;
    }

    public RecordFields Value<TKey>(TKey key, ref float value) where TKey : struct, Enum
    {
        if (text != null) text.Set(key, value);
        else if (tree?.Has(key) == true) value = tree.GetFloat(key);
        return this;
    }

    public RecordFields Value<TKey>(TKey key, ref bool value) where TKey : struct, Enum
    {
        if (text != null) text.Set(key, value);
        else if (tree?.Has(key) == true) value = tree.GetBool(key);
        return this;
    }

    public RecordFields Value<TKey>(TKey key, ref long value) where TKey : struct, Enum
    {
        if (text != null) text.Set(key, value);
        else if (tree?.Has(key) == true) value = tree.GetLong(key);
        return this;
    }

    public RecordFields Value<TKey>(TKey key, ref ulong value) where TKey : struct, Enum
    {
        if (text != null) text.Set(key, value);
        else if (tree?.Has(key) == true) value = tree.GetULong(key);
        return this;
    }

    /// <summary>Where a new record has a text, none that was read is null.</summary>
    public RecordFields Value<TKey>(TKey key, [NotNullIfNotNull(nameof(value))] ref string? value) where TKey : struct, Enum
    {
        // A key that is there with null still changes the field: "abc" becomes "", and only a
        // field that was null stays null. A missing key leaves "abc" alone.
        if (text != null) text.Set(key, value);
        else if (tree?.Has(key) == true) value = tree.GetString(key) ?? (value == null ? null : "");
        return this;
    }

    public RecordFields Value<TKey>(TKey key, ref Vector3 value) where TKey : struct, Enum
    {
        // A vector is no single value but a node of its own under the key, so both directions go
        // through SyncData_Vector3.
        if (text != null) SyncData_Vector3.Put(text, key, value);
        else if (tree?.Has(key) == true) value = SyncData_Vector3.Read(tree.Node(key));
        return this;
    }

    /// <summary>In ticks.</summary>
    public RecordFields Time<TKey>(TKey key, ref DateTime time) where TKey : struct, Enum
    {
        // Only the ticks are written, so the Kind of the DateTime is not part of the save.
        if (text != null) text.Set(key, time.Ticks);
        else if (tree?.Has(key) == true) time = tree.GetTime(key);
        return this;
    }

    /// <summary>One of several, saved as its number.</summary>
    public RecordFields Number<TKey, T>(TKey key, ref T value) where TKey : struct, Enum where T : struct, Enum => Value(key, ref Unsafe.As<T, int>(ref value));

    /// <summary>One of several, saved as its name. A name that nobody knows changes nothing.</summary>
    public RecordFields Name<TKey, T>(TKey key, ref T value) where TKey : struct, Enum where T : struct, Enum
    {
        // Reading starts from null so that Value leaves null both for a missing key and for a
        // stored null; the method then returns and the field keeps what it had. Starting from the
        // current name would hide that difference.
        string? name = IsReading ? null : value.ToString();
        Value(key, ref name);
        if (!IsReading || name == null) return this;

        // TryParse also accepts digits, so "99" would pass as a value without a name; IsDefined
        // turns it away. Upper and lower case have to match.
        if (Enum.TryParse(name, out T known) && Enum.IsDefined(known)) value = known;
        else Log.Error($"{typeof(T).Name} has no {name}");
        return this;
    }

    /// <summary>A record within this one. None is left out.</summary>
    public RecordFields Record<TKey, T>(TKey key, [NotNullIfNotNull(nameof(record))] ref T? record) where TKey : struct, Enum where T : class, ISyncFields, new()
    {
        // A null record fails the first test, and as tree is null while writing, the second branch
        // does nothing either: the key stays out of the text, and a later reading leaves the field
        // as it was.
        if (text != null && record != null) text.Set(key, record);
        else if (tree?.Has(key) == true) record = SyncKeys.Read<T>(tree.Node(key));
        return this;
    }

    /// <summary>The same where an empty node stands for none, too.</summary>
    public RecordFields RecordOrEmpty<TKey, T>(TKey key, ref T? record) where TKey : struct, Enum where T : class, ISyncFields, new()
    {
        // Unlike Record, this passes null on to the writer, too. Reading uses an out parameter, so
        // the field is replaced even when the key is missing, and a default from a new record does
        // not survive.
        if (text != null) text.Set(key, record);
        else tree!.TryGetFilledRecord(key, out record);
        return this;
    }

    /// <summary>Records under the names that they are given, or else under 0, 1, 2 … As with all lists, none is left out.</summary>
    public RecordFields List<TKey, T>(TKey key, [NotNullIfNotNull(nameof(records))] ref List<T>? records, Func<T, string?>? nameOf = null) where TKey : struct, Enum where T : class, ISyncFields, new()
    {
        // The inner if has its own else, so the last else belongs to the outer one. nameOf matters
        // only for writing: reading asks for the records under the key in the same way, whether
        // they were named or numbered.
        if (text != null && records != null)
            if (nameOf != null) text.SetNamed(key, records, nameOf);
            else text.SetList(key, records);
        else if (tree?.Has(key) == true) records = tree.GetRecords<TKey, T>(key);
        return this;
    }

    public RecordFields List<TKey>(TKey key, [NotNullIfNotNull(nameof(texts))] ref List<string>? texts) where TKey : struct, Enum
    {
        // Reading puts another list in the field and does not add to the one there, so texts that
        // a new record starts with are gone once the save has the key.
        if (text != null && texts != null) text.SetList(key, texts);
        else if (tree?.Has(key) == true) texts = tree.GetTexts(key);
        return this;
    }

    public RecordFields List<TKey>(TKey key, [NotNullIfNotNull(nameof(numbers))] ref List<int>? numbers) where TKey : struct, Enum
    {
        if (text != null && numbers != null) text.SetList(key, numbers);
        else if (tree?.Has(key) == true) numbers = tree.GetInts(key);
        return this;
    }

    /// <summary>Numbers of things.</summary>
    public RecordFields List<TKey>(TKey key, [NotNullIfNotNull(nameof(guids))] ref List<ulong>? guids) where TKey : struct, Enum
    {
        if (text != null && guids != null) text.SetList(key, guids);
        else if (tree?.Has(key) == true) guids = tree.GetGuids(key);
        return this;
    }

    public RecordFields List<TKey>(TKey key, [NotNullIfNotNull(nameof(flags))] ref List<bool>? flags) where TKey : struct, Enum
    {
        if (text != null && flags != null) text.SetList(key, flags);
        else if (tree?.Has(key) == true) flags = tree.GetBools(key);
        return this;
    }

    /// <summary>Numbers under names.</summary>
    public RecordFields Counts<TKey>(TKey key, [NotNullIfNotNull(nameof(counts))] ref Dictionary<string, int>? counts) where TKey : struct, Enum
    {
        // A null dictionary writes no key, so reading that save later keeps what the new record
        // has. An empty one is not null and does go to SetCounts.
        if (text != null && counts != null) text.SetCounts(key, counts);
        else if (tree?.Has(key) == true) counts = tree.GetCounts(key);
        return this;
    }
}
