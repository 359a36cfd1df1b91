/*
 * Runs waits through hand-driven frames and checks when the code behind them goes on. The tests
 * move the clock of a NullBackend and call Frame.Run themselves, so the frame in which a wait ends
 * can be counted. The same wait is tried in a routine, started on a Sleeper, and in an async
 * method. The other tests cover how a routine ends, how a failed task reaches it, and how an await
 * returns to the thread that runs the frames.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class WaitTests
{
    /// <summary>
    /// Static because the lambda given to Wait.Until is static and can capture no local.
    /// </summary>
    static bool ready;

    /// <summary>In which frame of 0.1 s a step after the wait is taken; the first runs inside the call.</summary>
    [Theory]
    [InlineData("frame", 1, 1)]
    [InlineData("frame", 0, 1)]
    [InlineData("seconds", 1, 3)]
    [InlineData("seconds", 2, 2)]
    [InlineData("seconds", 0, -1)]
    [InlineData("real", 0, 3)]
    [InlineData("until", 0, 2)]
    [InlineData("over", 0, 0)]
    [InlineData("breath", 0, 0)]
    [InlineData("steps", 0, 3)]
    [InlineData("task", 0, 2)]
    public void Ends_in_its_frame(string wait, float scale, int expected) => Fresh.Start(wait, scale, expected, static (wait, scale, expected) =>
    {
        Time.Scale = scale;
        var task = new TaskCompletionSource();
        // Called once for the routine and once for the async method, so each asks for its own
        // wait; for "task" both depend on the same task.
        Wait Asked() => wait switch
        {
            "frame" => Wait.Frame,
            "seconds" => Wait.Seconds(0.3f),
            "real" => Wait.RealSeconds(0.3f),
            "until" => Wait.Until(static () => ready),
            "over" => Wait.Seconds(0),
            "breath" => Wait.Breath,
            "steps" => Wait.For(Steps(Wait.RealSeconds(0.3f), static () => { })),
            _ => Wait.For(task.Task),
        };

        using var backend = new NullBackend();
        App.Backend = backend;
        Frame.Run(backend);
        // -1 remains if the step is never taken, as with seconds at scale 0; 0 means it was taken
        // inside the starting call, before the loop.
        int inRoutine = -1, inMethod = -1, frame = 0;
        new Node().Add<Sleeper>().Run(Steps(Asked(), () => inRoutine = frame));
        Await().Forget();
        for (frame = 1; frame <= 4; frame++)
        {
            // The clock moves before the frame runs. At scale 2 a frame counts 0.2 s, so 0.3 s are
            // over in frame 2 (0.4 s); at scale 1 it takes until frame 3.
            backend.Now += 0.1;
            ready = frame == 2;
            if (ready) task.SetResult();
            Frame.Run(backend);
        }
        Assert.Equal((expected, expected), (inRoutine, inMethod));

        async Task Await()
        {
            await Asked();
            inMethod = frame;
        }
        static IEnumerator<Wait> Steps(Wait first, Action then)
        {
            yield return first;
            then();
        }
    });

    [Fact]
    public void Routines_end_with_their_hidden_node_and_not_with_their_component() => Fresh.Start(static () =>
    {
        var backend = new NullBackend();
        var sleeper = new Node().Add<Sleeper>();
        int steps = 0, ends = 0;
        // The first step is taken inside Run and the second in the frame below, although the
        // component is off by then: hence 2.
        var routine = sleeper.Run(Count());
        sleeper.IsOn = false;
        Frame.Run(backend);
        Assert.Equal((2, 0, false), (steps, ends, routine.IsDone));

        sleeper.Node.IsOn = false;
        // On a hidden node the routine is done at once and its body never begins, so it adds to
        // neither steps nor ends.
        Assert.True(sleeper.Run(Count()).IsDone);
        sleeper.Node.IsOn = true;
        Frame.Run(backend);
        Assert.Equal((2, 1, true), (steps, ends, routine.IsDone));

        IEnumerator<Wait> Count()
        {
            try
            {
                while (true)
                {
                    steps++;
                    yield return Wait.Frame;
                }
            }
            finally { ends++; }
        }
    });

    [Fact]
    public void A_task_that_fails_fails_the_routine_that_waits_for_it() => Fresh.Start(static () =>
    {
        var backend = new NullBackend();
        var task = new TaskCompletionSource();
        bool wentOn = false;
        var routine = new Node().Add<Sleeper>().Run(Steps());
        Frame.Run(backend);
        // Set between two frames: the next one ends the routine without taking the step behind the
        // wait.
        task.SetException(new IOException("the disk is full"));
        Frame.Run(backend);
        Assert.Equal((true, false), (routine.IsDone, wentOn));
        Assert.Contains("the disk is full", Assert.Single(Report.Errors));

        IEnumerator<Wait> Steps()
        {
            yield return Wait.For(task.Task);
            wentOn = true;
        }
    });

    [Fact]
    public void Work_from_other_threads_comes_back_to_the_game() => Fresh.Start(static () =>
    {
        using var backend = new NullBackend();
        int before = Environment.CurrentManagedThreadId, after = 0;
        GameThread.Enter();
        Tasks.WorkInsideCalls = false;
        Work().Forget();
        SpinWait.SpinUntil(() =>
        {
            Frame.Run(backend);
            return after != 0;
        }, 10_000);
        GameThread.Leave();
        Assert.Equal(before, after);

        async Task Work()
        {
            int there = await Tasks.Run(static () => Environment.CurrentManagedThreadId);
            // -1 marks work that ran on the game's own thread. It stops the spinning at once and
            // fails the assert, whereas 0 keeps it going for up to 10 s.
            after = there == before ? -1 : Environment.CurrentManagedThreadId;
        }
    });

    sealed class Sleeper : Component;
}
