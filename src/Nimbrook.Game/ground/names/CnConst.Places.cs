namespace Nimbrook;

public static partial class CnConst
{
    public static class DemonIsland
    {
        public static string SeeYou => Text("DemonIsland/SeeYou");
        public static string Worker_Tip4 => Text("DemonIsland/Worker_Tip4");
    }

    public static class ItemBag
    {
        public static string CellFull => Text("ItemBag/CellFull");
        public static string SceneLootBallFull => Text("ItemBag/SceneLootBallFull");
        public static string ItemBagTitle => Text("ItemBag/ItemBagTitle");
        public static string ItemBagDesc => Text("ItemBag/ItemBagDesc");
        public static string ItemBagDetailTitle => Text("ItemBag/ItemBagDetailTitle");
        public static string ItemBagDetailDesc => Text("ItemBag/ItemBagDetailDesc");
        public static string ClickToReceiveItem => Text("ItemBag/ClickToReceiveItem");
        public static string ItemBagHelpDesc => Text("ItemBag/ItemBagHelpDesc");
    }

    public static class GameClub
    {
        public static string GameClubText => Text("GameClub/GameClubText");
    }
}
