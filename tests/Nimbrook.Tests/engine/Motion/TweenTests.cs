/*
 * Runs tweens against a clock that the tests move by hand and compares the node with worked-out
 * values. Run is the driver: it advances NullBackend.Now in ten steps with a frame after each, so
 * no real time passes. The tests that need a node run inside Fresh.Start with static lambdas,
 * which capture nothing and get their data as string arguments. Covered are the kinds of change,
 * the easing curves, counting and stopping, hidden nodes and sequences.
 */
using System.Numerics;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class TweenTests
{
    /// <summary>
    /// An axis given as NaN keeps its value: moving (1, 2, 3) to (3, NaN, NaN) ends at (3, 2, 3).
    /// </summary>
    const float NaN = float.NaN;

    /// <summary>Each runs for a second on a node at (1, 2, 3) of scale 2, turned by 30 degrees: half-way and afterwards.</summary>
    [Theory]
    [InlineData("move", "2 2 3", "3 2 3")]
    [InlineData("move by", "2 3 3", "3 4 3")]
    [InlineData("scale", "2.5 2 2", "3 2 2")]
    [InlineData("scale by", "3 2 2", "4 2 2")]
    [InlineData("turn", "365", "340")]
    [InlineData("turn by", "210", "390")]
    [InlineData("punch", null, "2 2 2")]
    [InlineData("shake", null, "1 2 3")]
    [InlineData("there and back", "3 2 3", "1 2 3")]
    [InlineData("along", "2 4 3", "3 2 3")]
    public void Changes_its_node(string what, string? halfWay, string end) => Fresh.Start(what, halfWay ?? "", end, static (what, halfWay, end) =>
    {
        var backend = new NullBackend();
        var node = new Node { Position = new(1, 2, 3), Scale = new(2), Turn = 30 };
        bool done = false;
        // Turn takes the shorter way round: from 30 to 340 it goes back by 50 degrees, so half-way
        // is 365, the same as 5. TurnBy adds what it is told and passes 210 on its way to 390.
        var tween = what switch
        {
            "move" => Tween.Move(node, new(3, NaN, NaN), 1),
            "move by" => Tween.MoveBy(node, new(2, 2, 0), 1),
            "scale" => Tween.Scale(node, new(3, NaN, NaN), 1),
            "scale by" => Tween.ScaleBy(node, new(2, 1, 1), 1),
            "turn" => Tween.Turn(node, 340, 1),
            "turn by" => Tween.TurnBy(node, 360, 1),
            "punch" => Tween.PunchScale(node, new(1), 1),
            "shake" => Tween.Shake(node, new(1), 1),
            "there and back" => Tween.Move(node, new(3, 2, 3), 0.5f),
            _ => Tween.Along(node, [new(1, 2, 3), new(2, 6, 3), new(3, 2, 3)], 1),
        };
        // One way takes 0.5 seconds and PingPong runs twice, so the first check meets the far end
        // and the second the start.
        if (what == "there and back") tween.With(Ease.Linear, Repeat.PingPong, 2);
        else tween.With(Ease.Linear);
        tween.Then(() => done = true);
        Run(backend, 0.5);
        // Punch and shake have no half-way value here, only the end is compared.
        if (halfWay != "") Near(halfWay);
        Assert.False(done);
        Run(backend, 0.5);
        Near(end);
        Assert.True(done && !tween.IsRunning && Tween.Count(node) == 0);

        void Near(string expected)
        {
            float[] numbers = [.. expected.Split(' ').Select(float.Parse)];
            // Kinds beginning with m or a, the shake and the way there and back change the
            // position, the others the scale. A single number is a turn, spread over three axes to
            // share the same distance check.
            var actual = numbers.Length == 1 ? new Vector3(node.Turn) : what[0] is 'm' or 'a' || what is "shake" or "there and back" ? node.Position : node.Scale;
            Assert.True(Vector3.Distance(numbers.Length == 1 ? new(numbers[0]) : new(numbers), actual) < 1e-3, $"{expected} is {actual}");
        }
    });

    [Fact]
    public void Eases_begin_at_0_and_end_at_1()
    {
        // A punch swings out and returns, so it ends at 0 where the others reach 1.
        foreach (var ease in Enum.GetValues<Ease>())
            Assert.Equal((ease, 0, ease == Ease.Punch ? 0 : 1), (ease, MathF.Round(ease.At(0), 4), MathF.Round(ease.At(1), 4)));
        // Pins the numbers behind the names, so a value inserted before Punch fails here.
        Assert.Equal((21, 32), ((int)Ease.Linear, (int)Ease.Punch));
    }

    [Fact]
    public void Are_counted_and_stopped_by_name_and_kind() => Fresh.Start(static () =>
    {
        var backend = new NullBackend();
        var node = new Node();
        int told = 0, waited = 0;
        Tween.Move(node, Vector3.One, 1).Named("home").Then(() => told++);
        Tween.MoveBy(node, Vector3.One, 1);
        Tween.PunchScale(node, Vector3.One, 1);
        Await(Tween.Scale(node, new(5), 1).Named("home")).Forget();
        // Move and MoveBy both count as the kind "move", and kinds are matched whatever their
        // case.
        Assert.Equal((4, 2, 2, 1, 1), (Tween.Count(node), Tween.Count(node, "home"), Tween.Count(node, kind: "move"), Tween.Count(node, kind: "Punch"), Tween.Count(node, "home", "Scale")));

        // Finishing jumps to the end, so the scale is 5 and the await goes on. The moves are
        // stopped without it, and their Then is not called: told stays 0, waited becomes 1.
        Tween.Stop(node, "home", "scale", finish: true);
        Tween.Stop(node, kind: "MOVE");
        Assert.Equal((1, new Vector3(5)), (Tween.Count(node), node.Scale));
        Run(backend, 1);
        Assert.Equal((0, 1), (told, waited));

        async Task Await(Tween tween)
        {
            await tween;
            waited++;
        }
    });

    [Fact]
    public void While_the_node_is_hidden_only_endless_ones_rest() => Fresh.Start(static () =>
    {
        var backend = new NullBackend();
        var node = new Node();
        Tween.TurnBy(node, 90, 1).With(Ease.Linear, Repeat.Loop);
        Tween.Move(node, Vector3.One, 1);
        node.IsOn = false;
        Run(backend, 1);
        Assert.Equal((0, Vector3.One), (node.Turn, node.Position));
        node.IsOn = true;
        Run(backend, 0.5);
        // The loop did not count the hidden second: half a second of 90 degrees is 45.
        Assert.Equal(45, node.Turn, 3);
    });

    [Fact]
    public void A_sequence_keeps_its_time_line() => Fresh.Start(static () =>
    {
        var backend = new NullBackend();
        var node = new Node();
        var calls = new List<string>();
        void Say(string what) => calls.Add($"{what} {node.Position.X:0.#}");
        // One round lasts 1.5 seconds: a move until 0.5, a pause until 1, then a move with the
        // scale beside it. At 1.25 the node is half-way from 1 to 3; at 2.25 the second round has
        // passed its first call; at 3.25 both are over.
        var sequence = new Sequence().Add(Tween.Move(node, new(1, 0, 0), 0.5f).With(Ease.Linear)).Call(() => Say("there")).Pause(0.5f)
            .Add(Tween.Move(node, new(3, 0, 0), 0.5f).With(Ease.Linear)).With(Tween.Scale(node, new(2), 0.5f).Then(() => Say("grown"))).Call(() => Say("end")).Repeat(2);
        Run(backend, 1.25);
        Assert.Equal(2, node.Position.X, 3);
        Run(backend, 1);
        Assert.Equal(["there 1", "grown 3", "end 3", "there 1"], calls);
        Assert.True(sequence.IsRunning);
        Run(backend, 1);
        Assert.Equal((6, false), (calls.Count, sequence.IsRunning));
    });

    static void Run(NullBackend backend, double seconds)
    {
        // A frame before the clock moves lets new tweens begin at the present time.
        Frame.Run(backend);
        for (int i = 0; i < 10; i++)
        {
            backend.Now += seconds / 10;
            Frame.Run(backend);
        }
    }
}
