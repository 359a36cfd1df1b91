namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string
        UIPanel_OptionalBilling_UberShop = "Prefabs/Vexa/PremiumShop/UIPanel_OptionalBilling_UberShop",
        UIPanel_OptionalBilling_new = "Prefabs/Vexa/PremiumShop/UIPanel_OptionalBilling_new",
        UIPanel_SpecialBilling = "Prefabs/Vexa/PremiumShop/UIPanel_SpecialBilling";
}
