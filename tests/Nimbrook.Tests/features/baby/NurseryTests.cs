using System.Numerics;
using Brevin;
using Xunit;

namespace Nimbrook.Tests;

public class NurseryTests
{
    /// <summary>Tasks open each other, every one uncovers another piece, gifts come once, and a restart changes nothing.</summary>
    [Fact]
    public void Twelve_tasks_make_a_picture_whole_and_open_the_next_chapter()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = Home(folder);
            var book = BabyTaskSystem.Instance;
            book.FinishTaskData("1_1");
            Assert.False(BabyTaskSystem.taskDataDict["1_1"].IsPlayOver);        // he has no stars

            LevelDataManager.WinAllStars();
            var chapter = BabyTaskSystem.chapterDataDict[1];
            for (int done = 1; done <= 12; done++)
            {
                var task = book.GetCurrentShowTaskData()[0];
                Assert.Equal(-1, book.Collect(task));
                task.IsPlayOver = true;
                Assert.InRange(book.Collect(task), 0, 11);
                Assert.Equal(-1, book.Collect(task));
                Assert.Equal(done, chapter.GetPictureUnlockCount);
                Assert.Equal(done is 3 or 6 or 9 or 12, BabyTaskSystem.TryTakeGift(chapter, done));
                Assert.False(BabyTaskSystem.TryTakeGift(chapter, done));
            }
            Assert.Equal((600, 10), (Currencies.Emblems, Currencies.Premium));
            Assert.Equal("2_1", Assert.Single(book.GetCurrentShowTaskData()).taskID);
            Assert.Empty(game.Errors);
        });
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = Home(folder);
            Assert.Equal("2_1", Assert.Single(BabyTaskSystem.Instance.GetCurrentShowTaskData()).taskID);
            Assert.True(BabyTaskSystem.chapterDataDict[1].IsFinishedPicture);
            Assert.False(BabyTaskSystem.TryTakeGift(BabyTaskSystem.chapterDataDict[1], 12));
            Assert.Equal((600, 10), (Currencies.Emblems, Currencies.Premium));
        });
    }

    [Fact]
    public void What_is_bought_for_the_baby_is_paid_once_and_stays_also_what_this_version_does_not_know()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = Home(folder);
            var wardrobe = ClothesChangeManager.Instance;
            var later = new SaveData_ClothesChangeInfo { clothType = ClothesTypeID.Hat, showClothesUIPicName = "wear_hat_of_tomorrow", isBuyUse = true };
            wardrobe.InitFromSaveData(new() { buyClothesList = [later], wearClothesList = [later] });

            var cape = wardrobe.GetClothesInfo("wear_cape")!;
            Currencies.SetCurrencyAmount(CurrencyID.Premium, cape.costNumber * 2, true);
            Assert.False(wardrobe.TryBuy(cape, [cape]));        // he has no stars
            cape.openStar = 0;
            Assert.True(wardrobe.TryBuy(cape, [cape]));
            Assert.False(wardrobe.TryBuy(cape, [cape]));
            Assert.Equal(cape.costNumber, Currencies.Premium);

            Game.GameState = GameStateID.InFriendCamp;
            wardrobe.SaveClothesList([]);
            Assert.Null(ClothesChangeManager.GetSaveDataObject());
            Game.GameState = GameStateID.InLevel;
        });
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = Home(folder);
            var saved = ClothesChangeManager.Instance.GetClothesSaveData();
            Assert.Equal(["wear_cape", "wear_hat_of_tomorrow"], saved.buyClothesList.Select(static piece => piece.showClothesUIPicName!));
            Assert.Equal(["wear_cape", "wear_hat_of_tomorrow"], saved.wearClothesList.Select(static piece => piece.showClothesUIPicName!));
        });
    }

    [Fact]
    public void Wick_leads_to_the_clothes_when_they_are_there() => LessonStartTests.NewsLeadsTo(TutorStep.Tip_BabySuit, Consts.UIPanel_BabyHome);

    /// <summary>One a day, and the room is seen while it changes.</summary>
    [Fact]
    public void The_house_calls_for_the_next_chore() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Home(folder.Path);
        Assert.Null(NurseryCall.Next);                      // he has no stars
        LevelDataManager.WinAllStars();
        Assert.True(game.Until(static () => Engine.Node.First<NurseryCall>() is { IsDestroyed: false }));
        var call = Engine.Node.First<NurseryCall>()!;
        var (view, baby) = (CameraManager.Instance, Globals.Vec2(BabyHouse.Instance.Baby.Node.WorldPosition));
        foreach (bool isSeen in (bool[])[false, true])      // first only the bubble would look in from below
        {
            view.Position2D = baby + new Vector2(0, isSeen ? 0 : view.ScreenSizeInWorldCoords.Y / 2 + 0.5f);
            game.Seconds(1);
            Assert.Equal(isSeen, call.Node.IsOn);
        }
        call.Tapped();
        Assert.True(game.Until(static () => Engine.Node.First<Component_TouchOk>() is { IsDestroyed: false }));
        Assert.True(BabyTaskSystem.taskDataDict["1_1"].IsPlayOver);
        Assert.Null(NurseryCall.Next);
        Assert.Empty(game.Errors);
    });

    /// <summary>And the player's own baby is dressed as before when he is home again.</summary>
    [Fact]
    public void A_neighbours_baby_wears_its_own_clothes() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Home(folder.Path);
        LevelDataManager.WinAllStars();
        var own = ClothesChangeManager.Instance.WornHere.ToList();
        VisitTests.Visit(game, "n22");
        game.Tap("UIPanel_FriendCamp/Nursery");
        Assert.True(game.Until(static () => UIManager.IsShown(Consts.UIPanel_BabyHome)));
        Assert.NotEmpty(ClothesChangeManager.Instance.WornHere);
        Assert.Equal(
            FirestoreSocialDataManager.VisitBabyClothesData!.wearClothesList.Select(static piece => piece.showClothesUIPicName),
            ClothesChangeManager.Instance.WornHere.Select(static piece => piece.showClothesUIPicName));

        game.Play("0 key Escape");
        game.Seconds(1);
        VisitTests.LeaveByKey(game);
        Assert.Equal(own, ClothesChangeManager.Instance.WornHere);
        Assert.Empty(game.Errors);
    });

    /// <summary>Nothing has to be confirmed, and what is only tried on takes nothing away.</summary>
    [Fact]
    public void The_baby_keeps_its_own_clothes_on() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Home(folder.Path);
        LevelDataManager.WinAllStars();
        var wardrobe = ClothesChangeManager.Instance;
        var hats = wardrobe.GetMergeList([ClothesTypeID.Hat]);
        var (own, other) = (hats.Find(static hat => hat.IsCanWear)!, hats.Find(static hat => hat is { IsUnLock: true, IsBuyUsed: false })!);
        var glasses = wardrobe.GetMergeList([ClothesTypeID.Glasses]).Find(static piece => piece.IsCanWear)!;
        UIPanelChangeClothes? panel = null;
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_ChangeClothes);
        Assert.True(game.Until(() => (panel = UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_ChangeClothes) as UIPanelChangeClothes) is { IsInit: true }));
        game.Seconds(1);

        foreach (var piece in (ClothesChangeInfo[])[own, other, glasses]) panel!.Event_ClickClothes(piece);
        Assert.Equal([own, glasses], wardrobe.SaveWearList.OrderBy(piece => piece == glasses));
        foreach (var piece in (ClothesChangeInfo[])[other, glasses]) panel!.Event_ClickClothes(piece);     // both come off again
        panel!.ClickCloseBtnEvent();
        Assert.Equal([own], wardrobe.SaveWearList);
    });

    [Theory]
    [InlineData(ClothesTypeID.Shirt, ClothesTypeID.Overalls, true)]
    [InlineData(ClothesTypeID.Overalls, ClothesTypeID.Trousers, true)]
    [InlineData(ClothesTypeID.Hat, ClothesTypeID.Hat, true)]
    [InlineData(ClothesTypeID.Shirt, ClothesTypeID.Trousers, false)]
    [InlineData(ClothesTypeID.Overalls, ClothesTypeID.Cloak, false)]
    [InlineData(ClothesTypeID.Glasses, ClothesTypeID.Hat, false)]
    public void Some_clothes_cannot_be_worn_together(ClothesTypeID one, ClothesTypeID other, bool conflict) => Assert.Equal(conflict, ClothesChangeManager.ClothesIDConflict(one, other));

    /// <summary>A part looks as the last task that was done has left it, before that as its first task finds it.</summary>
    [Theory]
    [InlineData(0, "Buds")]
    [InlineData(1, "Roses")]
    [InlineData(2, "Posy")]
    public void A_part_of_the_nursery_follows_its_tasks(int done, string state)
    {
        BabyTask_TaskData[] tasks = [Task(2, "Roses", "Posy", done > 1), Task(1, "Buds", "Roses", done > 0)];
        Assert.Equal(state, BabyHomeKeeper.StatesOf(tasks, static task => task.IsDone)["Flowers"]);
        if (done == 2) Assert.Equal("Roses", BabyHomeKeeper.StatesOf(tasks, task => task.IsDone && task != tasks[0])["Flowers"]);

        static BabyTask_TaskData Task(int index, string before, string after, bool isDone) =>
            new() { ChapterID = 1, TaskIndex = index, prefabKey = "Flowers", beforeState = before, afterState = after, IsUnlock = isDone, IsPlayOver = isDone };
    }

    static Engine.GameHost Home(string folder)
    {
        var game = PlayedStart.Begin(folder);
        if (File.Exists(Path.Combine(folder, "been"))) Assert.True(game.Until(PlayedStart.IsHome));
        else PlayedStart.PlayUntilHome(game);
        File.WriteAllText(Path.Combine(folder, "been"), "");
        PlayedStart.SkipLessons(game);
        Assert.True(game.Until(static () => !QmSaveLoad.BlockSave(true)));
        return game;
    }
}
