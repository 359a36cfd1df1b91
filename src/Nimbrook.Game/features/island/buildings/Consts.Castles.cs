namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string
        UIPanel_Castle = "Prefabs/Vexa/DemonIslandUI/UIPanel_Castle",
        UIPanel_CastleNewLevel = "Prefabs/Vexa/DemonIslandUI/UIPanel_CastleNewLevel",
        UIPanel_CastleUpgrade = "Prefabs/Vexa/DemonIslandUI/UIPanel_CastleUpgrade",
        UIPanel_Rules_CreatCastle = "Prefabs/Vexa/DemonIslandUI/UIPanel_Rules_CreatCastle",
        UIPanel_Rules_UpgradeCastle = "Prefabs/Vexa/DemonIslandUI/UIPanel_Rules_UpgradeCastle",
        UIPanel_Tip_CastleReward = "Prefabs/Vexa/DemonIslandUI/UIPanel_Tip_CastleReward";
}
