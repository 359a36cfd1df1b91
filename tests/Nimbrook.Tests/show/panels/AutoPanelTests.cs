using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class AutoPanelTests
{
    /// <summary>"!" marks what the player asked for himself, "later" that he has arrived before, "clouds" that they have not parted yet.</summary>
    [Theory]
    [InlineData("a b c d", "a")]
    [InlineData("later a b c", "a")]
    [InlineData("later a b c!", "a c!")]
    [InlineData("clouds a b c d", "a")]
    [InlineData("a a", "a")]
    public void One_panel_opens_by_itself_and_what_was_asked_for(string asked, string opened) => Fresh.Start(asked, opened, static (asked, opened) =>
    {
        using var stage = new PanelStage();
        var seen = new List<string>();
        foreach (string what in asked.Split(' '))
            if (what == "later")
            {
                AutoPanelC.Instance.AutoShow();
                stage.Seconds(4);
            }
            else if (what == "clouds") CommonUISystem.IsOpeningCloudShowing = true;
            else AutoPanelC.Instance.SetAutoQueue(() => Open(what), ignoreLimit: what.EndsWith('!'), what == "a" ? OpenTimesKey.PrimaryPack : null);
        CommonUISystem.IsOpeningCloudShowing = false;
        UIManager.Instance.ProgressCallBack().Forget();

        for (int i = 0; i < 5; i++)
        {
            stage.Seconds(2);
            Assert.True(UIManager.GetShowingUIStackCount() <= 1);
            UIManager.Instance.CloseUIPanel(UIManager.Instance.GetLastShowingUI());
        }
        Assert.Equal(opened, string.Join(' ', seen));
        Assert.Equal((1, false), (AutoPanelC.Instance.GetOpenTimes(OpenTimesKey.PrimaryPack), AutoPanelC.Instance.CanShowToday(OpenTimesKey.PrimaryPack)));

        void Open(string name)
        {
            seen.Add(name);
            stage.Play("open " + name);
        }
    });

    /// <summary>Each letter wants to sell something else. "?" is a look at what Odda has put aside, "|" the next day.</summary>
    [Theory]
    [InlineData(2, "a ?", "")]
    [InlineData(3, "a b ? ? c ?", "a")]
    [InlineData(3, "a ? | b ?", "a b")]
    [InlineData(3, "a | ? b ?", "b")]
    public void What_is_sold_waits_at_Oddas_and_is_one_thing_a_day(int daysSinceFirst, string wanting, string seen) => Fresh.Start(daysSinceFirst, wanting, seen, static (daysSinceFirst, wanting, expected) =>
    {
        using var stage = new PanelStage();
        LocalDB.SetFirstLoginTime(TimeC.Cn.Now.AddDays(-daysSinceFirst));
        var seen = new List<string>();
        foreach (string what in wanting.Split(' '))
            if (what == "|")
            {
                Time.Ahead += TimeSpan.FromDays(1);
                LocalSaveManager.DeleteKey(Consts.CKey_AutoOpenTimes);
            }
            else if (what != "?") AutoPanelC.Instance.Offer(() => seen.Add(what));
            else if (AutoPanelC.Instance.HasAside) AutoPanelC.Instance.OpenAside();
        Assert.Equal(expected, string.Join(' ', seen));
    });

    /// <summary>
    /// Each panel by its order: 1 is a gift, 10 and 11 are news, what is sold begins with 60. "new" marks his first half hour, "left" that two
    /// driftlands have gone: they wait on the board, one farewell after the other.
    /// </summary>
    [Theory]
    [InlineData("60 1 61", "1")]
    [InlineData("60 10 1", "1")]
    [InlineData("61 60", "")]
    [InlineData("60 1 new", "1")]
    [InlineData("60 1 left", "1")]
    [InlineData("10 1 left", "1")]
    public void Whoever_comes_home_is_greeted_once_and_offered_nothing(string wanting, string opened) => Fresh.Start(wanting, opened, static (wanting, opened) =>
    {
        var seen = new List<string>();
        foreach (var feature in Features.All) feature.AutoPanels = [];
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path);
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
        foreach (var level in LevelDataManager.LevelData.Values) level.TimesWon = 1;
        string[] orders = [.. wanting.Split(' ').Where(static order => char.IsDigit(order[0]))];
        LocalDB.SetFirstLoginTime(TimeC.Cn.Now.AddHours(wanting.EndsWith("new") ? -15 : -17));
        if (wanting.EndsWith("left"))
            foreach (var area in new[] { EventArea.Event, EventArea.Festival }) EventSettlement.Keep(area, new(EventLevelID.Baking, LocalDB.GetServerSecTimeNow() - 1, IsPayVip: false, Steps: 4));
        Features.All[0].AutoPanels = [.. orders.Select(order => new AutoPanel(AutoPanelMoment.Home, int.Parse(order), () => AutoPanelC.Instance.SetAutoQueue(() =>
        {
            seen.Add(order);
            GameUtil.ShowGenericPopup(order, order);
        })))];

        AutoPanelC.Instance.AutoShow();
        for (int i = 0; i < 4; i++)
        {
            game.Seconds(3);
            var panel = UIManager.Instance.GetLastShowingUI();
            UIManager.Instance.CloseUIPanel(panel);
        }
        Assert.Equal(opened, string.Join(' ', seen));
        foreach (string farewell in wanting.EndsWith("left") ? (string[])["driftlandGoneBtnToday", "feastLandGoneBtnToday"] : [])
        {
            Assert.Equal([farewell], Farewells());
            UIPanel_MainPanel.Press(farewell);
            game.Seconds(2);
            UIManager.Instance.CloseAllUI();
        }
        Assert.Empty(Farewells());

        static IEnumerable<string> Farewells() => UIPanel_MainPanel.On(Shelf.Today).Select(static card => card.Name).TakeWhile(static name => name.Contains("GoneBtn"));
    });
}
