namespace Nimbrook;

// How full the board is, and how healthy its land.
public sealed partial class Board
{
    const int FreeCellsToMakeObjects = 6, FreeCellsToHarvest = 4;
    const int PartLeftOnIslets = 4;                     // a quarter
    const int SpareCellsForLargeObjects = 2;

    public static int k_tilesLeftAtWhichToAddLevelDyingVFX = -1;    // set from the sheet "Globals"

    public int _initialHealedCellCount;                 // when loading was done

    public bool BoardTooFullForBeingToMakeNewObjects => EmptyLivingCells.Count < FreeCellsToMakeObjects;
    public bool BoardTooFullForBeingToHarvest => EmptyLivingCells.Count < FreeCellsToHarvest;

    /// <summary>On islets and driftlands nobody tires. Without this they would be full when the player looks up again.</summary>
    public bool IsIsletFullEnough => (Game.InALevelArea || Game.InAnEventArea) && EmptyLivingCells.Count < LivingCells.Count(static cell => !cell.Fogged) / PartLeftOnIslets;

    /// <summary>For one more thing of one cell. What the player holds in the air keeps its cells.</summary>
    public bool BoardTooFullFor() => EmptyLivingCells.Count <= MasterObjectMover.ExEmptyCell;

    public bool BoardTooFullFor(string prefabName) => BoardTooFullFor(MatchObjectDefinition.Definitions[prefabName]!);

    public bool BoardTooFullFor(MatchObjectDefinition def)
    {
        if (!def.RequiresCellPlacement) return false;
        if (def.AreaInTiles == 1) return BoardTooFullFor();
        if (EmptyLivingCells.Count < MasterObjectMover.ExEmptyCell + def.AreaInTiles + SpareCellsForLargeObjects) return true;

        foreach (var cell in EmptyLivingCells)
            if (MeetsRequirements(cell.m_xIndex, cell.m_yIndex, def.WidthInTiles, def.HeightInTiles,
                allowOccupiedCells: false, allowDeadCells: false, allowStickyCells: true, allowKeyHole: true)) return false;
        return true;
    }

    /// <summary>Land under fog counts as not healed yet.</summary>
    public void SetLandHealthStats(out int unhealedCellCount, out int healedCellCount, out int foggedCellCount)
    {
        unhealedCellCount = healedCellCount = foggedCellCount = 0;
        for (int x = 0; x < m_widthInCells; x++)
            for (int y = 0; y < m_heightInCells; y++)
                if (FoggedAt(x, y))
                {
                    foggedCellCount++;
                    if (m_mapData != null && m_mapData.HasGround(x, y)) unhealedCellCount++;
                }
                else if (m_cells![x][y] is { } cell)
                {
                    if (cell.Dead) unhealedCellCount++;
                    else healedCellCount++;
                }
    }

    public bool IsAllLandHealed_ExcludingFoggedPremium() => !HasDeadCells && (m_fogMap == null || !m_fogMap.HasFogBesidesPremium(m_ownerLevel?.Data?.FogGoals ?? []));

    /// <summary>After a cell has died. With each of the last ones it grows darker.</summary>
    internal void TryAddLevelDyingVFX()
    {
        if (LivingCells.Count <= k_tilesLeftAtWhichToAddLevelDyingVFX) ParticleManager.AddLoopedParticlesAt(PrefabDB.kPrefabName_ParticlesLevelDying, CentralParticleLocator, LevelDyingParticleKey);
    }

    /// <summary>Before a cell counts as living again: takes away what its death has added.</summary>
    internal void TryRemoveLevelDyingVFX() => ParticleManager.RemoveLoopedParticlesFrom(PrefabDB.kPrefabName_ParticlesLevelDying, LevelDyingParticleKey);

    string LevelDyingParticleKey => $"levelDyingParticles{LivingCells.Count}";

    /// <summary>When the island comes to the camp, the land where it lands falls away.</summary>
    public void RemoveIslandStartLandCell()
    {
        for (int x = 38; x <= 39; x++)
            for (int y = 2; y <= 4; y++)
                if (GetCell(x, y) is { } cell)
                {
                    RemoveCell(cell);
                    cell.Node.Destroy();
                }
    }
}
