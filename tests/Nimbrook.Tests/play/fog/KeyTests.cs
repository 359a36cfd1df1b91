using Xunit;

namespace Nimbrook.Tests;

public class KeyTests
{
    /// <summary>The lock refuses what does not fit. The key stays in it, and the place is like any other from then on.</summary>
    [Fact]
    public void Only_its_key_opens_a_lock() => Fresh.Start(static () =>
    {
        var board = new PlayedBoard("a . . . b");
        var place = board.Board.GetMetaCell(2, 0, 1, 1)!;
        CloudDungeon.MakeCellKeyhole(place, FogGroupID.Key_A, MatchObjectDefinition.Definitions["b"]!);
        var (wrong, key) = (board.Board.GetCell(0, 0)!.Occupant!, board.Board.GetCell(4, 0)!.Occupant!);

        Assert.False(place.CanBeOccupiedBy(wrong));
        Assert.DoesNotContain(place.Anchor, board.Board.EmptyLivingCells);
        Assert.Equal(place.Anchor, CloudDungeon.FindKeyholeCellForFogId(FogGroupID.Key_A));

        board.Drag(new(0, 0), new(2, 0));
        Assert.False(place.Anchor.IsUnlocked || place.Occupied);
        board.Drag(new(4, 0), new(2.2f, 0.7f));             // onto the outline, which stands up from the cell
        Assert.True(place.Anchor.IsUnlocked);
        Assert.Same(key, place.Anchor.Occupant);

        board.Drag(new(2, 0), new(3, 0));
        Assert.True(place.CanBeOccupiedBy(wrong));
    });

    /// <summary>Whoever has merged the key on is not locked out.</summary>
    [Fact]
    public void A_greater_one_of_its_chain_opens_it_too() => Fresh.Start(static () =>
    {
        var board = new PlayedBoard("a b c . .");
        var chain = new DiscoveryChain();
        for (int i = 0; i < 3; i++)
        {
            var kind = board.Board.GetCell(i, 0)!.Occupant!.Definition!;
            (kind.HasChain, kind.ChainObj, kind.ChainPosition) = (true, chain, i + 1);
        }
        var place = board.Board.GetMetaCell(4, 0, 1, 1)!;
        CloudDungeon.MakeCellKeyhole(place, FogGroupID.Key_A, MatchObjectDefinition.Definitions["b"]!);

        board.Drag(new(0, 0), new(4, 0));
        Assert.False(place.Anchor.IsUnlocked);
        board.Drag(new(2, 0), new(4, 0));
        Assert.True(place.Anchor.IsUnlocked);
    });
}
