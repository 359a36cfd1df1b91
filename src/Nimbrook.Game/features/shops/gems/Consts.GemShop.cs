namespace Nimbrook;

// Addresses of its panels, and the tags of its cards.
public static partial class Consts
{
    public const string UIPanel_BuyGems = "Prefabs/Vexa/GameUI/UIPanel_BuyGems";

    public const string PremiumShop_Tag_DiamondCard = "a", PremiumShop_Tag_PackCard_1 = "b", PremiumShop_Tag_PackCard_2 = "c",
        PremiumShop_Tag_MonthlyCard = "monthcard", PremiumShop_Tag_DailyCard = "exchage", UIPanel_GemInfo = "Prefabs/Vexa/GameUI/UIPanel_GemInfo",
        UIPanel_PremiumShop = "Prefabs/Vexa/PremiumShop/UIPanel_PremiumShop";
}
