namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string
        UIPanel_EnergyGift = "Prefabs/Vexa/PremiumShop/UIPanel_EnergyGift",
        UIPanel_NewbieGIft = "Prefabs/Vexa/PremiumShop/UIPanel_NewbieGIft",
        UIPanel_PrimaryPack = "Prefabs/Vexa/PremiumShop/UIPanel_PrimaryPack";
}
