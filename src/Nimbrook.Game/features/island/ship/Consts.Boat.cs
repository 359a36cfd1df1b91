namespace Nimbrook;

// Addresses of its panels, and its keys of the store.
public static partial class Consts
{
    public const string
        UIPanel_DemonShip = "Prefabs/Vexa/DemonIslandUI/UIPanel_DemonShip",
        UIPanel_DemonShip_GemComplete = "Prefabs/Vexa/DemonIslandUI/UIPanel_DemonShip_GemComplete",
        UIPanel_DemonShip_ReceiveReward = "Prefabs/Vexa/DemonIslandUI/UIPanel_DemonShip_ReceiveReward";

    public const string HomeShip = "DemonShip/HomeShip", BrokenShip = "DemonShip/BrokenShip";

    public const string IDS_BuyCapTimes = "IDS_BCT", IDS_LastSendShipTime = "IDS_LSST", IDS_ToHomeShipList = "IDS_THSL", IDS_ToIslandShipList = "IDS_TISL",
        IDS_DemonShipType = "IDS_DST", IDS_ReceivedOnce = "IDS_RO";
}
