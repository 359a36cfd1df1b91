namespace Nimbrook;

// The numbers under which the shop knows what it sells.
public sealed partial class Billing
{
    public const int
        EndlessTreasureBillingIDStart = 501,
        EndlessTreasureBillingIDEnd = 508;
}
