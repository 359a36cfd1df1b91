using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;
using static Nimbrook.Tests.PlayedStart;

namespace Nimbrook.Tests;

public class BrookTests
{
    [Fact]
    public void The_brook_comes_to_light_with_its_land_and_nothing_ever_lies_in_it() => Fresh.Start(static () =>
    {
        var game = new GameHost(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(new MemoryStore()), Settings = new MemoryStore() }, new NullBackend());
        PlayUntilHome(game);
        var board = Board.Instance;
        int column = board.BrookInCamp;
        var own = Enumerable.Range(0, board.m_heightInCells).Where(y => board.m_fogMap!.FogGroupAt(column, y) == FogGroupID.B0 && board.m_mapData!.HasGround(column, y)).ToArray();
        Assert.NotEmpty(own);

        board.OpenLand(FogGroupID.B0);
        board.UncoverAll();
        Assert.All(own, y => Assert.True(board.GetGround(column, y) is { IsCovered: false } && board.GetCell(column, y) == null));
        Assert.DoesNotContain(board.AllCells, cell => cell.m_xIndex == column);

        // The next start finds the mist gone from it.
        Assert.Superset(own.ToHashSet(), board.GetSaveDataObject().m_cellsData!.Where(cell => cell.m_xIndex == column).Select(static cell => cell.m_yIndex).ToHashSet());
        game.Dispose();
    });
}
