using System.Collections;
using System.Reflection;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class OldFormTests
{
    static readonly Type[] records = [.. typeof(IBinarySerialization).Assembly.GetTypes().Where(static type => type.IsAssignableTo(typeof(IBinarySerialization)) && !type.IsAbstract)];
    static readonly Lazy<HashSet<string>> younger = new(static () => [.. records.SelectMany(Younger)]);

    public static TheoryData<Type> Records => [.. records];

    [Theory]
    [MemberData(nameof(Records))]
    public void Every_record_comes_back_from_the_older_form(Type type)
    {
        for (int seed = 0; seed < 5; seed++) Assert.Empty(Lost(Filled(type, seed)).Except(younger.Value));
        Assert.Empty(Lost((IBinarySerialization)Activator.CreateInstance(type)!).Except(younger.Value));
    }

    /// <summary>What it loses on its way through the older form: each field once, such as "SaveData_DrawnObject.shipData".</summary>
    static IReadOnlyCollection<string> Lost(IBinarySerialization record)
    {
        var lost = new SortedSet<string>(StringComparer.Ordinal);
        Compare(record, QmSaveLoad.Deserialize(QmSaveLoad.Serialize(record), record.GetType()), record.GetType().Name, lost);
        return lost;
    }

    static void Compare(object? before, object? after, string place, SortedSet<string> lost)
    {
        if (IsNothing(before) && IsNothing(after)) return;
        if (before == null && after is IBinarySerialization) before = Activator.CreateInstance(after.GetType());   // an empty record stands for none

        if (before is not (null or string or ValueType or IEnumerable) && after?.GetType() == before.GetType())
            foreach (var field in before.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public)) Compare(field.GetValue(before), field.GetValue(after), $"{before.GetType().Name}.{field.Name}", lost);
        else if (before is not string
            && before is IEnumerable some
            && after is IEnumerable others
            && some.Cast<object>().ToList() is var list
            && others.Cast<object>().ToList() is var again
            && list.Count == again.Count)
            for (int i = 0; i < list.Count; i++) Compare(list[i], again[i], place, lost);
        else if (before?.GetType() is { IsGenericType: true } pair && pair.GetGenericTypeDefinition() == typeof(KeyValuePair<,>) && after != null)
            foreach (var part in pair.GetProperties()) Compare(part.GetValue(before), part.GetValue(after), place, lost);
        else if (!Equals(before, after)) lost.Add(place);
    }

    static bool IsNothing(object? value) => value is null or "" or ICollection { Count: 0 };

    static IBinarySerialization Filled(Type type, int seed)
    {
        var record = (IBinarySerialization)Activator.CreateInstance(type)!;
        RecordTests.Fill(record, new Random(seed), share: 1, depth: 3, isWhole: true);
        return record;
    }

    /// <summary>The values that the older form doesn't have: its bytes are the same without them.</summary>
    static IEnumerable<string> Younger(Type type)
    {
        var (record, empty) = (Filled(type, 0), Activator.CreateInstance(type));
        byte[] bytes = QmSaveLoad.Serialize(record);
        foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public))
        {
            object? value = field.GetValue(record);
            field.SetValue(record, field.GetValue(empty));
            if (QmSaveLoad.Serialize(record).AsSpan().SequenceEqual(bytes)) yield return $"{type.Name}.{field.Name}";
            field.SetValue(record, value);
        }
    }

    [Fact]
    public void A_file_cut_anywhere_ends_in_a_message()
    {
        var level = new SaveData_Level();
        RecordTests.Fill(level, new Random(1), share: 1, depth: 2, isWhole: true);
        byte[] whole = QmSaveLoad.Serialize(level);
        for (int length = 0; length < whole.Length; length += 7) QmSaveLoad.Deserialize(whole[..length], typeof(SaveData_Level));

        var almost = QmSaveLoad.Deserialize<SaveData_Level>(whole[..^20])!;
        Assert.Equal(level.m_drawnObjectsData!.Select(thing => thing.m_guid), almost.m_drawnObjectsData!.Select(thing => thing.m_guid));
        Assert.False(almost.m_levelComplete);
    }

    [Fact]
    public void What_cannot_be_read_is_named_and_the_rest_comes_over()
    {
        var said = new List<string>();
        Log.Written += said.Add;
        var present = QmSaveLoad.DeserializeSaveDataIntoSyncObjects(new Dictionary<string, byte[]>
        {
            ["Level_1_1_stats"] = QmSaveLoad.Serialize(new SaveData_LevelStats { m_timesWon = 3 }),
            ["Level_1_2"] = [8, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 1, 0, 0, 0, 255, 255, 255, 127],   // two thousand million cells
            ["Level_Home_homeStats"] = [],
        });
        Log.Written -= said.Add;

        Assert.Equal(["Level_1_1_stats"], present.Keys);
        Assert.Equal(3, SyncKeys.Read<SaveData_LevelStats>(present["Level_1_1_stats"]).m_timesWon);
        Assert.Contains("error: [MIGRATE] Failed to deserialize: Level_1_2", said);
        Assert.DoesNotContain(said, line => line.Contains("homeStats"));
    }

    [Fact]
    public void A_level_of_an_older_game_keeps_what_it_had()
    {
        using var stream = new MemoryStream();
        using var w = new QmBinaryWriter(new BinaryWriter(stream));
        w.Write(5);
        w.Write(12);    // version of the map
        w.Write(340);   // points
        w.WriteRecord(new SaveData_Board());
        w.WriteRecords([new SaveData_DrawnObject { m_guid = 7, m_prefabName = "Tree_1" }]);
        w.WriteRecord(new SaveData_Camera());
        w.WriteRecords([new SaveData_Goal { m_localID = "a", m_timesDoneSoFar = 2 }]);
        w.WriteRecord(new SaveData_Timer { m_timeLeft = 9 });
        w.Write(false);
        w.Write(true);
        w.Save();

        var level = QmSaveLoad.Deserialize<SaveData_Level>(stream.ToArray())!;
        Assert.Equal(
            (12, 340, 2, 9f, true, false, -1f),
            (level.m_mapVersion, level.m_currentPoints, level.m_goals![0].m_timesDoneSoFar, level.m_playTimeData!.m_timeLeft, level.m_rewardsSavedToFile,
                level.m_levelComplete, level.m_timeRemaining));
    }

    [Fact]
    public void A_player_of_old_comes_over_without_what_is_gone()
    {
        var player = ReadPlayer(w =>
        {
            w.WriteRecord(new SaveData_Shop { DidPurchasePremiumLand0 = true });
            foreach (bool asked in new[] { true, false }) w.Write(asked);
            w.WriteValues([4, 5], w.Write);         // goals
            w.WriteValues(["Alarm"], w.Write);
            w.Write(6);                             // shorter sleep
            w.Write(1);                             // currency of events
            w.Write(2L);
            w.WriteValues(["Spring"], w.Write);
            w.Write(3L);
            w.Write(8L);                            // the last daily chest, how many there were, visits
            w.Write(9);
            w.Write(10);
            w.WriteRecords([new SaveData_VictoryChest { m_chestPrefabName = "Chest_1" }]);
            w.WriteRecord(new SaveData_DailyQuest { quest = { numOfQuestsCompleted = 11 } });
            w.Write(1);                             // an event: format, name, points, begun, two times, two notices
            w.Write(1);
            w.Write("Spring");
            w.Write(500);
            w.Write(true);
            w.Write(1L);
            w.Write(2L);
            w.Write(true);
            w.Write(true);
            w.Write(true);                          // free time
            w.Write(0);
            w.Write(0);
            w.WriteRecord(new SaveData_TimeStamp(1));
            w.Write(0);
            w.Write(0);
            w.Write(1);                             // a challenge: format, name, entered, end, paid, its text, score
            w.Write(2);
            w.Write("Board");
            w.Write(true);
            w.Write(1L);
            w.Write(false);
            w.Write("{}");
            w.Write(70);
            w.WriteRecord(new SaveData_BuffImproveManager { m_buffList = [new() { buffValue = 12 }] });
        });
        Assert.True(player.m_shop!.DidPurchasePremiumLand0 && player.HasReceivedFreeTimeBoost && player.m_campAllowChainReactions);
        Assert.Equal(
            (6, 8L, 9, 10, "Chest_1", 11),
            (player.totalSleepReduction, player.timeOfLastDailyChest, player.totalDailyChestsReceived, player.numOfTimesPlayerEnteredCamp,
                player.victoryChestsInventory[0].m_chestPrefabName, player.m_dailyQuest!.quest.numOfQuestsCompleted));
        Assert.Equal((12f, 3), (player.m_buffs!.m_buffList[0].buffValue, player.m_energyADTimesLeft));
    }

    [Fact]
    public void Damage_in_the_shop_leaves_a_player_of_old_his_wallet()
    {
        var player = ReadPlayer(w =>
        {
            w.Write(14);
            w.WriteValues(["Land"], w.Write);
            w.Write(-1);                            // so many packs
        });
        Assert.Equal((70ul, 340, 15, 6, Consts.LEVEL_HOME), (player.m_guidCounter, player.m_emblems, player.m_premium, player.m_energy, player.m_mostRecentHomeID));
        Assert.Equal(["Land"], player.m_shop!.UnlocksActivatedByPlayer);
    }

    /// <summary>Of format 12, with the rest from the shop on.</summary>
    static SaveData_PlayerData ReadPlayer(Action<QmBinaryWriter> writeRest)
    {
        using var stream = new MemoryStream();
        using var w = new QmBinaryWriter(new BinaryWriter(stream));
        w.Write(12);
        w.Write(70ul);
        foreach (int number in new[] { 1000, 1000, 0, 7, 340, 20, 15, 6 }) w.Write(number);   // what fits, what is there
        w.WriteRecord(new SaveData_TimeStamp(9));
        w.Write(0);
        w.Write(Consts.LEVEL_HOME);
        foreach (bool answer in new[] { true, false, false, true, true }) w.Write(answer);
        w.WriteRecord<SaveData_PermaCostIncs>(null);
        writeRest(w);
        w.Save();
        return QmSaveLoad.Deserialize<SaveData_PlayerData>(stream.ToArray())!;
    }

    [Fact]
    public void Reading_an_old_save_changes_nothing_in_the_running_game() => Fresh.Start(static () =>
    {
        PurchaseHistoryManager.SetPurchaseCount("Tree_1", 3);
        var sales = new SaleManager();
        sales.Import(new("""{"0":{"0":"","1":2,"2":{"0":"5"}},"1":{"0":false,"1":{"0":true,"1":false}},"2":{"0":true,"1":"7","2":40,"3":{"0":"6"}},"3":{"0":4}}"""));
        var old = new Dictionary<string, byte[]>
        {
            [QmSaveLoad.PURCHASE_HISTORY] = QmSaveLoad.Serialize(new SaveData_PurchaseHistory()),
            [QmSaveLoad.EGG_BANK] = QmSaveLoad.Serialize(new SaveData_EggBank { eggs = ["Egg_1"] }),
        };
        PurchaseHistoryManager.SetPurchaseCount("Tree_1", 5);

        var present = QmSaveLoad.DeserializeSaveDataIntoSyncObjects(old);
        Assert.StartsWith("""{"0":{"Tree_1":3}""", present[QmSaveLoad.PURCHASE_HISTORY].ToString());     // newer values may follow
        Assert.StartsWith("""{"0":{"0":"Egg_1"}""", present[QmSaveLoad.EGG_BANK].ToString());
        Assert.Equal((5, 0), (PurchaseHistoryManager.GetPurchaseCount("Tree_1"), QmEggBankManager.CollectedEggs.Count));
        Assert.Equal(SyncText.Of(sales), SyncText.Of(QmSaveLoad.Deserialize<SaleManager>(QmSaveLoad.Serialize(sales))!));
    });

    [Fact]
    public void Castles_and_mines_are_read_byte_by_byte()
    {
        byte[] times = [5, 0, 0, 0, 0, 0, 0, 0, 6, 0, 0, 0, 0, 0, 0, 0];
        var castle = SaveData_CastleObject.ReadAddStream(new([1, 0, 44, 1, 0, 0, .. times]));
        Assert.Equal((1, 300, 5ul, 6ul), (castle.m_curentLevel, castle.m_exp, castle.m_delayToCollectTime, castle.m_collectTime));
        var mine = SaveData_MineObject.ReadAddStream(new([2, 3, 4, .. times, 0, 1]));
        Assert.Equal((3, 4, 5ul, 6ul, true), (mine.m_loopIndex, mine.m_sizeIndex, mine.m_delayToUpdateTimer, mine.m_collectTime, mine.m_isUseWorker));
    }

    [Fact]
    public void Saves_are_told_apart_by_their_names() => Fresh.Start(static () =>
    {
        LevelDataManager.LoadLevelData();
        string[] ids = [Consts.LEVEL_HOME, "_playerData", "Level_1_1", EventArea.LevelPrefix + EventLevelID.Undead];
        Assert.Equal(ids[3..], QmSaveLoad.ExtractOldEvents(ids));
        Assert.Equal(ids[..3], QmSaveLoad.DiscardOldEvents(ids));
        Assert.Equal(ids[..1], QmSaveLoad.ExtractCamp(ids));
        Assert.Equal(ids[1..2], QmSaveLoad.ExtractCoreFiles(ids));
    });

    [Fact]
    public void Texts_are_packed_and_unpacked()
    {
        byte[] packed = QmSaveLoad.TryConvertFromBase64(QmSaveLoad.Compress("Ärger 1"))!;
        Assert.True(QmSaveLoad.IsGZipped(packed));
        Assert.Equal("Ärger 1", QmSaveLoad.Decompress(packed));
        Assert.Null(QmSaveLoad.Decompress([1, 2, 3]));
        Assert.Null(QmSaveLoad.TryConvertFromBase64("?"));
    }
}
