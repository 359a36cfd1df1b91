/*
 * Checks gifts that are free or paid for with films, how long they rest and how many a day brings.
 * The table of cases is played by one test in one game, with a clock of its own that is handed to
 * the server time after each step. The other tests look at what a gift can hold, at the chest for
 * three films, at the mark that a gift is waiting and at an empty setting. Premium currency and
 * tickets are read from the game's own counters.
 */
using Brevin;
using Xunit;

namespace Nimbrook.Tests;

public class FreeGiftTests
{
    // Gifts of 1, 10 and 100 gems in turn; "film" and "take" are pressed, numbers are seconds that pass. Then: gems, films until the next gift, gifts left today.
    static readonly (string Place, string Steps, string Expected)[] cases =
    [
        ("free", "take", "1"),
        ("free", "take take", "1"),
        ("free", "take day take day day take day take", "112"),
        ("free", "take back take day take", "1"),                                   // the clock is set back, and forth again
        ("2 films, 2 a day", "film", "0 1 2"),
        ("2 films, 2 a day", "film film", "0 1 2"),                                 // it rests
        ("2 films, 2 a day", "film 30 film", "1 2 1"),
        ("2 films, 2 a day", "film 30 film 30 film 30 film 30 film", "11 2 0"),
        ("2 films, 2 a day", "film 30 film 30 film day", "1 2 2"),
        ("2 films, 2 a day", "film 30 film back day", "1 2 1"),
        ("2 films, 2 a day", "film day film 30 film", "10 2 1"),                    // each day brings another gift
    ];

