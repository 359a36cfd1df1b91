namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string
        UIPanel_MergeAssist = "Prefabs/Vexa/PremiumShop/UIPanel_MergeAssist",
        UIPanel_MergeAssist_OpenTips = "Prefabs/Vexa/PremiumShop/UIPanel_MergeAssist_OpenTips";
}
