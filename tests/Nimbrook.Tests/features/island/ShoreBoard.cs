using Nimbrook.Engine;

namespace Nimbrook.Tests;

/// <summary>A piece of the Far Shore with two craftsmen, a hundred vigour and tables of its own.</summary>
static class ShoreBoard
{
    public const string Rock = "DI_A_Pile_2_Obstacle", Stack = "DI_A_Rock_1_Obstacle", Mine = "DI_A_Mine_1", NextMine = "DI_A_Mine_2", Plank = "DI_A_StormPort_1", House = "DI_A_StormPort_7",
        Chest = "DI_A_Chest_1", Helper = "DI_Item_MagicCraftsman", Egg = "DI_A_StormPort_2";

    public static PlayedBoard Of(string picture)
    {
        MatchObjectDefinition.Load(DrawnSheet.Of("""
            Prefab | iLvl | W | H | Saves | Can Drag | Can Select | Categories | Template | Delay | Delay_FinishTo | Off-Grid
            DI_A_Pile_2_Obstacle | 3 | 1 | 1 | x | x | x | DemonIsland,obstacle,StormPort | OB_T | | |
            DI_A_Rock_1_Obstacle | 1 | 1 | 1 | x | | x | DemonIsland,obstacle,StormPort | OB_S | | |
            DI_A_Mine_1 | 1 | 2 | 2 | x | x | x | DemonIsland,mine,StormPort | MN_T | 400 | DI_A_Mine_2 |
            DI_A_Mine_2 | 2 | 2 | 2 | x | x | x | DemonIsland,mine,StormPort | MN_T | 400 | |
            DI_A_StormPort_1 | 1 | 1 | 1 | x | x | x | DemonIsland,building,StormPort | | | |
            DI_A_StormPort_2 | 2 | 1 | 1 | x | x | x | Eggs,StormPort | | | |
            DI_A_StormPort_7 | 7 | 2 | 2 | x | x | x | DemonIsland,building,StormPort | | | |
            DI_A_Chest_1 | 1 | 1 | 1 | x | x | x | DemonIsland,chest,StormPort | | | |
            DI_Item_MagicCraftsman | 4 | 1 | 1 | x | x | x | DemonIsland,booster | | 600 | DI_A_StormPort_1 |
            Loot_Orb_1_Root | 1 | 1 | 1 | x | x | x | | | | | x
            """));
        ObstacleDefinition.Load(DrawnSheet.Of("""
            Uid | Index | Price | HoldersAmount | Delay | ChestId | PieceAmount | Piece1
            OB_T | 1 | IslandEnergy,5 | 0 | 3 | | 2 | DI_A_StormPort_1,1
            OB_T | 2 | IslandEnergy,5 | 0 | 3 | | 3 | DI_A_StormPort_1,1
            OB_T | 3 | IslandEnergy,8 | 0 | 120 | DI_A_Chest_1 | 0 |
            OB_S | 1 | IslandEnergy,4 | 0 | 3 | | 0 |
            """));
        PiecesMineDefinition.Load(DrawnSheet.Of("""
            Uid | Index | Delay | Loop | Size | Price | StepPiecesRange | StepPiecesRewards1
            MN_T | 1 | 600 | 2 | 2 | IslandEnergy,8 | 2 | DI_A_StormPort_1,1
            MN_T | 2 | 900 | 0 | 3 | IslandEnergy,9 | 3 | DI_A_StormPort_1,1
            """));
        var board = new PlayedBoard(picture);
        DrawnObject.CurrentLevel!.Data!.EventType = EventTypeID.DemonIsland;
        new Node("Globals").Add<Globals>();
        Currencies.CurrencyAmounts[CurrencyID.IslandEnergy] = 100;
        Worker.InitWorkers();
        for (int i = 0; i < 2; i++) Worker.AddWorkers(new DrawnObject());
        return board;
    }

    public static int Count(string kind) => DrawnObject.GetDefObject(kind)?.Count ?? 0;
    public static int Vigour => Currencies.IslandEnergy;
    public static int Free => Worker.Workers.Count(static one => one.IsIdle);
}
