namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string
        UIPanel_DemonShip = "Prefabs/Vexa/DemonIslandUI/UIPanel_DemonShip",
        UIPanel_DemonShip_GemComplete = "Prefabs/Vexa/DemonIslandUI/UIPanel_DemonShip_GemComplete",
        UIPanel_DemonShip_ReceiveReward = "Prefabs/Vexa/DemonIslandUI/UIPanel_DemonShip_ReceiveReward";
}
