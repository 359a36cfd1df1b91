using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class FriendPanelTests
{
    /// <summary>Two ask to be friends from the first day on. With a finger: yes to both, a gift for each, and theirs the day after.</summary>
    [Fact]
    public void Who_asks_becomes_a_friend_and_gifts_go_both_ways() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = MergeChallengeTests.Start(new MemoryStore(), folder.Path, new(2026, 3, 2, 9, 0, 0));
        DrawnObject.TotalDragonPower = 100;
        Open(game);
        game.Tap("Tabs/Requests");
        game.Seconds(1);
        game.Tap("Requests/Both/Yes");
        Assert.True(game.Until(static () => FirestoreSocialDataManager.MyFriendDic.Count == 2));
        Assert.Empty(FirestoreSocialDataManager.MsgInviteDic);

        game.Tap("Tabs/Friends");
        game.Seconds(1);
        game.Tap("Gifts/Give");
        Assert.True(game.Until(static () => FirestoreSocialDataManager.SendedGiftIdList.Count == 2));
        Assert.Equal((8, 2), (FirestoreSocialDataManager.GiftLeftSendCount, FirestoreSocialDataManager.GiftProcess));

        int taken = 0;
        for (int day = 1; day < 5; day++)
        {
            MergeChallengeTests.SetDate(new(2026, 3, 2 + day, 20, 0, 0));
            UIManager.Instance.CloseAllUI();
            Open(game);
            int waiting = FirestoreSocialDataManager.MsgGiftList.Count;
            Assert.Equal(waiting > 0, Places.TryFind("Gifts/Take", needsTouch: true, out _));
            if (waiting == 0) continue;

            game.Tap("Gifts/Take");
            Assert.True(game.Until(static () => FirestoreSocialDataManager.MsgGiftList.Count == 0));
            taken += waiting;
        }
        Assert.True(taken > 0);
        Assert.Equal(taken, GoodsShipManager.Instance.GetPrefabNameFromGoodsShip().GetValueOrDefault(FirestoreSocialDataManager.GiftOfFriends));
        Assert.Equal(2 + taken, FirestoreSocialDataManager.GiftProcess);
        Assert.Empty(game.Errors);
    });

    [Fact]
    public void What_is_too_much_for_a_day_waits_in_silence() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = MergeChallengeTests.Start(new MemoryStore(), folder.Path, new(2026, 3, 2, 9, 0, 0));
        DrawnObject.TotalDragonPower = 100;
        NeighbourTools.Befriend(Enumerable.Range(1, 12).Select(static number => $"n{number:00}"), static () => FirestoreSocialDataManager.TakeAllGifts().Forget());
        Assert.True(game.Until(static () => FirestoreSocialDataManager.GiftLeftRecieveCount == 0 && FirestoreSocialDataManager.GiftsToTake == 0));
        FirestoreSocialDataManager.MsgInviteDic.Clear();
        Assert.Equal((2, false), (FirestoreSocialDataManager.MsgGiftList.Count, FirestoreSocialDataManager.HasMessages));

        Open(game);
        Assert.Equal("No more gifts to take today", ((UIPanel_Friend)UIManager.Instance.GetLastShowingUI()!).btnTakeAll.Node.Below<Label>()!.Text);

        UIManager.Instance.CloseAllUI();
        MergeChallengeTests.SetDate(new(2026, 3, 3, 9, 0, 0));
        Assert.True(game.Until(static () => FirestoreSocialDataManager.GiftsToTake > 1));
    });

    static void Open(GameHost game)
    {
        UIPanel_MainPanel.ClickFriendBtn();
        Assert.True(game.Until(static () => UIManager.HasUI()));
        game.Seconds(2);
    }
}
