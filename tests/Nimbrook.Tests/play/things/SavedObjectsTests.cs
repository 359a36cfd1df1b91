/*
 * Saves a board in an awkward state, clears it, loads the records into a newly opened board and
 * compares what the two boards save. Open gives both boards the same size and kinds, and Tell
 * reduces a record to the text that is compared.
 */
using Xunit;

namespace Nimbrook.Tests;

public class SavedObjectsTests
{
    const string Flower = "Dreamflower_1";

    /// <summary>
    /// A bubble with something inside, a flower held over another, and two creatures that only another version of the game knows. That of the camp
    /// has its own entry elsewhere, and would be two if it were saved with the land.
    /// </summary>
    [Fact]
    public void All_is_found_again_where_it_was() => Fresh.Start(static () =>
    {
        var board = Open();
        board.Load([new()
        {
            m_guid = 900, m_prefabName = "Comet_9", m_widthInTiles = 1, m_heightInTiles = 1, m_requiresCellPlacement = true, m_exists_position = true,
            m_position = new(board.Board.GetCell(0, 1)!.Center, 0), m_exists_spawnChargesLeft = true, m_spawnChargesLeft = 3, m_exists_monsterData = true, m_monsterData = new(),
        }, new() { m_guid = 901, m_prefabName = "Comet_8", m_widthInTiles = 1, m_heightInTiles = 1, m_exists_monsterData = true, m_monsterData = new() { m_homeLevelID = Consts.LEVEL_HOME } }]);
        // The unknown creature is really loaded, so its absence from the save further down is not
        // a failed load.
        Assert.Equal("Comet_8", DrawnObject.GuidMap[901].GetPrefabName);
        foreach (int x in (int[])[0, 1, 4]) board.Place(Flower, x, 0);
        var orb = board.Place("Loot_Orb_1_Root", 3, 1);
        orb.CustomLootBundle.AddLoot(Flower, 2);
        // Pressed and moved but not released, so the flower from (4, 0) still hovers over the one
        // at (1, 0) when the save is made. It must be saved at (4, 0).
        board.Press(new(4, 0));
        board.Move(new(1, 0));
        board.Frames(30);
        Assert.NotNull(board.Board.GetCell(1, 0)!.OverlapOccupant);
        var saved = DrawnObject.GetSaveDataForAllDrawnObjects();
        Assert.DoesNotContain(saved, static one => one.m_guid == 901);

        // Clears the mover and the objects before the second board opens, so what is found there
        // comes from the records.
        MasterObjectMover.SceneChangeCleanup();
        DrawnObject.SceneChangeCleanup();
        board = Open();
        board.Load(saved);
        Assert.Equal((Flower, Flower, Flower, "Comet_9"), (board.At(0, 0).GetPrefabName, board.At(1, 0).GetPrefabName, board.At(4, 0).GetPrefabName, board.At(0, 1).GetPrefabName));

        var again = DrawnObject.GetSaveDataForAllDrawnObjects();
        // Sorted, because the order of records does not matter; a doubled or lost record would
        // still show.
        Assert.Equal(saved.Select(Tell).Order(), again.Select(Tell).Order());
        Assert.Contains(again, static one => one is { m_prefabName: "Comet_9", m_spawnChargesLeft: 3, m_monsterData: not null });
        BoardChecker.Check(board.Board);
    });

    static PlayedBoard Open()
    {
        var board = MergeBoard.Of(5, 2);
        MatchObjectDefinition.Load(DrawnSheet.Of("""
            Prefab | W | H | Saves
            Temporary_Object_1x1 | 1 | 1 | x
            """));
        return board;
    }

    /// <summary>
    /// Loot is compared by its count only, and a record without loot ends in an empty field.
    /// </summary>
    static string Tell(SaveData_DrawnObject one) => $"{one.m_guid} {one.m_prefabName} {Globals.Vec2(one.m_position)} {one.m_customLootData?.m_lootPrefabNames?.Count}";
}
