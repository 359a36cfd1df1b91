namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string
        UIPanel_Discovery = "Prefabs/Vexa/GameUI/UIPanel_Discovery",
        UIPanel_Discovery_Event_new = "Prefabs/Vexa/GameUI/UIPanel_Discovery_Event_new",
        UIPanel_Discovery_new = "Prefabs/Vexa/GameUI/UIPanel_Discovery_new",
        UIPanel_MiracleItem = "Prefabs/Vexa/GameUI/UIPanel_MiracleItem",
        UI_DiscoveryBook_Item = "Prefabs/Vexa/GameUI/UI_DiscoveryBook_Item";
}
