namespace Nimbrook;

/// <summary>An object or a currency, and how many: a price, when it is a currency.</summary>
public sealed class PrefabItem(string name, int num)
{
    public readonly string name = name, source = "unknow";
    public readonly int num = num;
}
