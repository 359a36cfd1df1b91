using CorvaneGames.Nimbrook.Goals;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class GlowTests
{
    /// <summary>Whoever asks how the camp can glow more comes to those who can merge now.</summary>
    [Theory]
    [InlineData("sign", "Go")]
    [InlineData("window", "Ok")]
    [InlineData("task", "Find")]
    [InlineData("wish", "Find")]
    public void All_ways_to_more_Glow_lead_to_brooklings_that_can_merge(string from, string button) => Fresh.Start(from, button, static (from, button) =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path);
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
        Assert.Null(Lessons.WayToBrighter);

        while (ElvesBook.CountOf(MatchObjectDefinition.GetDefinition(Consts.ElfPath_Dragon_Crimson_1)!) < 3) DrawnObject.CreateInFreeCell(Consts.ElfPath_Dragon_Crimson_1).Wait();
        game.Seconds(8);                                    // some mist lifts
        UIManager.Instance.CloseAllUI();
        game.Seconds(1);
        switch (from)
        {
            case "wish":
                var wish = GoalManager.AllGoals.Find(static goal => goal.PrefabName == "Dragon_Crimson_2_Root")!;
                UIManager.Instance.OpenUIPanel(Consts.UIPanel_HomeTask, success: panel => ((UIPanelGoalInfo)panel!).SetGoalInfoPanelTextAndState_Tutor(wish));
                break;
            case "sign": Board.Instance.FindMinFirstFogAreaInAHomeArea()!.Tapped(); break;
            case "window": UIPanel_MainPanel.Current!.GlowTapped(); break;
            case "task":
                var task = NewTutorTaskSystem.Instance.GetTaskDataByTaskName("UpgradeDragonPower_02")!.ToGoal();
                UIManager.Instance.OpenUIPanel(Consts.UIPanel_HomeTask, success: panel => ((UIPanelGoalInfo)panel!).SetGoalInfoPanelTextAndState_Tutor(task));
                break;
        }
        game.Seconds(2);
        game.Tap(button);
        Assert.True(game.Until(static () => UIManager.IsShown(Consts.UIPanel_ElvesBook)));
        game.Seconds(1);
        game.Tap("View/Merge");
        Assert.True(game.Until(static () => DrawnObject.GetDefObject("Dragon_Crimson_2_Root") is { Count: > 0 }));
        Assert.Empty(game.Errors);
    });

    /// <summary>Three of another kind lie scattered.</summary>
    [Fact]
    public void Whoever_asks_for_Glow_sees_three_that_lie_together() => Fresh.Start(static () =>
    {
        var board = MergeBoard.Of(12, 1);
        MatchRecipe.Load(DrawnSheet.Of("Match Input Item | Default Output\nDragon_Rock_0 | Dragon_Wood_0\nDragon_Wood_0 | Dragon_Rock_0"));
        MatchObjectDefinition.Load(DrawnSheet.Of("""
            Prefab | W | H | Saves | Can Drag | Can Select | Is Egg | Categories
            Dragon_Rock_0 | 1 | 1 | x | x | x | x | Eggs
            Dragon_Wood_0 | 1 | 1 | x | x | x | x | Eggs
            """));
        foreach (int x in new[] { 0, 4, 11 }) board.Place("Dragon_Rock_0", x, 0);
        foreach (int x in new[] { 1, 6, 8, 10 }) board.Place("Dragon_Wood_0", x, 0);
        Assert.Equal(board.At(8, 0), Lessons.WhatGlows()[0]);
    });

    /// <summary>The view drives to land that opens. Who drags something meanwhile has it in his hand, and the land comes all the same.</summary>
    [Fact]
    public void Whoever_plays_on_while_the_view_drives_keeps_what_he_drags() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path);
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
        game.Seconds(5);
        UIManager.Instance.CloseAllUI();
        var mist = Board.Instance.FindMinFirstFogAreaInAHomeArea()!;
        while (!mist.HasEnough) DrawnObject.CreateInFreeCell(Consts.ElfPath_Dragon_Crimson_1).Wait();
        Assert.True(game.Until(static () => Game.IsFlyDragonToUnFog));
        game.Seconds(0.6f);

        var thing = DrawnObject.GetAllDrawnObjects().First(static one => one is not Being && one.IsInADraggableState() && one.IsInView && one.m_metaCell is not null);
        game.Play($"0 down {Newcomer.On(Globals.Vec2(thing.DrawnCenter))}\n+0.3 move 960,540");
        Assert.Equal((thing, false), (MasterObjectMover.Dragged, Game.IsFlyDragonToUnFog));
        game.Play("0 up");
        Assert.True(game.Until(() => !mist));
        Assert.Empty(game.Errors);
    });

    /// <summary>The mist would lead in a circle: it lifts for brooklings, and they come from eggs.</summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(500, true)]
    public void Without_eggs_on_the_land_the_way_to_some_leads_to_the_shop_or_to_the_islets(int coins, bool toShop) => Fresh.Start(coins, toShop, static (coins, toShop) =>
    {
        using var folder = new TemporaryFolder();
        using var game = PackTests.Camp(folder.Path);
        PlayedStart.SkipLessons(game);
        UIPanel_MainPanel.Current!.btn_Home_ChooseLevel.IsOn = true;
        foreach (var thing in DrawnObject.GetAllDrawnObjects().ToArray())
            if (thing is { InFog: false, Definition: { } kind } && (kind.IsEgg || kind.HasCategory(CategoryID.Nests) || kind.HasCategory(CategoryID.Dragons))) thing.DestroyDrawnObject_Immediate();
        foreach (var ware in UberShopSystem.FreeWares.ToList()) ware.Buy(price: 0);
        Currencies.Emblems = coins;
        game.Seconds(1);

        Ways.FindWayTo("", CategoryID.Eggs, GameActionTypeID.Create);
        game.Seconds(2);
        Assert.Equal(toShop, UIManager.IsShown(Consts.UIPanel_UberShop));
        Assert.True(UIManager.HasUI());
        Assert.Empty(game.Errors);
    });
}
