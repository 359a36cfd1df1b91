/*
 * Plays the friends' side of the game against a local backend: gifts, the jar, invitations, help,
 * blocking, bans and visits to camps. Most tests begin a game in a temporary folder, go home,
 * bring about a situation with Hurry and then send requests through Ask, which runs the game until
 * the callback comes. What was really received is read from the goods ship with Ship, and compared
 * with what the callbacks said. The static lambdas capture nothing, so tests hand a folder path in
 * and pass other values through small files in that folder.
 */
using System.Numerics;
using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>Life next door: what neighbours give comes once, and whoever asks them something is always answered.</summary>
public class NeighbourTests
{
    static FirestoreSocialDataManager Social => FirestoreSocialDataManager.Instance;

    /// <summary>The player opens the post, makes friends, takes and sends what he can, likes a camp and helps somebody. On three days he is away.</summary>
    [Fact]
    public void A_month_next_door()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            GoHome(game);
            int taken = 0, given = 0, eggs = 0, letters = 0, likes = 0, helps = 0;
            var days = new List<string>();
            for (int day = 0; day < 30; day++)
            {
                // Days 12, 13 and 14 are not lived, but the clock below moves on all the same, so
                // day 15 meets what gathered in between.
                if (day is < 12 or > 14) days.Add($"{day}: {Live(day)}");
                Time.Ahead += TimeSpan.FromDays(1);
                // Moving the clock alone is not enough here: the server time is asked for again,
                // and a moment of game time lets the answer arrive.
                TimeC.Server.RequestServerTime();
                game.Seconds(0.1f);
            }
            File.WriteAllLines(Path.Combine(folder, "days"), days);

            Assert.Equal((taken, eggs), (Ship("Element_Friend_Honeydew_1"), Ship("Elf_Friend_0")));
            // Gifts taken and given fill the same jar, and 30 of them make an egg. With 100 taken
            // and 65 given, that is 165: 5 eggs, and 15 left in the jar, as the next line checks.
            Assert.Equal((taken + given) / 30, eggs);
            Assert.Equal((taken + given) % 30, FirestoreSocialDataManager.GiftProcess);
            Assert.InRange(FirestoreSocialDataManager.MyFriendCount, 15, 20);
            Assert.InRange(taken, 80, 260);
            Assert.Equal(5, letters);                           // everybody who was invited has written once
            Assert.InRange(likes, 20, 60);
            Assert.InRange(helps, 20, 26);
            // The likes were added up from the growth over each morning's first request. The sum
            // equals the total only if the count began at 0 and no other step of the day changed
            // it.
            Assert.Equal(likes, FirestoreSocialDataManager.LikesCount);
            Assert.Empty(OfferNotes.Open(""));
            Assert.Empty(game.Errors);

