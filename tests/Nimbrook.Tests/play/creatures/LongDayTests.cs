using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>
/// A camp wakes up: eggs hatch, mist lifts, brooklings fetch and sleep, a chest is opened, and hushlings come out of their hole on an islet. Wherever
/// the program is stopped, the next start finds all of it once.
/// </summary>
public class LongDayTests
{
    const int Steps = 300, FewestStops = 10, StopsToTry = 40;
    const string Nest = "Elf_CrimsonElvess_Nest_Tutorial", IsletWithHole = "Level_2_5";
    const float SecondsBetweenSteps = 1;

    [Fact]
    public void Nothing_is_missing_or_doubled_wherever_the_program_stops()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            var store = new StoppableStore(folder) { Telling = Tell };
            using var game = Start(store, folder);
            PlayedStart.PlayUntilHome(game);
            PlayedStart.SkipLessons(game);
            QmSaveLoad.SaveCamp(Game.Instance.CurrentLevel!);
            store.IsCopying = true;
            int land = Board.Instance.AllCells.Count;
            for (int step = 0; step < Steps; step++)
            {
                if (step % 3 == 0) MergeSomething();
                else DrawnObject.GetDefObject(Nest)?.Find(static nest => nest is { Idle: true, m_tapsLeft: > 0, Node.IsShown: true, MatchState: not MatchStateID.Icon }).Alive()?.Tapped();
                if (FogUnlockPackManager.Instance.Waiting is [var reward, ..]) FogUnlockPackManager.Instance.TryReceive(reward);
                if (UIManager.HasUI()) UIManager.Instance.CloseAllUI();
                TomeTip.ForceComplete();
                game.Seconds(SecondsBetweenSteps);
            }
            Assert.Empty(game.Errors);
            Assert.True(Monster.NumMonsters > 1 && Board.Instance.AllCells.Count > land, $"{Monster.NumMonsters} brooklings on {Board.Instance.AllCells.Count} cells of {land}");
            Assert.Equal(Monster.Monsters.Sum(static one => one.Definition!.DragonPower), DrawnObject.TotalDragonPower);

            OpenDailyChest();
            game.Seconds(3);
            store.IsCopying = false;
            GoWhereHushlingsAre(game);
            store.IsCopying = true;
            for (int i = 0; i < 4; i++) EnemyDirector.Instance!.ForceAnEnemy();
            for (int step = 0; step < 12; step++)
            {
                game.Seconds(5);
                if (Enemy.Enemies is [var hushling, ..] && step % 3 == 2) hushling.Tapped();
                QmSaveLoad.AutoSaveLevel();
            }
            Assert.NotEmpty(Enemy.Enemies);
            Assert.Empty(game.Errors);
            store.IsCopying = false;
        });

        string[] stops = [.. Directory.GetDirectories(folder.Path, "stop *").OrderBy(static stop => int.Parse(stop[(stop.LastIndexOf(' ') + 1)..]))];
        Assert.True(stops.Length > FewestStops, $"only {stops.Length} stops");
        stops = [.. stops.Where((_, i) => i % Math.Max(1, stops.Length / StopsToTry) == 0)];
        Fresh.StartEach(stops, static stop =>
        {
            using var game = Start(StoppableStore.Read(stop), stop);
            Assert.True(game.Until(static () => Game.GameState == GameStateID.InLevel && Game.Instance.CurrentLevel is { m_state: LevelStateID.Playing }));
            File.WriteAllText(Path.Combine(stop, "found"), Tell());
            Assert.Empty(game.Errors);
        });
        Assert.Equal("", string.Join('\n', stops.Select(Difference).Where(static line => line != "")));
    }

    static void OpenDailyChest()
    {
        LevelDataManager.LevelData[Consts.LEVEL_START_1]!.TimesWon = 1;
        LocalDB.SetLoginDayCount(4);
        var chest = QmDailyChestsManager.TryClaimChest(default).Result!;
        int before = DrawnObject.GetAllDrawnObjects().Count;
        chest.Tapped();
        chest.TapPaymentConfirmed();
        UIManager.Instance.CloseAllUI();
        Assert.True(DrawnObject.GetAllDrawnObjects().Count > before, "the chest was empty");
    }

    static void GoWhereHushlingsAre(GameHost game)
    {
        LevelManager.Instance.EnterLevelAndChargeEnergy(IsletWithHole);
        Assert.True(game.Until(static () => Game.CurrentLevelID == IsletWithHole && Game.GameState == GameStateID.InLevel && EnemyDirector.Instance is { SetupComplete: true }));
        TomeTip.ForceComplete();
        QmSaveLoad.AutoSaveLevel();
        game.Seconds(1);
    }

    static string Difference(string stop)
    {
        string[] then = File.ReadAllLines(Path.Combine(stop, "camp")), now = File.ReadAllLines(Path.Combine(stop, "found"));
        string[] lost = [.. then.Except(now)], added = [.. now.Except(then)];
        return lost.Length + added.Length == 0 ? "" : $"{Path.GetFileName(stop)}: lost {string.Join(", ", lost)}; added {string.Join(", ", added)}";
    }

    static GameHost Start(ISettingsStore store, string folder) =>
        GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform")), Settings = store, Seed = 5 });

    /// <summary>Lays three of a kind side by side, eggs first.</summary>
    internal static void MergeSomething()
    {
        foreach (var (kind, all) in DrawnObject.DrawnObjectLists.Where(static kind => kind.Key is { Matchable: true, RequiresCellPlacement: true }).OrderByDescending(static kind => kind.Key.IsEgg).ToArray())
        {
            var alike = all.FindAll(static one => one.AvailableForGeneralUse && one.OnAnyCell);
            if (alike.Count < 3) continue;

            foreach (var one in alike.Skip(1).Take(2))
                if (Board.Instance.GetEmptyMetaCellNear(alike[0].m_metaCell!, new(kind) { Radius = 1 }) is { } beside)
                {
                    one.OccupyMetaCell(beside);
                    one.SetRootPosition(beside.Center);
                }
            if (alike.Exists(static one => one.TryFindAndTriggerAnyMerges())) return;
        }
    }

    /// <summary>Everything by its number, wherever it is: on the land, in hands, in burrows.</summary>
    static string Tell()
    {
        var things = DrawnObject.GetAllDrawnObjects().Where(static thing => thing.ShouldSave() || thing.MatchState == MatchStateID.BeingCarried)
            .OrderBy(static thing => thing.m_guid)
                .Select(static thing => thing is Monster one
                ? $"{one.m_guid} {one.GetPrefabName} {one.FirstName} {one.m_workCapacityLeft}"
                : $"{thing.m_guid} {thing.GetPrefabName} {thing.CustomLootBundle.Count}");
        return $"{Currencies.Emblems} coins, {Currencies.Energy} energy, Glow {DrawnObject.TotalDragonPower}, land {Board.Instance.AllCells.Count}\n{string.Join('\n', things)}";
    }
}
