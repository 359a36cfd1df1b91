using System.Globalization;
using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>Somebody plays, and the program is killed again and again; each start begins at the same date, as if the clock had been set back. More kills: NIMBROOK_KILLS=500.</summary>
public class KilledGameTests
{
    const double MostSecondsLost = 2.1;                 // the game saves two seconds after a change at the latest
    const int LongestRound = 1000;                      // milliseconds until the kill
    const int FewThings = 40;
    const char End = ';';                               // a line without it was cut by the kill, or comes from the game

    static readonly string[] kinds = ["Dreamflower_1", "Home_Chest_1", "Magic_Coin_1_Root", "Life_Orb_1_Root", "Stone_1_Root", "Mushroom_2"];
    static readonly int kills = int.Parse(Environment.GetEnvironmentVariable("NIMBROOK_KILLS") ?? "3");

    /// <summary>What the player had, from a second of the game on.</summary>
    readonly record struct Belongings(double Since, string Things);

    [Fact]
    public void The_next_start_finds_what_was_there()
    {
        using var folder = new TemporaryFolder();
        var random = new Random(4);
        var played = new List<Belongings>();
        double safe = 0;                                // when all that the game had saved until then was on the disk
        for (int round = 0; round <= kills; round++)
        {
            using var child = Child.Start(PlayForEver, $"{folder.Path}|{round}");
            try
            {
                var found = Next(child);
                Assert.True(found != null, $"start {round + 1} found no whole camp");
                if (round > 0) CheckNothingIsLost(played, safe, found.Value.Things, round);
                if (round == kills) return;

                using var killer = new System.Threading.Timer(_ => child.Kill(), null, random.Next(LongestRound), Timeout.Infinite);
                (played, safe) = ([found.Value], 0);
                while (Next(child) is { } state)
                    if (state.Things == "") safe = state.Since;
                    else played.Add(state);
            }
            finally
            {
                child.Kill();
                child.WaitForExit();
            }
        }
    }

    static Belongings? Next(System.Diagnostics.Process child)
    {
        while (child.StandardOutput.ReadLine() is { } line)
            if (line.EndsWith(End)) return new(double.Parse(line.Split(' ')[0], CultureInfo.InvariantCulture), line[(line.IndexOf(' ') + 1)..^1]);
        return null;
    }

    static void CheckNothingIsLost(List<Belongings> played, double safe, string found, int round)
    {
        int newest = played.FindLastIndex(state => state.Things == found);
        Assert.True(newest >= 0, $"after kill {round} it was as never before: {Difference(played, found)}");
        double until = newest == played.Count - 1 ? double.MaxValue : played[newest + 1].Since;
        Assert.True(until >= safe - MostSecondsLost, $"after kill {round} {safe - until:0.0} s are missing, first {(newest < played.Count - 1 ? Difference([played[newest]], played[newest + 1].Things) : "")}");
    }

    /// <summary>What is there now or was there in the state that is most alike.</summary>
    static string Difference(List<Belongings> played, string found)
    {
        var now = found.Split(' ').ToHashSet();
        return played.Select(state =>
        {
            var then = state.Things.Split(' ').ToHashSet();
            return $"now {string.Join(' ', now.Except(then))}, at {state.Since} {string.Join(' ', then.Except(now))}";
        }).MinBy(static text => text.Length)!;
    }

    /// <summary>Says what there is whenever that changes, and when all that was saved is on the disk.</summary>
    static void PlayForEver(string folderAndSeed)
    {
        var (folder, seed) = folderAndSeed.Split('|') is [var path, var number] ? (path, int.Parse(number)) : default;
        using var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader")
        {
            Sdk = new LocalSdk(Path.Combine(folder, "platform")), Settings = new JournalStore(Path.Combine(folder, "save")), DataFolder = folder, Seed = seed,
        });
        if (seed == 0)
        {
            game.Tap("Btn_Enter");
        }
        if (!game.Until(static () => Game.GameState == GameStateID.InLevel && Game.Instance.CurrentLevel is { m_state: LevelStateID.Playing })) return;

