/*
 * Gives the texts for the island, the item bag and the game club, each read passing a key of class
 * and property name to Text.
 */
namespace Nimbrook;

public static partial class CnConst
{
    public static partial class DemonIsland
    {
        public static string SeeYou => Text("DemonIsland/SeeYou");
        public static string Worker_Tip4 => Text("DemonIsland/Worker_Tip4");
    }

    public static partial class ItemBag
    {
        public static string CellFull => Text("ItemBag/CellFull");
        public static string ItemBagDesc => Text("ItemBag/ItemBagDesc");
        public static string ItemBagDetailTitle => Text("ItemBag/ItemBagDetailTitle");
        public static string ItemBagDetailDesc => Text("ItemBag/ItemBagDetailDesc");
    }

    /// <summary>
    /// Not partial, so its entries must stand together in this one declaration.
    /// </summary>
    public static class GameClub
    {
        public static string GameClubText => Text("GameClub/GameClubText");
    }
}
