namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string
        UIPanel_MainRank = "Prefabs/Vexa/MainRank/UIPanel_MainRank",
        UIPanel_RisingOnTheCharts = "Prefabs/Vexa/OtherRank/UIPanel_RisingOnTheCharts";
}