        BoardChecker.Check(Board.Instance);
        Assert.Empty(game.Errors);
        string said = Things();
        Say(said);
        var isSaid = HoldWriter();
        for (var random = new Random(seed); ;)
        {
            if (DrawnObject.GetAllDrawnObjects().Count < FewThings) Refill(random);
            var player = new InputPlayer(InputFile.Parse(Move(random)));
            for (int rest = random.Next(60); player.GoOn() || rest-- > 0;)
            {
                game.RunFrame();
                string now = Things();
                if (now == said) continue;

                Say(said = now);
                isSaid.Set();
                isSaid = HoldWriter();
            }
            isSaid.Set();
            App.Settings.Flush().Wait();
            Say("");
            isSaid = HoldWriter();
        }
    }

    /// <summary>What is saved from now on reaches the disk only after it was said, however long a busy machine takes for that: the writer makes late texts in their order, and this one waits.</summary>
    static ManualResetEventSlim HoldWriter()
    {
        var isSaid = new ManualResetEventSlim();
        App.Settings.Set("Said", () =>
        {
            isSaid.Wait();
            return "";
        });
        return isSaid;
    }

    static void Say(string things) => Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{Time.RealNow:0.000} {things}{End}"));

    static void Refill(Random random)
    {
        var kind = MatchObjectDefinition.Definitions[kinds[random.Next(kinds.Length)]]!;
        var middle = Camera.Main!.Node.WorldPosition;
        for (int i = 0; i < 4; i++)
            if (Board.Instance.GetEmptyMetaCellNear(new(middle.X, middle.Y), 1, 1) is { } free) kind.PlaceIn(free);
        Game.Instance.SaveLevelOrCamp(0, force: false);
    }

    /// <summary>Drags something to another of its kind or anywhere, or taps it.</summary>
    static string Move(Random random)
    {
        var seen = DrawnObject.GetAllDrawnObjects().FindAll(static thing => thing.Idle && Places.TryFind(Name(thing), needsTouch: true, out _));
        if (seen.Count == 0) return "";

        var thing = seen[random.Next(seen.Count)];
        if (random.Next(4) == 0) return $"0 tap {Name(thing)}";

        var alike = seen.FindAll(other => other != thing && other.Definition == thing.Definition);
        var target = alike.Count > 0 ? alike[random.Next(alike.Count)] : seen[random.Next(seen.Count)];
        return $"0 down {Name(thing)}\n+0.2 move {Name(target)}\n+0 up";
    }

    static string Name(DrawnObject thing) => thing.m_metaCell is { } place ? $"cell:{place.Cells[0].m_xIndex},{place.Cells[0].m_yIndex}" : "nowhere";

    /// <summary>Light on its way is a thing, too. Land that is as good as healed is saved as living.</summary>
    static string Things() => string.Join(' ', DrawnObject.GetAllDrawnObjects().Where(static thing => thing.ShouldSave()).OrderBy(static thing => thing.m_guid).Select(Tell)
        .Concat(Board.Instance.DeadCells
            .Where(static cell => cell.DeathComponent is { DeadEnoughToSave: true })
            .Select(static cell => $"{cell.m_xIndex},{cell.m_yIndex}:{cell.DeathComponent!.GetSaveDataObject().m_HP_Target}").Order())
        .Append($"coins:{Currencies.Emblems} stone:{Currencies.Stone} gems:{Currencies.Premium} points:{Game.Instance.CurrentLevel!.Points}"));

    static string Tell(DrawnObject thing)
    {
        var record = thing.GetSaveDataObject();
        string place = record.m_requiresCellPlacement ? $"@{record.m_position.X:0.0},{record.m_position.Y:0.0}" : "";
        return $"{record.m_guid}:{record.m_prefabName}{place}x{record.m_tapsLeft}+{record.m_customLootData?.m_lootPrefabNames?.Count}";
    }
}
