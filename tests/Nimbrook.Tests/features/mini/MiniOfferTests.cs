using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>What only mini-game platforms offer: notices, the gift of the side bar, clips of the screen.</summary>
public class MiniOfferTests
{
    [Fact]
    public void Gifts_come_once_and_a_recorder_that_fails_is_asked_again()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder, "notices=accept|decline|accept recording=no-start|works|no-stop|works", isMini: true);
            Assert.True(game.Until(PlayedStart.IsHome));
            PlayedStart.SkipLessons(game);
            AskForNotices(game);
            Record(game);
            TakeGiftOfSideBar();
            PlanNotices();
            Assert.Empty(game.Errors);
        });
    }

    /// <summary>Three kinds at a time. The gems for all of them come once.</summary>
    static void AskForNotices(GameHost game)
    {
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_Subscript);
        game.Seconds(1);
        int gems = Currencies.Premium;
        var steps = new List<string>();
        foreach (string tap in (string[])["All", "All", "All", "All", "EventState", "All"])
        {
            game.Tap(tap == "All" ? "Container/All" : tap);
            game.Seconds(0.5f);
            steps.Add($"{MessageSubscriptionC.Kinds.Count(MessageSubscriptionC.GetSubscriptReceiveState)} {Currencies.Premium - gems}");
        }
        Assert.Equal(["3 0", "3 0", "6 0", "7 28", "6 28", "7 28"], steps);
        UIManager.Instance.CloseAllUI();
        game.Seconds(1);
    }

    static void TakeGiftOfSideBar()
    {
        int gems = Currencies.Premium;
        Assert.True(SideRewardManager.Instance.TryTake());
        Assert.False(SideRewardManager.Instance.TryTake());
        Assert.Equal(gems + 10, Currencies.Premium);
    }

    /// <summary>What the backend is told when the energy is not full.</summary>
    static void PlanNotices()
    {
        Dictionary<string, object?> told = [];
        Web.Play("backend.invalid", (_, body) =>
        {
            told = (Dictionary<string, object?>)QuenbyJson.Deserialize(body)!;
            return Task.FromResult<string?>("{}");
        });
        Currencies.Energy = Currencies.GetCurrencyCaps(CurrencyID.Energy) - 1;
        MessageSubscriptionC.Instance.PlanNotices();
        string full = TimeC.Cn.Now.AddSeconds(Currencies.GetEnergyToFullTime()).ToString(Consts.TimeFormat_second);
        Assert.Equal(("update", "LevelEnergyRecovery", full), (told["op_type"], told["msg_type"], told["push_time"]));
    }

    static void Record(GameHost game)
    {
        var looks = new List<bool>();
        for (int tap = 0; tap < 4; tap++)
        {
            game.Tap("recordingBtn");
            game.Seconds(4);
            looks.Add(CommonUISystem.Instance.mainPanel!.recordingBtn.Child("off")!.IsOn);
        }
        Assert.Equal([false, true, true, false], looks);
        Assert.True(ServicePage.IsOpen);                        // to share it
    }
}
