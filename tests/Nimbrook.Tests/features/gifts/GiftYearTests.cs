/*
 * Walks through the year 2026 day by day and compares the open offers with a calendar worked out
 * separately in Expected. AtHome starts a game in which purchases succeed, and MoveTo brings
 * clocks, settings and offers to a new day, in that order. Pages are opened with LookAtAll and
 * LookAt only when a combination or a button is met for the first time, which keeps the year
 * short.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class GiftYearTests
{
    static readonly HudButton[] offers = [.. Features.All.SelectMany(static feature => feature.Buttons).Where(static button => button.Row == HudRow.Offers)];

    /// <summary>On each day of a year, for somebody who has a camp: the offers that belong to it are open, and each of their pages can be looked at.</summary>
    [Fact]
    public void Every_day_has_its_offers() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = AtHome(folder);
        var seen = new HashSet<string>();
        for (var day = new DateTime(2026, 1, 1); day.Year == 2026; day = day.AddDays(1))
        {
            DrawnObject.TotalDragonPower = 50;
            MoveTo(game, day);
            // Sorted by the type's own order and not by name, so Expected has to list
            // ValueBPElfPack before BPElfPack.
            string open = string.Join(' ', UI_BillingGroup_Btn.BillingGroupBtnItems.Where(static offer => offer.IsOpen).Select(static offer => offer.BillingGroupType).Order());
            Assert.Equal((day, Expected(day)), (day, open));
            // The festival's background is part of the key, since the same set of offers looks
            // different at another festival.
            if (seen.Add(open + UI_BillingGroup_Btn.BlackFridayBtn.blackFridayRewardItem?.FestivalBg)) LookAtAll(game);

            var beside = offers.Where(static offer => offer.IsIn(Game.Instance.CurrentLevel!.Data!)).ToList();
            Assert.True(beside.Count > 1, $"{day:m} has nothing new");
            foreach (var offer in beside)
                if (seen.Add(offer.Name)) LookAt(game, offer);
        }
        Assert.Empty(game.Errors);
    });

    internal static GameHost AtHome(TemporaryFolder folder)
    {
        var game = PlayedStart.Begin(folder.Path, "shop=buy");
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
        Assert.True(game.Until(static () => !QmSaveLoad.BlockSave(true) && !UIManager.HasUI()));
        LocalSaveManager.SetInt("NewComer_Has_Run", 1);     // he has had the events for newcomers
        return game;
    }

    /// <summary>
    /// Noon at UTC+8 keeps clear of midnight: 5 January becomes 04:00 UTC. The game's clock is
    /// shifted by the difference, which may be negative, so it agrees with the server's time.
    /// </summary>
    internal static void MoveTo(GameHost game, DateTime day)
    {
        var noon = new DateTimeOffset(day.AddHours(12), TimeSpan.FromHours(8));
        Time.Ahead += noon.UtcDateTime - Time.Utc;
        TimeC.Server.GetServerTimeSuccess(noon.ToUnixTimeMilliseconds());
        // Cleared first, or the wait below would be satisfied by the answer of an earlier day.
        GameCfgC.IsRemoteCfgRequest = false;
        RemoteCfgC.Instance.GetAllConfigs();
        Assert.True(game.Until(static () => GameCfgC.IsRemoteCfgRequest));
        LocalDB.CheckNewDay();                              // he comes each day
        UI_BillingGroup_Btn.AStart();
        UI_BillingGroup_Btn.CheckStatus();
    }

    static string Expected(DateTime day)
    {
        // Floor is needed for the days before 5 January. 1 January gives -4 / 7, rounded down to
        // -1, and (-1 + 4) % 4 is 3, the week of BlackFriday; whole-number division would give 0.
        int week = (int)Math.Floor((day - new DateTime(2026, 1, 5)).Days / 7.0);
        string daily = day.DayOfWeek is DayOfWeek.Sunday or DayOfWeek.Monday or DayOfWeek.Tuesday ? "ThreeDaysPack" : "BoosterPack";
        if (day.DayOfWeek == DayOfWeek.Sunday) daily = "BoosterPack ThreeDaysPack";
        return daily + ((week + 4) % 4) switch { 1 => " MysteryBox", 2 => " ValueBPElfPack BPElfPack BPElfShop", 3 => " BlackFriday", _ => "" };
    }

    static void LookAtAll(GameHost game)
    {
        UI_BillingGroup_Btn.Event_BtnClicked();
        Assert.True(game.Until(static () => Panel is { isShowUI: true }));
        foreach (var offer in UI_BillingGroup_Btn.BillingGroupBtnItems.Where(static offer => offer.IsOpen))
        {
            Panel!.ItemBtnClick(offer.BillingGroupType);
            game.Frames(2);
            // After a tap exactly one tab and one page may be on, so a page that fails to close is
            // noticed.
            Assert.Equal([offer.BillingGroupType], Panel.BillingGroupTabs.Where(static tab => tab.Btn_IsShow.IsOn).Select(static tab => tab.BillingGroupType));
            Assert.Single(Panel.insertPoint.Children, static page => page.IsOn);
        }
        Panel!.ClickCloseBtnEvent();
        Assert.True(game.Until(static () => !UIManager.HasUI()));
    }

    static void LookAt(GameHost game, HudButton offer)
    {
        offer.Tapped!();
        Assert.True(game.Until(static () => UIManager.HasUI()), $"{offer.Name} opens nothing");
        game.Seconds(1);
        UIManager.Instance.CloseAllUI();
        Assert.True(game.Until(static () => !UIManager.HasUI()));
    }

    /// <summary>
    /// Looked up at each use; null while the panel is not open.
    /// </summary>
    static UIPanel_BillingGroup? Panel => UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_BillingGroup) as UIPanel_BillingGroup;
}
