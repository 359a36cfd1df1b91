using System.Numerics;
using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

public class PartyTests
{
    const int Hammers = 48;                                   // enough for four boards, however they are hidden

    /// <summary>
    /// Jars until the greatest of them was found, ten draws and the gifts for them, a clip, gems, a task of the birthday and something from
    /// its shop: after each stop all is as it was at some moment of the party.
    /// </summary>
    [Fact]
    public void What_a_hammer_brings_comes_once_wherever_the_game_is_stopped()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            var store = new StoppableStore(folder);
            using var game = Start(store, folder);
            Currencies.SetCurrencyAmount(CurrencyID.Premium, 400, true);
            Assert.True(OfferClaim.Run(static () => { }));
            var moments = new List<string> { State() };
            store.IsCopying = true;

            var night = Halloween2024Manager.Instance;
            Act(() => night.GainHammer(Hammers, "test"));
            for (int level = 0; level < 4; level++)
            {
                for (int jar = 0; !night.IsBoardOver; jar++) Act(() => night.SmashingJar(jar, null, null));
                if (level < 3) Act(night.TryJarLevelUp);
            }
            Assert.Equal((true, true), (night.IsMaxJarsLevel, GoodsShipManager.Instance.GetPrefabNameFromGoodsShip().ContainsKey("Elf_Halloween_Pumpkin_4")));
            Act(() => Assert.True(night.TryStay()));
            Act(night.WatchADToday);

            var feast = Thanksgiving2024Manager.Instance;
            Act(() => Assert.True(feast.TryBuyHammers(5)));
            Act(() => feast.GainHammer(5, "test"));
            Act(() => feast.SmashingJarTen(static drawn => Assert.Equal(10, drawn.Count)));
            Assert.Equal((0, 10), (feast.GetHammerAmount, feast.GetLotteryNum));
            Act(() => Assert.NotNull(feast.GetLotteryCountReward(1)));
            Assert.Null(feast.GetLotteryCountReward(1));
            Assert.Null(feast.GetLotteryCountReward(2));

            var task = Birthday.Tasks[0];
            task.SatisfyCount(task.TimesToComplete, isTotal: true);
            Act(() => Assert.True(Birthday.TryReceive(task)));
            Act(static () => Assert.True(Birthday.TryBuy(Birthday.ShopItems[^1])));
            Assert.Equal((5, false), (Birthday.Tokens, Birthday.TryReceive(task)));
            store.IsCopying = false;
            Assert.Empty(game.Errors);
            File.WriteAllLines(Path.Combine(folder, "moments"), moments);

