using System.Diagnostics;
using Nimbrook.Desktop;
using Nimbrook.Engine;
using Nimbrook.Local;

namespace Nimbrook.Bench;

/// <summary>What fifty visits to islets leave in memory, with everything drawn as in a window.</summary>
static class Visits
{
    const int Count = 50;

    static readonly string[] islets = ["Level_1_1", "Level_1_2", "Level_1_3", "Level_1_4", "Level_2_1", "Level_2_2", "Level_2_3", "Level_2_4", "Level_2_5", "Level_2_6", "Level_2_7", "Level_2_8"];

    public static void Run()
    {
        Memory.GiveLargePiecesBack();
        string folder = Directory.CreateTempSubdirectory("nimbrook-bench-").FullName;
        using (var backend = new SdlBackend(headless: true, DateTime.UtcNow))
        using (var game = new GameHost(new(typeof(Nimbrook.Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform")), DataFolder = folder }, backend))
        {
            game.Tap("Btn_Enter");
            game.Until(static () => Nimbrook.Game.InHomeCampArea && Nimbrook.Game.HasResetMainPanel);
            Tell(game, "at home for the first time");
            for (int visit = 1; visit <= Count; visit++)
            {
                Go(game, islets[visit % islets.Length]);
                Go(game, Consts.LEVEL_HOME);
                if (visit is 1 or 12 or 24 or 36 or Count) Tell(game, $"at home after {visit} visits");
            }
        }
        Directory.Delete(folder, recursive: true);
    }

    static void Go(GameHost game, string place)
    {
        Nimbrook.Game.Instance.LoadLevel(place);
        if (!game.Until(() => Nimbrook.Game.CurrentLevelID == place && Nimbrook.Game.GameState == GameStateID.InLevel && !Nimbrook.Game.IsChangingScenes))
            throw new InvalidOperationException($"{place} did not open");

        for (int picture = 0; picture < 3; picture++) Look(game, 0.3f);
    }

    /// <summary>Headless, only wanted pictures are drawn.</summary>
    static void Look(GameHost game, float seconds)
    {
        Shots.Take(Path.Combine(Path.GetTempPath(), "nimbrook-visit.png"));
        game.Seconds(seconds);
    }

    static void Tell(GameHost game, string when)
    {
        for (int second = 0; second < 25; second++) Look(game, 1);      // pages of the place that was left are kept for a while
        GC.Collect(2, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        Console.WriteLine($"{when}: {Process.GetCurrentProcess().WorkingSet64 / 1e6:0} MB, of them {GC.GetTotalMemory(false) / 1e6:0} MB objects, {DrawnObject.GetAllDrawnObjects().Count} things");
    }
}
