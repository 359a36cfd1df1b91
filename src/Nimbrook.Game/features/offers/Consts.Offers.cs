namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string OptionalBillingCard = "Prefabs/Vexa/PremiumShop/OptionalBillingCard";
}