            void Act(Action what)
            {
                what();
                moments.Add(State());
            }

        });

        string[] moments = File.ReadAllLines(folder["moments"]), stops = Directory.GetDirectories(folder.Path, "stop *");
        Assert.True(stops.Length > 20);
        Fresh.StartEach(stops, static stop =>
        {
            using var game = Start(StoppableStore.Read(stop), stop);
            File.WriteAllText(Path.Combine(stop, "end"), State());
        });
        Assert.All(stops, stop => Assert.Contains(File.ReadAllText(Path.Combine(stop, "end")), moments));
    }

    /// <summary>A page that waits beside comes to the middle, whatever of it was tapped. The arrow lies over it.</summary>
    [Fact]
    public void Only_the_pack_in_the_middle_is_sold()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = Start(new MemoryStore(), folder);
            Halloween2024Manager.Instance.OpenPanel_Pack();
            game.Seconds(1);
            var pages = new List<UI_HP2024_SplitPack>();
            UIManager.Instance.GetLastShowingUI()!.Node.AllBelow(pages);
            Assert.Equal(2, pages.Count);
            var waiting = pages.MaxBy(static page => page.Node.Position.X)!;
            var arrow = pages.Find(page => page != waiting)!._sp_rightArrow;
            Assert.Equal(arrow, Ui.At(GuiManager.UICamera!.ToScreen(arrow.WorldPosition)));

            waiting.BuyTapped();
            game.Seconds(1);
            Assert.Equal((Vector3.One, true), (waiting.Node.Scale, waiting._sp_leftArrow.IsOn));
            Assert.Equal(2, Halloween2024Manager.Instance.GetValidPacks().Count);
            Assert.All(Halloween2024Manager.Instance.GetValidPacks(), static pack => Assert.Equal(0, pack.BuyTimes));
        });
    }

    /// <summary>"Take" stands on a card for what a tap takes. Hammers are there to be played with.</summary>
    [Fact]
    public void Hammers_alone_are_no_gift()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = Start(new MemoryStore(), folder);
            var cards = UIPanel_MainPanel.On(Shelf.Events).Where(static card => card.Name is "BtnPos_HalloweenActivity" or "BtnPos_ThanksgivingActivity").ToList();
            Assert.Equal([true, true], cards.Select(static card => card.HasGift));                  // the first task is to come
            foreach (var card in cards) card.Take!();
            Assert.Equal((1, 2), (Halloween2024Manager.Instance.GetHammerAmount, Thanksgiving2024Manager.Instance.GetHammerAmount));
            Assert.Equal([HudButton.New, HudButton.New], cards.Select(static card => card.News!()));
        });
    }

    static GameHost Start(ISettingsStore store, string folder)
    {
        var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform"), new()), Settings = store, Seed = 5 });
        PlayedStart.Enter(game);
        Assert.True(game.Until(PlayedStart.IsHome));
        PlayedStart.SkipLessons(game);
        Assert.True(game.Until(static () => !QmSaveLoad.BlockSave(true)));
        Halloween2024Manager.Instance.BeginNow();
        Thanksgiving2024Manager.Instance.BeginNow();
        Birthday.BeginNow();
        return game;
    }

    static string State()
    {
        var (night, feast) = (Halloween2024Manager.Instance, Thanksgiving2024Manager.Instance);
        string barge = string.Join(' ', GoodsShipManager.Instance.GetPrefabNameFromGoodsShip().OrderBy(static thing => thing.Key, StringComparer.Ordinal).Select(static thing => $"{thing.Key} {thing.Value}"));
        return $"{Currencies.Premium} gems, {night.GetHammerAmount} and {feast.GetHammerAmount} hammers, "
            + $"level {night.GetJarsLevel}: {string.Join(' ', night.GetJars)}, {feast.GetLotteryNum} draws, {Birthday.Tokens} sticks, {barge}";
    }

    /// <summary>When it is open, what starts anew, and where hammers wait that come at another time.</summary>
    [Fact]
    public void A_party_keeps_to_its_days() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = GiftYearTests.AtHome(folder);
        var night = Halloween2024Manager.Instance;
        foreach (var (open, end, time, glow, expected) in new[]
        {
            ("2026030100", "2026030800", "2026-03-01 00:00:00", 40, false), ("2026030100", "2026030800", "2026-03-01 00:00:01", 40, true), ("2026030100", "2026030800", "2026-03-01 00:00:01", 39, false),
            ("2026030100", "2026030800", "2026-03-07 23:59:59", 40, true),
            ("2026030100", "2026030800", "2026-03-08 00:00:00", 40, false),
            ("soon", "2026030800", "2026-03-02 00:00:00", 40, false),
            ("2026030800", "2026030100", "2026-03-02 00:00:00", 40, false),
        })
        {
            Read(night, open, end, time);
            DrawnObject.TotalDragonPower = glow;
            night.TryInit();
            Assert.Equal((open, time, glow, expected), (open, time, glow, night.IsReady));
        }

        DrawnObject.TotalDragonPower = 40;
        night.GainHammer(3, "late");                        // nothing is open
        Read(night, "2026040100", "2026040800", "2026-04-02 12:00:00");
        night.TryInit();
        night.GainHammer(2, "test");
        Assert.Equal(5, night.GetHammerAmount);
        night.SmashingJar(0, null, null);
        night.SmashingJar(0, null, null);                   // it is open already
        night.SmashingJar(12, null, null);
        Assert.Equal(4, night.GetHammerAmount);
        foreach (var (end, time) in new[] { ("2026040800", "2026-04-03 12:00:00"), ("2026041000", "2026-04-09 12:00:00") })      // two days were added
        {
            Read(night, "2026040100", end, time);
            night.TryInit();
            Assert.Equal((4, true), (night.GetHammerAmount, night.GetJars[0] != 0));
        }
        Read(night, "2026050100", "2026050800", "2026-05-02 12:00:00");
        night.TryInit();
        Assert.Equal((0, false), (night.GetHammerAmount, night.GetJars.Any(static jar => jar != 0)));
    });

    static void Read(JarActivity party, string open, string end, string time)
    {
        TimeC.Server.GetServerTimeSuccess(DateTimeOffset.Parse(time + "+08:00").ToUnixTimeMilliseconds());
        RemoteCfgC.Instance.RequestSuccess(new()
        {
            [party.Names.RemoteKey] = new Dictionary<string, object?>
            {
                ["openTime"] = open,
                ["endTime"] = end,
                ["pack"] = """[{"base":"a;a;1;y;b;t;1","pack":"721;gems,1"},{"base":"b;a;2;n;;t;1","pack":"721;gems,2"}]"""},
        });
        party.ReloadFromSave();
    }

    [Fact]
    public void Packs_follow_one_another_and_a_guest_comes_at_the_latest_with_the_fifth_draw() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = GiftYearTests.AtHome(folder);
        var (night, feast) = (Halloween2024Manager.Instance, Thanksgiving2024Manager.Instance);
        Read(night, "2026030100", "2026030800", "2026-03-02 12:00:00");
        night.BeginNow();
        var offered = new List<string>();
        for (int i = 0; i < 4; i++)
        {
            offered.Add(string.Join(' ', night.GetValidPacks().Select(static pack => pack.ID)));
            night.OnBuySuccess(721);
            night.OnBuySuccess(999);
        }
        Assert.Equal(["a", "b", "b", ""], offered);

        feast.BeginNow();
        feast.GainHammer(300, "test");
        int without = 0;
        for (int i = 0; i < 200; i++) feast.SmashingJar(drawn =>
        {
            without = Thanksgiving2024Manager.IsGuest(drawn[0]) ? 0 : without + 1;
            Assert.Equal((true, without), (without < 5, feast.GetNoElfLotteryTimes));
        });
        Assert.Equal((100, 200, 1, 2f / 3, 0), (feast.GetHammerAmount, feast.GetLotteryNum, feast.WayTo(11), feast.WayTo(12), feast.WayTo(13)));
    });

    [Fact]
    public void On_the_birthday_a_merge_drops_a_star_stick() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = GiftYearTests.AtHome(folder);
        Birthday.BeginNow();
        Assert.True(new Newcomer(game).Merge());
        Assert.True(game.Until(static () => DrawnObject.GetDefObject(Birthday.TokenPrefabName) is { Count: > 0 }, 5));
        Assert.True(game.Until(static () => DrawnObject.GetDefObject(Birthday.TokenPrefabName)![0].InTappableState, 10), $"{DrawnObject.GetDefObject(Birthday.TokenPrefabName)![0].MatchState}");
        DrawnObject.GetDefObject(Birthday.TokenPrefabName)![0].Tapped();
        Assert.InRange(Birthday.Tokens, 3, 5);
        Assert.Equal((1, 0), (Birthday.Tasks.Max(static task => task.TimesDoneSoFar), game.Errors.Count));
    });

    [Theory]
    [InlineData(0, 1), InlineData(9, 1), InlineData(10, 3), InlineData(14, 3), InlineData(15, 1)]
    public void The_first_prize_has_one_chance_more(int pick, int expected) => Assert.Equal(expected, JarActivity.PrizeAt([.. DrawnSheet.Of("""
        ID | Item | Num | Weight
        1 | gems | 1 | 10
        2 | gems | 1 | 0
        3 | gems | 1 | 5
        """).Select(static row => new JarPrize(row))], pick)!.ID);

    [Theory]
    [InlineData(15, 1), InlineData(16, 0.8f), InlineData(120, 0.1f), InlineData(121, 0.01f)]
    public void Star_sticks_fall_ever_more_rarely(int dropped, float chance) => Assert.Equal(chance, Birthday.ChanceAfter(dropped));
}
