/*
 * Pins down the order in which a frame calls components, routines and tweens, and what happens to
 * nodes that appear, vanish or fail in the middle of it. Teller writes each callback it gets into
 * the shared list told, and can run one action from inside a chosen callback. A test sets the
 * clock, runs a frame, then compares what Taken returns with the expected lines. Taken also
 * empties the list, so each comparison covers what came since the one before.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class FrameTests
{
    /// <summary>
    /// Static so that Teller and the static lambdas of the tests reach the same list; its order is
    /// the order of the calls.
    /// </summary>
    static readonly List<string> told = [];

    [Fact]
    public void A_frame_has_one_order() => Fresh.Start(static () =>
    {
        var backend = new NullBackend { Now = 1 };
        // A node made apart tells nothing while components are added. Attach sets off the
        // callbacks, parent before child, although the child got its Teller first.
        var parent = Node.Apart("parent");
        var child = new Node("child", parent);
        child.Add<Teller>();
        parent.Add<Teller>();
        parent.Attach(null);
        Assert.Equal(["parent Created", "parent Shown", "child Created", "child Shown"], Taken());

        // The first frame starts the components but makes no OnStep, as no time has passed before
        // it.
        Frame.Run(backend);
        Assert.Equal(["parent Started", "child Started", "parent Frame", "child Frame", "parent LateFrame", "child LateFrame"], Taken());

        child.Get<Teller>()!.Run(Steps());
        Tween.Value(0, 1, 0.01f, static _ => told.Add("tween"));
        // 0.04 s make two rounds of OnStep, both before OnFrame. The routine's first step stands
        // ahead of them because Run takes it at once; its second falls between OnFrame and the
        // tween, and Wait.FrameEnd resumes after OnLateFrame.
        backend.Now += 0.04;
        Frame.Run(backend);
        Assert.Equal(["first step", "parent Step", "child Step", "parent Step", "child Step", "parent Frame", "child Frame", "second step", "tween", "parent LateFrame", "child LateFrame", "drawn"], Taken());

        // Switching off and on tells Hidden and Shown again, but not Created. DestroyNow hides the
        // whole branch before the first Destroyed is told.
        parent.IsOn = false;
        parent.IsOn = true;
        parent.DestroyNow();
        Assert.Equal(["parent Hidden", "child Hidden", "parent Shown", "child Shown", "parent Hidden", "child Hidden", "parent Destroyed", "child Destroyed"], Taken());

        static IEnumerator<Wait> Steps()
        {
            told.Add("first step");
            yield return Wait.Frame;
            told.Add("second step");
            yield return Wait.FrameEnd;
            told.Add("drawn");
        }
    });

    [Fact]
    public void What_comes_during_a_frame_has_its_first_frame_next_time_and_what_goes_gets_none() => Fresh.Start(static () =>
    {
        var backend = new NullBackend();
        var maker = new Node("maker").Add<Teller>();
        var victim = new Node("victim").Add<Teller>();
        Frame.Run(backend);
        Taken();

        maker.During = ("Frame", () =>
        {
            // Disarmed first, so that the next frame does not make another node.
            maker.During = default;
            new Node("new").Add<Teller>();
            victim.Node.DestroyNow();
        });
        Frame.Run(backend);
        // The victim loses its OnFrame although it was there when the frame began. The new node is
        // created and shown at once, but has to wait for the next frame to be started, and gets no
        // OnLateFrame in this one.
        Assert.Equal(["maker Frame", "new Created", "new Shown", "victim Hidden", "victim Destroyed", "maker LateFrame"], Taken());
        Frame.Run(backend);
        Assert.Equal(["new Started", "maker Frame", "new Frame", "maker LateFrame", "new LateFrame"], Taken());
    });

    /// <summary>The callback runs to its end, and no other follows except hidden and destroyed.</summary>
    [Theory]
    [InlineData("Created", true, "Created, Destroyed, end")]
    [InlineData("Created", false, "Created, end, Destroyed")]
    [InlineData("Shown", true, "Created, Shown, Hidden, Destroyed, end")]
    [InlineData("Shown", false, "Created, Shown, end, Hidden, Destroyed")]
    [InlineData("Started", true, "Created, Shown, Started, Hidden, Destroyed, end")]
    [InlineData("Started", false, "Created, Shown, Started, end, Hidden, Destroyed")]
    [InlineData("Step", false, "Created, Shown, Started, Step, end, Hidden, Destroyed")]
    [InlineData("Frame", true, "Created, Shown, Started, Step, Frame, Hidden, Destroyed, end")]
    [InlineData("Frame", false, "Created, Shown, Started, Step, Frame, end, Hidden, Destroyed")]
    [InlineData("LateFrame", true, "Created, Shown, Started, Step, Frame, LateFrame, Hidden, Destroyed, end")]
    [InlineData("Hidden", true, "Created, Shown, Started, Step, Frame, LateFrame, Hidden, end, Destroyed")]
    [InlineData("Destroyed", true, "Created, Shown, Started, Step, Frame, LateFrame, Hidden, Destroyed, end")]
    public void Destroying_from_a_callback(string callback, bool now, string expected) =>
        Fresh.Start(callback, now, expected, static (callback, now, expected) =>
        {
            var backend = new NullBackend();
            // Run before the node exists, so that the 0.021 s added below count as time passed and
            // the node's first frame already holds an OnStep.
            Frame.Run(backend);

            var node = Node.Apart("node");
            var teller = node.Add<Teller>();
            // Set before Attach, because Created and Shown are told inside that call.
            teller.During = (callback, () =>
            {
                teller.During = default;
                if (now) node.DestroyNow();
                else node.Destroy();
                // Marks the end of the callback. Lines before it came from within DestroyNow; with
                // Destroy, Hidden and Destroyed come after it.
                told.Add("node end");
            });
            node.Attach(null);
            backend.Now += 0.021;
            Frame.Run(backend);
            // For "Hidden" and "Destroyed" nothing has destroyed the node yet, so this call is
            // what brings the callback about. DestroyNow called again from inside Hidden does not
            // tell Hidden twice.
            if (!node.IsDestroyed) node.DestroyNow();
            Assert.Equal(expected.Split(", ").Select(static word => "node " + word), Taken());
        });

    [Fact]
    public void Until_the_end_of_the_frame_a_destroyed_node_is_found() => Fresh.Start(static () =>
    {
        var backend = new NullBackend();
        var parent = new Node("parent");
        var child = new Node("child", parent);
        // Destroy without a delay takes effect at the end of the next frame run. From then on the
        // variable compares equal to null, although it still holds the object.
        child.Destroy();
        Assert.True(child == parent.Child("child") && parent.Children.Count == 1 && child.IsShown);
        Frame.Run(backend);
        Assert.True(child == null && parent.Children.Count == 0);

        // Counted on the clock: after 0.3 s the node is still there, after 0.5 s it is gone.
        parent.Destroy(0.5f);
        backend.Now += 0.3;
        Frame.Run(backend);
        Assert.True(parent);
        backend.Now += 0.2;
        Frame.Run(backend);
        Assert.False(parent);
    });

    [Fact]
    public void Is_told_when_it_comes_into_view_and_leaves_it() => Fresh.Start(static () =>
    {
        var backend = new NullBackend();
        var camera = new Node { Position = new(100, 0, 0) }.Add<Camera>();
        var seen = new List<bool>();
        var node = new Node();
        node.Add<Sprite>();
        node.Add<Watcher>().Seen = seen;
        // The node stays at 0 while the camera moves: out of view at 100, in at 0, still in at 1,
        // out at 50. Only the two changes are told, not the state at the start.
        foreach (float x in new[] { 100, 0, 1, 50 })
        {
            camera.Node.Position = new(x, 0, 0);
            Frame.Run(backend);
        }
        Assert.Equal([true, false], seen);
    });

    sealed class Watcher : Component
    {
        public List<bool> Seen = [];
        protected override void OnSeen(bool seen) => Seen.Add(seen);
    }

    [Fact]
    public void One_failure_stays_one() => Fresh.Start(static () =>
    {
        var backend = new NullBackend();
        var lines = new List<string>();
        Log.Written += lines.Add;
        // Throws in each frame. The first two frames run at the same clock time and give one log
        // line between them; a second later the same failure is logged again.
        new Node("broken").Add<Teller>().During = ("Frame", static () => throw new InvalidOperationException("ouch"));
        new Node("fine").Add<Teller>();
        Frame.Run(backend);
        Frame.Run(backend);
        Assert.Equal(2, told.Count(static line => line == "fine Frame"));
        Assert.Contains("Teller.OnFrame on broken: InvalidOperationException: ouch", Assert.Single(lines));
        backend.Now += 1;
        Frame.Run(backend);
        Assert.Equal(2, lines.Count);
    });

    static string[] Taken()
    {
        string[] all = [.. told];
        told.Clear();
        return all;
    }

    sealed class Teller : Component
    {
        public (string Callback, Action Do) During;

        protected override void OnCreated() => Say("Created");
        protected override void OnShown() => Say("Shown");
        protected override void OnStarted() => Say("Started");
        protected override void OnStep() => Say("Step");
        protected override void OnFrame() => Say("Frame");
        protected override void OnLateFrame() => Say("LateFrame");
        protected override void OnHidden() => Say("Hidden");
        protected override void OnDestroyed() => Say("Destroyed");

        void Say(string callback)
        {
            // Written before the action runs, so a callback's own line precedes the lines it
            // causes.
            told.Add($"{Node.Name} {callback}");
            if (During.Callback == callback) During.Do();
        }
    }
}
