/*
 * Checks how craftsmen are sent to rocks and mines, paid for with vigour, called back and set
 * free, and how the yield of their work gets out onto the land. The tests draw a board, send
 * someone by a click or a direct call, let the clock run with Pass, and compare vigour, free
 * craftsmen and things. They count on 100 vigour and two craftsmen at the start. What a rock
 * yields stays inside it until it is tapped, and its next step is refused until then.
 */
using Nimbrook.Engine;
using Xunit;
using static Nimbrook.Tests.ShoreBoard;

namespace Nimbrook.Tests;

/// <summary>Craftsmen clear rocks, dig in mines and are called back.</summary>
public class CraftsmenTests
{
    [Fact]
    public void A_rock_is_cleared_step_by_step() => Fresh.Start(static () =>
    {
        var board = ShoreBoard.Of(". . . . .\n. . . . .\n. . . . .\n. . . . .");
        var rock = (ObstacleObject)board.Place(Rock, 2, 1);
        // Each of the first two steps costs 5 vigour. The planks are totals: 2 from the first, 3
        // more from the second.
        foreach (var (planks, vigour) in new[] { (2, 95), (5, 90) })
        {
            rock.ClickFreeToClear();
            Assert.Equal((vigour, 1), (Vigour, Free));
            rock.ClickFreeToClear();                    // one after the other
            board.Pass(4);
            Assert.Equal((vigour, 2), (Vigour, Free));
            rock.ClickFreeToClear();                    // what lies in it comes out first
            Assert.Equal(vigour, Vigour);
            rock.Tapped();
            board.Frames(60);
            Assert.Equal(planks, Count(Plank));
        }

        // The third step costs 8: 90 becomes 82. The index goes up as soon as work begins, so
        // calling the craftsman back has to bring it from 3 to 2.
        rock.ClickFreeToClear();
        board.Pass(60);
        rock.StopWork();                                // what was paid is lost, the step is not done
        Assert.Equal((82, 2, 2), (Vigour, Free, rock.curentIndex));
        rock.ClickFreeToClear();
        board.Pass(121);
        rock.Tapped();
        board.Frames(60);
        Assert.Equal((0, 1), (Count(Rock), Count(Chest)));
        Assert.Equal(Chest, board.At(2, 1).GetPrefabName);
        BoardChecker.Check(board.Board);
    });

    /// <summary>Its plate has a button. Whoever reads slowly would else hit what lies behind it.</summary>
    [Fact]
    public void What_asks_for_a_craftsman_stays_selected() => Fresh.Start(static () =>
    {
        var board = ShoreBoard.Of(". . . .\n. . . .");
        foreach (var (thing, place, stays) in new[] { (Rock, 0, true), (Plank, 2, false) })
        {
            var one = board.Place(thing, place, 0);
            MasterObjectMover.Instance.SelectAgain(one);
            board.Frames(480);
            // The thing stands on both sides only so that a failure names it.
            Assert.Equal((thing, stays), (thing, one.Selected));
        }
    });

    /// <summary>Land sleeps until the rock beside it is gone, as far as the next one that nobody can move. One without anything below it goes at once.</summary>
    [Fact]
    public void Land_wakes_when_its_rock_is_gone() => Fresh.Start(static () =>
    {
        // Columns 3 to 6 are asleep. Cell (4, 0) belongs to the stack in column 2, not to the
        // nearer one in column 5.
        var board = ShoreBoard.Of(". . . # # # #\n. . . # # # #");
        var rock = (ObstacleObject)board.Place(Stack, 2, 0);
        board.Place(Stack, 2, 1);
        board.Place(Stack, 5, 0);
        board.Place(Stack, 5, 1);
        Assert.Equal(board.At(2, 0), board.Board.GetCell(4, 0)!.GetNearNail());

        rock.ClickFreeToClear();
        board.Pass(4);
        board.Frames(30);
        Assert.False(rock);
        // Columns 3 to 5 are awake in the other row as well, though its own stack in column 2
        // still stands; column 6, behind the next stack, sleeps on.
        Assert.Equal([false, false, false, true], [.. Enumerable.Range(3, 4).Select(x => board.Board.GetCell(x, 1)!.Dead)]);
    });

