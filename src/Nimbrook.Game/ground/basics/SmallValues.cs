namespace Nimbrook;

/// <summary>An item, and how many of it.</summary>
public sealed class ItemAmountPair(string item, int count)
{
    public string ItemID = item;
    public int Count = count;
}
