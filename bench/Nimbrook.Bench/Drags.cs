using System.Diagnostics;
using System.Numerics;
using Nimbrook.Engine;
using Nimbrook.Local;

namespace Nimbrook.Bench;

/// <summary>A finger draws loops over a full camp with one thing after the other: whole frames, and what they allocate.</summary>
static class Drags
{
    const int Things = 12, FramesOfEach = 360;
    const float WidthOfLoop = 0.3f, HeightOfLoop = 0.25f;      // of the screen, to each side

    /// <summary>In a copy of a saved camp, or in one that is grown for it.</summary>
    public static void Run(string? save)
    {
        string folder = Directory.CreateTempSubdirectory("nimbrook-bench-").FullName;
        try
        {
            if (save == null) Starts.Grow(folder);
            else
            {
                string copy = Directory.CreateDirectory(Path.Combine(folder, "save")).FullName;
                foreach (string file in Directory.GetFiles(save)) File.Copy(file, Path.Combine(copy, Path.GetFileName(file)));
            }
            Drag(folder);
        }
        finally { Directory.Delete(folder, recursive: true); }
    }

    static void Drag(string folder)
    {
        using var game = GameHost.Headless(new(typeof(Nimbrook.Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform")), DataFolder = folder, Seed = 1 });
        game.Until(static () => Nimbrook.Game.InHomeCampArea && Nimbrook.Game.HasResetMainPanel);
        game.Seconds(10);
        for (int panel = 0; panel < 5 && UIManager.HasUI(); panel++)
        {
            UIManager.Instance.CloseAllUI();
            game.Seconds(2);
        }

        Timing.Print($"{DrawnObject.GetAllDrawnObjects().Count} things, nobody drags", FramesOfEach, _ => game.Frames());
        var (times, held) = (new List<double>(), 0);
        long allocated = 0;
        foreach (var thing in InTheMiddle())
        {
            var from = OnScreen(thing);
            Send(InputKind.TouchDown, from);
            game.Frames(10);
            for (int frame = 0; frame < FramesOfEach; frame++)
            {
                float turn = frame * MathF.Tau / FramesOfEach;
                Send(InputKind.TouchMove, new(Screen.Width * (0.5f + WidthOfLoop * MathF.Sin(3 * turn)), Screen.Height * (0.5f + HeightOfLoop * MathF.Sin(4 * turn))));
                long began = Stopwatch.GetTimestamp(), bytes = GC.GetAllocatedBytesForCurrentThread();
                game.Frames();
                times.Add(Stopwatch.GetElapsedTime(began).TotalMilliseconds);
                allocated += GC.GetAllocatedBytesForCurrentThread() - bytes;
            }
            if (MasterObjectMover.Dragged == thing) held++;
            MasterObjectMover.Instance.LetGo();                // it lies down without merging
            Send(InputKind.TouchUp, from);
            game.Seconds(2);
        }
        Timing.Print($"… {held} things are dragged over them", [.. times], $", mean {times.Average():0.000} ms, {allocated / times.Count} bytes a frame");
    }

    /// <summary>One of each kind, the same in each run.</summary>
    static List<DrawnObject> InTheMiddle() =>
        [.. DrawnObject.GetAllDrawnObjects().Where(static one => one is { RequiresCellPlacement: true, Definition.Matchable: true } && one.IsInADraggableState() && IsInTheMiddle(OnScreen(one)))
            .DistinctBy(static one => one.Definition).OrderBy(static one => one.GetPrefabName, StringComparer.Ordinal).Take(Things)];

    static bool IsInTheMiddle(Vector2 at) => MathF.Abs(at.X / Screen.Width - 0.5f) < WidthOfLoop && MathF.Abs(at.Y / Screen.Height - 0.5f) < HeightOfLoop;

    static Vector2 OnScreen(DrawnObject thing) => Camera.Main!.ToScreen(new(thing.Position2D, 0));

    static void Send(InputKind kind, Vector2 at) => ((NullBackend)App.Backend).Events.Enqueue(new(kind, 0, at, default, null));
}