            string Live(int day)
            {
                // Kept before the request, because the difference afterwards is what came since
                // the last visit.
                int heard = FirestoreSocialDataManager.LikesCount;
                Ask(game, static done => Social.RequestSocialInit(showMask: false, done));
                likes += FirestoreSocialDataManager.LikesCount - heard;
                int asking = FirestoreSocialDataManager.MsgInviteDic.Count;
                Ask(game, static done => Social.RequestHandleAllMsg("invite", 1, (isGood, _) => done(isGood)));
                Ask(game, static done => Social.RequestGetFriendList((isGood, _) => done(isGood)));
                // One invitation on each of the first five days gives the five letters expected at
                // the end. First() throws if nobody is recommended, so the test also needs a
                // recommendation on those days.
                if (day < 5)
                {
                    Ask(game, static done => Social.RequestGetRecommendFriendList((isGood, _) => done(isGood)));
                    Ask(game, static done => Social.RequestInviteFriend(FirestoreSocialDataManager.RecommendFriendDic.Keys.First(), done));
                }

                // ToList makes a copy, so the report at the end of the day still counts what was
                // waiting even if the request empties the list it came from.
                var waiting = FirestoreSocialDataManager.MsgGiftList.Take(FirestoreSocialDataManager.GiftLeftRecieveCount).ToList();
                if (waiting.Count > 0) Ask(game, done => Social.RequestBatchHandleGift(1, waiting, (isGood, _, count) => { taken += count; done(isGood); }));
                var others = FirestoreSocialDataManager.MyFriendDic.Keys.Take(FirestoreSocialDataManager.GiftLeftSendCount).ToList();
                if (others.Count > 0) Ask(game, done => Social.RequestBatchHandleGift(2, others, (isGood, _, count) => { given += count; done(isGood); }));
                if (FirestoreSocialDataManager.GiftProcess >= FirestoreSocialDataManager.GiftProcessCount) Ask(game, done => Social.RequestGetProcessGift((isGood, times) => { eggs += times; done(isGood); }));

                // This needs at least one friend on each day lived, the first included, and Ask
                // fails unless the like counts as new.
                Ask(game, static done => Social.RequestLikeClick(FirestoreSocialDataManager.MyFriendDic.Keys.First(), (isNew, _) => done(isNew)));
                // With nobody asking for help the key is null and the whole block is left out, so
                // helps counts only days with somebody to help.
                if (FirestoreSocialDataManager.MsgHelpDic.Keys.FirstOrDefault() is { } who)
                {
                    string thanks = FirestoreSocialDataManager.ThanksFor(FirestoreSocialDataManager.WishOf(who)!);
                    // Taken before the presses, since the ship may already hold thanks of the same
                    // kind from earlier days.
                    int before = Ship(thanks);
                    int answers = 0;
                    // Both presses go out before either answer is awaited. Each must be answered,
                    // yet the ship may gain one thank-you only.
                    for (int press = 0; press < 2; press++) Social.RequestHelpTask(who, (_, _) => answers++);
                    Assert.True(game.Until(() => answers == 2));
                    Social.KeepPromises().Forget();
                    // The thanks may come after the answers, so the ship is looked at only when no
                    // note about help is open any more.
                    Assert.True(game.Until(static () => !OfferNotes.Open("help_").Any()));
                    Assert.Equal((day, before + 1), (day, Ship(thanks)));
                    helps++;
                }

                MailC.Instance.RequestMailData();
                game.Seconds(0.1f);
                // Picks letters whose id has three parts joined by dashes with a middle part that
                // begins with n, as in a-n08-b. The list is finished before the first deletion,
                // and deleting keeps a letter from being counted again the next day.
                foreach (var mail in MailC.Instance.mailDataList.Where(static mail => mail.mailId?.Split('-') is [_, ['n', ..], _]).ToList())
                {
                    letters++;
                    MailC.Instance.DeleteMail(mail).Forget();
                }
                game.Seconds(0.1f);
                return $"{asking} ask, {waiting.Count} gifts, {others.Count} sent, {FirestoreSocialDataManager.MsgHelpDic.Count} want help, "
                    + $"{FirestoreSocialDataManager.MyFriendCount} friends, jar {FirestoreSocialDataManager.GiftProcess}";
            }
        });
        // The report comes back through the file, as the static lambda could not write to a
        // variable out here.
        TestContext.Current.TestOutputHelper?.WriteLine(File.ReadAllText(folder["days"]));
    }

    [Fact]
    public void Who_is_blocked_stays_away_until_the_player_takes_it_back() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path);
        GoHome(game);
        Hurry(game, "friend", "n08");
        Hurry(game, "gifts");
        Ask(game, static done => Social.RequestGetFriendList((isGood, _) => done(isGood)));
        // The tag is read while n08 is still a friend, because the searches further down need it
        // after the block.
        string tag = FirestoreSocialDataManager.MyFriendDic["n08"].Tag;
        Ask(game, static done => Social.RequestBlock("n08", done));
        for (int day = 0; day < 20; day++)
        {
            Time.Ahead += TimeSpan.FromDays(1);
            Ask(game, static done => Social.RequestSocialInit(showMask: false, done));
            Ask(game, static done => Social.RequestGetRecommendFriendList((isGood, _) => done(isGood)));
            // Invitations, gifts and recommendations are joined into one list, so n08 turning up
            // in any of the three on any of the 20 days fails the test.
            Assert.DoesNotContain("n08", FirestoreSocialDataManager.MsgInviteDic.Keys.Concat(FirestoreSocialDataManager.MsgGiftList).Concat(FirestoreSocialDataManager.RecommendFriendDic.Keys));
        }
        Assert.Equal(["n08"], FirestoreSocialDataManager.BlockedDic.Keys);
        Assert.Null(Found());

        Ask(game, static done => Social.RequestUnblock("n08", done));
        Assert.Empty(FirestoreSocialDataManager.BlockedDic);
        Assert.Equal("n08", Found());
        Assert.Empty(game.Errors);

        string? Found()
        {
            // Null is a proper result here, meaning nobody was found, so a flag of its own tells
            // when the answer has come.
            FriendData? found = null;
            bool isAnswered = false;
            Social.RequestSearchFriend(tag, (who, _) => (found, isAnswered) = (who, true));
            Assert.True(game.Until(() => isAnswered));
            return found?.UID;
        }
    });

    [Fact]
    public void Who_is_kept_away_meets_nobody_before_the_end() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        // The ban is part of the start options. The same press on the friends button first brings
        // the notice of the ban and later, when it has run out, the friends panel.
        using var game = PlayedStart.Begin(folder.Path, "ban=Gifts:90");
        GoHome(game);
        DrawnObject.TotalDragonPower = 100;
        UIPanel_MainPanel.ClickFriendBtn();
        Assert.True(game.Until(static () => UIManager.HasUI()));
        Assert.IsType<Component_Vexa_ModalBanReceived>(UIManager.Instance.GetLastShowingUI());
        // The clock goes one minute past the 90 of the option. Nothing is pressed, so the notice
        // has to close by itself.
        Time.Ahead += TimeSpan.FromMinutes(91);
        TimeC.Server.RequestServerTime();
        Assert.True(game.Until(static () => !UIManager.HasUI()));

        UIPanel_MainPanel.ClickFriendBtn();
        Assert.True(game.Until(static () => UIManager.HasUI()));
        Assert.IsType<UIPanel_Friend>(UIManager.Instance.GetLastShowingUI());
        Assert.Empty(game.Errors);
    });

    /// <summary>Two presses, and a look at the news: a gift and the egg from the full jar come once.</summary>
    [Theory]
    [InlineData("ok")]
    [InlineData("twice")]
    [InlineData("none|ok")]
    [InlineData("late|ok")]
    [InlineData("fail|ok")]
    [InlineData("cut|ok")]
    public void Gifts_come_once_whatever_the_backend_does(string behaviour)
    {
        using var folder = new TemporaryFolder();
        File.WriteAllText(folder["case"], behaviour);
        Fresh.Start(folder.Path, static folder =>
        {
            string behaviour = File.ReadAllText(Path.Combine(folder, "case"));
            // The same behaviour is set for both functions, so the gift and the egg go through the
            // same trouble.
            using var game = PlayedStart.Begin(folder, $"social_accept_gift={behaviour} social_check_gift_process={behaviour}");
            GoHome(game);
            Hurry(game, "friend", "n08");
            Hurry(game, "gifts");
            Hurry(game, "jar");
            Ask(game, static done => Social.RequestSocialInit(showMask: false, done));
            for (int press = 0; press < 2; press++)
            {
                // The counter begins anew with each press. Both questions must be answered within
                // 5.2 seconds, and once each: a late second answer inside that time would make it
                // 3.
                int answers = 0;
                Social.RequestAcceptGift("n08", _ => answers++);
                Social.RequestGetProcessGift((_, _) => answers++);
                game.Seconds(5.2f);
                Assert.Equal(2, answers);
            }
            game.Seconds(30);                                   // late answers
            // This look at the news comes after the late answers, so a gift that was already
            // handed over has a chance to come again before the ship is counted.
            Ask(game, static done => Social.RequestSocialInit(showMask: false, done));
            game.Seconds(1);
            Assert.Equal((1, 1), (Ship("Element_Friend_Honeydew_1"), Ship("Elf_Friend_0")));
            Assert.Empty(OfferNotes.Open(""));
        });
    }

    /// <summary>
    /// Runs the taking of three gifts and an egg once while the store leaves copies of itself in
    /// folders named stop. Each copy is then started as a program that ended at that moment, and
    /// has to arrive at the same total. A step that gives before it is noted would show as too
    /// many, one that notes before it gives as too few.
    /// </summary>
    [Fact]
    public void Gifts_come_once_wherever_the_program_stops()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            var store = new StoppableStore(folder);
            using var game = Start(store, folder);
            GoHome(game);
            foreach (string who in (string[])["n01", "n02", "n03"]) Hurry(game, "friend", who);
            Hurry(game, "gifts");
            Hurry(game, "jar");
            Ask(game, static done => Social.RequestSocialInit(showMask: false, done));
            // Copying begins only after the friends, gifts and jar are prepared, so each stop
            // falls within the taking itself.
            store.IsCopying = true;
            Ask(game, static done => Social.RequestAcceptGift("n02", done));
            Assert.Equal("3 drops, 1 egg", TakeAll(game));
            store.IsCopying = false;
        });

        string[] stops = Directory.GetDirectories(folder.Path, "stop *");
        // Guards against an empty proof: with no copies the loop below would pass without testing
        // anything.
        Assert.True(stops.Length > 4);
        Fresh.StartEach(stops, static stop =>
        {
            // Store and platform folder both come from the same copy, so the game and the local
            // backend go on from one moment.
            using var game = Start(StoppableStore.Read(stop), stop);
            GoHome(game);
            game.Seconds(1);                                    // what was begun ends by itself
            Assert.Equal((Path.GetFileName(stop), "3 drops, 1 egg"), (Path.GetFileName(stop), TakeAll(game)));
        });

        // The seed is fixed, so the first run and the restarts from copies draw the same chances.
        static GameHost Start(ISettingsStore store, string folder) =>
            GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform"), new()), Settings = store, Seed = 5 });

        static string TakeAll(GameHost game)
        {
            Ask(game, static done => Social.RequestSocialInit(showMask: false, done));
            game.Seconds(1);
            // A copy made late may have no gift waiting or no full jar, so each request is made
            // only when there is something to take. The result is read from the ship and includes
            // what was taken before the stop.
            if (FirestoreSocialDataManager.MsgGiftList.Count > 0) Ask(game, static done => Social.RequestBatchHandleGift(1, [.. FirestoreSocialDataManager.MsgGiftList], (isGood, _, _) => done(isGood)));
            if (FirestoreSocialDataManager.GiftProcess >= FirestoreSocialDataManager.GiftProcessCount) Ask(game, static done => Social.RequestGetProcessGift((isGood, _) => done(isGood)));
            Assert.Empty(OfferNotes.Open(""));
            Assert.Empty(game.Errors);
            return $"{Ship("Element_Friend_Honeydew_1")} drops, {Ship("Elf_Friend_0")} egg";
        }
    }

    /// <summary>Every question is answered once, and soon, whatever comes back.</summary>
    [Theory]
    [InlineData("none")]
    [InlineData("late")]
    [InlineData("fail")]
    [InlineData("0")]
    [InlineData("""{"code":1,"result":"ok"}""")]
    [InlineData("""{"code":1,"result":"ok","data":[]}""")]
    [InlineData("""{"code":1,"result":"ok","data":{"friend_uid":"n30","uid":"n30","tag":"DOLMEN30","op_type":"7","data":[{"friend_uid":"n30"}]}}""")]
    public void Whoever_asks_is_answered_once(string answer)
    {
        using var folder = new TemporaryFolder();
        File.WriteAllText(folder["case"], answer);
        Fresh.Start(folder.Path, static folder =>
        {
            string answer = File.ReadAllText(Path.Combine(folder, "case"));
            string[] functions = [
                "init", "friend_messages", "handle_all_message", "my_friends", "recommend_friends", "search_friend_by_tag", "invite_friend", "batch_invite",
                "accept_friend", "decline_friend", "delete_friend", "get_user_info", "send_gift", "accept_gift", "handle_gift_message", "like_click", "task_refresh",
                "view_data"];
            string[] boards = ["rank_get_base_ranks", "rank_get_ranks", "festivalrank_claim_rewards", "festivalrank_get_rank_user_info"];
            // Gives each function the same answer: for none the options read social_init=none and
            // so on, while the four board functions stand without the social_ prefix.
            using var game = PlayedStart.Begin(folder, string.Join(' ', functions.Select(static function => $"social_{function}").Concat(boards).Select(function => $"{function}={answer}")));
            GoHome(game);
            var answers = new SortedDictionary<string, int>(StringComparer.Ordinal);
            // The entry is set to 0 when the question is asked, so one that is never answered
            // stays at 0 and is caught, and a second answer makes it 2.
            Action<bool> Once(string name) { answers[name] = 0; return _ => answers[name]++; }
            Action<bool, int> OnceWithNumber(string name) { var done = Once(name); return (isGood, _) => done(isGood); }

            async void OnceDone(string name, Task question)
            {
                var done = Once(name);
                // The entry exists before the wait begins, and done runs only if the task ends
                // without an exception; a task that fails or hangs leaves 0.
                await question;
                done(true);
            }

            Social.RequestSocialInit(showMask: true, Once("init"));
            Social.RequestGetMessages(Once("messages"));
            Social.RequestHandleAllMsg("invite", 1, OnceWithNumber("all"));
            Social.RequestGetFriendList(OnceWithNumber("friends"));
            Social.RequestGetRecommendFriendList(OnceWithNumber("recommended"));
            // Questions with another shape of callback count for themselves and have no entry
            // until answered. A missing answer to them shows in the number of entries instead.
            Social.RequestSearchFriend("burr08", (_, _) => answers["search"] = answers.GetValueOrDefault("search") + 1);
            Social.RequestInviteFriend("n08", Once("invite"));
            Social.RequestBatchInvite(["n08", "n09"], Once("invite all"));
            Social.RequestAcceptFriend("n08", Once("accept"));
            Social.RequestDeclineFriend("n08", Once("decline"));
            Social.RequestDeleteFriend("n08", Once("delete"));
            Social.RequestGetUserBaseInfo("n08", _ => answers["card"] = answers.GetValueOrDefault("card") + 1);
            Social.RequestSendGift("n08", Once("send"));
            Social.RequestAcceptGift("n08", Once("take"));
            Social.RequestBatchHandleGift(1, ["n08", "n09"], (isGood, _, _) => answers["take all"] = answers.GetValueOrDefault("take all") + 1);
            Social.RequestLikeClick("n08", OnceWithNumber("like"));
            Social.RequestFriendHelp("berries", 2, 4, Once("ask for help"));
            // A visit has no callback to count. That it ends is seen in the last check, where
            // neither the mask nor the visit may remain.
            Social.RequestVisitCamp("n08");
            OnceDone("camps", MainRankManager.Instance.TryGetRankFromCloud());
            OnceDone("board", EventLevelFirestoreRank.Instance.RequestGetRankList(EventLevelID.Baking, "Baking1", "Baking1"));
            OnceDone("place", EventLevelFirestoreRank.Festival.RequestGetRankReward(EventLevelID.Baking, "Baking1", "Baking1"));
            OnceDone("somebody", SaveData_EventRankUserBaseData.RequestRankGetUserBaseInfo("n08"));
            game.Seconds(5.2f);
            // Seventeen questions with callbacks and four tasks make 21.
            Assert.Equal(21, answers.Count);
            Assert.All(answers, static one => Assert.Equal((one.Key, 1), (one.Key, one.Value)));
            // However well formed the answer looks, it must bring neither a friend nor a gift.
            Assert.Equal((0, 0), (FirestoreSocialDataManager.MyFriendCount, Ship("Element_Friend_Honeydew_1")));
            Assert.False(UIMostTopInteractiveMask.Instance.IsShowing || Game.Visiting);
        });
    }

    /// <summary>Every camp, young and old: all in it exists, and each piece of land has one thing at most.</summary>
    [Fact]
    public void All_camps_can_be_visited()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            GoHome(game);
            // The second round asks for the same thirty camps 365 days later, so their growth is
            // checked with the same rules.
            for (int year = 0; year < 2; year++)
            {
                foreach (string who in Enumerable.Range(1, 30).Select(static number => $"n{number:00}"))
                {
                    Reply? answer = null;
                    CloudAsk.Send("social_view_data", $$"""{"target_id":"{{who}}","doc_names":"Level_Home_Ex,_ownedMonsters"}""", null, reply => answer = reply);
                    Assert.True(game.Until(() => answer != null));
                    var data = (Dictionary<string, object?>)answer!.Data!;
                    var camp = Read<SaveData_Level>(data["Level_Home_Ex"]);
                    var folk = Read<SaveData_OwnedMonsters>(data["_ownedMonsters"]).OwnedMonsters.Values.ToList();
                    Assert.All(camp.m_drawnObjectsData!.Concat(folk), static thing => Assert.True(MatchObjectDefinition.ContainsKey(thing.m_prefabName), thing.m_prefabName));

                    var taken = camp.m_drawnObjectsData!.SelectMany(static thing =>
                    {
                        var (width, height) = (MatchObjectDefinition.GetDefinition(thing.m_prefabName)!.WidthInTiles, MatchObjectDefinition.GetDefinition(thing.m_prefabName)!.HeightInTiles);
                        Assert.Equal((width, height), (thing.m_widthInTiles, thing.m_heightInTiles));
                        // The position is taken as the middle, so half the size leads to the lower
                        // corner. A thing of 2 by 2 with its middle at 6,6 has its corner at 5,5
                        // and covers 5_5, 6_5, 5_6 and 6_6.
                        var corner = Board.MapWorldToGrid(new(thing.m_position.X, thing.m_position.Y)) - new Vector2(width, height) / 2;
                        return Enumerable.Range(0, width * height).Select(i => $"{MathF.Round(corner.X) + i % width}_{MathF.Round(corner.Y) + i / width}");
                    }).ToList();
                    // A tile named twice means two things on one piece of land, and then the
                    // distinct count is smaller.
                    Assert.Equal(taken.Count, taken.Distinct().Count());
                    // The first set is the larger one: the tiles covered must all be cells of the
                    // camp's board.
                    Assert.Subset(camp.m_boardData!.m_cellsData!.Select(static cell => cell.GUID).ToHashSet(), taken.ToHashSet());
                    // The lower bounds keep an empty camp from passing, as the checks above hold
                    // for empty lists too.
                    Assert.True(taken.Count > 25 && folk.Count >= 3, $"{who} has {taken.Count} things and {folk.Count} brooklings");
                }
                Time.Ahead += TimeSpan.FromDays(365);
                TimeC.Server.RequestServerTime();
                game.Seconds(0.1f);
            }
        });

        static T Read<T>(object? text) where T : ISyncObject, new()
        {
            Assert.True(QmSyncObject.TryParse((string)text!, out var node));
            var record = new T();
            record.Import(node);
            return record;
        }
    }

    /// <summary>Visitors stand on their own land: the neighbours' list of it says what the map of the camp says.</summary>
    [Fact]
    public void Neighbours_live_on_the_land_of_the_camp()
    {
        var glow = SourceContent.Table("sheets/Goals.tsv")
            .Where(static row => row[0] == Consts.LEVEL_HOME && row[1].StartsWith("Fog_") && !row[1].EndsWith('3'))
            .ToDictionary(static row => row[1][4..], static row => row[7]);
        glow[""] = "0";
        string[][] map = [.. SourceContent.Table("maps/Level_Home_Ex.map").Select(static line => line[0].Split(' ', StringSplitOptions.RemoveEmptyEntries))];
        // The map is cut at its marker lines: land is what stands between land and fog, mist is
        // what follows fog. Both are read with the same row and column, so the two grids must
        // match in size.
        string[][] land = [.. map.SkipWhile(static line => line[0] != "land").Skip(1).TakeWhile(static line => line[0] != "fog")], mist = [.. map.SkipWhile(static line => line[0] != "fog").Skip(1)];
        // Rows are written from the top while y counts from the bottom: with 10 rows, row 0
        // becomes y 9. Cells marked with two dots are no land, and cells whose fog has no entry in
        // glow are left out.
        var pieces = from row in Enumerable.Range(0, land.Length) from x in Enumerable.Range(0, land[0].Length) where land[row][x] != ".." && glow.ContainsKey(mist[row][x].TrimEnd('.'))
                     select $"{x},{land.Length - 1 - row} {glow[mist[row][x].TrimEnd('.')]}";
        // A run is written as row, first and last column: 4:2-5 stands for x 2 to 5 at y 4, four
        // pieces in all. The first line of the table is skipped.
        var listed = from row in SourceContent.Table("platform/land.tsv").Skip(1) from run in row[1].Split(' ') let ends = run.Split(':', '-').Select(int.Parse).ToArray()
                     from x in Enumerable.Range(ends[1], ends[2] - ends[1] + 1) select $"{x},{ends[0]} {row[0]}";
        // Sorted lists are compared rather than sets, so a piece listed twice is found as well.
        Assert.Equal(pieces.Order(StringComparer.Ordinal), listed.Order(StringComparer.Ordinal));
    }

    /// <summary>The gift and the egg that were taken after a copy went with the camp that took them.</summary>
    [Fact]
    public void Who_goes_back_finds_his_gifts_again() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path);
        GoHome(game);
        PlayedStart.SkipLessons(game);
        Hurry(game, "friend", "n08");
        Hurry(game, "gifts");
        Hurry(game, "jar");
        Ask(game, static done => Social.RequestSocialInit(showMask: false, done));
        // The copy is made while gift and egg are still waiting, so going back to it must make
        // both available again.
        Ask(game, static async done => done(await CampBackups.Keep() == CampBackups.Outcome.Done));
        TakeBoth(game);

        var camp = Game.Instance.CurrentLevel;
        Ask(game, static async done => done(await CampBackups.TakeBack((await CampBackups.All())![0]) == CampBackups.Outcome.Done));
        // Going back replaces the level, so a new level object shows that the old camp has gone.
        // Only then, at home and with saving possible, is the ship worth reading.
        Assert.True(game.Until(() => Game.Instance.CurrentLevel != camp && PlayedStart.IsHome() && !QmSaveLoad.BlockSave(true)));
        Ask(game, static done => Social.RequestSocialInit(showMask: false, done));
        TakeBoth(game);

        static void TakeBoth(GameHost game)
        {
            // The check for an empty ship matters most the second time: what the first taking
            // brought must have gone with the camp that was left.
            Assert.Equal((0, 0), (Ship("Element_Friend_Honeydew_1"), Ship("Elf_Friend_0")));
            Ask(game, static done => Social.RequestAcceptGift("n08", done));
            Ask(game, static done => Social.RequestGetProcessGift((isGood, _) => done(isGood)));
            Assert.Equal((1, 1), (Ship("Element_Friend_Honeydew_1"), Ship("Elf_Friend_0")));
        }
    });

    static void GoHome(GameHost game)
    {
        PlayedStart.PlayUntilHome(game);
        Assert.True(game.Until(static () => !QmSaveLoad.BlockSave(true)));
    }

    static void Ask(GameHost game, Action<Action<bool>> question)
    {
        // Null means not answered yet. An answer of false ends the wait but fails the test, so Ask
        // suits only questions that must succeed.
        bool? answer = null;
        question(isGood => answer = isGood);
        Assert.True(game.Until(() => answer != null) && answer!.Value);
    }

    static void Hurry(GameHost game, string what, string who = "")
    {
        // Tells the backend to bring something about at once. The reply is not looked at, so
        // callers ask for the news or the friend list afterwards to see the effect.
        CloudAsk.Send("social_hurry", $$"""{"what":"{{what}}","friend_uid":"{{who}}"}""");
        game.Seconds(0.1f);
    }

    /// <summary>
    /// A kind that is not on the ship counts as 0, so callers need not check for it first.
    /// </summary>
    static int Ship(string thing) => GoodsShipManager.Instance.GetPrefabNameFromGoodsShip().GetValueOrDefault(thing);
}
