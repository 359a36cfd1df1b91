namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string
        UIPanel_AddToDesk = "Prefabs/Vexa/GameUI/UIPanel_AddToDesk",
        UIPanel_Subscript = "Prefabs/Vexa/GameUI/UIPanel_Subscript",
        UIPanel_SideRewards = "Prefabs/Vexa/PremiumShop/UIPanel_SideRewards";
}
