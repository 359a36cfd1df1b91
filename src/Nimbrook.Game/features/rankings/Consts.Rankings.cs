namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string
        UIPanel_MainRank = "Prefabs/Vexa/MainRank/UIPanel_MainRank",
        UIPanel_RisingOnTheCharts = "Prefabs/Vexa/OtherRank/UIPanel_RisingOnTheCharts";

    public const string UIPanel_Event_Rank_info = "UIPanel_Event_Rank_info", UIPanel_Event_Rank_EnterPanel = "UIPanel_Event_Rank_EnterPanel",
        UIPanel_Event_Rank = "UIPanel_Event_Rank";
}
