namespace Nimbrook;

public partial class Context
{
    public bool ContainsData(string contextKey, string dataKey) => contexts.GetValueOrDefault(contextKey)?.ContainsKey(dataKey) == true;

    /// <summary>Forgets all of it.</summary>
    public static void Destroy() => instance = null;
}
