namespace Nimbrook;

/// <summary>Settings by context and key, put there while the program starts. A reader asks for the type that was put.</summary>
public sealed class Context
{
    static Context? instance;

    readonly Dictionary<string, Dictionary<string, object?>> contexts = [];

    public static Context GetInstance() => instance ??= new();

    /// <summary>One that exists stays as it is, unless it is to be emptied.</summary>
    public void CreateContext(string contextKey, bool forceOverride = false)
    {
        if (contextKey != "" && (forceOverride || !HasContext(contextKey))) contexts[contextKey] = [];
    }

    public bool HasContext(string contextKey) => contexts.ContainsKey(contextKey);
    public object? GetData(string contextKey, string dataKey) => contexts.GetValueOrDefault(contextKey)?.GetValueOrDefault(dataKey);

    /// <summary>Does nothing without the context, or when the key has a value that is to stay.</summary>
    public void PutData(string contextKey, string dataKey, object? value, bool updateIfExists)
    {
        if (dataKey == "" || !contexts.TryGetValue(contextKey, out var values)) return;

        if (updateIfExists) values[dataKey] = value;
        else values.TryAdd(dataKey, value);
    }

    public void RemoveData(string contextKey, string dataKey) => contexts.GetValueOrDefault(contextKey)?.Remove(dataKey);

    public bool ContainsData(string contextKey, string dataKey) => contexts.GetValueOrDefault(contextKey)?.ContainsKey(dataKey) == true;

    /// <summary>Forgets all of it.</summary>
    public static void Destroy() => instance = null;
}
