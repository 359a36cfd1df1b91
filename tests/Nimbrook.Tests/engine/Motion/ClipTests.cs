/*
 * Checks that clips move parts relative to their rest pose, follow one another and work on copies.
 * Figure builds a node with an arm and two clips, wave and breathe, and Run lets time pass in
 * frames. The tests compare the arm's turn and place at chosen moments, so the lengths and keys in
 * Figure and the times given to Run belong together.
 */
using System.Numerics;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class ClipTests
{
    [Fact]
    public void Moves_parts_from_how_they_stand_and_lets_them_go_back() => Fresh.Start(static () =>
    {
        var backend = new NullBackend();
        var (figure, arm) = Figure();
        var clips = figure.Get<Clips>()!;
        Assert.Equal("", clips.Playing);
        var finished = new List<string>();
        clips.Finished += finished.Add;

        clips.Trigger("greeting");
        Run(backend, 0.5);
        // Half-way through wave the track's 90 is added to the arm's own 10. The call at 0.9 is
        // still to come.
        Assert.Equal(("wave", 100f), (clips.Playing, MathF.Round(arm.Turn, 2)));
        Assert.Equal(0, figure.Get<Waver>()!.Greetings);
        Run(backend, 0.5);
        Assert.Equal(("breathe", 1, "wave"), (clips.Playing, figure.Get<Waver>()!.Greetings, Assert.Single(finished)));
        Run(backend, 0.5);
        // Wave has ended and left the turn at 10 again; breathe is at its middle and lifts the arm
        // by 1 from (1, 2).
        Assert.Equal((10f, new Vector3(1, 3, 0)), (arm.Turn, arm.Position));
        clips.Stop(restPose: true);
        Assert.Equal(new Vector3(1, 2, 0), arm.Position);
    });

    [Fact]
    public void Copies_play_on_their_own_nodes() => Fresh.Start(static () =>
    {
        var backend = new NullBackend();
        var (figure, arm) = Figure();
        var copy = figure.Copy();
        Assert.True(copy.Get<Clips>()!.Play("wave"));
        Run(backend, 0.5);
        // Tracks name their part, and the copy's clips have to find the arm of the copy, so the
        // first arm keeps its 10.
        Assert.Equal((10f, 100f), (arm.Turn, MathF.Round(copy.Child("arm")!.Turn, 2)));
    });

    static (Node Figure, Node Arm) Figure()
    {
        var figure = new Node("figure");
        figure.Add<Waver>();
        var arm = new Node("arm", figure) { Position = new(1, 2, 0), Turn = 10 };
        var wave = new Clip("wave", 1, false) { StartsOn = "greeting", Then = "breathe", Calls = { (0.9f, "Greet") } };
        wave.Tracks.Add(new("arm", ClipProperty.Turn, [new(0, default), new(0.5f, new(90)), new(1, default)]));
        var breathe = new Clip("breathe", 1, true);
        breathe.Tracks.Add(new("arm", ClipProperty.Move, [new(0, default), new(0.5f, new(0, 1, 0, 0)), new(1, default)]));
        figure.Add<Clips>().Add([wave, breathe]);
        return (figure, arm);
    }

    /// <summary>
    /// The first frame passes no time of its own; then ten equal steps follow, so calls and changes
    /// between clips happen on the way and not in one jump.
    /// </summary>
    static void Run(NullBackend backend, double seconds)
    {
        Frame.Run(backend);
        for (int i = 0; i < 10; i++)
        {
            backend.Now += seconds / 10;
            Frame.Run(backend);
        }
    }

    sealed class Waver : Component
    {
        public int Greetings;
        /// <summary>
        /// Called by its name from the clip, so renaming it here alone would break the call.
        /// </summary>
        void Greet() => Greetings++;
    }
}
