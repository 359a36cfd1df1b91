/*
 * Turns enum members into the int keys of a sync object, so that records can ask for values by
 * name. The typed getters hand the number to the object's own getter. Nested records go through
 * Node and then Read, which makes a new record and lets it import the node. SyncWriter takes its
 * keys from Number as well, so writing and reading agree on them.
 */
using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;

namespace Nimbrook;

/// <summary>Lets a record name its keys: data.GetInt(Keys.TapsLeft).</summary>
public static class SyncKeys
{
    /// <summary>
    /// Takes the bits of the enum as an int, without boxing. The enum must therefore rest on int,
    /// as enums do by default; with one that rests on byte this would read beyond the value.
    /// </summary>
    public static int Number<TKey>(TKey key) where TKey : struct, Enum => Unsafe.As<TKey, int>(ref key);

    public static bool Has<TKey>(this QmSyncObject data, TKey key) where TKey : struct, Enum => data.ContainsKey(Number(key));
    /// <summary>
    /// Number gives an int, which is no enum, so this calls the object's own GetInt and not itself.
    /// </summary>
    public static int GetInt<TKey>(this QmSyncObject data, TKey key) where TKey : struct, Enum => data.GetInt(Number(key));
    public static float GetFloat<TKey>(this QmSyncObject data, TKey key) where TKey : struct, Enum => data.GetFloat(Number(key));
    public static bool GetBool<TKey>(this QmSyncObject data, TKey key) where TKey : struct, Enum => data.GetBool(Number(key));
    public static string? GetString<TKey>(this QmSyncObject data, TKey key) where TKey : struct, Enum => data.GetString(Number(key));
    public static long GetLong<TKey>(this QmSyncObject data, TKey key) where TKey : struct, Enum => data.GetLong(Number(key));
    public static ulong GetULong<TKey>(this QmSyncObject data, TKey key) where TKey : struct, Enum => data.GetULong(Number(key));

    /// <summary>Saved in ticks. What no clock can have shown was long ago.</summary>
    public static DateTime GetTime<TKey>(this QmSyncObject data, TKey key) where TKey : struct, Enum => data.GetLong(key) is > 0 and var ticks && ticks <= DateTime.MaxValue.Ticks ? new(ticks) : default;

    public static QmSyncObject Node<TKey>(this QmSyncObject data, TKey key) where TKey : struct, Enum => data.GetSyncObjectReference(Number(key));

    /// <summary>The record under the key; false when there is none.</summary>
    public static bool TryGetRecord<TKey, T>(this QmSyncObject data, TKey key, [NotNullWhen(true)] out T? record) where TKey : struct, Enum where T : class, ISyncObject, new()
    {
        // A key with an empty node still gives a record here, holding whatever Import leaves in
        // it.
        record = data.Has(key) ? Read<T>(data.Node(key)) : null;
        return record != null;
    }

    /// <summary>The same for keys under which an empty node stands for no record.</summary>
    public static bool TryGetFilledRecord<TKey, T>(this QmSyncObject data, TKey key, [NotNullWhen(true)] out T? record) where TKey : struct, Enum where T : class, ISyncObject, new()
    {
        record = data.Has(key) && data.Node(key) is { IntKeyDataCount: > 0 } node ? Read<T>(node) : null;
        return record != null;
    }

    public static T Read<T>(QmSyncObject data) where T : ISyncObject, new()
    {
        var record = new T();
        record.Import(data);
        return record;
    }
}
