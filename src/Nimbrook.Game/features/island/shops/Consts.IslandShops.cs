namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string
        UIPanel_DailyPassCollect_VigorShop = "Prefabs/Vexa/DemonIslandUI/UIPanel_DailyPassCollect_VigorShop",
        UIPanel_EnergyShop = "Prefabs/Vexa/DemonIslandUI/UIPanel_EnergyShop",
        UIPanel_EnergyShop_LuckyDraw = "Prefabs/Vexa/DemonIslandUI/UIPanel_EnergyShop_LuckyDraw",
        UIPanel_VideoReward_Island = "Prefabs/Vexa/DemonIslandUI/UIPanel_VideoReward_Island";
}
