using System.Reflection;
using Nimbrook.Engine;
using Nimbrook.Engine.Platform;
using Xunit;

namespace Nimbrook.Tests;

public class SavingTests
{
    [Theory]
    // what is wrong, whether a save is refused, whether one without the full condition is
    [InlineData("nothing", false, false)]
    [InlineData("blocked", true, false)]
    [InlineData("panel", true, false)]
    [InlineData("reload", true, false)]
    [InlineData("restart", true, false)]
    [InlineData("board", true, false)]
    [InlineData("GameLoad", true, false)]
    [InlineData("LoadingLevel", true, false)]
    [InlineData("LoadingFriendCamp", true, true)]
    [InlineData("InFriendCamp", true, true)]
    [InlineData("Error", true, false)]
    public void Saving_waits_until_board_and_records_fit_together(string wrong, bool isRefused, bool isAlwaysRefused) =>
        Fresh.Start(wrong, isRefused, isAlwaysRefused, static (wrong, isRefused, isAlwaysRefused) =>
        {
            StartInLevel();
            switch (wrong)
            {
                case "blocked": Game.BlockSaveAndUpload = true; break;
                case "panel": Game.HasResetMainPanel = false; break;
                case "reload": GameLoginC.ReloadScene = true; break;
                case "restart": GameLoginC.ReadyRestartGame = true; break;
                case "board": Board.Instance.m_cells = null; break;
                case "nothing": break;
                case var state: Game.GameState = Enum.Parse<GameStateID>(state); break;
            }
            foreach (bool full in new[] { true, false })
            {
                LocalSaveManager.DeleteKey("key");
                QmSaveLoad.Save("key", new SaveData_RangeF(), fullCondition: full);
                Assert.Equal(full ? isRefused : isAlwaysRefused, !LocalSaveManager.HasKey("key"));
            }
        });

    [Theory]
    [InlineData(1000, "10 30 50")]
    [InlineData(100, "10 61")]     // five seconds lie between two
    public void Every_twentieth_save_goes_to_the_cloud(int millisecondsBetweenSaves, string expected) =>
        Fresh.Start(millisecondsBetweenSaves, expected, static (millisecondsBetweenSaves, expected) =>
        {
            StartInLevel();
            var sdk = new CountingSdk();
            App.Sdk = sdk;
            typeof(QuenbySdk).GetField("isOpen", BindingFlags.Static | BindingFlags.NonPublic)!.SetValue(null, true);

            QmSaveLoad.TrySaveOrUpload(true, false);
            Assert.Equal(0, sdk.Uploads);   // the cloud copy was not read yet: it must not be written over
            GameLoginC.IsDownloadSuccessOnce = true;
            LocalSaveManager.SetInt(Consts.NTTS_FinishAllTask, 1);      // beginners get one upload

            var uploadedAt = new List<int>();
            for (int save = 2; save <= 65; save++)
            {
                int before = sdk.Uploads;
                TimeC.Server.GetServerTimeSuccess(1_800_000_000_000 + save * millisecondsBetweenSaves);
                QmSaveLoad.TrySaveOrUpload(false, true);
                if (sdk.Uploads > before) uploadedAt.Add(save);
            }
            Assert.Equal(expected, string.Join(' ', uploadedAt));

            int counted = sdk.Uploads;
            QmSaveLoad.TrySaveOrUpload(true, false);
            Assert.Equal(counted + 1, sdk.Uploads);   // whoever asks for it need not wait
        });

