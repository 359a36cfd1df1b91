namespace Nimbrook;

/// <summary>What the wood looks like and who lives in it. The calendar and the columns of its sheet use these names.</summary>
public enum ForestType
{
    None, ForestSummerBeach, ForestBaking, ForestSakura, ForestGlamourQueen, ForestClassicalConcert, ForestCarnival, ForestDiy, ForestPharaoh, ForestUndead,
    ForestTropic, ForestPolarKingdom, ForestAtlantis, ForestHangingGarden, ForestArena, ForestAladdin, ForestAvalon,
}
