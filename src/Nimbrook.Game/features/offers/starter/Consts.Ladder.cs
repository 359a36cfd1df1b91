namespace Nimbrook;

// Addresses of its panels, and its keys of the store.
public static partial class Consts
{
    public const string
        UIPanel_EnergyGift = "Prefabs/Vexa/PremiumShop/UIPanel_EnergyGift",
        UIPanel_NewbieGIft = "Prefabs/Vexa/PremiumShop/UIPanel_NewbieGIft",
        UIPanel_PrimaryPack = "Prefabs/Vexa/PremiumShop/UIPanel_PrimaryPack";

    public const string PP_LastPop = "PP_LP", PP_LastBillingID = "PP_LB", EG_LastTime = "EG_Time";
}
