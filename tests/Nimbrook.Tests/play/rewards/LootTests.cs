/*
 * Checks how a loot name is turned into a prefab name, and how a LootBundle holds, drops and saves
 * what is put into it. The table tests load a small drawn sheet, ask Globals.TryGetLoot for a name
 * and compare what DropPrefab answers. The answer also depends on the level being played, so some
 * tests set up a board or a played game before they ask again.
 */
using Xunit;

namespace Nimbrook.Tests;

public class LootTests
{
    [Fact]
    public void Each_entry_is_tried_by_its_own_chance_before_the_default() => Fresh.Start(static () =>
    {
        LootTable.Load(DrawnSheet.Of("""
            Loot Table Name | Default Item | Item 1 | Chance 1 | Item 2 | Chance 2 | Item 3 | Chance 3
            half            | stone        | gem    | 0.5      | coin   | 0.5      |        | 1
            always          | stone        | gem    | 1        | coin   | 1        |        |
            outer           | inner        |        |          | coin   | 1        |        |
            inner           | gem          |        |          |        |          |        |
            """));
        // Of 4000 rolls gem takes half, about 2000. Coin gets its 0.5 only from the rolls that gem
        // left, so about 1000 and not 2000. The bounds lie far enough from these means that chance
        // alone will hardly ever break them.
        string[] rolled = [.. Enumerable.Range(0, 4000).Select(static _ => Globals.TryGetLoot("half")!.DropPrefab()!)];
        Assert.InRange(rolled.Count(static name => name == "gem"), 1800, 2200);
        Assert.InRange(rolled.Count(static name => name == "coin"), 850, 1150);
        Assert.Equal("gem", Globals.TryGetLoot("always")!.DropPrefab());
        // Coin has chance 1 here but stands behind a blank first item, and it is not reached. The
        // default "inner" is itself a table, so the answer is that table's own default, gem.
        Assert.Equal("gem", Globals.TryGetLoot("outer")!.DropPrefab());
        // A name without a row still gives an object, which drops the name itself. Only the empty
        // name gives null.
        Assert.Equal("no table", Globals.TryGetLoot("no table")!.DropPrefab());
        Assert.Null(Globals.TryGetLoot(""));
    });

    /// <summary>The same bush bears something else on another land.</summary>
    [Fact]
    public void A_table_may_have_another_row_for_one_level() => Fresh.Start(static () =>
    {
        // The names after the @, parted by commas, are the levels where that row replaces the
        // plain one. Cave has no plain row.
        LootTable.Load(DrawnSheet.Of("""
            Loot Table Name             | Default Item
            bush                        | berry
            bush@Level_Test,Level_Twin  | glint
            cave@Level_Test             | bat
            """));
        Assert.Equal("berry", Globals.TryGetLoot("bush")!.DropPrefab());

        // The board has to come first, because the next line writes into the current level.
        _ = new PlayedBoard(".");
        Game.Instance.CurrentLevel!.ID = "Level_Test";
        Assert.Equal(["glint", "bat"], from name in new[] { "bush", "cave" } select Globals.TryGetLoot(name)!.DropPrefab());

        Game.Instance.CurrentLevel!.ID = "Level_Twin";
        Assert.Equal("glint", Globals.TryGetLoot("bush")!.DropPrefab());
        // A level that no row names falls back to the plain row, even after another level's row
        // was used.
        Game.Instance.CurrentLevel!.ID = "Level_Other";
        Assert.Equal("berry", Globals.TryGetLoot("bush")!.DropPrefab());
    });

    [Fact]
    public void What_is_an_egg_on_an_islet_is_a_chest_at_home()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.EnterIslet(folder, "Level_1_3");
            Assert.Equal("Dragon_Crimson_0", Globals.TryGetLoot(Globals.k_LEVEL_EGG)!.DropPrefab());

            Game.Instance.LoadLevel(Consts.LEVEL_HOME);
            Assert.True(game.Until(PlayedStart.IsHome, atMostSeconds: 30));
            // The draw at home varies, so a hundred rolls are taken: the chest must turn up among
            // them, and no name may end in _0 as the islet's dragon does.
            string[] rolled = [.. Enumerable.Range(0, 100).Select(static _ => Globals.TryGetLoot(Globals.k_LEVEL_EGG)!.DropPrefab()!)];
            Assert.Contains("Home_Chest_1", rolled);
            Assert.DoesNotContain(rolled, static name => name.EndsWith("_0"));
        });
    }

    [Fact]
    public void A_table_that_leads_back_to_itself_gives_nothing() => Fresh.Start(static () =>
    {
        LootTable.Load(DrawnSheet.Of("""
            Loot Table Name | Default Item
            hen             | egg
            egg             | hen
            """));
        // Hen leads to egg and egg back to hen. The walk has to end with null instead of going
        // round for ever.
        Assert.Null(Globals.TryGetLoot("hen")!.DropPrefab());
    });

    /// <summary>It waits for a version of the game that knows it again.</summary>
    [Fact]
    public void What_is_not_known_keeps_nothing_else_inside() => Fresh.Start(static () =>
    {
        const string flower = "Dreamflower_1";
        MatchObjectDefinition.Definitions[flower] = new() { PrefabName = flower };
        _ = new PlayedBoard(". .");
        var bundle = new LootBundle();
        // The unknown name goes in first, so the drop must step over it to reach the flower. The
        // second drop finds only the unknown name, gives null and leaves it in the bundle.
        bundle.AddLoot("from tomorrow");
        bundle.AddLoot(flower);
        Assert.Equal(flower, bundle.TryDrop_CheckFreeCells(default).Result!.GetPrefabName);
        Assert.Null(bundle.TryDrop_CheckFreeCells(default).Result);
        Assert.Equal(["from tomorrow"], bundle.GetAllListPrefabNames());
    });

    [Fact]
    public void A_bundle_comes_back_from_a_save_as_it_was()
    {
        var bundle = new LootBundle();
        bundle.AddPrefabLoot("gem");
        bundle.AddPrefabLoot("coin");
        Assert.True(bundle.Ready);
        bundle.AddLoot(new SaveData_DrawnObject { m_prefabName = "egg", m_guid = 7 });

        var record = bundle.GetSaveDataObject();
        // The record was taken before gem is removed, and the bundle built from it must still list
        // gem: later changes must not reach into a record.
        Assert.True(bundle.RemoveLoot("gem", out int removed) && removed == 1);
        var again = new LootBundle(record);
        Assert.Equal(["gem", "coin", "egg"], again.GetAllListPrefabNames());
        // The saved egg object keeps the bundle from being ready, while plain prefab names do not.
        // Once the egg is out, Ready turns true again.
        Assert.False(again.Ready);
        Assert.True(again.RemoveLootOnce("egg"));
        Assert.True(again.Ready);
    }
}
