namespace Nimbrook;

/// <summary>Compares texts by their signs, with hashes that do not change from run to run as .NET's own do.</summary>
sealed class SteadyText : IEqualityComparer<string>
{
    static readonly SteadyText instance = new();

    /// <summary>For keys that are texts; null, that is the usual comparer, for all others.</summary>
    public static IEqualityComparer<T>? For<T>() => instance as IEqualityComparer<T>;

    public bool Equals(string? one, string? other) => one == other;

    public int GetHashCode(string text) => HashOf(text);

    public static int HashOf(string text)
    {
        uint hash = 2166136261;
        foreach (char sign in text) hash = (hash ^ sign) * 16777619;
        return (int)hash;
    }
}
