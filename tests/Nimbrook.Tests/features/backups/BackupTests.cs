using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;
using Outcome = Nimbrook.CampBackups.Outcome;

namespace Nimbrook.Tests;

public class BackupTests
{
    [Fact]
    public void A_camp_comes_back_as_it_was_wherever_the_program_stops()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            var store = new StoppableStore(folder);
            using var game = Start(store, folder);
            string old = PlayedStart.Tell();
            Assert.Equal(Outcome.Done, Wait(game, CampBackups.Keep()));
            GrowOlder(game);
            string present = PlayedStart.Tell();
            File.WriteAllLines(Path.Combine(folder, "camps"), [Line(old), Line(present)]);

            store.IsCopying = true;
            GoBack(game, copy: 0);
            store.IsCopying = false;
            Assert.Equal((old, "here"), (PlayedStart.Tell(), LocalSaveManager.GetString("unique_device", "")));
            GoBack(game, copy: 0);                                          // the one that had to go
            Assert.Equal(present, PlayedStart.Tell());
            Assert.Empty(game.Errors);
        });

        string[] stops = [.. Directory.GetDirectories(folder.Path, "stop *")];
        Assert.True(stops.Length > 1);
        Fresh.StartEach(stops, static stop =>
        {
            using var game = Start(StoppableStore.Read(stop), stop);
            string[] camps = File.ReadAllLines(Path.Combine(stop, "..", "camps"));
            Assert.Contains(Line(PlayedStart.Tell()), camps);
            if (Line(PlayedStart.Tell()) == camps[1]) return;

            GoBack(game, copy: 0);                                          // nothing is lost by it
            Assert.Equal(camps[1], Line(PlayedStart.Tell()));
        });
    }

    [Fact]
    public void Whatever_goes_wrong_the_camp_stays() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Start(new MemoryStore(), folder.Path);
        Assert.Equal(Outcome.Done, Wait(game, CampBackups.Keep()));
        GrowOlder(game);
        string present = PlayedStart.Tell();
        foreach (var (function, behaviour, spoil, expected) in new (string, string, Action<CampBackup>, Outcome)[]
        {
            ("user_get_copies", "fail", static _ => { }, Outcome.NoAnswer), ("user_keep_copy", "none", static _ => { }, Outcome.NoAnswer), ("user_keep_copy", "0", static _ => { }, Outcome.NoAnswer),
            ("", "", static copy => copy.Packed = copy.Packed[..400] + (copy.Packed[400] == 'A' ? 'B' : 'A') + copy.Packed[401..], Outcome.Damaged),
            ("", "", static copy => copy.Packed = copy.Packed[..(copy.Packed.Length / 8 * 4)], Outcome.Damaged),
            ("", "", static copy => copy.Version = "99.0", Outcome.TooNew),
        })
        {
            var copy = Wait(game, CampBackups.All())![^1];
            spoil(copy);
            if (function != "") App.Sdk.Call("behave", function, behaviour);
            Assert.Equal((function, expected), (function, Wait(game, CampBackups.TakeBack(copy))));
            if (function != "") App.Sdk.Call("behave", function, "ok");
            game.Seconds(1);
            Assert.Equal((present, true), (PlayedStart.Tell(), PlayedStart.IsHome()));
        }
    });

    [Fact]
    public void The_newest_three_are_kept_and_those_of_a_newer_game() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Start(new MemoryStore(), folder.Path);
        foreach (int? replaced in new int?[] { null, null, null, 1, 2 })
        {
            Assert.Equal(replaced, CampBackups.NextToGo(All(game))?.Number);
            Assert.Equal(Outcome.Done, Wait(game, CampBackups.Keep()));
        }
        Assert.Equal("5 4 3", Numbers());

        foreach (var copy in All(game).Skip(1))
        {
            copy.Version = "99.0";
            Assert.True(Wait(game, CloudAsk.Send("user_keep_copy", QuenbyJson.Serialize(new Dictionary<string, object?> { ["place"] = copy.Place, ["copy"] = copy.Write() })))!.IsGood);
        }
        Assert.Equal((Outcome.Done, "6 4 3"), (Wait(game, CampBackups.Keep()), Numbers()));

        // Only the one that becomes the camp again has to go for it: it is the last of the former camps, or one that the player has made.
        foreach (var (copy, expected) in new[] { (0, "7 6 4 3"), (0, "8 6 4 3"), (1, "9 8 6 4 3"), (2, "10 9 8 6 4 3"), (2, "11 10 9 6 4 3") })
        {
            GoBack(game, copy);
            Assert.True(game.Until(() => Numbers() == expected), Numbers());
        }

        string Numbers() => string.Join(' ', All(game).Select(static copy => copy.Number));
    });

    /// <summary>Those of older games, which lay in one file together, too.</summary>
    [Fact]
    public void No_copy_goes_with_another()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = Start(new MemoryStore(), folder);
            for (int i = 0; i < 3; i++) Assert.Equal(Outcome.Done, Wait(game, CampBackups.Keep()));
        });
        using (var store = new JournalStore(folder["platform"], ownThread: false)) store.Set("camp copy 1", File.ReadAllText(folder["platform/copies/1"]));
        File.Delete(folder["platform/copies/1"]);
        File.WriteAllText(folder["platform/copies/2"], "spoilt");
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = Start(new MemoryStore(), folder);
            Assert.Equal([(3, true), (2, false), (1, true)], All(game).Select(static copy => (copy.Number, copy.Unpack() != null)));

            foreach (string file in Directory.GetFiles(Path.Combine(folder, "platform"), "journal.*")) File.WriteAllText(file, "spoilt");
        });
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = Start(new MemoryStore(), folder);
            Assert.Equal([3, 1], All(game).Select(static copy => copy.Number));
        });
    }

    [Fact]
    public void On_a_full_disk_nothing_is_kept_and_nothing_lost()
    {
        const string Full = "/dev/full";
        Assert.SkipUnless(File.Exists(Full), "Only Linux has a disk that is always full.");
        using var folder = new TemporaryFolder();
        Directory.CreateDirectory(folder["platform/copies"]);
        File.CreateSymbolicLink(folder["platform/copies/1.new"], Full);
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = Start(new MemoryStore(), folder);
            Assert.Equal((Outcome.NoRoom, 0), (Wait(game, CampBackups.Keep()), All(game).Count));
            Assert.Equal((Outcome.Done, 1), (Wait(game, CampBackups.Keep()), All(game).Count));       // there is room again
        });
    }

    /// <summary>What was in them has gone with the camp that took it.</summary>
    [Fact]
    public void Letters_that_were_had_after_a_copy_come_again_with_it() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Start(new MemoryStore(), folder.Path);
        Assert.Equal(Outcome.Done, Wait(game, CampBackups.Keep()));
        int gems = Currencies.Premium;
        for (int time = 0; time < 2; time++)
        {
            Assert.True(Wait(game, MailC.Instance.Receive(MailC.Instance.mailDataList.Find(static mail => mail.HasRewardReceive)!)));
            Assert.Equal(gems + 10, Currencies.Premium);
            MailC.Instance.RequestMailData();
            game.Seconds(1);
            Assert.DoesNotContain(MailC.Instance.mailDataList, static mail => mail is { HasRewardReceive: true, hasRead: false });

            GoBack(game, copy: time == 0 ? 0 : 1);
            Assert.Equal(gems, Currencies.Premium);
        }
    });

    static List<CampBackup> All(GameHost game) => Wait(game, CampBackups.All())!;

    static GameHost Start(ISettingsStore store, string folder)
    {
        bool isFirstStart = !store.Has(LocalSaveManager.Single.StatePolicy);
        var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform")), Settings = store, Seed = 5 });
        PlayedStart.PlayUntilHome(game);
        Assert.True(game.Until(static () => !QmSaveLoad.BlockSave(true)));
        Game.CampAutonomyOn = false;                                        // nobody works while we compare
        if (!isFirstStart) return game;

        PlayedStart.SkipLessons(game);
        LocalSaveManager.SetString("unique_device", "here");
        return game;
    }

    static void GrowOlder(GameHost game)
    {
        Currencies.Emblems += 100;
        Wait(game, DrawnObject.CreateInFreeCell("Dreamflower_4"));
        game.Seconds(3);
    }

    static void GoBack(GameHost game, int copy)
    {
        var camp = Game.Instance.CurrentLevel;
        Assert.Equal(Outcome.Done, Wait(game, CampBackups.TakeBack(Wait(game, CampBackups.All())![copy])));
        Assert.True(game.Until(() => Game.Instance.CurrentLevel != camp && PlayedStart.IsHome() && !QmSaveLoad.BlockSave(true)));
        game.Seconds(1);
    }

    static T Wait<T>(GameHost game, Task<T> task)
    {
        Assert.True(game.Until(() => task.IsCompleted));
        return task.Result;
    }

    static string Line(string camp) => camp.Replace('\n', ' ');
}
