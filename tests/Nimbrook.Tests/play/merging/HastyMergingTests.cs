using System.Numerics;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>A hasty player on a small, crowded board with hushed land. Whatever happens, all that merges did not use up is there once.</summary>
public class HastyMergingTests
{
    const int Moves = 400;

    static int slaves, expected;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void Nothing_is_lost_doubled_or_stuck(int seed) => Fresh.Start(seed, static seed =>
    {
        Globals.s_randomNumberGenerator = new(seed);
        var board = MergeBoard.Of(6, 5);
        for (int i = 0; i < 6; i++) Globals.RandomElement(board.Board.AllCells)!.MakeDead(1);
        for (int i = 0; i < 16; i++) PlaceOne(board);
        DrawnObject.OnObjectDestroy += static gone =>
        {
            if (gone.m_deathReason == DeathReasonID.SlaveMatched) slaves++;
            if (gone.m_deathReason != DeathReasonID.MasterMatched) return;

            var count = MergeCount.Of(slaves + 1);
            expected += count.Outputs + count.GivenBack - slaves - 1;
            slaves = 0;
        };
        expected = Things();

        for (int move = 0; move < Moves; move++)
        {
            board.Drag(RandomPlace(), RandomPlace(), framesAfter: Globals.RandomInt(0, 40));
            CheckThings($"move {move}");
            if (Things() < 12) { PlaceOne(board); expected = Things(); }
            if (move % 10 != 0) continue;

            board.Frames(600);                          // time for whole chains, and for the selection to end
            CheckThings($"rest after move {move}");
            foreach (var one in DrawnObject.GetAllDrawnObjects())
            {
                Assert.True(one.Idle && one.MatchPartners == null && !one.IsOn, $"{one} is {one.MatchState} after move {move}");
                if (one.RequiresCellPlacement) Assert.True(one.m_metaCell!.IsFullyOccupiedBy(one, true) && one.Dead == one.m_metaCell.Dead, $"{one}, move {move}");
            }
        }
        Assert.True(MergeBoard.Count("Dreamflower_3") > 0);

        void CheckThings(string when)
        {
            Assert.True(expected == Things(), $"{when}: {Things()} things instead of {expected}\n{board}");
            BoardChecker.Check(board.Board);
        }
    });

    static Vector2 RandomPlace() => new(Globals.Random(-1f, 6), Globals.Random(-1f, 5));

    static void PlaceOne(PlayedBoard board)
    {
        var free = board.Board.AllCells.Where(static cell => !cell.Occupied).ToList();
        if (Globals.RandomElement(free) is { } cell) board.Place(Globals.RandomInt(0, 3) == 0 ? "Dreamflower_2" : "Dreamflower_1", cell.m_xIndex, cell.m_yIndex);
    }

    /// <summary>As a save of this moment would hold them, with what lies in loot orbs. Light is a gift on top.</summary>
    static int Things()
    {
        var records = DrawnObject.GetSaveDataForAllDrawnObjects();
        var inside = records.SelectMany(static record => record.m_customLootData?.m_instanceLoot ?? []).ToList();
        int unmade = records.Sum(static record => record.m_customLootData?.m_lootPrefabNames?.Count(static name => !name.StartsWith("Life")) ?? 0);
        var numbers = records.Concat(inside).Select(static record => record.m_guid).ToList();
        Assert.Equal(numbers.Count, numbers.Distinct().Count());
        return records.Count(static record => record.m_prefabName!.StartsWith("Dream")) + inside.Count + unmade;
    }
}
