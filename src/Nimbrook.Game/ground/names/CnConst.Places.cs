namespace Nimbrook;

public static partial class CnConst
{
    public static partial class DemonIsland
    {
    }

    public static partial class ItemBag
    {
        public static string SceneLootBallFull => Text("ItemBag/SceneLootBallFull");
        public static string ItemBagTitle => Text("ItemBag/ItemBagTitle");
        public static string ClickToReceiveItem => Text("ItemBag/ClickToReceiveItem");
        public static string ItemBagHelpDesc => Text("ItemBag/ItemBagHelpDesc");
    }
}
