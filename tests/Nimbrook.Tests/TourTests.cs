using Brevin;
using CorvaneGames.Nimbrook.Activity;
using MyGame.Task;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>One round through the whole game, with a finger on the screen. Each feature does what it is there for once, and its result is still there after a restart.</summary>
public class TourTests
{
    const string Anywhere = "960,1000";

    static readonly string[] ways = ["Confirm", "Take", "Close", "Okay", "Container/BgMask", "BgMask"];

    [Fact]
    public void The_whole_game_is_played_once()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder, "shop=buy clips=watched");
            PlayedStart.PlayUntilHome(game);
            new Newcomer(game).PlayUntil(static () => LevelDataManager.Level1EverCompleted && PlayedStart.IsHome() && !UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_TapBubble), 40);
            GrownCamp.Grow().Forget();
            game.Seconds(15);

            Shop(game);
            GiftCentre(game);
            LandChest(game);
            Tasks(game);
            Season(game);
            Wood(game);
            Party(game);
            Driftland(game);
            Barge(game);
            Neighbours(game);
            LeafSeason(game);
            Nursery(game);
            BeAlone(game);
            PlayedStart.Remember(folder);
            Assert.Empty(game.Errors);
        });
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            Assert.True(game.Until(PlayedStart.IsHome));
            PlayedStart.Compare(folder);
            Assert.Empty(game.Errors);
        });
    }

    /// <summary>A nest is bought, comes with the ship, and hops out of its ball.</summary>
    static void Shop(GameHost game)
    {
        const string Ball = "Element_LootBall_Reward";
        var nest = UberShopSystem.WaresOf(ShopTab.Egg).First();
        int nests = Owned(nest.PrefabName), coming = Coming();
        Currencies.Emblems += nest.GetCurrentCost();
        Open(game, "UberShopButton");
        game.Tap("Eggs/Shelves/Cards/Card/Plate");
        game.Seconds(1);
        BeAlone(game);
        Assert.True(game.Until(() => Coming() > coming && Owned(Ball) > 0, 10));
        foreach (var ball in DrawnObject.GetDefObject(Ball)!.ToArray()) ball.Tapped();
        Assert.True(game.Until(() => Owned(nest.PrefabName) > nests, 10));
    }

    /// <summary>A pack is filled with what the player likes, and bought.</summary>
    static void GiftCentre(GameHost game)
    {
        Open(game, "BillingGroupBtn");
        int gems = Currencies.Premium, coming = Coming();
        foreach (string press in (string[])["Select", "Item", "Ready", "Buy"])
        {
            game.Tap(press);
            game.Seconds(1);
        }
        Assert.True(game.Until(() => Coming() > coming, 10));
        Assert.True(Currencies.Premium > gems);
        BeAlone(game);
    }

    /// <summary>New land has uncovered a chest. It is filled and bought, and has gone.</summary>
    static void LandChest(GameHost game)
    {
        const string Chest = "Element_GiftChest_Customized_1";
        BeAlone(game);
        int gems = Currencies.Premium, coming = Coming();
        var chest = DrawnObject.GetDefObject(Chest)![0].Node.Get<ChestAutomaticRegister>()!;
        chest.Event_ChestClicked();
        game.Seconds(1);
        game.Tap("Choose");
        game.Seconds(1);
        foreach (var thing in chest.Pool.Take(3)) ((UIPanel_BoosterPack_SelectPool)UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_DeluxeOptionalChest_SelectPool)!).Toggle(thing);
        game.Tap("Ready");
        game.Seconds(1);
        game.Tap("Buy");
        Assert.True(game.Until(() => Coming() > coming && Currencies.Premium > gems, 10));
        Assert.Empty(DrawnObject.GetDefObject(Chest)!);
        BeAlone(game);
    }

    /// <summary>A merge counts for the tasks of the day; one that is done pays.</summary>
    static void Tasks(GameHost game)
    {
        var task = DailyTaskSystem.Instance.DailyTasks[0];
        for (int moves = 0; task.TimesDoneSoFar == 0; moves++)
        {
            Assert.True(moves < 20 && new Newcomer(game).Merge());
            game.Seconds(0.5f);
        }
        task.ForceComplete();                               // the others are like it
        Open(game, "DailyTaskBtn");
        game.Tap("Note/Take");
        game.Seconds(1);
        Assert.True(task.Receive);
        BeAlone(game);
    }

    /// <summary>A level of the season is reached, and its gift comes.</summary>
    static void Season(GameHost game)
    {
        int coming = Coming();
        BattlePassActivity.Instance.FinishTask();
        Assert.True(game.Until(() => Coming() > coming, 5));
        BeAlone(game);
        Open(game, "BattlePassBar");
        BeAlone(game);
    }

    /// <summary>One chest is opened, and what was in it comes home.</summary>
    static void Wood(GameHost game)
    {
        ForestManager.Instance.Bring(ForestType.ForestSakura);
        game.Seconds(2);
        int coming = Coming();
        Open(game, "ForestBtn");
        game.Tap("Free");
        Assert.True(game.Until(static () => Places.TryFind("C2", needsTouch: true, out _), 30));
        game.Seconds(1);
        game.Tap("C2");
        game.Seconds(12);
        Assert.Equal(2, ForestManager.Instance.CurForestLevel);
        game.Tap("Exit");
        game.Seconds(1);
        game.Tap("Leave");
        Assert.True(game.Until(() => Coming() > coming, 5));
        BeAlone(game);
    }

    /// <summary>On Lantern Night a hammer opens a jar.</summary>
    static void Party(GameHost game)
    {
        var night = Halloween2024Manager.Instance;
        night.BeginNow();
        night.GainHammer(1, "test");
        Open(game, "BtnPos_HalloweenActivity");
        game.Tap("Whole");
        game.Seconds(1);
        Assert.Equal((0, 1), (night.GetHammerAmount, night.GetJars.Count(static jar => jar != 0)));
        BeAlone(game);
    }

    /// <summary>There and back: points light a lantern, its gift goes home.</summary>
    static void Driftland(GameHost game)
    {
        Open(game, "EventPullDataBtn");
        game.Tap("Go");
        Assert.True(game.Until(static () => EventArea.Here != null && !QmSaveLoad.BlockSave(true)));
        BeAlone(game);
        Game.Instance.CurrentLevel!.UpdateEventLevelScore(120, autoSave: true);
        int coming = Coming();
        Open(game, "EventTrack");
        game.Tap("Take");
        game.Seconds(1);
        Assert.True(Coming() > coming);
        SpinWheel(game);
        BeAlone(game);
        FirestoreSocialDataManager.Visit("n08", from: 0);
        LookNextDoor(game);
        Assert.True(game.Until(static () => EventArea.Here != null && !QmSaveLoad.BlockSave(true)));
        BeAlone(game);
        game.Tap("btn_Level_Exit");
        Assert.True(game.Until(PlayedStart.IsHome));
    }

    /// <summary>Odda gets what she wants, pays with a row of her pass, and rests.</summary>
    static void Barge(GameHost game)
    {
        BeAlone(game);
        var trade = DailyQuestManager.Instance;
        trade.PutRequestedItems();
        game.Seconds(1);
        DrawnObject.GetDefObject(MapElementsManager.DailyQuestPrefabName)![0].Tapped();
        game.Seconds(1);
        game.Tap("Wanted/Give");
        game.Seconds(5);
        Assert.Equal((false, 1), (trade.HasQuest, trade.FinishedRewardCount));
        game.Tap("Take");
        game.Seconds(1);
        Assert.Empty(trade.Waiting());
        BeAlone(game);
    }

    /// <summary>Somebody who passed by has a camp to look at. He gets a like, and the player goes home.</summary>
    static void Neighbours(GameHost game)
    {
        BeAlone(game);
        UIPanel_MainPanel.ClickFriendBtn();
        game.Seconds(2);
        game.Tap("Others");
        game.Seconds(1);
        game.Tap("Visit");
        LookNextDoor(game);
        Assert.True(game.Until(PlayedStart.IsHome));
    }

    static void LookNextDoor(GameHost game)
    {
        Assert.True(game.Until(static () => Game.GameState == GameStateID.InFriendCamp));
        game.Seconds(2);
        if (!FirestoreSocialDataManager.VisitLikesClicked) game.Tap("Like");
        game.Seconds(1);
        Assert.True(FirestoreSocialDataManager.VisitLikesClicked);
        game.Tap("UIPanel_FriendCamp/Home");
    }

    /// <summary>A clip turns it once. The field that was won is a great one from now on.</summary>
    static void SpinWheel(GameHost game)
    {
        Open(game, "LuckyWheelBtn");
        game.Tap("Clip");
        Assert.True(game.Until(static () => new LuckyWheel(EventArea.Event).Layout.Count(static field => field.IsGreat) == 2, 60));
        game.Seconds(8);                                            // a small prize flies into the ship by itself
        if (Places.TryFind("Prize/Dark", needsTouch: true, out _)) game.Tap("Prize/Dark");
    }

    static void Open(GameHost game, string button)
    {
        BeAlone(game);
        PlayedStart.Press(game, button);
        Assert.True(game.Until(static () => UIManager.HasUI(), 5), button);
        game.Seconds(1);
    }

    /// <summary>Leaf balls are tapped, and the first piece of leaf land opens.</summary>
    static void LeafSeason(GameHost game)
    {
        LeafActivityTimeData.dataList.Insert(0, new(TimeC.Cn.Now.AddHours(-1), TimeC.Cn.Now.AddHours(1), LeafActivityType.Spring));
        game.Seconds(2);
        BeAlone(game);
        Open(game, "MapleLeafBtn");
        game.Tap("Find");
        game.Seconds(2);
        for (int i = 0; i < 2; i++) DrawnObject.CreateLeafPointObj("Element_LootBall_MapleLeaf4", Globals.Vec2(CameraManager.ScreenCenterWorldCoords) + new System.Numerics.Vector2(i * 2, 0));
        game.Seconds(1);
        foreach (var ball in DrawnObject.GetDefObject("Element_LootBall_MapleLeaf4")!.ToArray()) ball.Tapped();
        game.Seconds(4);
        Board.Instance.m_fogMap!.FogAreas[FogGroupID.MF1]!.Tapped();
        Assert.True(game.Until(static () => !Board.Instance.m_fogMap.Has(FogGroupID.MF1) && !Board.Instance.m_fogMap.FogAreas.ContainsKey(FogGroupID.MF1)));
        BeAlone(game);
    }

    /// <summary>The first task of the nursery book is done, shown, and uncovers a piece of its picture.</summary>
    static void Nursery(GameHost game)
    {
        LevelDataManager.WinAllStars();
        BeAlone(game);
        Open(game, "vexa_BabyTask");
        foreach (string press in (string[])["Task", "Done", "Component_TouchOk"])
        {
            game.Tap(press);
            game.Seconds(3);
        }
        Assert.True(game.Until(static () => BabyTaskSystem.chapterDataDict[1].GetPictureUnlockCount == 1, 15));
        BeAlone(game);
    }

    /// <summary>Whatever has opened is answered or closed.</summary>
    static void BeAlone(GameHost game)
    {
        for (int quiet = 0, steps = 0; quiet < 7; steps++)
        {
            Assert.True(steps < 120, Newcomer.Place);
            quiet = UIManager.HasUI() || TomeTip.IsShowing ? 0 : quiet + 1;
            if (TomeTip.IsShowing && !UIManager.HasUI()) TomeTip.ForceComplete();
            else if (quiet == 0) game.Tap(Array.Find(ways, static way => Places.TryFind(way, needsTouch: true, out _)) ?? Anywhere);
            game.Seconds(0.5f);
        }
    }

    /// <summary>Things on their way to the camp.</summary>
    static int Coming() => GoodsShipManager.Instance.AllShipDataList.Sum(static ship => ship.GetOwnedLevel(Consts.LEVEL_HOME)?.dataDict.Values.Sum() ?? 0);

    static int Owned(string kind) => DrawnObject.GetDefObject(kind)?.Count ?? 0;
}
