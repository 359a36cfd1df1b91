/*
 * Runs one game through a month of evenings and keeps its own count of what came: gifts taken and
 * sent, eggs, answers, lands visited and letters about them. Wait turns each social request into a
 * step that ends with its callback, and Visit plays one trip to an event land and back. At the end
 * the counts are held against the ship, the jar and the post, so a thing given twice or lost shows
 * as a difference.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class MonthNextDoorTests
{
    static readonly DateTime first = new(2026, 3, 2, 19, 0, 0);

    static FirestoreSocialDataManager Social => FirestoreSocialDataManager.Instance;

    /// <summary>Somebody looks in each evening, but for three days: friends, gifts, the jar, Odda's question and whatever land passes by. All of it comes once.</summary>
    [Fact]
    public void Everything_from_next_door_comes_once() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = MergeChallengeTests.Start(new MemoryStore(), folder.Path, first);
        LocalSaveManager.SetInt("NewComer_Has_Run", 1);         // the calendar holds for him
        int taken = 0, sent = 0, eggs = 0, answers = 0;
        HashSet<string> lands = [], letters = [];
        var days = new List<string>();
        // The step of 4 after day 11 leads to day 15, so days 12 to 14 are never played and the
        // game meets a gap in the calendar.
        for (int day = 0; day < 30; day += day == 11 ? 4 : 1)
        {
            MergeChallengeTests.SetDate(first.AddDays(day));
            DrawnObject.TotalDragonPower = 100;
            Wait(game, static done => Social.RequestSocialInit(showMask: false, _ => done()));
            Wait(game, static done => Social.RequestGetFriendList((_, _) => done()));
            if (FirestoreSocialDataManager.MsgInviteDic.Count > 0) Wait(game, static done => Social.RequestHandleAllMsg("invite", 1, (_, _) => done()));

            // Both lists are cut to what the day still allows and copied before the requests go
            // out, so the counts in the day's report stay those of the asking.
            List<string> waiting = [.. FirestoreSocialDataManager.MsgGiftList.Take(FirestoreSocialDataManager.GiftLeftRecieveCount)];
            List<string> friends = [.. FirestoreSocialDataManager.MyFriendDic.Keys.Take(FirestoreSocialDataManager.GiftLeftSendCount)];
            if (waiting.Count > 0) Wait(game, done => Social.RequestBatchHandleGift(1, waiting, (_, _, count) => { taken += count; done(); }));
            if (friends.Count > 0) Wait(game, done => Social.RequestBatchHandleGift(2, friends, (_, _, count) => { sent += count; done(); }));
            if (FirestoreSocialDataManager.GiftProcess >= FirestoreSocialDataManager.GiftProcessCount) Wait(game, done => Social.RequestGetProcessGift((_, times) => { eggs += times; done(); }));

            FunQAManager.Instance.UpdateNewQA();
            // A null answer means there was nothing to answer, so asking daily counts a question
            // once. Days 0 to 29 touch five weeks, hence the 5 expected below.
            if (FunQAManager.Instance.Answer(isRight: true) != null) answers++;
            CommonMythicDungeon.Instance.CheckEvent();
            game.Seconds(1);
            // The two kinds of land take turns by the day's remainder of 3, so there is one visit
            // a day at most.
            if (EventArea.Event.IsRunning && day % 3 == 0) lands.Add(Visit(game, EventArea.Event));
            if (EventArea.Festival.IsRunning && day % 3 == 1) lands.Add(Visit(game, EventArea.Festival));
            letters.UnionWith(LettersAboutPlaces);
            days.Add($"day {day}: {friends.Count} friends, {waiting.Count} gifts, jar {FirestoreSocialDataManager.GiftProcess}, {eggs} eggs, {lands.Count} lands");
        }
        // Day 40 lies well past the last visit, which lets places still open come to their end
        // before the letters are counted.
        MergeChallengeTests.SetDate(first.AddDays(40));
        CommonMythicDungeon.Instance.CheckEvent();
        game.Seconds(3);

        letters.UnionWith(LettersAboutPlaces);
        string story = string.Join('\n', days);
        var home = GoodsShipManager.Instance.GetPrefabNameFromGoodsShip();
        Assert.True(taken > 60 && eggs > 2 && lands.Count > 4, story);
        Assert.Equal((taken, eggs, answers), (home.GetValueOrDefault(FirestoreSocialDataManager.GiftOfFriends), home.GetValueOrDefault(FirestoreSocialDataManager.GiftOfJar), 5));
        // Each gift sent or taken puts one into the jar, and each egg takes out a full jar; what
        // is left over must be the jar's present content.
        Assert.Equal(sent + taken, eggs * FirestoreSocialDataManager.GiftProcessCount + FirestoreSocialDataManager.GiftProcess);
        Assert.Empty(EventArea.Event.ClosedBoards);
        Assert.Empty(EventArea.Festival.ClosedBoards);
        Assert.True(lands.Count == letters.Count, $"{string.Join('\n', lands)}\n{string.Join('\n', letters)}");
        Assert.Empty(game.Errors);
    });

    /// <summary>
    /// The start time is joined to the words so that the set keeps two letters with equal words
    /// apart, yet holds a letter seen on several evenings once.
    /// </summary>
    static IEnumerable<string> LettersAboutPlaces => LocalDB.LocalMailList
        .Where(static letter => letter.Words.Contains("on the board of", StringComparison.Ordinal))
        .Select(static letter => $"{letter.Words} {letter.mailStartTime}");

    static string Visit(GameHost game, EventArea area)
    {
        EventVisit.Enter(area);
        Assert.True(game.Until(() => EventArea.Here == area && !QmSaveLoad.BlockSave(true)));
        Game.Instance.CurrentLevel!.UpdateEventLevelScore(100, autoSave: true);
        // The name is made while still on the land. The end time in it tells two runs of the same
        // place apart.
        string land = $"{area.Current} {area.End}";
        // Going home waits until the score has brought a rank id, or until the event is no longer
        // running.
        Assert.True(game.Until(() => area.RankId != "" || EventLevelFirestoreRank.Of(area).Visit?.GetEventState() != EventState.Run), land);
        DriftlandTests.GoHome(game);
        return land;
    }

    static void Wait(GameHost game, Action<Action> ask)
    {
        bool isDone = false;
        ask(() => isDone = true);
        Assert.True(game.Until(() => isDone));
    }
}
