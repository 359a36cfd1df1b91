/*
 * Checks small stored values of the player and figures worked out from them or from the camp. The
 * table of KeptValue entries is written in one run and read in a second one over the same folder,
 * which tests both the stored text and the answer given after a restart. The other tests put a
 * text or a board in place, call one update or query and compare the result. The camp tests also
 * depend on the flag IsAHomeArea of the current level.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class PlayerValueTests
{
    /// <summary>
    /// The number and the truth value are stored as text, in quotes. Both the table and the ranking
    /// test use this constant, so a change of the format shows in both.
    /// </summary>
    const string Claim = """{"LevelId":"Undead","EventRankId":"u1","RankEndSecTime":"1900000000","Claimed":"False"}""";

    /// <summary>
    /// The part of the second argument before the first equals sign is the key, so a key must not
    /// contain one. Stored text and answer can differ: "soon" is kept as it is but asked as 0,
    /// eight numbers are stored for the home data but seven come back, and -1 is read as NONE.
    /// After Alice and then NONE, GetLastEventLevelId2 still answers Alice. The friends a, b, a
    /// count as 2, since a repeated one is not added.
    /// </summary>
    static readonly KeptValue[] values =
    [
        new(static () => LocalDB.UpdateEventLevelId(EventLevelID.Undead), "EvtLvId=Undead", static () => LocalDB.curEventLevelId, EventLevelID.Undead),
        new(static () => LocalDB.UpdateFestivalLevelId(FestivalLevelID.QiXi), "FstLvId=QiXi", static () => LocalDB.curFestivalLevelId, FestivalLevelID.QiXi),
        new(static () => LocalDB.UpdateEventLevelStartTime("1800000000"), "EvtLvStartTime=1800000000", static () => LocalDB.eventLevelStartSecTime, 1_800_000_000L),
        new(static () => LocalDB.UpdateFestivalLevelStartTime("soon"), "FstLvStartTime=soon", static () => LocalDB.festivalLevelStartSecTime, 0L),
        new(static () => { LocalDB.UpdateLastEventLevelId(EventLevelID.Alice); LocalDB.UpdateLastEventLevelId(EventLevelID.NONE); }, "LstEvtLvId=NONE", static () => LocalDB.GetLastEventLevelId2(), EventLevelID.Alice),
        new(static () => LocalDB.UpdateLastFestivalLevelId(FestivalLevelID.Undefine), "LstFsttLvId=Undefine", static () => LocalSaveManager.GetString("CK_last_F_id", ""), ""),
        new(static () => LocalDB.UpdateEventLevelRankHelpPushState(true), "EvtLvRankHelpSt=1", static () => LocalDB.eventLevelRankHelpPushState, true),
        new(static () => LocalDB.UpdateFestivalLevelGoalRewardClaimState(true), "FstGoalRwdSt=1", static () => LocalDB.GetFestivalLevelGoalRewardClaimState(), true),
        new(static () => LocalDB.UpdateEventRankRewardInfo(EventLevelID.Undead, "u1", 1_900_000_000, false), $$"""InfoRankRwd={"Undead":{{Claim}}}""",
            static () => RankRewardInfo<EventLevelID>.ReadAll(LocalDB.GetEventRankRewardInfo())["Undead"], new RankRewardInfo<EventLevelID>(EventLevelID.Undead, "u1", 1_900_000_000, false)),

        new(static () => LocalDB.UpdateHomeDataBeforeEnterLevel(1, 2, 3, 4, 5, 6, 7, 8), "HomeDataBfLevel.=1,2,3,4,5,6,7,8", static () => string.Join(' ', LocalDB.GetHomeDataBeforeEnterLevel()), "1 2 3 4 5 6 7"),
        new(static () => LocalDB.UpdateCurActivityType(LeafActivityType.Autumn), "CurActType=3", static () => LocalDB.GetCurActivityType(), LeafActivityType.Autumn),
        new(static () => LocalDB.UpdateLastActivityType(LeafActivityType.Undefine), "LstActType=-1", static () => LocalDB.GetLastActivityType(), LeafActivityType.NONE),
        new(static () => LocalDB.SetElfWorkTimes(LocalDB.GetElfWorkTimes() - 1), "ElfWorkTimes=1", static () => LocalDB.GetElfWorkTimes(), 1),
        new(static () => { foreach (string friend in new[] { "a", "b", "a" }) LocalDB.UpdateFriendHelpIDs(friend); }, """FriendHelpCountOneday=["a","b"]""", static () => LocalDB.GetFriendHelpCount(), 2),
        new(static () => LocalDB.UpdateAdRemovedState(true), "AdRemoved=1", static () => LocalDB.adRemoved, true),
    ];

    [Fact]
    public void Small_values_outlive_the_program()
    {
        using var folder = new TemporaryFolder();
        // Writing and reading are separate runs, so an answer in the second has to come from the
        // store and not from a static left by the first.
        Fresh.Start(folder.Path, static path => KeptValue.Write(path, values));
        Fresh.Start(folder.Path, static path => KeptValue.Read(path, values));
    }

    /// <summary>
    /// An empty text and one that is not JSON are treated as no rewards, and the new one is still
    /// added. The two Undead entries differ only in RankEndSecTime: the one with 1900000000 stays,
    /// the one with 888 is dropped. The 7 under Tulip is no reward object and is dropped too.
    /// </summary>
    [Theory]
    // what is stored, and the levels whose rewards are known after one more
    [InlineData("", "Alice")]
    [InlineData("no list", "Alice")]
    [InlineData("{\"Undead\":" + Claim + "}", "Undead Alice")]
    [InlineData("""{"Undead":{"LevelId":"Undead","EventRankId":"u1","RankEndSecTime":"888","Claimed":"False"},"Tulip":7}""", "Alice")]
    public void A_reward_of_a_ranking_joins_the_valid_ones(string stored, string levels) => Fresh.Start(stored, levels, static (stored, levels) =>
    {
        App.Settings = new MemoryStore();
        LocalSaveManager.SetString("InfoRankRwd", stored);
        LocalDB.UpdateEventRankRewardInfo(EventLevelID.Alice, "a1", 1_900_000_000, true);
        Assert.Equal(levels, string.Join(' ', RankRewardInfo<EventLevelID>.ReadAll(LocalDB.GetEventRankRewardInfo()).Keys));
    });

    /// <summary>
    /// The payments are 99 twenty days ago, 20 two days ago and 5 a minute ago. One day back only
    /// the 5 counts, three days back the 20 is highest, and thirty days take in the 99.
    /// </summary>
    [Theory]
    [InlineData(1, 5)]
    [InlineData(3, 20)]
    [InlineData(30, 99)]
    public void The_highest_payment_of_the_last_days(int days, float highest) => Fresh.Start(days, highest, static (days, highest) =>
    {
        App.Settings = new MemoryStore();
        // The moment is read once, so the three keys have exact distances from each other. They
        // are in seconds, as is the length of a day.
        long now = TimeC.Cn.GetEpochTimestampFromNow(second: true), day = 24 * 60 * 60;
        LocalSaveManager.SetString("TotalHistoryPayKey", $$"""{"{{now - 20 * day}}":99,"{{now - 2 * day}}":20,"{{now - 60}}":5}""");
        Assert.Equal(highest, LocalDB.GetHighestPayBeforeDays(days));
    });

    [Fact]
    public void Wonders_of_the_camp_are_known_elsewhere() => Fresh.Start(static () =>
    {
        // Dreamflower_1 is a wonder too, but it is neither placed nor discovered and must not
        // appear in the result. The orb is no wonder itself.
        MatchObjectDefinition.Load(DrawnSheet.Of("""
            Prefab | W | H | Off-Grid | Saves | Can Drag | Can Select | Categories
            Stone_3_Root | 1 | 1 |  | x | x | x | Wonders
            Premium_2_Root | 1 | 1 |  | x | x | x | Wonders
            Dreamflower_1 | 1 | 1 |  | x | x | x | Wonders
            Loot_Orb_1_Root | 1 | 1 |  | x | x | x | LootOrbs
            """));
        var board = new PlayedBoard(". . . .");
        board.Place("Stone_3_Root", 0, 0);
        board.Place("Stone_3_Root", 1, 0);
        // The wonder inside the orb's loot counts as well, which is where the single
        // Premium_2_Root comes from.
        board.Place("Loot_Orb_1_Root", 2, 0).CustomLootBundle.AddLoot("Premium_2_Root");
        foreach (string name in new[] { "Stone_3_Root", "Premium_2_Root" }) MatchObjectDefinition.GetDefinition(name)!.m_discoveryState = DiscoveryItemStateID.Discovered;

        // The board is already full here, so the empty answer is due to the flag alone: outside
        // the camp nothing is recorded.
        Game.Instance.CurrentLevel!.Data!.IsAHomeArea = false;
        LocalDB.UpdateWonderItemJsonData();
        Assert.Equal("", LocalDB.GetWonderItemJsonData());

        Game.Instance.CurrentLevel!.Data!.IsAHomeArea = true;
        LocalDB.UpdateWonderItemJsonData();
        Assert.Equal("""[{"type":1,"name":"Stone_3_Root","count":2},{"type":1,"name":"Premium_2_Root","count":1}]""", LocalDB.GetWonderItemJsonData());

        // The counts taken before a level is entered must match those of the JSON text, two and
        // one.
        LocalDB.UpdateHomeWondersBeforeEnterLevel();
        Assert.Equal(new Dictionary<string, int> { ["Stone_3_Root"] = 2, ["Premium_2_Root"] = 1 }, LocalDB.AllWondersInHomeDict);
    });

    [Fact]
    public void Land_under_the_mist_counts_as_hushed() => Fresh.Start(static () =>
    {
        var board = new PlayedBoard("# . -").Board;             // a camp gets its cells when the mist lifts
        TiledTile ground = new(new XmlDataItem()), mist = new(new XmlDataItem()) { FogGroup = FogGroupID.A };
        // The outer lists are columns, three wide and one high. Only the last column has mist.
        board.m_mapData = new() { m_widthInCells = 3, m_heightInCells = 1, Ground = [[ground], [ground], [ground]], Fog = [[null], [null], [mist]] };
        board.m_fogMap = new(board.m_mapData, null, [[false], [false], [false]]);
        Game.Instance.CurrentLevel!.Data!.IsAHomeArea = true;
        var figures = Game.Instance.CurrentLevel.GetHomeStatsSaveDataObject()!;
        // All three ground tiles are counted, 2 + 1. The one under the mist is therefore in the
        // unhealed figure and also in the count of fog tiles.
        Assert.Equal((2, 1, 1), (figures.m_unhealedLand, figures.m_healedLand, figures.m_fogTilesLeft));
    });
}
