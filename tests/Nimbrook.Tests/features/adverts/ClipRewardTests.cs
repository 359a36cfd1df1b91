/*
 * Checks when a clip may be watched and that it is rewarded once. The first test plays a script of
 * requests and button presses in a whole game and counts rewards, tickets and clips. The other two
 * need no game: they set the stored time or the server clock and ask the rules directly.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class ClipRewardTests
{
    [Theory]
    // what the services do, what the player does with how many tickets, and then: rewards, tickets left, clips counted
    [InlineData("clips=watched | ask | 0", "1 0 1")]
    [InlineData("clips=watched | ask ask | 0", "1 0 1")]                // the second while the first one runs
    [InlineData("clips=watched | ask wait ask | 0", "2 0 2")]
    [InlineData("clips=closed|watched | ask wait ask | 0", "1 0 1")]
    [InlineData("clips=none | ask | 3", "0 3 0")]
    [InlineData("clips=watched | ask wait Skip Skip | 2", "1 1 1")]
    [InlineData("clips=watched | ask wait Watch | 2", "1 2 1")]
    [InlineData("clips=watched | ask wait Close wait ask wait Skip | 2", "1 1 1")]
    public void A_clip_is_rewarded_once(string given, string expected)
    {
        using var folder = new TemporaryFolder();
        // Fresh.Start is handed just the folder, so the case travels in a file there and is read
        // again inside.
        File.WriteAllLines(folder["given"], [given, expected]);
        Fresh.Start(folder.Path, static folder =>
        {
            // The three parts are what the services do, the steps of the player and the number of
            // tickets.
            string[] lines = File.ReadAllLines(Path.Combine(folder, "given")), parts = lines[0].Split(" | ");
            using var game = PlayedStart.Begin(folder, parts[0]);
            PlayedStart.Enter(game);
            Assert.True(game.Until(static () => PlayedStart.IsHome() && !QmSaveLoad.BlockSave(true)));
            // Added once the player is home and saving is no longer blocked.
            ADTicketManager.Instance.AddADTicketAmount(int.Parse(parts[2]), "");
            int rewards = 0;
            // Any step but "ask" and "wait" presses a button of the ticket panel, and does nothing
            // if the panel is not open. Skip spends a ticket and counts as a clip, even when
            // pressed twice: of two tickets one is left. Close costs nothing, and the player may
            // ask again.
            foreach (string step in parts[1].Split(' '))
                if (step == "ask") AdManager.PlayAd(AdManager.ADTag.Chest, () => rewards++);
                else if (step == "wait") game.Seconds(1.5f);
                else if (UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_ADTicket) is UIPanel_ADTicket panel)
                    if (step == "Skip") panel.ClickSkipBtnEvent();
                    else if (step == "Watch") panel.ClickWatchBtnEvent();
                    else panel.ClickCloseBtnEvent();
            // Gives the last clip time to end, since its reward comes later than the request.
            game.Seconds(1.5f);
            Assert.Equal(lines[1], $"{rewards} {ADTicketManager.Instance.TicketAmount} {InnerMetrics.NumAdsWatched}");
        });
    }

    [Theory]
    [InlineData(29, false)]
    [InlineData(30, true)]
    [InlineData(-29, false)]
    [InlineData(-31536000, true)]                                       // the clock was a year ahead
    public void A_slot_rests_between_two_clips(int secondsAgo, bool isFree) => Fresh.Start(secondsAgo, isFree, static (secondsAgo, isFree) =>
    {
        App.Settings = new MemoryStore();
        // A slot with no stored time is free.
        Assert.True(AdManager.JustifyCanWatchADNow("AD_Chest", TimeSpan.FromSeconds(30)));
        // The time is stored as ticks in text. A negative number of seconds puts it in the future.
        LocalSaveManager.SetString("AD_Chest", $"{TimeC.Server.Now().AddSeconds(-secondsAgo).Ticks}");
        // Thirty seconds are enough, 29 are not. A time 29 seconds ahead still blocks, but one a
        // year ahead must not lock the slot for a year.
        Assert.Equal(isFree, AdManager.JustifyCanWatchADNow("AD_Chest", TimeSpan.FromSeconds(30)));
    });

    [Theory]
    // films for energy, with seconds between them → whether there may be another one, and how many are left today
    [InlineData("", "True 3")]
    [InlineData("film", "False 2")]
    [InlineData("film 60", "False 2")]
    [InlineData("film 61", "True 2")]
    [InlineData("film 61 film 61 film 61", "False 0")]
    [InlineData("film 61 film 61 film 86400", "True 3")]
    [InlineData("film -31536000", "True 3")]                            // the clock was a year ahead
    public void Energy_comes_for_a_few_films_a_day(string steps, string expected) => Fresh.Start(steps, expected, static (steps, expected) =>
    {
        App.Settings = new MemoryStore();
        // Noon, so that the short waits stay within one day and 86400 seconds lead into the next.
        var now = new DateTimeOffset(2031, 5, 1, 12, 0, 0, TimeSpan.FromHours(8));
        TimeC.Server.GetServerTimeSuccess(now.ToUnixTimeMilliseconds());
        // A film uses up one of three, and a number moves the clock and stays added to now. After
        // 60 seconds the next film is still refused, after 61 it is allowed, and a new day brings
        // back all three.
        foreach (string step in steps.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            if (step == "film") EnergySystemManager.UpdateAD();
            else TimeC.Server.GetServerTimeSuccess((now += TimeSpan.FromSeconds(int.Parse(step))).ToUnixTimeMilliseconds());
        Assert.Equal(expected, $"{EnergySystemManager.IsEnergyADAvailable()} {EnergySystemManager.ADWatchEnableTimesLeft}");
    });
}
