/*
 * Checks how a downloaded copy and the save on the device are weighed against each other, and what
 * goes into the copy. Start gives an empty store and the current player, Stamp notes whose save it
 * is and from when, and then QmSaveLoad.DownloadSaveDataSuccess gets an answer as a dictionary of
 * texts. The outcome is read back through LocalSaveManager, QmSaveLoad and the flags of
 * GameLoginC. Stamp uses the store and the player, so it must come after Start.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class CloudCopyTests
{
    const string Camp = "Level_Home_Ex";

    /// <summary>
    /// At the first log-in the player's own save gives way only to a newer copy, or to one without
    /// a time: 5 against 5 stays local, 6 wins. At the second log-in a copy with records wins even
    /// with the older time 2. If the save belongs to another player, a copy with records replaces
    /// it and an empty one leaves no camp. A save without an owner stays if the copy is empty. A
    /// spoilt copy changes nothing, not even another player's camp.
    /// </summary>
    [Theory]
    // whose save is here and from when, which log-in of this run it is, the copy's time, what the copy holds, which camp is there afterwards
    [InlineData("me 5", "first", 5, "records", "local")]
    [InlineData("me 5", "first", 6, "records", "cloud")]
    [InlineData("me 5", "first", 0, "records", "cloud")]      // without a time
    [InlineData("me 5", "first", 9, "nothing", "local")]
    [InlineData("me 5", "second", 9, "nothing", "local")]
    [InlineData("me 5", "second", 2, "records", "cloud")]
    [InlineData("other 5", "first", 2, "records", "cloud")]
    [InlineData("other 5", "first", 9, "nothing", "")]
    [InlineData("other 5", "second", 9, "nothing", "")]
    [InlineData("nobody", "first", 2, "records", "cloud")]
    [InlineData("nobody", "first", 9, "nothing", "local")]
    [InlineData("me 5", "first", 9, "spoilt record", "local")]
    [InlineData("me 5", "first", 9, "spoilt level", "local")]
    [InlineData("other 5", "first", 9, "spoilt record", "local")]
    public void Either_the_local_save_or_the_copy(string local, string login, int time, string copy, string expected) =>
        Fresh.Start(local, login, time, copy, expected, static (local, login, time, copy, expected) =>
        {
            var (owner, isSpoilt) = (local.Split(' '), copy.StartsWith("spoilt"));
            Start("me");
            LocalSaveManager.SetString(Camp, """{"1":"local"}""");
            LocalSaveManager.Single.SetPolicyState();
            LocalSaveManager.SetString("LK_opt", "1,2,");
            // The word nobody has no second part, so that save gets no stamp and has no known
            // owner.
            if (owner.Length == 2) Stamp(owner[0], long.Parse(owner[1]));
            GameLoginC.ReloadScene = login == "second";

            var answer = new Dictionary<string, object> { ["IDVerify"] = """{"IDVerify":"Success","BirthDate":"7"}""", ["_BringHome"] = "", ["_playerData"] = "{}" };
            if (time != 0) answer["OptionTime"] = $$"""{"time":{{time}}}""";
            if (copy != "nothing")
            {
                answer[Camp] = """{"1":"cloud"}""";
                answer["level_stats_list"] = """{"Level_1_1_stats":"{\"0\":3}"}""";
                // The number and the quoted digit check that the type is kept: coins is read back
                // as an int and Name as text.
                answer["PlayerPrefsData"] = """{"coins":5,"Name":"5","unique_policy":"n"}""";
            }
            answer["PlayerMetaData"] = new SaveData_PlayerMetaData { playTime = 500, AndroidVerCode = 3, WxVerCode = 9, firstLoginDate = new(2024, 1, 5, 9, 30, 0) }.Export().ToString();
            // The device holds 5 and 7 where the copy's record has 3 and 9. The greater one of
            // each pair stays, which gives 5, 0, 9, 0.
            LocalSaveManager.SetString("LK_vc", "5,0,7,0");
            // Both spoilt texts break off in the middle. The second is valid JSON outside and
            // broken only in the text inside it, so checking the outer layer would not be enough.
            if (copy == "spoilt record") answer["_playerData"] = """{"1":{"2":""";
            if (copy == "spoilt level") answer["level_list"] = """{"Level_1_1":"{\"0\":"}""";
            QmSaveLoad.DownloadSaveDataSuccess(answer);

            Assert.Equal(expected == "" ? "" : $$"""{"1":"{{expected}}"}""", LocalSaveManager.GetString(Camp, ""));
            // The consent given on this device holds, although the copy brings its own
            // unique_policy.
            Assert.True(LocalSaveManager.Single.GetPolicyState());
            // A readable answer finishes the log-in even if the local save is kept. A spoilt one
            // leaves all three values as if no answer had come.
            Assert.Equal(!isSpoilt, GameLoginC.GetSavedVerifyFinish);
            Assert.Equal(!isSpoilt, GameLoginC.IsDownloadSuccessOnce);
            Assert.Equal(isSpoilt ? "None" : "Success", GameLoginC.IDVerify);
            if (expected != "cloud") return;

            Assert.False(LocalSaveManager.HasKey("_BringHome"));    // an empty text is no record
            Assert.Equal(3, QmSaveLoad.LoadLevelStats("Level_1_1")!.m_timesWon);
            Assert.Equal((500, (5, 0, 9, 0), new DateTime(2024, 1, 5, 9, 30, 0)), (LocalDB.GetUserPlayTime(), LocalDB.GetAllPlatformVerCode(), LocalDB.GetFirstLoginTime()));
            Assert.Equal((5, "5", false), (LocalSaveManager.GetInt("coins", 0), LocalSaveManager.GetString("Name", ""), LocalSaveManager.HasKey("LK_opt")));

            // The next start knows it as this player's own save.
            GameLoginC.ReloadScene = false;
            // The copy has the same time as the one just taken over, so it loses against the local
            // save. Had the first download left no stamp, the camp would now read again.
            QmSaveLoad.DownloadSaveDataSuccess(new() { ["OptionTime"] = $$"""{"time":{{time}}}""", [Camp] = """{"1":"again"}""" });
            Assert.Equal("""{"1":"cloud"}""", LocalSaveManager.GetString(Camp, ""));
        });

    /// <summary>The save here is the newer one, but its wallet is spoilt, and the disk has no earlier text.</summary>
    [Fact]
    public void A_spoilt_record_comes_from_the_copy() => Fresh.Start(static () =>
    {
        Start("me");
        LocalSaveManager.SetString("_playerData", """{"1":""");
        Stamp("me", 5);
        string wallet = SyncText.Of(new SaveData_PlayerData { m_premium = 321 });
        // By time the local save wins, 5 against 4, so only the unreadable wallet is taken from
        // the copy.
        QmSaveLoad.DownloadSaveDataSuccess(new() { ["OptionTime"] = """{"time":4}""", ["_playerData"] = wallet });
        Assert.Equal(321, QmSaveLoad.Load<SaveData_PlayerData>("_playerData")!.m_premium);
        Assert.Equal(wallet, LocalSaveManager.GetString("_playerData", ""));        // what is uploaded next
    });

    [Fact]
    public void A_clock_that_is_set_back_brings_no_old_copy() => Fresh.Start(static () =>
    {
        const long afterThat = 9_000_000_000_000;
        Start("me");
        Stamp("me", afterThat);
        // The stamp lies far ahead of the real clock. A save that simply took the clock's time
        // would look older than the copy below, and the 7 points would be lost.
        QmSaveLoad.SaveTogether(new Dictionary<string, object> { [Camp] = new SaveData_Level { m_currentPoints = 7 } });
        QmSaveLoad.DownloadSaveDataSuccess(new() { ["OptionTime"] = $$"""{"time":{{afterThat}}}""", [Camp] = """{"1":"cloud"}""" });
        Assert.Equal(7, QmSaveLoad.Load<SaveData_Level>(Camp)!.m_currentPoints);
    });

    [Fact]
    public void Islets_in_progress_travel_with_the_copy() => Fresh.Start(static () =>
    {
        App.Settings = new MemoryStore();
        LocalDB.UpdateEventLevelId(EventLevelID.Undead);
        LocalDB.UpdateLastFestivalLevelId(FestivalLevelID.QiXi);
        (string, int, int)[] visits =
        [
            ("Level_1_1", 1, 0), ("Level_1_2", 1, 2), ("Level_1_3", 0, 2),
            ("Level_Event_Undead", 0, 0), ("Level_Event_QiXi", 0, 0), ("Level_Event_Alice", 3, 2), (Camp, 9, 9),
        ];
        // A level's stats count if it was won or belongs to the current event or the last
        // festival, so Level_1_3 is missing. The level itself travels if it was won and later left
        // without an end, like Level_1_2, or belongs to one of those two. Alice was left twice too
        // but is neither, so only her stats go. The camp is in neither list.
        foreach (var (level, won, left) in visits)
            QmSaveLoad.SaveTogether(new Dictionary<string, object> { [level] = new SaveData_Level(), [level + "_stats"] = new SaveData_LevelStats { m_timesWon = won, m_timesExitedWithoutEnd = left } });

        // Present hands back two functions, and the lists are made when they are called.
        var (stats, levels) = Level_StatsList.Present();
        Assert.Equal(["Level_1_1_stats", "Level_1_2_stats", "Level_Event_Alice_stats", "Level_Event_QiXi_stats", "Level_Event_Undead_stats"], Level_StatsList.Unpack(stats())!.Keys.Order());
        Assert.Equal(["Level_1_2", "Level_Event_QiXi", "Level_Event_Undead"], Level_StatsList.Unpack(levels())!.Keys.Order());
    });

    static void Start(string player)
    {
        App.Settings = new MemoryStore();
        GameLoginC.UnionId = player;
    }

    static void Stamp(string owner, long time)
    {
        // SaveBaseLocal is given only the time, so the owner has to be the current UnionId for
        // that moment. The player is put back afterwards, because the download must run as the one
        // who logged in.
        string player = GameLoginC.UnionId;
        GameLoginC.UnionId = owner;
        LocalSaveManager.DataCalibration.SaveBaseLocal(time);
        GameLoginC.UnionId = player;
    }
}
