namespace XUtils;

/// <summary>Small helpers that many features share.</summary>
public static partial class Tools
{
    public static void Swap(ref int p1, ref int p2) => (p1, p2) = (p2, p1);
}
