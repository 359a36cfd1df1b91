/*
 * Tests how OwnedMonsterManager keeps track of creatures while they are called from the camp,
 * loaded into a level and sent home. Begin comes first in each test: it makes the board and the
 * definitions and hands the manager its entries. The tests then call creatures and use In to count
 * the entries by the level they are in.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>A creature of the camp has one entry and is in one place.</summary>
public class OwnedCreaturesTests
{
    const string Harvester = "Dragon_Green_1_Root", Builder = "Dragon_Crimson_1_Root", Elsewhere = "Level_Test";

    static void Begin(params (string Kind, string Place, bool Carries)[] creatures)
    {
        MergeBoard.Of(5, 3);
        // An empty save is enough for the level to exist. Without one, creatures sent there would
        // be counted at home.
        LocalSaveManager.SetString(QmSaveLoad.GetLevelFileName(Elsewhere), "{}");
        MatchObjectDefinition.Definitions[Harvester] = new MonsterDefinition { PrefabName = Harvester, RequiresCellPlacement = false, Saves = true, MonsterType = MonsterTypeID.Harvester };
        MatchObjectDefinition.Definitions[Builder] = new MonsterDefinition { PrefabName = Builder, RequiresCellPlacement = false, Saves = true, MonsterType = MonsterTypeID.Builder };
        var data = new SaveData_OwnedMonsters();
        // Raised before each use, so the creatures get 1001, 1002 and so on in the order of the
        // arguments.
        ulong guid = 1000;
        foreach (var (kind, place, carries) in creatures)
            data.OwnedMonsters.Add(++guid, new()
            {
                m_guid = guid, m_prefabName = kind, m_exists_monsterData = true,
                m_monsterData = new() { m_homeLevelID = Consts.LEVEL_HOME, m_currentLevelID = place, m_name = "Pip", m_workCapacityLeft = 2, m_carryObject = carries ? new() : null },
            });
        OwnedMonsterManager.Init(data);
    }

    static int In(string place) => OwnedMonsterManager.GetMonstersWithCurrentLevel(place).Count;

    [Fact]
    public void Nobody_is_called_twice_and_nobody_who_is_busy() => Fresh.Start(static () =>
    {
        Begin((Harvester, Consts.LEVEL_HOME, false), (Harvester, Consts.LEVEL_HOME, false), (Harvester, Consts.LEVEL_HOME, true), (Builder, Consts.LEVEL_HOME, false));
        // Three calls for two free harvesters: the third finds nobody and gives 0. As a set drops
        // duplicates, calling one twice would leave fewer numbers.
        var called = Enumerable.Range(0, 3).Select(static _ => OwnedMonsterManager.GetMonsterOfTypeFromHomeArea(MonsterTypeID.Harvester, false)?.m_guid ?? 0).ToHashSet();
        Assert.Equal("0 1001 1002", string.Join(" ", called.Order()));
        // The one with a load, 1003, and the builder, 1004, have stayed at home.
        Assert.Equal((2, 2), (In(Consts.LEVEL_HOME), In(Elsewhere)));
    });

    /// <summary>Levels that were won, lost or begun anew have no save any more.</summary>
    [Fact]
    public void Whose_level_is_gone_is_at_home() => Fresh.Start(static () =>
    {
        // Neither creature is moved by the test; only Level_1_4 gets a save, so the one in
        // Level_1_3 counts as at home.
        Begin((Harvester, "Level_1_3", false), (Harvester, "Level_1_4", false));
        LocalSaveManager.SetString(QmSaveLoad.GetLevelFileName("Level_1_4"), "{}");
        Assert.Equal((1, 1), (In(Consts.LEVEL_HOME), In("Level_1_4")));
    });

    [Fact]
    public void Who_goes_home_leaves_the_load_and_is_there_at_once() => Fresh.Start(static () =>
    {
        Begin((Harvester, Consts.LEVEL_HOME, false));
        var record = OwnedMonsterManager.GetMonsterOfTypeFromHomeArea(MonsterTypeID.RANDOM, false)!;
        var creature = (Monster)DrawnObject.LoadFromSave_Entity(record).Result!;
        // The last value is false because a called creature isn't saved among the things of the
        // level. Its entry keeps it, and a second record would bring it back twice.
        Assert.Equal(("Pip", 2, true, false), (creature.FirstName, creature.m_workCapacityLeft, creature.AwayFromHome, DrawnObject.GetSaveDataForAllDrawnObjects().Count > 0));

        var load = DrawnObject.Create("Dreamflower_1").Result!;
        load.Initialize();
        creature.CarryAndDrop(load);
        OwnedMonsterManager.UnSummon(creature).Wait();
        Assert.True(load.OnAnyCell);
        // Checked while the creature still exists: its entry must already be at home and without a
        // load.
        Assert.False(OwnedMonsterManager.GetSaveData().OwnedMonsters.Values.Single().m_monsterData is { IsAtHome: false } or { m_exists_carryObject: true });
        creature.DestroyDrawnObject(DeathReasonID.UnSummoned);
        // Being destroyed as UnSummoned takes away the creature on the board, not its entry.
        Assert.Equal(1, OwnedMonsterManager.GetOwnedMonstersCount());
    });

    [Fact]
    public void A_merged_portal_calls_one_from_the_camp() => Fresh.Start(static () =>
    {
        // Only a builder is at home, and the harvester portal takes it all the same.
        Begin((Builder, Consts.LEVEL_HOME, false));
        var portal = DrawnObject.Create("Dreamflower_1").Result!;
        portal.Initialize();
        CustomCalls.Created_DragonPortal_Harvester(portal);         // was there before
        Assert.Empty(Monster.Monsters);

        portal.CreatedByMatch = true;
        CustomCalls.Created_DragonPortal_Harvester(portal);
        CustomCalls.Created_DragonPortal_Harvester(portal);         // nobody is left
        Assert.Equal("Pip", Assert.Single(Monster.Monsters).FirstName);
        Assert.Equal((0, 1), (In(Consts.LEVEL_HOME), In(Elsewhere)));
    });
}
