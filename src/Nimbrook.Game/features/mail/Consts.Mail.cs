namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string
        UIPanel_Redeem_Code = "Prefabs/Vexa/GameUI/UIPanel_Redeem Code",
        UIPanel_Mail = "Prefabs/Vexa/PremiumShop/UIPanel_Mail";
}