    [Fact]
    public void With_nobody_free_or_too_little_vigour_nothing_begins() => Fresh.Start(static () =>
    {
        var board = ShoreBoard.Of(". . . . .\n. . . . .");
        var rocks = Enumerable.Range(1, 3).Select(x => (ObstacleObject)board.Place(Rock, x, 0)).ToArray();
        // One less than the first step costs: nobody goes, nothing is taken and the index stays 0.
        Currencies.CurrencyAmounts[CurrencyID.IslandEnergy] = 4;
        rocks[0].ClickFreeToClear();
        Assert.Equal((4, 2, 0), (Vigour, Free, rocks[0].curentIndex));

        Currencies.CurrencyAmounts[CurrencyID.IslandEnergy] = 100;
        // Two craftsmen for three rocks: twice 5 is paid, and the third rock is neither charged
        // for nor begun.
        foreach (var rock in rocks) rock.ClickFreeToClear();
        Assert.Equal((90, 0), (Vigour, Free));
        Assert.Equal([1, 1, 0], [.. rocks.Select(static rock => rock.curentIndex)]);
    });

    /// <summary>Digs until it is empty, the very first for nothing, a craftsman for a while, and after the second round another mine.</summary>
    [Fact]
    public void A_mine_is_dug_anew_and_grows() => Fresh.Start(static () =>
    {
        var board = ShoreBoard.Of(". . . . . . .\n. . . . . . .\n. . . . . . .\n. . . . . . .");
        var mine = (MineObject)board.Place(Mine, 2, 0);
        // The wait grows from round to round: 600 seconds after the first, 1000 after the second.
        foreach (int seconds in new[] { 600, 1000 })
        {
            for (int dig = 0; dig < 2; dig++)
            {
                mine.ClickToCollect();
                board.Pass(4);
                mine.Tapped();
                board.Frames(40);
            }
            Assert.True(mine.IsWaiting);
            mine.ClickToCollect();
            Assert.Equal(2, Free);

            mine.SendCraftsman();
            Assert.Equal((1, seconds), (Free, mine.GetDelay()));
            board.Pass(seconds + 1);
            Assert.Equal(2, Free);
        }
        // Four digs, of which three cost 8, leave 76; two planks from each make 8.
        Assert.Equal((100 - 3 * 8, 8, 0, 1), (Vigour, Count(Plank), Count(Mine), Count(NextMine)));
    });

    /// <summary>What was paid for is done, whoever is still there to do it. Nothing is done twice.</summary>
    [Theory]
    [InlineData("running", 60, 0, 1)]
    [InlineData("over", 200, 1, 2)]
    [InlineData("over behind a panel", 200, 1, 2)]
    [InlineData("craftsman gone", 60, 0, 0)]
    public void Work_goes_on_after_a_restart(string story, int seconds, int chests, int free) => Fresh.Start(story, seconds, chests, free, static (story, seconds, chests, free) =>
    {
        var board = ShoreBoard.Of(". . . . .\n. . . . .");
        var rock = (ObstacleObject)board.Place(Rock, 2, 0);
        // Two steps count as done, so the click begins the last one, which takes 8 vigour and
        // yields the chest.
        rock.curentIndex = 2;
        rock.ClickFreeToClear();
        if (story == "over behind a panel") Game.GameState = GameStateID.LoadingLevel;
        board.Pass(seconds);
        var saved = rock.GetSaveDataObject();
        // Read back from text, so the copy shares nothing with the rock that is destroyed next.
        var copy = SyncKeys.Read<SaveData_DrawnObject>(new(SyncText.Of(saved)));
        rock.DestroyDrawnObject_Immediate();
        // Nobody is there to take the work up again after loading. It still runs to its end, and 0
        // are free because there are no craftsmen at all.
        if (story == "craftsman gone") Worker.ClearWorkers();

        Game.GameState = GameStateID.InLevel;
        board.Load([copy]);
        board.Frames(10);
        var restored = (ObstacleObject)board.At(2, 0);
        Assert.Equal((chests, free), (restored.CustomLootBundle.Count, Free));
        board.Pass(200);
        // One chest in all four cases, also where it was there right after loading: the end of the
        // work is not carried out again.
        Assert.Equal([Chest], restored.CustomLootBundle.GetLootListPrefabNames());
        restored.Tapped();
        // 100 - 8: paid once, before the restart.
        Assert.Equal((1, 92), (Count(Chest), Vigour));
    });

