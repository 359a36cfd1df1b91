/*
 * Saves a camp that holds withdrawn things in three places, runs the repair, and reads back what
 * each copied state of the store contains. Copying is switched on only after the test's own first
 * save, so the snapshots cover the repair and the saves that follow it. Each snapshot is boiled
 * down to one line of counts, and the distinct lines must match an expected sequence of states.
 */
using System.Text.RegularExpressions;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class RepairTests
{
    const string OldNest = "Elf_Midsummer_Robin_Nest", OtherOldNest = "Elf_Midsummer_Robin2_Nest", NewNest = "Elf_Midsummer_Robin_NewNest", Craftsman = "DI_Item_MagicCraftsman", Orb = "Loot_Orb_1_Root";

    /// <summary>Old nests and craftsmen lie on the board, in an orb and in a ship. Stopped anywhere, the camp has them all or what is given for them.</summary>
    [Fact]
    public void What_was_withdrawn_is_replaced_once() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        Directory.CreateDirectory(folder["platform"]);
        var store = new StoppableStore(folder.Path);
        App.Settings = store;
        MatchObjectDefinition.Load(DrawnSheet.Of($"""
            Prefab | W | H | Off-Grid | Saves | Categories
            {OldNest} | 1 | 1 | | x |
            {OtherOldNest} | 1 | 1 | | x |
            {NewNest} | 1 | 1 | | x |
            {Craftsman} | 1 | 1 | | x |
            {Orb} | 1 | 1 | x | x | LootOrbs
            """));
        var board = new PlayedBoard(". . . .");
        Camera.Main!.Node.Add<CameraManager>();
        new Node("Interface").Add<UIManager>();
        var place = Game.Instance.CurrentLevel!.Data!;
        (place.LevelID, place.IsAHomeArea, place.Saves, Game.HasResetMainPanel) = (Consts.LEVEL_HOME, true, true, true);
        int column = 0;
        // The two nests and the craftsman here, with the nest and craftsman in the orb, make the 3
        // nests and 2 craftsmen counted in the camp text; the ship below adds 1 and 2.
        foreach (string thing in (string[])[OldNest, OtherOldNest, Craftsman]) board.Place(thing, column++, 0);
        var loot = new LootBundle();
        foreach (string thing in (string[])[OldNest, Craftsman]) loot.AddLoot(thing);
        LootOrb.Create(loot).Result!.Initialize();
        GoodsShipManager.Instance.LetWait(RewardPlace.Home, RewardFromType.None, [new(Craftsman, "", true), new(Craftsman, "", false), new(OldNest, "", false)]);
        QmSaveLoad.SaveCamp(Game.Instance.CurrentLevel);

        store.IsCopying = true;
        RemoveErrorSystem.Check();
        board.Frames(120);
        // Were anything given twice, this second check and the saves after it would add a further
        // state to the list.
        RemoveErrorSystem.Check();
        QmSaveLoad.SaveCamp(Game.Instance.CurrentLevel);
        QmSaveLoad.SaveCamp(Game.Instance.CurrentLevel);

        var seen = new List<string>();
        foreach (string stop in Directory.GetDirectories(folder.Path, "stop *").Order())
        {
            var left = StoppableStore.Read(stop);
            string camp = left.GetText(QmSaveLoad.GetLevelFileName(Consts.LEVEL_HOME), ""), ships = left.GetText(QmSaveLoad.PLAYER, "");
            seen.Add($"{Count(camp, $"{OldNest}|{OtherOldNest}")}+{Count(ships, OldNest)} old nests, {Count(ships, NewNest + ",2,,3,n;2;")} pair; " +
                $"{Count(camp, Craftsman)}+{Count(ships, Craftsman)} craftsmen, {Count(ships, $"{Consts.LEVEL_ISLAND};n;1,{Craftsman},2,,3,n;4;")} four away");
        }
        // Distinct keeps the order of first appearance, so this fixes the sequence too: nests go
        // first, craftsmen after. The 1 craftsman in the last line is the name inside the entry
        // for four, not a leftover.
        Assert.Equal(
        [
            "3+1 old nests, 0 pair; 2+2 craftsmen, 0 four away",
            "0+0 old nests, 1 pair; 2+2 craftsmen, 0 four away",
            "0+0 old nests, 1 pair; 0+1 craftsmen, 1 four away",
        ], seen.Distinct());
        Assert.Empty(DrawnObject.GetDefObject(Orb) ?? []);

        static int Count(string text, string what) => Regex.Count(text, what);
    });
}
