using System.Globalization;
using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>From the first sign of the old jetty to a castle that gives: a week as a busy player lives it.</summary>
public class ShoreWeekTests
{
    const int Days = 7, MergesAtHome = 30, MinutesOfVisit = 20, SecondsOfStop = 30;
    static readonly int[] pauses = [5, 5, 14];              // hours until the next visit

    [Fact]
    public void A_week_can_be_stopped_anywhere()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            var store = new StoppableStore(folder);
            using var game = CrossingTests.Start(store, folder);
            LevelDataManager.GetLevel1Data()!.TimesWon = 1;
            CrossingTests.FindBoat(game);
            DemonIslandManager.Instance.CrossOver();
            Arrive(game);

            var week = new Week(game, store, folder);
            for (int day = 1; day <= Days; day++) week.Live(day);
            File.WriteAllLines(Path.Combine(folder, "week"), week.Told);
            Assert.True(Board.Instance.GetFogArea(FogGroupID.DI3).Alive() == null, string.Join('\n', week.Told));

            week.GrowCastle();
            BoatTests.Prepare();
            foreach (var step in BoatTests.Voyages(game)) step();
            Assert.Empty(game.Errors);
        });
        TestContext.Current.TestOutputHelper?.WriteLine(File.ReadAllText(folder["week"]));

        string[] stops = [.. Directory.GetDirectories(folder.Path, "stop *").Order()];
        Assert.True(stops.Length > 10);
        Fresh.StartEach(stops, static stop =>
        {
            string[] lines = File.ReadAllLines(Path.Combine(stop, "deed"));
            using var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader")
            {
                Sdk = new LocalSdk(Path.Combine(stop, "platform"), new()),
                Settings = StoppableStore.Read(stop),
                Level = Consts.LEVEL_ISLAND,
                Seed = 5,
            });
            Time.Ahead = DateTime.Parse(lines[1], CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind) - Time.Utc;
            Arrive(game);
            Assert.True(game.Until(static () => !DrawnObject.GetAllDrawnObjects().Exists(static thing => thing is Workplace { WorkEnd.SecondsLeft: < 4 })), "work of a moment has no end");
            Assert.True(game.Until(static () => !GoalManager.StarGoals.Exists(static goal => goal is { Complete: true, Receive: false })), "a star is not paid");
            game.Seconds(1);
            string found = Belongings();
            Assert.True(lines.Skip(2).Any(line => IsSame(line, found)), $"{Path.GetFileName(stop)}, {lines[0]}: {found}\nis neither {lines[2]}\nnor {lines[3]}");
        });
    }

    static void Arrive(GameHost game)
    {
        Assert.True(game.Until(static () => Game.InDemonIsland && !QmSaveLoad.BlockSave(true)));
        game.Seconds(1);
    }

    /// <summary>All things of the shore, wherever they are, and what is counted. What a rock or a mine gives is drawn when its work is done, so kinds don't count.</summary>
    static string Belongings()
    {
        var things = DrawnObject.GetAllDrawnObjects().Where(static thing => thing is { IsDying: false } && (thing.m_metaCell != null || thing.HasCustomLoot)).ToList();
        int packed = GoodsShipManager.Instance.AllShipDataList.Sum(static ship => (ship.GetOwnedLevel(Consts.LEVEL_HOME)?.GetDataCount() ?? 0) + (ship.GetOwnedLevel(Consts.LEVEL_ISLAND)?.GetDataCount() ?? 0));
        int aboard = DemonShipManager.Instance.ToHomeRewardIds.Count + DemonShipManager.Instance.ToIslandRewardIds.Count;
        return $"{Currencies.IslandEnergy} vigour, {things.Count + things.Sum(static thing => thing.CustomLootBundle.Count)} things, {packed} packed, {aboard} aboard, "
            + $"{Currencies.IslandPower} horns, {Currencies.Premium} gems, {Currencies.Emblems} coins, {Board.Instance.m_fogMap!.FogAreas.Count} mists";
    }

    /// <summary>A little vigour may have come back meanwhile.</summary>
    static bool IsSame(string told, string found)
    {
        string[] before = told.Split(' ', 2), now = found.Split(' ', 2);
        return before[1] == now[1] && int.Parse(now[0], CultureInfo.InvariantCulture) - int.Parse(before[0], CultureInfo.InvariantCulture) is >= -1 and <= 1;
    }

    /// <summary>Each thing that he does for the first time can be stopped after every transaction.</summary>
    sealed class Week
    {
        readonly GameHost game;
        readonly StoppableStore store;
        readonly string folder;
        readonly Settler settler;
        readonly HashSet<string> done = ["merge"];          // the child that drags anything anywhere sees to that
        readonly DateTime begin = Time.Utc;
        int hornsFound, vigourSpent;

        public List<string> Told { get; } = [];

        public Week(GameHost game, StoppableStore store, string folder)
        {
            (this.game, this.store, this.folder) = (game, store, folder);
            settler = new(game) { Does = Do };
        }

        public void Live(int day)
        {
            (hornsFound, vigourSpent) = (0, 0);
            int atHome = day > 1 ? MergeAtHome() : 0;
            foreach (int hours in pauses)
            {
                Shop();
                Visit();
                Pass(TimeSpan.FromHours(hours));
            }
            Told.Add($"day {day}: {hornsFound} horns found, {atHome} from merges at home, {vigourSpent} vigour spent, {Currencies.IslandPower} horns and {Currencies.IslandEnergy} vigour left");
        }

        /// <summary>Weeks of pieces at once. From here on everything has been stopped in tests of its own.</summary>
        public void GrowCastle()
        {
            while (Worker.Workers.Any(static one => !one.IsIdle)) Pass(TimeSpan.FromHours(1));
            for (int i = BuildObject.TryCollectSource(CastleTests.Hall)!.CurentSourceCount; i < BuildObject.PiecesOfCastle; i++) DrawnObject.CreateInFreeCell(CastleTests.Hall).Wait();
            CastleTests.Build(game, Time.Ahead);
            Assert.True(CastleObject.CastleUp is [{ IsCollect: false }]);
        }

        int MergeAtHome()
        {
            DriftlandTests.GoHome(game);
            int before = Currencies.IslandPower;
            for (int i = 0; i < MergesAtHome; i++) DemonIslandManager.Instance.CreateHornAtGardenMatch(MatchObjectDefinition.GetDefinition("Dreamflower_2")!, Board.Instance.LivingCells[0].Center);
            game.Seconds(1);
            foreach (var horn in DrawnObject.GetDefObject(DemonIslandManager.HornPrefabName)?.ToArray() ?? []) horn.Tapped();
            game.Seconds(1);
            DemonIslandManager.Instance.CrossOver();
            Arrive(game);
            return Currencies.IslandPower - before;
        }

        void Shop()
        {
            if (IslandLuckyDraw.IsAvailable) Do("draw", static () => IslandLuckyDraw.Draw(IslandLuckyDraw.Turned.Count + 1));
            if (UI_EnergyShop_Btn.Price is { Amount: 0 } free) Do("helping", () => UI_EnergyShop_Btn.Buy(free));
        }

        void Visit()
        {
            for (double minutes = MinutesOfVisit; minutes > 0;)
            {
                settler.Play();
                double next = Worker.Workers.Select(static one => one.Target is Workplace place ? place.GetDelay() / 60.0 : MinutesOfVisit).Min() + 0.1;
                Pass(TimeSpan.FromMinutes(Math.Min(next, minutes)));
                minutes -= next;
            }
            settler.Leave();
        }

        void Pass(TimeSpan time)
        {
            Time.Ahead += time;
            game.Seconds(0.3f);
            Currencies.UpdateIslandEnergyFromAppointment();
        }

        void Do(string name, Action deed)
        {
            var (horns, vigour) = (Currencies.IslandPower, Currencies.IslandEnergy);
            bool isQuiet = Worker.Workers.All(static one => one.IsIdle || one.Target is Workplace place && place.GetDelay() > SecondsOfStop);
            if (isQuiet && done.Add(name)) DoAndStop(name, deed);
            else deed();

            if (name == "horn") hornsFound += Currencies.IslandPower - horns;
            if (name == "work") vigourSpent += Math.Max(0, vigour - Currencies.IslandEnergy);
            if (name == "mist") Told.Add(string.Create(CultureInfo.InvariantCulture, $"{DemonIslandManager.Instance.CurrentFog - 1} lifts after {(Time.Utc - begin).TotalDays:0.0} days"));
        }

        void DoAndStop(string name, Action deed)
        {
            QmSaveLoad.SaveAllTogether();
            game.Seconds(2.5f);
            string before = Belongings();
            int stops = Directory.GetDirectories(folder, "stop *").Length;
            store.IsCopying = true;
            deed();
            game.Seconds(4);
            store.IsCopying = false;
            foreach (string stop in Directory.GetDirectories(folder, "stop *").Order().Skip(stops)) File.WriteAllLines(Path.Combine(stop, "deed"), [name, $"{Time.Utc:O}", before, Belongings()]);
        }
    }
}