    /// <summary>What he has begun he ends.</summary>
    [Fact]
    public void A_hired_craftsman_leaves_after_his_work() => Fresh.Start(static () =>
    {
        var board = ShoreBoard.Of(". . . . .\n. . . . .");
        // He is hired for 50 seconds, but the work on a rock takes longer. After 60 he is overdue
        // and still counted; after 121 he is gone and the two others are free.
        LocalDB.UpdateDemonIslandExWorkerTime(TimeC.Cn.GetEpochTimestampFromNow() + 50, upload: false);
        Worker.CheckExtraWorker();
        Assert.Equal(3, Free);
        foreach (int x in new[] { 1, 2, 3 })
        {
            var rock = (ObstacleObject)board.Place(Rock, x, 0);
            rock.curentIndex = 2;
            rock.ClickFreeToClear();
        }

        board.Pass(60);
        Assert.Equal((3, 0), (Worker.GetWorkersCount(), Free));
        board.Pass(61);
        Assert.Equal((2, 2), (Worker.GetWorkersCount(), Free));
    });

    /// <summary>Of a craftsman for 600 seconds: what he still has, and what the mine still needs.</summary>
    [Theory]
    [InlineData(0, 0, 0)]           // 600: all of it
    [InlineData(350, 350, 0)]       // 250 were left
    public void A_magic_craftsman_takes_time_off(int gone, int hisTime, int left) => Fresh.Start(gone, hisTime, left, static (gone, hisTime, left) =>
    {
        var board = ShoreBoard.Of(". . . . . . .\n. . . . . . .\n. . . . . . .\n. . . . . . .");
        var mine = (MineObject)board.Place(Mine, 2, 0);
        var helper = (WorkerObject)board.Place(Helper, 6, 3);
        board.Frames(5);
        Assert.False(mine.VeryFastBuildByWorkerObject(helper));         // it is not empty
        // Two digs empty this mine, so it now waits for a craftsman and can be helped.
        mine.SizeIndex = 2;
        if (gone > 0)
        {
            // With a craftsman at it for 350 seconds, 250 are left; the helper gives those and
            // keeps 600 - 250 = 350.
            mine.SendCraftsman();
            board.Pass(gone);
        }

        helper.SendWorkerToBuild(mine);
        Assert.False(helper.IsCanDrag);
        board.Frames(60);
        Assert.Equal((hisTime, left), (helper.workingTimeLeft, mine.GetDelay()));
        board.Frames(240);
        Assert.Equal((1, 0), (mine.LoopIndex, mine.SizeIndex));
        // Used up, he leaves a plank in his place; with time left he is found there again.
        Assert.Equal(hisSuccessor(hisTime), board.At(6, 3).GetPrefabName);

        static string hisSuccessor(int left) => left > 0 ? Helper : Plank;
    });

    /// <summary>One thing of the same size takes the chest's place, a larger one lies beside it, what lives goes home, and what finds no room stays inside.</summary>
    [Theory]
    [InlineData("1 plank", Plank, 1, 0, 0)]
    [InlineData("1 house", House, 1, 0, 0)]
    [InlineData("egg", Egg, 0, 0, 1)]
    [InlineData("full", Plank, 0, 3, 0)]
    public void A_chest_is_emptied(string story, string content, int onLand, int inside, int atHome) => Fresh.Start(story, content, onLand, inside, atHome, static (story, content, onLand, inside, atHome) =>
    {
        bool isFull = story == "full";
        // Five things and the chest fill the six cells, so the three planks have nowhere to go.
        var board = ShoreBoard.Of(isFull ? "a a .\na a a" : ". . . . .\n. . . . .\n. . . . .\n. . . . .");
        var chest = board.Place(Chest, 2, 1);
        chest.CustomLootBundle.AddLoot(content, isFull ? 3 : 1);
        chest.UpdateShowLoot();
        chest.Tapped();
        board.Frames(60);
        // The inside is counted only for the full board, as the chest is gone in the other cases.
        Assert.Equal((onLand, inside, atHome),
            (Count(content), isFull ? chest.CustomLootBundle.Count : 0, GoodsShipManager.Instance.AllShipDataList.Sum(static ship => ship.GetOwnedLevel(Consts.LEVEL_HOME)?.GetDataCount() ?? 0)));
        Assert.Equal(isFull, (bool)chest);
    });

    /// <summary>Gems for the seconds that are left.</summary>
    [Theory]
    [InlineData(30, 0)]
    [InlineData(31, 1)]
    [InlineData(60, 2)]
    [InlineData(180, 3)]
    [InlineData(300, 5)]
    [InlineData(3600, 41)]
    [InlineData(7200, 81)]
    public void Finishing_has_its_price(int seconds, int gems) => Assert.Equal(gems, UIUtils.GetSkipTimeCrystal(seconds, freeLeft: true));
}
