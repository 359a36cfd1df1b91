using Nimbrook.Engine;
using Xunit;
using static Nimbrook.Tests.PlayedStart;

namespace Nimbrook.Tests;

/// <summary>A player who presses whatever leads on in the moment in which it can be pressed.</summary>
public class HomeAtOnceTests
{
    const int Places = 12;                                  // on the map; the first two have an islet in each set
    const int LevelsWithAllGifts = 5;                       // there nobody leaves without them
    const int FramesBetweenKeys = 30;

    [Theory]
    [InlineData("takes the gifts")]
    [InlineData("leaves them")]
    [InlineData("presses only Escape")]                     // and comes home with all that is free
    public void All_islets_are_won_and_led_home_from(string how) => Fresh.Start(how, static how =>
    {
        using var folder = new TemporaryFolder();
        using var game = Begin(folder.Path);
        PlayUntilHome(game);
        var taken = new List<string>();
        bool onlyEscape = how == "presses only Escape";
        if (onlyEscape) SkipLessons(game);                  // they want to be tapped
        string[] islets = [.. LevelDataManager.LevelData.Values
            .Where(static level => level is { LevelIndex: > 0 and <= Places, IsAHomeArea: false, IsChallenge: false })
            .OrderBy(static level => level.LevelIndex)
            .Select(static level => level.LevelID)];
        Assert.True(islets.Length >= Places);
        foreach (string islet in islets)
        {
            int wins = LevelDataManager.LevelData[islet]!.TimesWon;         // that it has from the same place in the other set
            Game.Instance.LoadLevel(islet);
            Assert.True(game.Until(() => IsPlaying(islet)), islet);
            Game.Instance.LevelCompleted();
            var won = Game.Instance.CurrentLevel!.Win!;
            bool isHome = game.Until(() =>
            {
                if (Game.Instance.CurrentLevel is not { } level || Game.IsChangingScenes) return false;
                if (level.IsHomeLevel) return Game.HasResetMainPanel;

                if (onlyEscape)
                {
                    if (Time.Frame % FramesBetweenKeys == 0) PressEscape();
                    return false;
                }
                if (CommonUISystem.Instance.uiPanel_LevelComplete is { IsAsking: true } screen) screen.ContinueTapped();
                if (CommonUISystem.Instance.bringHomeMenu is not { isShowUI: true } menu || level.Win is not { MenuDone: false } win) return false;

                if (how == "takes the gifts" || level.Data!.LevelIndex <= LevelsWithAllGifts)
                    foreach (var offer in win.Offers.FindAll(static offer => offer is { Free: true, Taken: false }))
                        if (win.TryTake(offer.Slot)) taken.AddRange(Enumerable.Repeat(offer.PrefabName, offer.Count));
                menu.Event_CloseBtnClick();
                return false;
            });
            Assert.True(isHome, $"no way home from {islet}");
            Assert.Equal(wins + 1, LevelDataManager.LevelData[islet]!.TimesWon);
            if (onlyEscape) taken.AddRange(won.Offers.Where(static offer => offer is { Free: true, Slot: not TakeHomeDraw.ChestSlot }).SelectMany(static offer => Enumerable.Repeat(offer.PrefabName, offer.Count)));
        }
        game.Seconds(5);
        Assert.False(LocalSaveManager.HasKey(LevelWin.Key));
        // They lie in the camp, or wait until there is room.
        var waiting = GoodsShipManager.Instance.AllShipDataList.Select(static ship => ship.GetOwnedLevel(Consts.LEVEL_HOME)!).ToList();
        var unpacked = DrawnObject.GetAllDrawnObjects().SelectMany(static orb => orb.CustomLootBundle.GetAllListPrefabNames()).ToList();
        Assert.Subset(waiting.SelectMany(static ship => ship.GetDiffDataList()).Select(static gift => gift.prefabName).Concat(unpacked).ToHashSet(), taken.ToHashSet());
        Assert.InRange(taken.Count, 1, waiting.Sum(static ship => ship.GetDataCount()) + unpacked.Count);
        Assert.Empty(game.Errors);
    });

    static void PressEscape()
    {
        foreach (var kind in (InputKind[])[InputKind.KeyDown, InputKind.KeyUp]) Input.Play(new(kind, 0, default, Key.Escape, null));
    }
}
