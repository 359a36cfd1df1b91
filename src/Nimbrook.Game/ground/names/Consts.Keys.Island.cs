namespace Nimbrook;

// Keys of the store for the island.
public static partial class Consts
{
    public const string IUS_LastRefreshTime = "IUS_LRT", IUS_SaveGroupItems = "IUS_SGI";
    public const string DIM_LivingCellCount = "DIM_LCC", DIM_FogAreaBuild = "DIM_FAB";
    public const string SendItemsToDemonIsland = "SITDI_268";
}