    [Fact]
    public void A_gift_can_hold_a_ticket_that_spares_a_film() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path);
        // A semicolon parts the things in one gift, so this is a single gift of two gems and a
        // ticket.
        Assert.True(new VideoRewardSlot(100, new(0, 1, 0, true, [RewardItemSystem.ParseRewardGroup("gems,2;Element_ADTicket,1")!])).TryTakeFree());
        Assert.Equal(1, ADTicketManager.Instance.TicketAmount);
        Assert.Empty(game.Errors);
    });

    [Fact]
    public void Each_gift_comes_as_often_as_it_says() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path, "clips=watched");
        var groups = new[] { 1, 10, 100 }.Select(static gems => RewardItemSystem.ParseRewardGroup($"gems,{gems}")!).ToList();
        var now = new DateTimeOffset(2031, 5, 1, 12, 0, 0, TimeSpan.FromHours(8));
        // The game and the clock run on from case to case. Each slot gets a number of its own, and
        // gems are counted from the start of its case.
        for (int i = 0; i < cases.Length; i++)
        {
            var (place, steps, expected) = cases[i];
            // A free slot has one gift a day. The other asks for two films a gift, gives two gifts
            // a day and rests 30 seconds between films.
            var slot = new VideoRewardSlot(100 + i, place == "free" ? new(0, 1, 0, true, groups) : new(2, 2, 30, false, groups));
            int before = Currencies.Premium;
            SetClock();
            slot.Status();                                                          // somebody looks
            // For example, five films with 30 seconds between them: the first two bring 1 gem, the
            // next two 10, and the fifth finds no gift left, so the outcome is "11 2 0".
            foreach (string step in steps.Split(' '))
                if (step == "take")
                {
                    // Read before taking, since Gift may move on to the next one while ShownGift
                    // has to stay with what was given.
                    var given = slot.Gift;
                    if (slot.TryTakeFree()) Assert.Same(given, slot.ShownGift);     // beside its tick, until tomorrow
                }
                else if (step == "film")
                {
                    // A film asked for while the slot rests is left out, so "film film" counts as
                    // one: "0 1 2".
                    if (slot.Status() == VideoRewardSlot.VideoStatus.Available) slot.Watch(static () => { });
                    game.Seconds(1);
                    // Sets back the second in which the film ran, so that a step of 30 is exactly
                    // 30 seconds after the film.
                    SetClock();
                }
                else
                {
                    // A day back and forth again must open nothing new: "take back take day take"
                    // still gives 1 gem.
                    now += step == "day" ? TimeSpan.FromDays(1) : step == "back" ? TimeSpan.FromDays(-1) : TimeSpan.FromSeconds(int.Parse(step));
                    SetClock();
                    // The slot is looked at after each change of the clock, so it also meets the
                    // time that was set back.
                    slot.Status();
                }
            string outcome = $"{Currencies.Premium - before}" + (slot.IsFree ? "" : $" {slot.ToWatch} {slot.GiftsLeft}");
            // Place and steps stand on both sides, so that a failure names its case.
            Assert.Equal($"{place}: {steps}: {expected}", $"{place}: {steps}: {outcome}");
        }
        Assert.Empty(game.Errors);

        void SetClock() => TimeC.Server.GetServerTimeSuccess(now.ToUnixTimeMilliseconds());
    });

    [Fact]
    public void Three_films_bring_a_chest() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path, "clips=watched");
        RemoteCfgC.Instance.RequestSuccess(new() { [nameof(RemoteConfigKey.freechest_video)] = System.Text.Json.Nodes.JsonNode.Parse("""{"times":2,"video_cd":60,"box_cd":10800}""") });
        RemoteConfigData.RequestAll();
        var now = new DateTimeOffset(2031, 5, 1, 12, 0, 0, TimeSpan.FromHours(8));
        var seen = new List<string>();
        // Seconds since the step before, not since the start. The film at 30 is refused, and those
        // at 90 and 150 make the chest. The one at 210 is too early after it, and three hours
        // later it goes on.
        foreach (int secondsLater in (int[])[0, 30, 60, 60, 60, 10800, 86400])
        {
            now += TimeSpan.FromSeconds(secondsLater);
            TimeC.Server.GetServerTimeSuccess(now.ToUnixTimeMilliseconds());
            VideoChest.PlayAD(static () => { });
            game.Seconds(1);
            seen.Add($"{VideoChest.FilmsSeen}/3 {VideoChest.ChestsLeft}");
        }
        // The last entry is "1/3 2" and not "2/3": a new day also drops the films already seen.
        Assert.Equal(["1/3 2", "1/3 2", "2/3 2", "0/3 1", "0/3 1", "1/3 1", "1/3 2"], seen);     // it rests after each film, and long after a chest; the next day begins anew
        // The chest is not handed over directly but comes by ship to the home level, so it is
        // counted in the cargo of all ships.
        Assert.Equal(1, GoodsShipManager.Instance.AllShipDataList.Sum(static ship => ship.GetOwnedLevel(Consts.LEVEL_HOME)!.GetDiffDataList().Count(static one => one.prefabName == VideoChest.ChestName)));
        Assert.Empty(game.Errors);
    });

    /// <summary>There is tea on two days, and a gift for coming on each.</summary>
    [Fact]
    public void Whoever_takes_all_leaves_nothing() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path);
        LevelDataManager.GetLevel1Data()!.TimesWon = 1;
        UI_TutorManager.Instance.UpdateTutorState(TutorStep.Tip_FreeReward, false);      // he has been told
        var gifts = Features.All.SelectMany(static feature => feature.Buttons).First(static button => button.Name == "UI_VideoReward");
        for (int day = 1; day <= 3; day++)
        {
            // The day is compared as well, so that a failure tells on which one it happened.
            Assert.Equal((day, true), (day, gifts.HasGift));
            if (day == 1) LoginTrack.Current.TryTake();     // on the page; the one beside the films comes with the next visit
            else gifts.Take!();
            // The mark has to go out as soon as the day's gift is taken, or it would call the
            // player to an empty page.
            Assert.Equal((day, false), (day, gifts.HasGift));
            PlayedStart.Sleep(nights: 1);
        }
        Assert.Empty(game.Errors);
    });

    [Fact]
    public void An_empty_list_of_the_operator_still_leaves_a_gift_for_a_film() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path, "clips=watched");
        // The gift expected below is an object of the board, so its definition must be loaded
        // before the setting arrives.
        Assert.True(game.Until(static () => MatchObjectDefinition.ContainsKey("Magic_Coin_3_Root")));
        RemoteCfgC.Instance.RequestSuccess(new() { [nameof(RemoteConfigKey.daily_video_shop)] = new System.Text.Json.Nodes.JsonObject() });
        // With nothing in the setting there is still exactly one slot: two coins for a film, three
        // times a day.
        var slot = Assert.Single(Component_Vexa_VideoReward.VideoRewardItems);
        Assert.Equal(("Magic_Coin_3_Root", 2, 3), (slot.Gift[0].name, slot.Gift[0].count, slot.GiftsLeft));
    });
}
