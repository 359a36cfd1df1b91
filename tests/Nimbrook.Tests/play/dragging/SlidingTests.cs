using System.Numerics;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>What is off the grid and let go in full swing slides on.</summary>
public class SlidingTests
{
    const string Thing = "Dreamflower_1";

    /// <summary>The moves of a drag in cells a frame, and how far it slides after it. A drag knows nothing of the one before.</summary>
    [Theory]
    [InlineData("0.2 0.2 0.2", 0.7f, 2)]
    [InlineData("0.2 0.2 0.2 0 0 0", 0, 0)]
    [InlineData("0.2 0.2 0.2|0", 0, 0)]
    [InlineData("0.2 0.2 0.2|-0.2", -2, -0.7f)]
    [InlineData("1 1 1", 0.9f, 3)]                      // not over the edge of everything
    public void It_slides_as_it_was_last_moved(string drags, float least, float most) => Fresh.Start(drags, least, most, static (drags, least, most) =>
    {
        var board = MergeBoard.Of(9, 9);
        var middle = Board.MapGridToWorld(4, 4);
        board.Board.m_boundsWideForOffGridObjects = new(new(middle, 0), new(12, 12, 99));
        MatchObjectDefinition.Definitions[Thing] = new() { PrefabName = Thing, RequiresCellPlacement = false, Draggable = true, Selectable = true };
        var thrown = DrawnObject.Create(Thing).Result!;
        thrown.SetRootPosition(middle);
        thrown.Initialize();
        float released = 0;
        foreach (string drag in drags.Split('|'))
        {
            thrown.StartingDrag();
            foreach (string move in drag.Split(' '))
            {
                thrown.FollowFinger(thrown.Position2D + new Vector2(float.Parse(move), 0));
                board.Frames();
            }
            released = thrown.X;
            thrown.PlayerDroppedFromDrag();
        }
        board.Frames(50);
        Assert.InRange(thrown.X - released, least, most);
    });
}
