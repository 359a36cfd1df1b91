/*
 * Covers the item bag, which takes in rewards when too many balls lie on the home area and puts
 * them on the land later. Camp builds a small home area with a given number of balls; tests then
 * write a saved bag as JSON, load it with InitItemBagData, and move things by EverySecond or
 * SendRewards. The rule behind most cases is that goods are neither lost nor doubled: what isn't
 * on the land must still be in the bag. Balls and Bag give the state in a short form.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class BagTests
{
    const long Start = 1700000000000;                       // Unix milliseconds
    const string Document = "ItemBagDocument", Flower = "Dreamflower_1";

    /// <summary>
    /// Sets the clock relative to Start, not to the current time, and fractions of a day are
    /// allowed.
    /// </summary>
    static void DaysLater(double days) => TimeC.Server.GetServerTimeSuccess(Start + (long)(days * 86400_000));
    static int Balls => DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.LootBallReward).Count;
    /// <summary>
    /// Entries are parted by commas, the goods inside one entry by a plus.
    /// </summary>
    static string Bag => string.Join(", ", ItemBagManager.Instance.Entries.Select(static entry => string.Join('+', entry.itemList.Select(static goods => $"{goods.goodsCount} {goods.goodsName}"))));

    static PlayedBoard Camp(string picture, int balls)
    {
        MatchObjectDefinition.Load(DrawnSheet.Of($"""
            Prefab | W | H | Off-Grid | Saves | Can Drag | Can Select | Categories
            {Flower} | 1 | 1 |  | x | x | x |
            Element_LootBall_Reward | 1 | 1 | x | x |  | x | LootBallReward
            """));
        App.Settings = new MemoryStore();
        var board = new PlayedBoard(picture);
        Camera.Main!.Node.Add<CameraManager>();
        Game.Instance.CurrentLevel!.Data!.LevelID = Consts.LEVEL_HOME;
        Game.Instance.CurrentLevel.Data.IsAHomeArea = Game.HasResetMainPanel = true;
        LevelDataManager.LevelData[Consts.LEVEL_START_1] = new() { LevelID = Consts.LEVEL_START_1, TimesWon = 1 };
        new Node("Interface").Add<UIManager>();
        GoodsShipManager.mostInBall = 1;
        DaysLater(0);
        // Each round makes one ball, whose two flowers show as "2 Dreamflower_1" once they are in
        // the bag.
        for (int i = 1; i <= balls; i++)
        {
            GoodsShipManager.Instance.CollectToShip(RewardFromType.BringHomeReward, [new(Flower, "", true), new(Flower, "", false)]);
            GoodsShipManager.Instance.PreChangeLevelClearData();
        }
        GoodsShipManager.Instance.CheckCurrentLevelAllGoodsShip();
        // Gives the balls time to appear. The count after it makes a faulty set-up fail here and
        // not in the test itself.
        board.Frames(30 * 12);
        Assert.Equal(balls, Balls);
        return board;
    }

    [Theory]
    [InlineData(20, "")]
    [InlineData(21, "2 Dreamflower_1")]
    [InlineData(23, "2 Dreamflower_1, 2 Dreamflower_1, 2 Dreamflower_1")]
    public void What_lies_in_more_than_twenty_balls_goes_into_the_bag(int balls, string bag) => Fresh.Start(balls, bag, static (balls, bag) =>
    {
        Camp(". . .", balls);
        // A single call must clear the whole surplus: 23 balls leave 20 and three entries. The
        // ship list shrinks as well, or the same goods would exist twice.
        ItemBagManager.Instance.EverySecond();
        Assert.Equal((20, bag), (Balls, Bag));
        Assert.Equal(20, GoodsShipManager.Instance.AllShipDataList.Count);
    });

    /// <summary>
    /// Equal goods in an entry are added up, 3 + 2 = 5. Entries that are null, have no goods or
    /// have no guid are dropped, and spoilt text gives an empty bag.
    /// </summary>
    [Theory]
    [InlineData("""[{"itemList":[{"goodsType":1,"goodsName":"Dreamflower_1","goodsCount":3},{"goodsType":1,"goodsName":"Dreamflower_1","goodsCount":2}],"endTime":"20400101000000","guid":"a"}]""", "5 Dreamflower_1")]
    [InlineData("""[{"itemList":[],"endTime":"","guid":"a"},null,{"itemList":[{"goodsType":1,"goodsName":"Dreamflower_1","goodsCount":1}],"endTime":"20400101000000","guid":""}]""", "")]
    [InlineData("""[{"itemList":[{"goodsTy""", "")]
    [InlineData("{}", "")]
    public void A_saved_bag_is_read_as_far_as_it_makes_sense(string text, string bag) => Fresh.Start(text, bag, static (text, bag) =>
    {
        App.Settings = new MemoryStore();
        LocalSaveManager.SetString(Document, text);
        ItemBagManager.Instance.InitItemBagData();
        Assert.Equal(bag, Bag);
        // Loading again must replace the entries, not add to them.
        ItemBagManager.Instance.InitItemBagData();
        Assert.Equal(bag, Bag);
    });

    /// <summary>
    /// The bags are due after 14 days. At 14.1 days one flower on the land and 1 + 2 from the bags
    /// make 4. At 400 days three flowers wait for the two free cells of eight, so both bags stay,
    /// however late it is.
    /// </summary>
    [Theory]
    [InlineData(13.9, 1, "1 Dreamflower_1, 2 Dreamflower_1", 1)]
    [InlineData(14.1, 1, "", 4)]
    [InlineData(400, 6, "1 Dreamflower_1, 2 Dreamflower_1", 6)]     // there is no room yet
    public void What_has_waited_for_its_time_hops_onto_the_land(double days, int before, string bag, int onLand) => Fresh.Start(days, before, bag, onLand, static (days, before, bag, onLand) =>
    {
        var camp = Camp(". . . . . . . .", 0);
        for (int x = 0; x < before; x++) camp.Place(Flower, x, 0);
        // Taken before the clock moves, so that the end is counted from day 0.
        string end = TimeC.Cn.Now.AddDays(14).ToString(Consts.TimeFormat_second);
        // The key keptUntil has no use here and must not stop the entry from being read.
        var bags = new[] { 1, 2 }.Select(count =>
            $$"""{"itemList":[{"goodsType":1,"goodsName":"{{Flower}}","goodsCount":{{count}}}],"endTime":"{{end}}","guid":"{{count}}","keptUntil":"of an older bag"}""");
        LocalSaveManager.SetString(Document, $"[{string.Join(',', bags)}]");
        ItemBagManager.Instance.InitItemBagData();
        DaysLater(days);
        // Several calls also show that an entry which has been paid out isn't paid again.
        for (int second = 0; second < 10; second++) ItemBagManager.Instance.EverySecond();
        Assert.Equal((bag, onLand), (Bag, DrawnObject.GetDefObject(Flower)?.Count ?? 0));
    });

    /// <summary>
    /// "Later" has no row in the sheet. False reports that something stayed behind, though the
    /// flower listed after it is still placed.
    /// </summary>
    [Fact]
    public void What_this_start_does_not_know_stays_in_the_bag_and_holds_nothing_up() => Fresh.Start(static () =>
    {
        Camp(". . .", 0);
        LocalSaveManager.SetString(
            Document,
            """[{"itemList":[{"goodsType":1,"goodsName":"Later","goodsCount":2},{"goodsType":1,"goodsName":"Dreamflower_1","goodsCount":1}],"endTime":"20400101000000","guid":"a"}]""");
        var bag = ItemBagManager.Instance;
        bag.InitItemBagData();
        // The spread passes a list of its own, so entries leaving the bag can't disturb the one
        // being sent.
        Assert.False(bag.SendRewards([.. bag.Entries], default));
        Assert.Equal((1, "2 Later"), (DrawnObject.GetDefObject(Flower)!.Count, Bag));
    });

    [Fact]
    public void What_finds_no_room_stays_in_the_bag() => Fresh.Start(static () =>
    {
        Camp(". . .", 0);
        LocalSaveManager.SetString(Document, """[{"itemList":[{"goodsType":1,"goodsName":"Dreamflower_1","goodsCount":5}],"endTime":"20400101000000","guid":"a"}]""");
        var bag = ItemBagManager.Instance;
        bag.InitItemBagData();
        Assert.False(bag.SendRewards([.. bag.Entries], default));
        // Five flowers meet three cells. How many land is left open, but land and bag must still
        // add up to five.
        Assert.Equal(5, DrawnObject.GetDefObject(Flower)!.Count + bag.Entries[0].GetAllItemCount());
        Assert.InRange(DrawnObject.GetDefObject(Flower)!.Count, 1, 3);

        Game.HasResetMainPanel = false;                         // nothing can be saved
        // Clearing the land rules out lack of room as the reason why nothing is sent. ToArray is
        // needed because destroying a flower can change the list being walked.
        foreach (var flower in DrawnObject.GetDefObject(Flower)!.ToArray()) flower.DestroyDrawnObject_Immediate();
        string before = Bag;
        bag.SendRewards([.. bag.Entries], default);
        Assert.Equal((0, before), (DrawnObject.GetDefObject(Flower)!.Count, Bag));
    });
}
