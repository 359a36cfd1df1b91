using System.Globalization;
using System.Text;
using System.Text.Json;

namespace Nimbrook;

/// <summary>Takes the values of a record in their order.</summary>
public abstract class SyncWriter
{
    Dictionary<string, ISyncFields>? byName = [];   // used again, for a camp has thousands of names; null while it is in use

    internal readonly RecordFields Fields;

    protected SyncWriter() => Fields = new(this);

    public abstract void Set(string key, int value);
    public abstract void Set(string key, float value);
    public abstract void Set(string key, bool value);
    public abstract void Set(string key, string? value);
    public abstract void Open(string key);   // what follows until Close belongs to a node under this key
    public abstract void Close();

    public void Set<TKey>(TKey key, int value) where TKey : struct, Enum => Set(Name(key), value);
    public void Set<TKey>(TKey key, float value) where TKey : struct, Enum => Set(Name(key), value);
    public void Set<TKey>(TKey key, bool value) where TKey : struct, Enum => Set(Name(key), value);
    public void Set<TKey>(TKey key, string? value) where TKey : struct, Enum => Set(Name(key), value);
    public void Open<TKey>(TKey key) where TKey : struct, Enum => Open(Name(key));

    public void Set<TKey>(TKey key, long value) where TKey : struct, Enum => Set(Name(key), value.ToString(CultureInfo.InvariantCulture));
    public void Set<TKey>(TKey key, ulong value) where TKey : struct, Enum => Set(Name(key), value.ToString(CultureInfo.InvariantCulture));

    /// <summary>An empty node when there is no record.</summary>
    public void Set<TKey>(TKey key, ISyncFields? record) where TKey : struct, Enum => Set(Name(key), record);

    public void Set(string key, ISyncFields? record)
    {
        Open(key);
        record?.Put(this);
        Close();
    }

    /// <summary>Records under names; without a name one is left out. Of two with the same name the later one is written, in the place of the first.</summary>
    public void SetNamed<TKey, T>(TKey key, ICollection<T> records, Func<T, string?> nameOf) where TKey : struct, Enum where T : ISyncFields
    {
        var named = byName ?? [];
        byName = null;
        foreach (var record in records)
            if (nameOf(record) is { } name) named[name] = record;

        Open(key);
        foreach (var (name, record) in named) Set(name, record);
        Close();
        named.Clear();
        byName = named;
    }

    static string Name<TKey>(TKey key) where TKey : struct, Enum => IntToString.Get(SyncKeys.Number(key));
}

/// <summary>Makes the tree of a record.</summary>
public sealed class SyncTree : SyncWriter
{
    readonly Stack<Dictionary<string, object?>> open = [];

    public static T Of<T>(ISyncFields record) where T : QmSyncObject, new()
    {
        var tree = new T();
        var writer = new SyncTree();
        writer.open.Push(tree.GetIntKeyDataDic());
        record.Put(writer);
        return tree;
    }

    public override void Set(string key, int value) => open.Peek()[key] = value;
    public override void Set(string key, float value) => open.Peek()[key] = value;
    public override void Set(string key, bool value) => open.Peek()[key] = value;
    public override void Set(string key, string? value) => open.Peek()[key] = value;
    public override void Close() => open.Pop();
    public override void Open(string key)
    {
        var node = new Dictionary<string, object?>();
        open.Peek()[key] = node;
        open.Push(node);
    }
}

/// <summary>Makes the text of a record without a tree in between. Both texts are the same.</summary>
public sealed class SyncText : SyncWriter
{
    [ThreadStatic] static SyncText? latest;

    readonly JsonText text = new();

    public static string Of(ISyncObject record) => Encoding.ASCII.GetString(BytesOf(record).Span);

    /// <summary>Whether it is a whole record or list. Looks at a camp in some milliseconds and leaves no garbage.</summary>
    public static bool IsReadable(string text)
    {
        try
        {
            using var document = JsonDocument.Parse(text, new JsonDocumentOptions { MaxDepth = JsonReader.Deepest });
            return document.RootElement.ValueKind is JsonValueKind.Object or JsonValueKind.Array;
        }
        catch (JsonException) { return false; }
    }

    /// <summary>Only valid until the next text is made on this thread, so that saving needs no new memory.</summary>
    public static ReadOnlyMemory<byte> BytesOf(ISyncObject record)
    {
        if (record is not ISyncFields fields) return Encoding.ASCII.GetBytes(record.Export().ToString());

        var writer = latest ??= new SyncText();
        writer.text.Clear();
        writer.text.Open('{');
        fields.Put(writer);
        writer.text.Close('}');
        return writer.text.Bytes;
    }

    public override void Set(string key, int value) { text.Name(key); text.Add(value); }
    public override void Set(string key, float value) { text.Name(key); text.Add(value); }
    public override void Set(string key, bool value) { text.Name(key); text.Add(value); }
    public override void Set(string key, string? value) { text.Name(key); text.Add(value); }
    public override void Open(string key) { text.Name(key); text.Open('{'); }
    public override void Close() => text.Close('}');
}
