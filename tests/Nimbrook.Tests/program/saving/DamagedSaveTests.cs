using Nimbrook.Engine;
using Xunit;
using static Nimbrook.Tests.PlayedStart;

namespace Nimbrook.Tests;

/// <summary>A player stops on his first islet, something happens to his saved games, and he starts again, twice.</summary>
public class DamagedSaveTests
{
    const string Islet = "Level_1_1";

    [Theory]
    [InlineData("a byte is gone")]                          // then the cloud copy is the newer one, and the islet does not travel
    [InlineData("records are spoilt")]
    [InlineData("records are spoilt here and in the cloud")]
    public void Nothing_is_missing(string damage)
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder["player"], static folder =>
        {
            using var game = Begin(folder);
            PlayUntilHome(game);
            Currencies.Credit(CurrencyID.Emblems, 123, forceAdd: true, "");
            game.Seconds(3);
            File.WriteAllText(folder + ".home", Tell());
            LevelManager.Instance.EnterLevelAndChargeEnergy(Islet);
            Assert.True(game.Until(static () => IsPlaying(Islet), atMostSeconds: 30));
            DrawnObject.GetAllDrawnObjects()[0].DestroyDrawnObject_Immediate();
            game.Seconds(3);
            Remember(folder);
        });
        Damage(folder["player"], damage);
        for (int start = 1; start <= 2; start++)
            Fresh.Start(folder["player"], static folder =>
            {
                using var game = Begin(folder);
                Assert.True(game.Until(static () => IsPlaying(Islet) || IsPlaying(Consts.LEVEL_HOME), atMostSeconds: 30));
                if (Game.InHomeCampArea) LevelManager.Instance.EnterLevelAndChargeEnergy(Islet);
                Assert.True(game.Until(static () => IsPlaying(Islet), atMostSeconds: 30));
                Compare(folder);
                game.Seconds(3);
            });
    }

    /// <summary>The cloud copy is from before, and the last steps here are damaged: they are gone, and the player hears of it once.</summary>
    [Fact]
    public void What_is_lost_is_told_once()
    {
        using var folder = new TemporaryFolder();
        string cloud = Path.Combine(folder["player"], "platform"), before = folder["before"];
        Play(folder["player"], expected: false);
        Directory.Move(cloud, before);
        foreach (string file in Directory.GetFiles(before)) { Directory.CreateDirectory(cloud); File.Copy(file, Path.Combine(cloud, Path.GetFileName(file))); }
        Play(folder["player"], expected: false);
        Directory.Delete(cloud, recursive: true);
        Directory.Move(before, cloud);

        string journal = Directory.GetFiles(Path.Combine(folder["player"], "save"), "journal.*").MaxBy(File.GetLastWriteTimeUtc)!;
        byte[] bytes = File.ReadAllBytes(journal);
        bytes[^40] ^= 1;
        File.WriteAllBytes(journal, bytes);
        Play(folder["player"], expected: true);
        Play(folder["player"], expected: false);

        static void Play(string folder, bool expected) => Fresh.Start(folder, expected, static (folder, expected) =>
        {
            using var game = Begin(folder);
            PlayUntilHome(game);
            game.Seconds(5);
            Currencies.Credit(CurrencyID.Emblems, 5, forceAdd: true, "");
            Assert.Equal(expected, Node.Named("UIPanel_CompensateTips") is { IsShown: true });
            game.Seconds(3);
        });
    }

    static bool IsPlaying(string level) => Game.GameState == GameStateID.InLevel
        && Game.CurrentLevelID == level
        && Game.HasResetMainPanel
        && Game.Instance.CurrentLevel!.m_state == LevelStateID.Playing
        && !Game.IsChangingScenes;

    static void Damage(string folder, string damage)
    {
        if (damage == "a byte is gone")
        {
            using var journal = File.OpenWrite(Directory.GetFiles(Path.Combine(folder, "save"), "journal.*").MaxBy(File.GetLastWriteTimeUtc)!);
            journal.SetLength(journal.Length - 1);
            return;
        }
        using (var store = new JournalStore(Path.Combine(folder, "save")))
            foreach (string key in new[] { "_homeStats", "_playerData" }) store.Set(key, """{"0":""");
        if (!damage.EndsWith("cloud")) return;

        using (var cloud = new JournalStore(Path.Combine(folder, "platform"))) cloud.Set("copy _homeStats", """{"0":""");
    }
}