    [Fact]
    public void The_next_device_gets_every_record_and_value() => Fresh.Start(static () =>
    {
        StartInLevel();
        var sdk = new CountingSdk();
        App.Sdk = sdk;
        typeof(QuenbySdk).GetField("isOpen", BindingFlags.Static | BindingFlags.NonPublic)!.SetValue(null, true);
        GameLoginC.IsDownloadSuccessOnce = true;

        string[] records = [.. QmSaveLoad.Records
            .Select(static record => record.Key).Except([
                QmSaveLoad.PlayerMetaDataFileName, QmSaveLoad.PlayerPrefsFileName, QmSaveLoad.EventRankUserBaseDataFileName, "level_list", "level_stats_list"])];
        Assert.Contains(QmSaveLoad.PLAYER, records);
        foreach (string key in records) LocalSaveManager.SetString(key, $$"""{"text":"{{key}}"}""");
        LocalSaveManager.SetString("Level_1_1_stats", """{"0":3}""");
        LocalSaveManager.SetInt("counter", 7);
        LocalSaveManager.SetString("unique_of_device", "stays");
        var before = App.Settings;
        QmSaveLoad.TrySaveOrUpload(true, newPlayerBlock: false);

        App.Settings = new MemoryStore();
        QmSaveLoad.DownloadSaveDataSuccess((Dictionary<string, object>)((Dictionary<string, object>)QuenbyJson.Deserialize(sdk.LastUpload)!)["data"]);
        foreach (string key in records.Append("Level_1_1_stats")) Assert.Equal(before.GetText(key, ""), LocalSaveManager.GetString(key, "nothing"));
        Assert.Equal((7, "nothing"), (LocalSaveManager.GetInt("counter", 0), LocalSaveManager.GetString("unique_of_device", "nothing")));
    });

    [Fact]
    public void A_reward_earned_while_saving_is_blocked_goes_with_the_next_save() => Fresh.Start(static () =>
    {
        StartInLevel();
        new Node("Game").Add<Game>();
        QmSaveLoad.LoadPlayerData();
        Game.BlockSaveAndUpload = true;
        GoodsShipManager.Instance.LetWait(RewardPlace.Home.InOrb, RewardFromType.None, [new("Egg_1", "", false)]);
        QmSaveLoad.SaveEssentials();
        Assert.False(LocalSaveManager.HasKey(QmSaveLoad.PLAYER));

        Game.BlockSaveAndUpload = false;
        QmSaveLoad.SaveEssentials();
        Assert.Equal("Egg_1", QmSaveLoad.Load<SaveData_PlayerData>(QmSaveLoad.PLAYER)!.goodsShipList[0].ownedLevelList![0].GetOneData().prefabName);
    });

    [Fact]
    public void A_record_that_cannot_be_made_leaves_all_as_it_was() => Fresh.Start(static () =>
    {
        StartInLevel();
        new Node("Game").Add<Game>();
        QmSaveLoad.LoadPlayerData();
        LocalSaveManager.SetString("_Settings", "before");
        var said = new List<string>();
        Log.Written += said.Add;
        QmSaveLoad.SaveLevel(new Level { Data = new() { LevelID = "Level_1_1" } });   // there is no camera
        Assert.Equal("before", LocalSaveManager.GetString("_Settings", ""));
        Assert.Contains(said, static line => line.Contains("the record \"Level_1_1\" cannot be made"));
    });

    [Fact]
    public void A_spoilt_record_comes_from_the_save_before()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var store = new JournalStore(folder);
            App.Settings = store;
            QmSaveLoad.SaveTogether(new Dictionary<string, object> { ["Level_1_1"] = new SaveData_Level { m_currentPoints = 7, m_drawnObjectsData = [new() { m_guid = 70, m_prefabName = "Tree_1" }] } });
            store.Transaction(() => store.Set("Level_1_1", """{"0":8,"2":"""), keepBefore: true);

