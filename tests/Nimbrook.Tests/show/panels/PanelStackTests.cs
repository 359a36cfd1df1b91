using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class PanelStackTests
{
    /// <summary>"b" lies over "a", which it hid. A second panel of a template has its letter.</summary>
    [Theory]
    [InlineData("RemoveAll c", "c*")]
    [InlineData("ReplaceSameAndShow a2", "a2* b")]
    [InlineData("ReplaceSameAndShow a2 stay", "a2* b*")]
    [InlineData("ReplaceFirst c", "c* a")]
    [InlineData("AddFirst b2", "b2* a")]
    [InlineData("AddFirst b2 multi", "b2* b a")]
    [InlineData("AddFirst c stay", "c* b* a")]
    [InlineData("AddTop b2", "b2* b a")]
    [InlineData("AddLast c", "b* a c")]
    [InlineData("AddLast c unique", "c*")]
    [InlineData("AddFirst c from-shelf unique", "c* b a")]
    [InlineData("RemoveGenerialPopup c", "c* b a")]
    [InlineData("RemoveGenerialPopup c general", "c* a")]
    public void A_new_panel_finds_its_place(string opened, string after) => Fresh.Start(opened, after, static (opened, after) =>
    {
        string[] how = opened.Split(' ');
        using var stage = new PanelStage();
        stage.Play("open a, 1, open b, 1");
        Assert.Equal("b* a", stage.Stack);

        var panel = stage.Panel(how[1]);
        if (how[^1] == "multi") panel.SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.MultiOpen, UICycleType.Eternal);
        if (how[^1] == "unique") panel.SetUIInfo(UIPriority.Unique, UITweenSpeed.Normal);
        stage.Panel("b").IsOfShelves = how.Contains("from-shelf");
        if (how[^1] == "general") stage.Panel("b").IsGeneral = panel.IsGeneral = true;
        PanelStage.Manager.OpenUIPanel(panel, Enum.Parse<ShowUIType>(how[0]), hideOpenUI: how[^1] != "stay");
        stage.Seconds(1);
        Assert.Equal((after, PanelShowingState.None), (stage.Stack, UIManager._panelShowingState));
    });

    [Theory]
    [InlineData("open a, 1, open b, 1, close b, close b, 1", "a*", "a refresh, a comes, a is there, a goes, a is gone, b refresh, b comes, b is there, b goes, b is gone, b removed, a comes, a is there")]
    [InlineData("open a, 0.1, close a, 1", "", "a refresh, a comes, a goes, a is gone, a removed")]
    [InlineData("open a, 1, close a, 0.1, open a, 1", "a*", "a refresh, a comes, a is there, a goes, a is gone, a removed, a refresh, a comes, a is there")]
    [InlineData("open a, 1, open b, close b, 1", "a*", "a refresh, a comes, a is there, a goes, b goes, a is gone, b is gone, b removed, a comes, a is there")]
    [InlineData("open a, 1, open a, 1", "a*", "...")]
    [InlineData("open a, 1, open b, close all, 1", "", "...")]
    [InlineData("open bad, 1, open a, 1", "a* bad", "bad refresh, bad comes, bad is there, bad goes, ...")]
    public void Whatever_comes_between_the_right_panel_is_seen(string steps, string stack, string told) => Fresh.Start(steps, stack, told, static (steps, stack, told) =>
    {
        using var stage = new PanelStage();
        stage.Play(steps);
        Assert.Equal((stack, stack != ""), (stage.Stack, UIManager.HasUI()));
        Assert.StartsWith(told.Replace("...", ""), string.Join(", ", stage.Told));
        Assert.True(stage.Told.Count(static what => what == "b removed") < 2);
    });

    [Fact]
    public void A_panel_opens_another_while_it_is_refreshed() => Fresh.Start(static () =>
    {
        using var stage = new PanelStage();
        stage.Panel("a").Refreshing = () => stage.Play("open b");
        stage.Play("open a, 1");
        Assert.Equal("b* a", stage.Stack);
        stage.Play("close b, 1");
        Assert.Equal("a*", stage.Stack);
        Assert.Equal(PanelShowingState.None, UIManager._panelShowingState);
    });

    /// <summary>However low its own layer is. One that hides the others keeps it.</summary>
    [Theory]
    [InlineData(false, UILayer.Tip)]
    [InlineData(true, UILayer.Normal)]
    public void A_panel_never_opens_behind_one_that_stays(bool hidesOthers, UILayer layer) => Fresh.Start(hidesOthers, layer, static (hidesOthers, layer) =>
    {
        using var stage = new PanelStage();
        stage.Panel("a").Node.Attach(UIManager.GetUIParent(UILayer.Tip), keepWorld: false);
        stage.Play("open a, 1");
        PanelStage.Manager.OpenUIPanel(stage.Panel("b"), hideOpenUI: hidesOthers);
        stage.Seconds(1);
        Assert.Equal($"PanelRoot_{layer}", stage.Panel("b").Node.Parent!.Name);
    });

    [Fact]
    public void Whoever_asks_for_a_panel_while_another_is_put_up_is_told_that_it_stays_away() => Fresh.Start(static () =>
    {
        using var stage = new PanelStage();
        stage.Play("open a, 1");
        bool? hasOpened = null;
        stage.Panel("a").Told = what =>
        {
            if (what == "goes") PanelStage.Manager.OpenUIPanel("Prefabs/Vexa/GameUI/UIPanel_GenericPopup1", success: panel => hasOpened = panel != null);
        };
        stage.Play("open b, 1");
        Assert.Equal((false, "b* a"), (hasOpened, stage.Stack));
    });

    [Fact]
    public void What_follows_a_panel_can_wait() => Fresh.Start(static () =>
    {
        using var stage = new PanelStage();
        stage.Play("open a, 1, open b, 1");
        PanelStage.Manager.CloseUIPanel(stage.Panel("b"), delayRemoveList: 1).Forget();
        stage.Seconds(0.8f);
        Assert.Equal(("a", true), (stage.Stack, UIManager.HasUI()));
        stage.Seconds(1);
        Assert.Equal("a*", stage.Stack);
    });

    [Fact]
    public void A_finger_on_a_panel_that_goes_buys_nothing() => Fresh.Start(static () =>
    {
        using var stage = new PanelStage();
        int bought = 0;
        var buy = new Node("buy", stage.Panel("a").Node.Child("Container")).Add<Widget>();
        buy.Size = new(200, 80);
        buy.Node.On().Tapped = _ => bought++;
        stage.Play("open a, 1");
        stage.Tap("buy");
        stage.Touch("0 down buy");
        stage.Play("close a");
        stage.Touch("0 up");
        Assert.Equal(1, bought);
    });

    /// <summary>Many hands at once: in the end exactly what is open is seen, and the manager is free again.</summary>
    [Fact]
    public void Quick_fingers_leave_no_ghosts() => Fresh.Start(static () =>
    {
        string[] names = ["a", "a2", "b", "b2", "c"];
        using var stage = new PanelStage();
        for (int seed = 0; seed < 300; seed++)
        {
            var random = new Random(seed);
            for (int step = 0; step < 14; step++)
            {
                var panel = stage.Panel(names[random.Next(names.Length)]);
                switch (random.Next(7))
                {
                    case < 4: PanelStage.Manager.OpenUIPanel(panel, (ShowUIType)random.Next(7), hideOpenUI: random.Next(3) > 0); break;
                    case 4: PanelStage.Manager.CloseUIPanel(panel, delayRemoveList: 0.3f).Forget(); break;
                    default: PanelStage.Manager.CloseUIPanel(panel); break;
                }
                stage.Seconds(random.Next(5) * 0.1f);
            }
            stage.Seconds(2);
            var open = PanelStage.Manager.GetAllShowingUI();
            Assert.True(open.Count == 0 || stage.Stack.Split(' ')[0].EndsWith('*'), $"{seed}: {stage.Stack}");
            Assert.Equal((seed, ""), (seed, string.Join(' ', names.Where(name => stage.Panel(name).Node.IsShown && !open.Contains(stage.Panel(name))))));
            Assert.Equal((seed, PanelShowingState.None), (seed, UIManager._panelShowingState));
        }
    });

    [Fact]
    public void What_waits_for_a_free_screen_comes_one_after_the_other() => Fresh.Start(static () =>
    {
        using var stage = new PanelStage();
        stage.Play("open a, 1");
        foreach (string name in new[] { "b", "c", "d" }) PanelStage.Manager.TryShowTipActionWithoutUI(false, () => stage.Play("open " + name));
        Assert.Equal("a*", stage.Stack);

        stage.Play("close a, 2");
        Assert.Equal("b*", stage.Stack);
        stage.Play("close b, 2");
        Assert.Equal("c*", stage.Stack);

        Scene.Add("Gallery");
        stage.Seconds(3);
        Assert.Equal("", stage.Stack);          // the last one belonged to the scene before
    });

    /// <summary>Mist that began to lift in between held the next panel: for many seconds nothing could be touched.</summary>
    [Fact]
    public void Nothing_comes_between_a_panel_and_the_one_that_it_opens_when_it_goes() => Fresh.Start(static () =>
    {
        using var stage = new PanelStage();
        stage.Panel("a").Told = what => { if (what == "is gone") stage.Play("open b"); };
        stage.Play("open a, 1, close a");
        PanelStage.Manager.TryShowTipActionWithoutUI(false, () => stage.Play("open c"));
        stage.Seconds(2);
        Assert.Equal("b*", stage.Stack);
        stage.Play("close b, 2");
        Assert.Equal("c*", stage.Stack);
    });
}
