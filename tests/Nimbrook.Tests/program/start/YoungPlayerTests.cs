using Nimbrook.Engine;
using Xunit;
using static Nimbrook.Tests.PlayedStart;

namespace Nimbrook.Tests;

/// <summary>Players under 18: they say who they are, play when they may, and find everything again.</summary>
public class YoungPlayerTests
{
    const string Number = "000000199005010000";

    static readonly DateTime friday = new(2026, 10, 2);

    static void SetClock(DateTime chinaTime) => Time.Ahead += chinaTime.AddHours(-8) - Time.Utc;

    [Fact]
    public void Nobody_plays_before_his_age_is_known_and_his_number_is_kept_nowhere()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder["player"], static folder =>
        {
            using var game = Begin(folder, "born=ask");
            Enter(game);
            var screen = Node.First<LoadRoot>()!;
            Assert.True(game.Until(() => screen.uipanel_RealNameVerified.IsShown, atMostSeconds: 10));
            foreach (var (name, number, tip) in new[] { ("Robin", "", false), ("Robin", "000000199013010000", true), ("Robin", "000000299901010000", true), ("", Number, false) })
            {
                (screen.input_name.Text, screen.input_idCard.Text) = (name, number);
                game.Tap("UIPanel_RealNameVerified/Container/ActionButton");
                game.Seconds(0.5f);
                Assert.Equal((true, tip), (screen.uipanel_RealNameVerified.IsShown, screen.ui_VerifyFail.IsShown));
                game.Seconds(4);
            }

            game.Tap("UIPanel_RealNameVerified/Container/Close");
            game.Seconds(1);
            Enter(game);
            game.Seconds(1);
            Assert.Equal("", screen.input_idCard.Text);
            (screen.input_name.Text, screen.input_idCard.Text) = ("Robin", Number);
            game.Tap("UIPanel_RealNameVerified/Container/ActionButton");
            Assert.True(game.Until(IsHome, atMostSeconds: 30));
            Assert.Empty(game.Errors);
        });
        Fresh.Start(folder["player"], static folder =>
        {
            using var game = Begin(folder, "born=ask");
            Assert.True(game.Until(IsHome, atMostSeconds: 30));     // asked once
        });
        Assert.DoesNotContain(Directory.GetFiles(folder["player"], "*", SearchOption.AllDirectories), static file => File.ReadAllText(file).Contains(Number));
    }

    [Fact]
    public void The_evening_ends_with_a_good_night_and_nothing_is_lost()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder["player"], static folder =>
        {
            using var game = Begin(folder, "born=2013-05-01");
            SetClock(friday.AddHours(20.95));
            Enter(game);
            game.Tap("UIPanel_UnderagePanel/Container/ActionButton");
            Assert.True(game.Until(IsHome, atMostSeconds: 30));
            game.Seconds(10);
            SetClock(friday.AddHours(21).AddSeconds(-3));
            DrawnObject.GetAllDrawnObjects().Find(static thing => thing.m_metaCell != null)!.DestroyDrawnObject(DeathReasonID.Sold);
            Assert.False(UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_UnderagePanel));
            Assert.True(game.Until(static () => UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_UnderagePanel), atMostSeconds: 10));
            Remember(folder);
            game.Play("0 key Escape");
            Assert.True(App.HasEnded);
            Assert.Empty(game.Errors);
        });
        Fresh.Start(folder["player"], static folder =>
        {
            using var game = Begin(folder, "born=2013-05-01");
            SetClock(friday.AddDays(1).AddHours(20));
            game.Tap("UIPanel_UnderagePanel/Container/ActionButton");
            Assert.True(game.Until(IsHome, atMostSeconds: 30));
            Compare(folder);
        });
    }
}
