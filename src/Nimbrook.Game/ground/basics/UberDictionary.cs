using System.Collections;
using System.Collections.Concurrent;

namespace Nimbrook;

/// <summary>
/// A table that answers for a missing key with what its default key holds, and that may be read while another thread writes.
/// It is walked in an order of its own, which is the same in every run.
/// </summary>
public partial class UberDictionary<TKey, TValue>(string? nameOfDictionaryForDebugging, string? locationOfDictionaryForDebugging, TKey? defaultKey = default)
    : IDictionary<TKey, TValue> where TKey : notnull
{
    readonly ConcurrentDictionary<TKey, TValue> entries = new(concurrencyLevel: 1, capacity: 31, SteadyText.For<TKey>());

    ICollection<KeyValuePair<TKey, TValue>> Pairs => entries;

    public TValue? this[TKey key]
    {
        get => entries.TryGetValue(key, out var value) || defaultKey is { } other && entries.TryGetValue(other, out value) ? value : default;
        set => entries[key] = value!;
    }

    TValue IDictionary<TKey, TValue>.this[TKey key] { get => this[key]!; set => this[key] = value; }

    public int Count => entries.Count;
    public bool IsReadOnly => false;

    /// <summary>Copies: what changes later does not show in them.</summary>
    public ICollection<TKey> Keys => entries.Keys;
    public ICollection<TValue> Values => entries.Values;

    /// <summary>A key that is there already is reported, and gets the new value.</summary>
    public void Add(TKey key, TValue value)
    {
        if (entries.TryAdd(key, value)) return;
        if (DEBUG.CheckForMissingOrDupedKeys)
        {
            Log.Warn($"*** Trying to add Duplicate Key: {key}\n--> In dictionary: {nameOfDictionaryForDebugging}[{locationOfDictionaryForDebugging}]");
            return;
        }

        Log.Error($"{nameOfDictionaryForDebugging}--- key repeat error!!!!key:{key}");
        entries[key] = value;
    }

    public bool TryGetValue(TKey key, [System.Diagnostics.CodeAnalysis.MaybeNullWhen(false)] out TValue value) => entries.TryGetValue(key, out value);
    public bool ContainsKey(TKey key) => entries.ContainsKey(key);
    public bool Remove(TKey key) => entries.TryRemove(key, out _);
    public void Clear() => entries.Clear();

    /// <summary>Refuses a key that is there already.</summary>
    public void Add(KeyValuePair<TKey, TValue> pair) => Pairs.Add(pair);
    public bool Remove(KeyValuePair<TKey, TValue> pair) => Pairs.Remove(pair);
    public bool Contains(KeyValuePair<TKey, TValue> pair) => Pairs.Contains(pair);
    public void CopyTo(KeyValuePair<TKey, TValue>[] array, int arrayIndex) => Pairs.CopyTo(array, arrayIndex);

    public IEnumerator<KeyValuePair<TKey, TValue>> GetEnumerator() => entries.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
