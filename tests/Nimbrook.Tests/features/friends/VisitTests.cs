/*
 * Plays visits to neighbours' camps in a running game and checks what they leave of the player's
 * own camp and store. A test reaches home with GoHome and skips the lessons; Visit then leads into
 * a neighbour's camp, and LeaveByKey leads back. Before and after are compared as text:
 * PlayedStart.Tell describes the camp and Stored lists the settings. The test of the gift also
 * copies the store while it changes, and starts the game again from those copies to find a
 * half-finished exchange. Visit has to be called at home, LeaveByKey in a camp with no panel open.
 */
using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>In a neighbour's camp nothing of the player's changes, wherever the program stops. Only what he gives there is taken when he is back.</summary>
public class VisitTests
{
    const string Berries = "Fruit_Berries", Thanks = "Magic_Coin_3_Root";

    /// <summary>
    /// Asks for the manager at every use instead of keeping it, so a test works with the one that
    /// belongs to the game now running.
    /// </summary>
    static FirestoreSocialDataManager Social => FirestoreSocialDataManager.Instance;

    /// <summary>A new camp and a grown one, to neighbours of all sizes. He looks around, likes, reads the card, and goes home.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_visit_changes_nothing(bool isGrown)
    {
        using var folder = new TemporaryFolder();
        // The delegate below is static and is handed only the folder, so the value of the case
        // reaches it through a file.
        File.WriteAllText(folder["case"], $"{isGrown}");
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            GoHome(game);
            PlayedStart.SkipLessons(game);
            // Growing is started and not awaited. The ten seconds after it give it time to finish
            // before anything is measured.
            if (bool.Parse(File.ReadAllText(Path.Combine(folder, "case")))) GrownCamp.Grow().Forget();
            game.Seconds(10);
            foreach (string who in (string[])["n02", "n08", "n22"])
            {
                // Taken before he leaves. Abroad the stored home value must equal it, and back
                // home the live total must equal it again.
                int glow = DrawnObject.TotalDragonPower;
                var (camp, saved) = Visit(game, who);
                Assert.Equal((who, glow), (FirestoreSocialDataManager.VisitFirebaseId, LocalDB.TryGetHomeDragonPower()));
                Assert.True(Monster.NumMonsters >= 3);
                game.Tap("Like");
                game.Seconds(1);
                game.Tap("Card");
                game.Seconds(1);
                game.Play("0 key Escape");
                game.Seconds(1);
                // A further minute in the neighbour's camp gives timed work, such as a periodic
                // save, the chance to write something before the store is compared.
                game.Seconds(60);
                Assert.Equal((true, false), (FirestoreSocialDataManager.VisitLikesClicked, UIManager.HasUI()));
                // Compares with the store as it was on arrival, so what is written on the way
                // there does not count, but a like, a look at the card or the passing minute must
                // leave no entry changed.
                Assert.Equal(saved, Stored());

                LeaveByKey(game);
                Assert.True(GoalManager.Instance.ProgressAllowed);
                // The daily chest's plinth may appear on coming home, so its lines are left out on
                // both sides. Everything else has to match line by line and in the same order.
                Assert.Equal(WithoutPlinth(camp), WithoutPlinth(PlayedStart.Tell()));
                Assert.Equal(glow, DrawnObject.TotalDragonPower);
            }
            Assert.Empty(game.Errors);
        });
    }

    /// <summary>He gives three of his five berries next door. At home they are gone, and something lies in the ship: never the one without the other.</summary>
    [Fact]
    public void Help_is_paid_and_thanked_for_once_wherever_the_program_stops()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            var store = new StoppableStore(folder);
            using var game = Start(store, folder);
            GoHome(game);
            PlayedStart.SkipLessons(game);
            // The friendship has to exist before a wish can be read, so it is hurried along first.
            // The clock is then moved on by a day and the server's time asked for again, before
            // the social data is requested.
            CloudAsk.Send("social_hurry", """{"what":"friend","friend_uid":"n01"}""");
            for (int i = 0; i < 5; i++) DrawnObject.CreateInFreeCell(Berries).Forget();
            game.Seconds(1);
            Time.Ahead += TimeSpan.FromDays(1);
            TimeC.Server.RequestServerTime();
            game.Seconds(1);
            bool isKnown = false;
            Social.RequestSocialInit(showMask: false, isGood => isKnown = isGood);
            // Both conditions are needed: the answer must have come, and it must hold a wish of
            // n01, because the next line reads its count without a null check.
            Assert.True(game.Until(() => isKnown && FirestoreSocialDataManager.WishOf("n01") != null));
            int wanted = FirestoreSocialDataManager.WishOf("n01")!.NeedCount;
            // The second half runs in other starts and shares no variables with this one, so the
            // amount is left in the folder above the stops.
            File.WriteAllText(Path.Combine(folder, "wanted"), $"{wanted}");

            // Copies are wanted only from the visit until the thanks have arrived. Switched on
            // earlier, it would also record states in which the berries are still being laid out,
            // and these would fail the check below.
            store.IsCopying = true;
            Visit(game, "n01");
            game.Tap("Help");
            game.Seconds(1);
            // Pressed a second time on purpose: with a wish for 3 the result must still be 2
            // berries and 1 thanks, not a second payment.
            game.Tap("Help");
            game.Seconds(3);
            game.Tap("Container/Home");
            Assert.True(game.Until(() => PlayedStart.IsHome() && Has() == (5 - wanted, 1)));
            store.IsCopying = false;
            Assert.Empty(game.Errors);
        });

        string[] stops = Directory.GetDirectories(folder.Path, "stop *");
        // Without a lower limit the test would pass even if no copy had been made, since there
        // would be nothing to check.
        Assert.True(stops.Length > 4, $"{stops.Length} stops");
        Fresh.StartEach(stops, static stop =>
        {
            using var game = Start(StoppableStore.Read(stop), stop);
            // The copies were stored a day ahead of the real clock, so a new start is moved on as
            // well before the camp is played.
            Time.Ahead += TimeSpan.FromDays(1);
            GoHome(game);
            game.Seconds(8);
            int wanted = int.Parse(File.ReadAllText(Path.Combine(stop, "..", "wanted")));
            // Just two states are whole: nothing given, or given and thanked for. With a wish for
            // 3 these are (5, 0) and (2, 1); (2, 0) would be a lost gift and (5, 1) thanks for
            // nothing. The name of the stop tells where it broke.
            Assert.True(Has() == (5, 0) || Has() == (5 - wanted, 1), $"{Path.GetFileName(stop)}: {Has()}");
            Assert.Empty(OfferNotes.Open(""));
            Assert.Empty(game.Errors);
        });
    }

    /// <summary>On his card the player asks a neighbour to be a friend, and goes to see him. What wanted to open meanwhile waits for him at home.</summary>
    [Fact]
    public void A_card_leads_into_the_camp()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            GoHome(game);
            PlayedStart.SkipLessons(game);
            UIManager.Show(new ProfileModalDefinition(true, "n08", "Burr's Thicket"), UILayer.Normal);
            game.Seconds(1);
            game.Tap("Left/Add");
            game.Seconds(1);
            // Queued while the card is still open, so it cannot show at once. It must stay hidden
            // in the neighbour's camp and open after the return.
            UIManager.Instance.TryShowTipActionWithoutUI(canChangeScene: true, static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_ChooseGender));
            game.Tap("Left/Visit");
            Assert.True(game.Until(static () => Game.GameState == GameStateID.InFriendCamp));
            game.Seconds(5);
            Assert.False(UIManager.HasUI());
            LeaveByKey(game);
            Assert.True(game.Until(static () => UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_ChooseGender)));

            // Five minutes pass before the list is fetched, by which time the request sent from
            // the card must have been accepted.
            Time.Ahead += TimeSpan.FromMinutes(5);
            TimeC.Server.RequestServerTime();
            game.Seconds(1);
            Social.RequestGetFriendList();
            Assert.True(game.Until(static () => FirestoreSocialDataManager.IsMyFriend("n08")));
            Assert.Empty(game.Errors);
        });
    }

    /// <summary>The player has asked his friends. When he comes with the things himself, somebody has been quicker, and he keeps them.</summary>
    [Fact]
    public void A_friend_finishes_the_trade_once()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            GoHome(game);
            PlayedStart.SkipLessons(game);
            var trade = DailyQuestManager.Instance;
            trade.TradeSomeDays(1);
            trade.PutRequestedItems();
            game.Seconds(1);
            // Read while the trade is still open, because finishing it ends the quest these values
            // describe.
            int things = trade.GetCountOfRequestedItemAvailableInCamp, done = trade.FinishedRewardCount;
            string thing = trade.GetRequestItemPrefab;
            CloudAsk.Send("social_hurry", """{"what":"friend","friend_uid":"n08"}""");
            trade.AskForHelp();
            game.Seconds(1);
            Assert.True(things > 0 && trade.IsHelpAsked);

            CloudAsk.Send("social_hurry", """{"what":"help"}""");
            game.Seconds(1);
            // Two presses in a row, with no time between them, stand for an impatient player. The
            // counter below may rise by one only.
            for (int press = 0; press < 2; press++) DailyQuestManager.Instance.BeforeGiving(static () => DailyQuestManager.Instance.CollectAvailableItemsFromCamp());
            Assert.True(game.Until(static () => UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_FriendLike)));
            Assert.Equal((done + 1, false), (trade.FinishedRewardCount, trade.HasQuest));
            // The friend has supplied the goods, so the player's own must still lie in the camp.
            Assert.True(DrawnObject.GetDefObject(thing)!.Count >= things);
            game.Seconds(1);
            game.Tap("Container/Like");
            Assert.True(game.Until(static () => !UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_FriendLike)));
            Assert.Empty(game.Errors);
        });
    }

    /// <summary>A camp that cannot be shown, and one that comes when he has gone elsewhere.</summary>
    [Theory]
    [InlineData("none", "")]
    [InlineData("""{"code":1,"result":"ok","data":{"Level_Home_Ex":"{","_ownedMonsters":"{}","PlayerMetaData":"{}"}}""", "")]
    [InlineData("ok", Consts.LEVEL_START_1)]
    public void Without_a_camp_to_show_he_stays_where_he_is(string answer, string elsewhere)
    {
        using var folder = new TemporaryFolder();
        File.WriteAllLines(folder["case"], [answer, elsewhere]);
        Fresh.Start(folder.Path, static folder =>
        {
            string[] lines = File.ReadAllLines(Path.Combine(folder, "case"));
            // The prepared answer replaces the backend's one for viewing a camp. For "ok" nothing
            // is set, and the neighbour's camp arrives as usual.
            using var game = PlayedStart.Begin(folder, lines[0] == "ok" ? "" : $"social_view_data={lines[0]}");
            GoHome(game);
            PlayedStart.SkipLessons(game);
            string camp = PlayedStart.Tell();
            Social.RequestVisitCamp("n08");
            // Called straight after the request, before any time passes, so the camp is answered
            // when he is already on his way to another level.
            if (lines[1] != "") Game.Instance.LoadLevel(lines[1]);
            game.Seconds(7);
            Assert.Equal((lines[1] == "" ? Consts.LEVEL_HOME : lines[1], GameStateID.InLevel, false), (Game.CurrentLevelID, Game.GameState, Game.Visiting));
            // An input mask left over from the failed visit would keep the player from tapping
            // anything.
            Assert.False(UIMostTopInteractiveMask.Instance.IsShowing);
            if (lines[1] == "") Assert.Equal(camp, PlayedStart.Tell());
        });
    }

    /// <summary>
    /// The board holds a single cell that is null, so the visit begins and building breaks off. He
    /// must come home by himself, with saving allowed again and his camp unchanged. A normal visit
    /// afterwards shows that the failure left nothing behind that blocks the next one.
    /// </summary>
    [Fact]
    public void From_a_camp_that_cannot_be_built_he_comes_home()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            GoHome(game);
            PlayedStart.SkipLessons(game);
            string camp = PlayedStart.Tell();
            Game.Instance.LoadFriendCamp(new() { m_boardData = new() { m_cellsData = [null!] } });
            Assert.True(Game.Visiting);
            Assert.True(game.Until(static () => PlayedStart.IsHome() && !QmSaveLoad.BlockSave(true)));
            Assert.Equal(camp, PlayedStart.Tell());
            game.Seconds(2);
            Visit(game, "n08");
            LeaveByKey(game);
            Assert.True(GoalManager.Instance.ProgressAllowed);
        });
    }

    /// <summary>
    /// Takes the store from the caller, so the same start serves the first game and those begun
    /// from a copy. The fixed seed keeps chance the same between runs.
    /// </summary>
    static GameHost Start(ISettingsStore store, string folder) =>
        GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform"), new()), Settings = store, Seed = 5 });

    /// <summary>
    /// Being home is not enough: until saving is no longer blocked, a change to the camp might not
    /// reach the store.
    /// </summary>
    static void GoHome(GameHost game)
    {
        PlayedStart.PlayUntilHome(game);
        Assert.True(game.Until(static () => !QmSaveLoad.BlockSave(true)));
    }

    /// <summary>Returns what he leaves behind, and what is stored when he arrives.</summary>
    internal static (string Camp, string Saved) Visit(GameHost game, string who)
    {
        FirestoreSocialDataManager.Visit(who, from: 2);
        Assert.True(game.Until(static () => Game.GameState == GameStateID.LoadingFriendCamp));
        // Told while the neighbour's camp is still loading, when the board is the player's own.
        // After arrival the same call would describe the neighbour's.
        string camp = PlayedStart.Tell();
        Assert.True(game.Until(static () => Game.GameState == GameStateID.InFriendCamp && UIPanel_FriendCamp.Current!.Node.IsShown));
        game.Seconds(1);
        return (camp, Stored());
    }

    /// <summary>
    /// In a camp the key closes an open panel first, so with one open this would wait in vain for
    /// home.
    /// </summary>
    internal static void LeaveByKey(GameHost game)
    {
        game.Play("0 key Escape");
        Assert.True(game.Until(PlayedStart.IsHome));
    }

    /// <summary>It comes whenever somebody who has won enters his camp.</summary>
    static IEnumerable<string> WithoutPlinth(string camp) => camp.Split('\n').Where(static line => !line.Contains(QmDailyChestsManager.Daily_Chest_Prefab));

    /// <summary>
    /// Sorted by key, so the order in which entries were written does not matter. The cast to
    /// object keeps a whole number whole: without it both branches would become float, and 16777217
    /// would read as 16777216.
    /// </summary>
    static string Stored() => string.Join('\n', App.Settings.Entries().OrderBy(static entry => entry.Key, StringComparer.Ordinal).Select(static entry =>
        $"{entry.Key}: {(entry.Type == StoredType.Text ? App.Settings.GetText(entry.Key, "") : entry.Type == StoredType.Int ? (object)App.Settings.GetInt(entry.Key, 0) : App.Settings.GetFloat(entry.Key, 0))}"));

    /// <summary>
    /// A missing thing counts as 0, both in the camp and in the ship, so a state can be compared as
    /// a pair, as in (5, 0).
    /// </summary>
    static (int Berries, int Thanks) Has() => (DrawnObject.GetDefObject(Berries)?.Count ?? 0, GoodsShipManager.Instance.GetPrefabNameFromGoodsShip().GetValueOrDefault(Thanks));
}
