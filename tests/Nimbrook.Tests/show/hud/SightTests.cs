using System.Numerics;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class SightTests
{
    const string Shore = "Level_DemonIsland";

    /// <summary>The view shows 16 × 9 units, of which the HUD takes 3 at the left and bottom and 2 at the right and top. A sign is 2.5 × 1.8.</summary>
    [Theory]
    [InlineData(0, 0, 0, 0)]
    [InlineData(-7, 0, -3.25f, 0)]           // behind the goals: the view moves to the left
    [InlineData(7.5f, 0, 2.75f, 0)]
    [InlineData(0, -4, 0, -3.4f)]           // behind what Wick says
    [InlineData(-12, 0, 0, 0)]              // out of sight
    public void The_next_sign_stands_where_nothing_covers_it(float x, float y, float movedX, float movedY)
    {
        var view = CommonUISystem.Uncovered(Vector2.Zero, new(x, y), half: new(8, 4.5f), lower: new(3, 3), upper: new(2, 2));
        Assert.Equal((movedX, movedY), (MathF.Round(view.X, 2), MathF.Round(view.Y, 2)));
    }

    /// <summary>Neither the sign that tells what comes next nor, on an islet, anything that stands there.</summary>
    [Theory]
    [InlineData("Level_4_6")]
    [InlineData("Level_5_2")]
    [InlineData("Level_Event_Undead")]
    [InlineData("Level_Event_PolarKingdom")]
    [InlineData(Shore)]
    public void The_first_look_at_a_land_hides_nothing(string place) => Fresh.Start(place, static place =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.EnterIslet(folder.Path, place);
        game.Seconds(2);
        Assert.True(CommonUISystem.NextMist is not { IsWholeInView: false });
        if (Game.InALevelArea) Assert.DoesNotContain(Board.Instance.AllCells, static cell => cell is { Fogged: false, Occupied: true } && !FreeView.Shows(cell.Center, cell.Center));
    });

    /// <summary>He looked at the far end of his camp last. On the same evening he finds it so.</summary>
    [Fact]
    public void A_new_day_begins_where_the_next_sign_is_seen()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.AtHome(folder);
            PlayedStart.SkipLessons(game);
            for (int lands = 0; lands < 7; lands++) Board.Instance.FindMinFirstFogAreaInAHomeArea()!.Unfog();
            game.Seconds(20);
            CameraManager.Instance.Zoom = 3;
            CameraManager.Instance.CenterAt(Board.Instance.AllCells.Where(static cell => !cell.Fogged).MaxBy(static cell => Vector2.Distance(cell.Center, NextSign))!.Center);
            game.Seconds(1);
            Game.Instance.SaveLevelOrCamp(0, force: true);
            game.Seconds(3);
        });
        foreach (int nights in new[] { 0, 1 })
            Fresh.Start(nights, folder.Path, static (nights, folder) =>
            {
                Time.Ahead = TimeSpan.FromDays(nights);
                using var game = PlayedStart.AtHome(folder);
                Assert.Equal(nights == 1, CameraManager.Instance.Shows(NextSign));
            });
    }

    /// <summary>He left with her behind the buttons. Wick, who tells about her, leaves her wish free, too.</summary>
    [Fact]
    public void An_evening_begins_with_nothing_before_Odda_and_what_comes_next()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.AtHome(folder);
            GrownCamp.Grow().Forget();
            game.Seconds(20);
            var (view, lowerLeft) = (CameraManager.Instance, new Vector2(1.2f, 0.5f));
            view.Position2D = MapElementsManager.PlaceOfBarge!.Value - lowerLeft + view.ScreenSizeInWorldCoords / 2;
            Game.Instance.SaveLevelOrCamp(0, force: true);
            game.Seconds(3);
        });
        Fresh.Start(folder.Path, static folder =>
        {
            Time.Ahead = TimeSpan.FromDays(1);
            using var game = PlayedStart.AtHome(folder);
            Assert.True(game.Until(static () => !CommonUISystem.IsOpeningCloudShowing));
            Assert.True(CommonUISystem.NextMist!.IsWholeInView);
            var barge = DailyQuestManager.Barge!.Node;
            Assert.All(UIHintManager.Places, static there => Assert.True(FreeView.Shows(Globals.Vec2(there.Min), Globals.Vec2(there.Max))));

            var tip = TomeTip.GetTip(GameTipTypeID.Tip_QuestGiver)!;
            tip.About = barge.Get<DrawnObject>();
            tip.Show(null, showNow: true);
            game.Seconds(1);
            var said = FreeView.OnScreen(CommonUISystem.Instance.TomeTipWindowComponent!.Bubble.Bounds, GuiManager.UICamera!);
            var wish = FreeView.OnScreen(barge.Get<Component_ProgressMeter>()!.Place, Camera.Main!);
            Assert.True(said.Min.X > wish.Max.X || said.Max.X < wish.Min.X || said.Min.Y > wish.Max.Y || said.Max.Y < wish.Min.Y);
        });
    }

    /// <summary>He taps it near the edge, and touches it again at once.</summary>
    [Fact]
    public void What_can_be_done_with_a_rock_comes_into_view() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.EnterIslet(folder.Path, Shore);
        IslandTools.SkipLessons();
        game.Seconds(4);
        var rock = DrawnObject.GetDefObject(ShoreBoard.Stack)!.First(static one => Board.Instance.LivingCells.Contains(one.m_metaCell!.Anchor));
        var view = CameraManager.Instance;
        view.Position2D = rock.Position2D - new Vector2(0, view.ScreenSizeInWorldCoords.Y / 2 - 3);
        game.Frames(2);
        string place = Newcomer.On(Globals.Vec2(rock.DrawnCenter));
        game.Play($"0.1 tap {place}\n+0.1 down {place}\n+0.4 up");
        game.Seconds(2);
        var offer = Board.InOverWorldUI.Below<Component_ShowObstacle>()!.Node.Get<Widget>()!.WorldCorners;
        Assert.True(FreeView.Shows(offer[0], offer[2]));
    });

    /// <summary>In his first hour, when the camp is small, and later.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(5)]
    public void Who_comes_back_from_an_islet_is_as_near_as_he_was(int lands)
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(lands, folder.Path, static (lands, folder) =>
        {
            using var game = PlayedStart.AtHome(folder);
            PlayedStart.SkipLessons(game);
            for (int land = 0; land < lands; land++) Board.Instance.FindMinFirstFogAreaInAHomeArea()!.Unfog();
            game.Seconds(20);
            CameraManager.Instance.Zoom = 4;
            Game.Instance.LoadLevel("Level_1_2");
            Assert.True(game.Until(static () => PlayedStart.IsPlaying("Level_1_2"), atMostSeconds: 30));
            game.Seconds(4);
            InLevel_UIEventHandler.GoHome();
            Assert.True(game.Until(static () => PlayedStart.IsHome() && Game.HasResetMainPanel && !Game.IsChangingScenes, atMostSeconds: 30));
            Assert.Equal(4, CameraManager.Instance.Zoom);
        });
    }

    static Vector2 NextSign => Board.Instance.FindMinFirstFogAreaInAHomeArea()!.m_drawnObject.Position2D;
}
