namespace Nimbrook;

// Addresses of its panels, and its keys of the store.
public static partial class Consts
{
    public const string
        UIPanel_GiftChestOrb = "Prefabs/Vexa/GiftChestOrb/UIPanel_GiftChestOrb",
        UIPanel_DeluxeOptionalChest = "Prefabs/Vexa/PremiumShop/UIPanel_DeluxeOptionalChest",
        UIPanel_DeluxeOptionalChest_SelectPool = "Prefabs/Vexa/PremiumShop/UIPanel_DeluxeOptionalChest_SelectPool",
        UIPanel_SuperDeluxeChest = "Prefabs/Vexa/PremiumShop/UIPanel_SuperDeluxeChest";

    public const string DeluxeOptionalChest_CountBuyTime = "DOC_CBT_";
}
