/*
 * Plays random drags on a small merge board and checks its rules while things are still moving and
 * again when they rest. Each move may add a flower through Refill, then presses, drags and
 * releases at points that Point picks from the board and a rim one cell wide. Check holds at any
 * moment, while CheckAllRests first lets enough frames pass for everything to settle. The seed
 * fixes the sequence of choices, so a failing row can be played again.
 */
using System.Numerics;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>A child plays: drags from anywhere to anywhere, lets go early, taps what moves. Whatever it does, nothing is lost, doubled or stuck.</summary>
public class RandomPlayTests
{
    const int Width = 6, Height = 5, Moves = 400;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Nothing_is_lost_or_stuck(int seed) => Fresh.Start($"{seed}", static seed =>
    {
        var random = new Random(int.Parse(seed));
        var board = MergeBoard.Of(Width, Height);
        // Dreamflower_1 stands here twice, so it comes two times out of three.
        string[] kinds = ["Dreamflower_1", "Dreamflower_1", "Dreamflower_2"];
        for (int move = 0; move < Moves; move++)
        {
            Refill(board, kinds[random.Next(kinds.Length)], random);
            var from = Point(random);
            board.Press(from);
            // Between 0 and 5 steps. With 0 the press is released where it began, which is a tap.
            for (int steps = random.Next(6); steps > 0; steps--)
            {
                board.Move(from = Point(random));
                board.Frames(random.Next(12));
                Check(board);
            }
            board.Release(from);
            board.Frames(random.Next(30));
            Check(board);
            // Resting is checked at moves 0, 20 and so on up to 380, so the moves in between can
            // still interrupt each other.
            if (move % 20 == 0) CheckAllRests(board, move);
        }
    });

    /// <summary>Also beside the land.</summary>
    static Vector2 Point(Random random) => new(random.Next(-1, Width + 1), random.Next(-1, Height + 1));

    static void Refill(PlayedBoard board, string kind, Random random)
    {
        // Both numbers are drawn before the test, so a full board uses up as much of the random
        // sequence as an empty one.
        int x = random.Next(Width), y = random.Next(Height);
        if (board.Board.EmptyLivingCells.Count > 8 && !board.Board.GetCell(x, y)!.Occupied) board.Place(kind, x, y);
    }

    static void Check(PlayedBoard board)
    {
        BoardChecker.Check(board.Board);
        foreach (var thing in DrawnObject.GetAllDrawnObjects())
        {
            Assert.False(thing.IsDestroyed);
            if (thing.RequiresCellPlacement) Assert.True(thing.OnAnyCell, $"{thing} lies nowhere, {thing.MatchState}");
        }
        // A cell must hold the very object that the map knows under its guid. A leftover or a
        // double would be another one.
        foreach (var cell in board.Board.AllCells)
            if (cell.m_occupant is { } thing) Assert.Same(thing, DrawnObject.TryGetFromGuidMap(thing.m_guid));
    }

    static void CheckAllRests(PlayedBoard board, int move)
    {
        board.Frames(500);                              // longer than a selection lasts
        foreach (var thing in DrawnObject.GetAllDrawnObjects())
        {
            Assert.True(thing is { MatchState: MatchStateID.Idle, IsOn: false, Selected: false }, $"move {move}: {thing} is {thing.MatchState}");
            // Partners that stay behind would mean that a merge was prepared and never finished or
            // called off.
            Assert.True(thing.MatchPartners is null or { Count: 0 });
            if (thing.m_metaCell is { } place) Assert.Equal((place, true), (thing.m_targetMetaCell, place.IsFullyOccupiedBy(thing, true)));
        }
    }
}
