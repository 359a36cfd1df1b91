/*
 * Covers work that happens later: DelayInvoke counts frames' time, and RegularRunTaskC waits for a
 * time on the game's clock. The tests drive time by hand, through the backend's Now and Start or
 * through GetServerTimeSuccess, so results don't depend on the machine's speed. Between them sits
 * a test of how that clock treats jumps of the computer's time.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class DelayTests
{
    /// <summary>Frames of 0.2 s. The first step is taken inside the call, in frame 0.</summary>
    [Theory]
    [InlineData(0.5, 1, false, "update 0, update 1, update 2, done 3")]
    [InlineData(0.5, 0, false, "update 0, update 1, update 2, update 3, update 4")]
    [InlineData(0.5, 0, true, "update 0, update 1, update 2, done 3")]
    [InlineData(0, 0, false, "done 0")]
    public void Calls_later(float delay, float scale, bool inRealTime, string expected) => Fresh.Start(delay, scale, inRealTime, expected, static (delay, scale, inRealTime, expected) =>
    {
        // Two frames run first, so that Time has a real step of 0.2 s before the delay begins.
        using var backend = new NullBackend();
        App.Backend = backend;
        Time.Scale = scale;
        Frame.Run(backend);
        backend.Now += 0.2;
        Frame.Run(backend);

        // Both callbacks capture this variable, so the loop has to reuse it for the labels to be
        // right. Frame 3 is 0.6 s after the call, the first to pass 0.5. At scale 0 only real time
        // gets there.
        int frame = 0;
        var told = new List<string>();
        DelayInvoke.DelayDo(() => told.Add($"done {frame}"), delay, inRealTime, () => told.Add($"update {frame}"));
        for (frame = 1; frame <= 4; frame++)
        {
            backend.Now += 0.2;
            Frame.Run(backend);
        }
        Assert.Equal(expected, string.Join(", ", told));
    });

    [Fact]
    public void The_computer_s_clock_may_jump_once_the_backend_has_told_the_time() => Fresh.Start(static () =>
    {
        using var backend = new NullBackend { Start = new(2026, 3, 1, 15, 59, 58, DateTimeKind.Utc) };
        App.Backend = backend;
        Frame.Run(backend);
        Assert.Equal(new DateTime(2026, 3, 1, 23, 59, 58), TimeC.Cn.Now);

        backend.Now += 2;
        Frame.Run(backend);
        Assert.Equal(new DateTime(2026, 3, 2), TimeC.Cn.Now);

        // From here on the backend's time leads: 06:13:20 plus 61.5 s gives 06:14:21, without the
        // half second, and the jump of three years has no effect.
        TimeC.Server.GetServerTimeSuccess("1700000000000");
        backend.Start = backend.Start.AddYears(-3);
        backend.Now += 61.5;
        Frame.Run(backend);
        Assert.Equal(new DateTime(2023, 11, 15, 6, 14, 21), TimeC.Cn.Now);
    });

    [Fact]
    public void Tasks_run_once_at_their_time_unless_their_scene_is_gone() => Fresh.Start(static () =>
    {
        TimeC.Server.GetServerTimeSuccess(1700000000000);
        var told = new List<string>();
        var tasks = RegularRunTaskC.Instance;
        var soon = TimeC.Cn.Now.AddSeconds(3);
        tasks.AddTask(soon, () => told.Add("scene"), canChangeScene: false, execIfTimeOverNow: false);
        // Adds a task while tasks are being run, which must not upset the pass, even with no
        // action given.
        tasks.AddTask(soon, () => { told.Add("game"); tasks.AddTask(soon, null, true, true); }, canChangeScene: true, execIfTimeOverNow: false);
        int moved = tasks.AddTask(soon, () => told.Add("never"), canChangeScene: true, execIfTimeOverNow: false);
        // Replaces both time and action, so neither "never" nor "later" is told.
        tasks.UpdateTask(moved, soon.AddSeconds(60), () => told.Add("later"), canChangeScene: true, execIfTimeOverNow: false);
        // Runs inside the call and gets no number, hence -1.
        Assert.Equal(-1, tasks.AddTask(TimeC.Cn.Now, () => told.Add("at once"), canChangeScene: true, execIfTimeOverNow: true));
        // Drops the task that may not outlive its scene. The pass after it comes three seconds too
        // early and must run nothing.
        tasks.OnSceneLoad();
        tasks.OnUpdatePer1s();

        TimeC.Server.GetServerTimeSuccess(1700000003000);
        tasks.OnUpdatePer1s();
        // A second pass at the same time shows that a finished task is gone.
        tasks.OnUpdatePer1s();
        Assert.Equal(["at once", "game"], told);
    });
}
