using System.Numerics;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class TwoFingerTests
{
    /// <summary>
    /// The first finger goes down on the thing, the coin or the land at 1,1, the second one on the thing at 4,1. Capital letters go down, small ones
    /// are lifted; with a number they move to that column. Coins cannot be dragged.
    /// </summary>
    [Theory]
    [InlineData("A B a b")]
    [InlineData("A B b a")]
    [InlineData("A B b A3 a")]                              // what is left of a pinch drags nothing
    [InlineData("A B a B2 b")]
    [InlineData("A B A0 B5 a b")]
    [InlineData("A A3 B a b", 3)]                           // dragged already: it belongs to the first finger
    [InlineData("A A3 B b a", 3)]
    [InlineData("A A3 B B5 A2 a B0 b", 2)]
    public void Two_fingers_are_for_the_view(string fingers, int thingGoesTo = 1)
    {
        foreach (string under in new[] { "a", "r", "." }) Fresh.Start(fingers, under, thingGoesTo, Play);
    }

    static readonly Action<string, string, int> Play = static (fingers, under, thingGoesTo) =>
    {
        var board = new PlayedBoard($". . . . . .\n. {under} . . b .\n. . . . . .");
        var (first, second) = (under == "." ? null : board.At(1, 1), board.At(4, 1));
        Vector2[] places = [new(1, 1), new(4, 1)];
        foreach (string step in fingers.Split(' '))
        {
            int finger = char.ToUpper(step[0]) - 'A';
            if (step.Length > 1) board.Move(places[finger] = new(step[1] - '0', 1), finger);
            else if (char.IsUpper(step[0])) board.Press(places[finger], finger);
            else board.Release(places[finger], finger);
            board.Frames(5);
        }
        board.Frames(90);

        int column = under == "a" ? thingGoesTo : 1;
        Assert.Equal((first, second), (under == "." ? null : board.At(column, 1), board.At(4, 1)));
        Assert.Equal((false, false), (first is { Selected: true }, second.Selected));
        Assert.Equal((0, 0), (PlayedBoard.TapsOn(first), PlayedBoard.TapsOn(second)));

        board.Tap(4, 1);                                    // and then one finger does what it always does
        Assert.Equal(1, PlayedBoard.TapsOn(second));
    };
}
