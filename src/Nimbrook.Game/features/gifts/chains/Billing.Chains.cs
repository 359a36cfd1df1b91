namespace Nimbrook;

// The numbers under which the shop knows what it sells.
public sealed partial class Billing
{
    public static readonly int[]
        InfinityPackBillingIDList = [.. Enumerable.Range(548, 8)],
        MysteryBoxBillingIDList = [.. Enumerable.Range(561, 6)];
}
