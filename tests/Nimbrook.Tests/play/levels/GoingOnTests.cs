using System.Globalization;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class GoingOnTests
{
    [Fact]
    public void An_islet_goes_on_as_it_was_left()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder["player"], static folder =>
        {
            using var game = Enter(folder, "Level_1_2");
            game.Drag("cell:0,3", "cell:3,2");
            game.Seconds(4);
            game.Drag("1500,900", "1380,820");
            game.Seconds(2);
            Assert.True(Game.Instance.CurrentLevel is { Points: > 0, PlayerTime: > 1 } && GoalManager.StarGoals.Exists(static goal => goal.TimesDoneSoFar > 0), Tell());
            File.WriteAllText(folder + ".txt", Tell());
        });
        Fresh.Start(folder["player"], static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            Assert.True(game.Until(static () => PlayedStart.IsPlaying("Level_1_2"), atMostSeconds: 30));
            Assert.Equal(File.ReadAllText(folder + ".txt"), Tell());
        });
    }

    /// <summary>The program ends while the mist behind the gate is still lifting.</summary>
    [Fact]
    public void A_gate_that_was_opened_stays_open()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder["player"], static folder =>
        {
            using var game = Enter(folder, "Level_3_1");
            TomeTip.ForceComplete();
            Assert.True(DrawnObject.CreateInFreeCell("Gate_Key_Root").IsCompleted);
            game.Seconds(1);
            CarryKeyTo(4, game);
            Assert.True(game.Until(static () => Gates() == "A open, B closed, C closed", atMostSeconds: 3));
        });
        Fresh.Start(folder["player"], static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            Assert.True(game.Until(static () => PlayedStart.IsPlaying("Level_3_1"), atMostSeconds: 30));
            game.Seconds(8);
            Assert.Equal("A open, B closed, C closed", Gates());
            Board.Instance.GetCell(8, 2)!.TryInstantHeal();
            CarryKeyTo(8, game);
            game.Seconds(8);
            Assert.Equal("A open, B open, C closed", Gates());
            Assert.Empty(game.Errors);
        });
    }

    static void CarryKeyTo(int column, GameHost game) =>
        new LevelPlayer(game).Drag(DrawnObject.GetAllDrawnObjects().Find(static thing => thing.GetPrefabName == "Gate_Key_Root" && thing.m_metaCell != null)!, Board.Instance.GetCell(column, 2)!);

    static string Gates() => string.Join(", ", new[] { FogGroupID.Key_A, FogGroupID.Key_B, FogGroupID.Key_C }
        .Select(static gate => $"{gate.ToString()[^1]} {(Board.Instance.m_fogMap!.Has(gate) ? "closed" : "open")}"));

    /// <summary>It was won by a program that kept no victories: nothing is left but the way home.</summary>
    [Fact]
    public void A_won_islet_without_its_victory_counts_and_leads_home()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder["player"], static folder =>
        {
            using var game = Enter(folder, "Level_1_1");
            Game.Instance.CurrentLevel!.LevelComplete = true;
        });
        Fresh.Start(folder["player"], static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            Assert.True(game.Until(static () => Game.CurrentLevelID == "Level_1_1", atMostSeconds: 30));
            Assert.True(game.Until(static () => PlayedStart.IsHome() && !Game.IsChangingScenes, atMostSeconds: 30));
            Assert.Equal((1, false), (LevelDataManager.LevelData["Level_1_1"]!.TimesWon, Level.LevelSaveFileExists("Level_1_1")));
            Assert.Empty(game.Errors);
        });
    }

    /// <summary>Its Keeper stands, and stars are open. He is told after a moment, for the same merge may bring them. It stays won, also without the Keeper.</summary>
    [Fact]
    public void Who_stays_for_the_stars_has_won()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder["player"], static folder =>
        {
            using var game = Enter(folder, "Level_1_2");
            TomeTip.ForceComplete();
            _ = DrawnObject.CreateInFreeCell("GaiaStatue_Fixed_Root");
            Assert.True(game.Until(static () => Game.Instance.CurrentLevel!.IsStaying, atMostSeconds: 3));
            var tip = TomeTip.GetTip("Tip_StayForStars")!;
            game.Seconds(1.5f);
            Assert.False(tip.IsOnDisplay);
            Assert.True(game.Until(() => tip.IsOnDisplay, atMostSeconds: 4));
            DrawnObject.GetDefObject("GaiaStatue_Fixed_Root")![0].DestroyDrawnObject_Immediate();
        });
        Fresh.Start(folder["player"], static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            Assert.True(game.Until(static () => PlayedStart.IsPlaying("Level_1_2"), atMostSeconds: 30));
            game.Seconds(2);
            Assert.True(Game.Instance.CurrentLevel!.IsStaying && LevelPlayer.GoHome(game));
            Assert.Empty(game.Errors);
        });
    }

    static GameHost Enter(string folder, string level)
    {
        var game = PlayedStart.EnterIslet(folder, level);
        game.Seconds(4);                                // what is to be made has been read
        return game;
    }

    static string Tell()
    {
        var level = Game.Instance.CurrentLevel!;
        var view = CameraManager.Instance.GetSaveDataObject();
        string goals = string.Join(' ', GoalManager.StarGoals.Select(static goal => goal.CountLabelText));
        return string.Create(CultureInfo.InvariantCulture, $"{level.Points} points, {level.PlayerTime:0.0} s, {goals}, view {view.m_position:0.0} {view.m_orthographicSize:0.0}\n{PlayedStart.Tell()}");
    }
}
