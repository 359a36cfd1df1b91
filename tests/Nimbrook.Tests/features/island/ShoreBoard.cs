/*
 * Builds a small island board for tests from a picture, with its own definitions for obstacles,
 * mines, castle steps and rewards. Of loads the tables, creates the board, marks the level as the
 * island event and then sets currencies and workers. All of this goes into static game state,
 * which Count, Vigour and Free read back, so they are of use only after Of has run.
 */
using Nimbrook.Engine;

namespace Nimbrook.Tests;

/// <summary>A piece of the Far Shore with two craftsmen, a hundred vigour and tables of its own.</summary>
static class ShoreBoard
{
    /// <summary>
    /// Each value must equal a Prefab cell in the first table of Of; a name changed in one place
    /// only would no longer find its row.
    /// </summary>
    public const string Rock = "DI_A_Pile_2_Obstacle", Stack = "DI_A_Rock_1_Obstacle", Mine = "DI_A_Mine_1", NextMine = "DI_A_Mine_2", Plank = "DI_A_StormPort_1", House = "DI_A_StormPort_7",
        Chest = "DI_A_Chest_1", Helper = "DI_Item_MagicCraftsman", Egg = "DI_A_StormPort_2",
        Piece = "DI_B_AlchemyGuild_8",
        SmallPiece = "DI_B_AlchemyGuild_7",
        Site = "DI_B_AlchemyGuild_8_Build",
        WrongSite = "DI_B_AlchemyGuild_7_Build",
        CastleSite = "DI_B_AlchemyGuild_Max_Build",
        Castle = "DI_B_AlchemyGuild_Max";