            Assert.Equal(7, QmSaveLoad.LoadLevelData("Level_1_1")!.m_currentPoints);
            Assert.Equal(71ul, DrawnObject.s_guidCounter);   // new objects get numbers that no saved one has
        });
    }

    /// <summary>No earlier save has the record, so it is read without what can't be right.</summary>
    [Fact]
    public void One_wrong_value_costs_only_itself() => Fresh.Start(static () =>
    {
        App.Settings = new MemoryStore();
        const string spoilt = """{"0":"many","2":{"a":{"0":"7","1":"Tree_1","19":"yes"},"b":{"0":"8","1":"Tree_2","18":{}}},"3":5,"13":6}""";
        LocalSaveManager.SetString("Level_1_1", spoilt);
        var level = QmSaveLoad.LoadLevelData("Level_1_1")!;
        Assert.Equal((0, 6, "Tree_1 Tree_2"), (level.m_currentPoints, level.curLeafPoints, string.Join(' ', level.m_drawnObjectsData!.Select(static thing => thing.m_prefabName))));
        Assert.Equal(spoilt, LocalSaveManager.GetString("unique_spoilt_Level_1_1", ""));
    });

    [Fact]
    public void What_the_game_could_not_take_stays_until_it_can() => Fresh.Start(static () =>
    {
        App.Settings = new MemoryStore();
        LocalSaveManager.SetString("Level_1_1", """{"0":7}""");
        Assert.Throws<InvalidOperationException>(static () => QmSaveLoad.Give(static () => throw new InvalidOperationException(QmSaveLoad.LoadLevelData("Level_1_1")!.ToString())));
        Assert.Equal(7, PointsAfterSave());
        QmSaveLoad.Give(static () => QmSaveLoad.LoadLevelData("Level_1_1"));
        Assert.Equal(0, PointsAfterSave());

        static int PointsAfterSave()
        {
            QmSaveLoad.SaveTogether(new Dictionary<string, object> { ["Level_1_1"] = new SaveData_Level() });
            return QmSaveLoad.LoadLevelData("Level_1_1")!.m_currentPoints;
        }
    });

    [Theory]
    [InlineData("42", 42, 42f)]
    [InlineData("1.5", 7, 1.5f)]
    [InlineData("4x", 7, 7f)]
    public void Values_from_the_cloud_get_their_type_when_they_are_read(string text, int whole, float number) =>
        Fresh.Start(text, whole, number, static (text, whole, number) =>
        {
            App.Settings = new MemoryStore();
            LocalSaveManager.SetString("whole", text);
            LocalSaveManager.SetString("number", text);
            Assert.Equal(whole, LocalSaveManager.GetInt("whole", 7));
            Assert.Equal(number, LocalSaveManager.GetFloat("number", 7));
            Assert.Equal(text == "42" ? "?" : text, LocalSaveManager.GetString("whole", "?"));
        });

    [Fact]
    public void Keys_of_one_kind_of_chest_do_not_take_those_of_another() => Fresh.Start(static () =>
    {
        App.Settings = new MemoryStore();
        foreach (string template in new[] { "Chest1", "Chest12" }) MatchObjectDefinition.Definitions[template] = new MatchObjectDefinition();
        foreach (string key in new[] { "CARChest17", "CARChest1234", "CARChest1_Big5", "xCARChest17" }) LocalSaveManager.SetInt(key, 1);
        LocalSaveManager.DelMatchErrorKey("CARChest1");
        Assert.Equal(["CARChest1234", "CARChest1_Big5", "xCARChest17"], App.Settings.Entries().Select(static entry => entry.Key));
    });

    sealed class CountingSdk : INativeSdk
    {
        public int Uploads;
        public string LastUpload = "";

        public event Action<string, string>? Message { add { } remove { } }
        public void Dispose() { }
        public object? Call(string method, params object?[] arguments)
        {
            if (!arguments.Contains(CloudFuncC.FuncName.UserSave)) return null;

            Uploads++;
            LastUpload = (string)arguments[^1]!;
            return null;
        }
    }

    static void StartInLevel()
    {
        App.Settings = new MemoryStore();
        Game.GameState = GameStateID.InLevel;
        Game.HasResetMainPanel = true;
        new Node("Board").Add<Board>().InitCellArray(1, 1);
    }
}