    public static PlayedBoard Of(string picture)
    {
        // Template points to a Uid in one of the later tables, and Delay_FinishTo names what a
        // thing becomes when its time is over. DI_B_AlchemyGuild_7_Build ends as DI_A_StormPort_7,
        // not as DI_B_AlchemyGuild_7.
        MatchObjectDefinition.Load(DrawnSheet.Of("""
            Prefab | iLvl | W | H | Saves | Can Drag | Can Select | Categories | Template | Delay | Delay_FinishTo | Off-Grid | Key - Chain | Chain Order | MK_A_EXP | On Tap: Num Taps | On Tap: Custom Script
            DI_A_Pile_2_Obstacle | 3 | 1 | 1 | x | x | x | DemonIsland,obstacle,StormPort | OB_T | | | | | | | |
            DI_A_Rock_1_Obstacle | 1 | 1 | 1 | x | | x | DemonIsland,obstacle,StormPort | OB_S | | | | | | | |
            DI_A_Mine_1 | 1 | 2 | 2 | x | x | x | DemonIsland,mine,StormPort | MN_T | 400 | DI_A_Mine_2 | | | | | |
            DI_A_Mine_2 | 2 | 2 | 2 | x | x | x | DemonIsland,mine,StormPort | MN_T | 400 | | | | | | |
            DI_A_StormPort_1 | 1 | 1 | 1 | x | x | x | DemonIsland,building,StormPort | | | | | | | | |
            DI_A_StormPort_2 | 2 | 1 | 1 | x | x | x | Eggs,DIEgg1,AlchemyGuild,StormPort | | | | | | | | |
            DI_A_StormPort_7 | 7 | 2 | 2 | x | x | x | DemonIsland,building,StormPort | | | | | | | | |
            DI_A_Chest_1 | 1 | 1 | 1 | x | x | x | DemonIsland,chest,StormPort | | | | | | | | |
            DI_Item_MagicCraftsman | 4 | 1 | 1 | x | x | x | DemonIsland,booster | | 600 | DI_A_StormPort_1 | | | | | |
            DI_B_AlchemyGuild_7 | 1 | 1 | 1 | x | x | x | DemonIsland,building,AlchemyGuild | | | | | Glow | 1 | 4 | |
            DI_B_AlchemyGuild_8 | 2 | 1 | 1 | x | x | x | DemonIsland,building,AlchemyGuild | | | | | Glow | 2 | 10 | 1 | CustomCall_CastleFakeCollect
            DI_B_AlchemyGuild_Max | 3 | 2 | 2 | x | x | x | DemonIsland,castle,AlchemyGuild | MK_A | | | | Glow | 3 | | |
            DI_B_AlchemyGuild_8_Build | 2 | 1 | 1 | x | x | x | DemonIsland,building,AlchemyGuild | | 600 | DI_B_AlchemyGuild_8 | | | | | |
            DI_B_AlchemyGuild_7_Build | 2 | 1 | 1 | x | x | x | DemonIsland,building,AlchemyGuild | | 600 | DI_A_StormPort_7 | | | | | |
            DI_B_AlchemyGuild_Max_Build | 3 | 2 | 2 | x | x | x | DemonIsland,building,AlchemyGuild | | 900 | DI_B_AlchemyGuild_Max | | | | | |
            Loot_Orb_1_Root | 1 | 1 | 1 | x | x | x | | | | | x | | | | |
            """));
        // Clearing OB_T costs 5 + 5 + 8 = 18 vigour. Its first two steps give 2 and 3 pieces, the
        // last gives none but names a chest. Tests elsewhere count on these prices.
        ObstacleDefinition.Load(DrawnSheet.Of("""
            Uid | Index | Price | HoldersAmount | Delay | ChestId | PieceAmount | Piece1
            OB_T | 1 | IslandEnergy,5 | 0 | 3 | | 2 | DI_A_StormPort_1,1
            OB_T | 2 | IslandEnergy,5 | 0 | 3 | | 3 | DI_A_StormPort_1,1
            OB_T | 3 | IslandEnergy,8 | 0 | 120 | DI_A_Chest_1 | 0 |
            OB_S | 1 | IslandEnergy,4 | 0 | 3 | | 0 |
            """));
        // The first mine costs 8 a time, from which the pass test expects 16 points.
        PiecesMineDefinition.Load(DrawnSheet.Of("""
            Uid | Index | Delay | Loop | Size | Price | StepPiecesRange | StepPiecesRewards1
            MN_T | 1 | 600 | 2 | 2 | IslandEnergy,8 | 2 | DI_A_StormPort_1,1
            MN_T | 2 | 900 | 0 | 3 | IslandEnergy,9 | 3 | DI_A_StormPort_1,1
            """));
        // Both castle steps together cost 10 + 15 = 25 vigour, well within the hundred given
        // below. DIEgg1 is a category, carried here by DI_A_StormPort_2.
        PiecesMakingDefinition.Load(DrawnSheet.Of("""
            Uid | Index | Delay | Price | PieceAmount | Eggs1Amount | EggsPiece1 | Piece1
            MK_A | 1 | 3600 | IslandEnergy,10 | 3 | 1 | DIEgg1 | DI_A_StormPort_1,1
            MK_A | 2 | 3600 | IslandEnergy,15 | 4 | 1 | DIEgg1 | DI_A_StormPort_1,1
            """));
        // A semicolon parts the rewards, a comma parts name and amount.
        DemonIslandCastleDefinition.Load(DrawnSheet.Of("""
            Castle Name | Reward
            DI_B_AlchemyGuild_Max | gems,30;Emblems,300
            """));
        var board = new PlayedBoard(picture);
        board.LetSave();
        // CurrentLevel and its data are used without a null check, so a level must exist by now.
        DrawnObject.CurrentLevel!.Data!.EventType = EventTypeID.DemonIsland;
        new Node("Globals").Add<Globals>();
        // Both rewards of the castle start from zero, so a test can compare the balance with the
        // reward itself.
        foreach (var currency in new[] { CurrencyID.Emblems, CurrencyID.Premium }) Currencies.CurrencyAmounts[currency] = 0;
        Currencies.CurrencyAmounts[CurrencyID.IslandEnergy] = 100;
        Worker.InitWorkers();
        // The workers are added after InitWorkers, each with a bare object of its own.
        for (int i = 0; i < 2; i++) Worker.AddWorkers(new DrawnObject());
        return board;
    }

    /// <summary>
    /// A kind without a list counts as zero. The list is counted as it stands, without leaving out
    /// dead or dying things.
    /// </summary>
    public static int Count(string kind) => DrawnObject.GetDefObject(kind)?.Count ?? 0;
    public static int Vigour => Currencies.IslandEnergy;
    public static int Free => Worker.Workers.Count(static one => one.IsIdle);
}
