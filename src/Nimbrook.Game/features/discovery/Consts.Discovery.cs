namespace Nimbrook;

// Addresses of its panels, and its keys of the store.
public static partial class Consts
{
    public const string
        UIPanel_Discovery = "Prefabs/Vexa/GameUI/UIPanel_Discovery",
        UIPanel_Discovery_Event_new = "Prefabs/Vexa/GameUI/UIPanel_Discovery_Event_new",
        UIPanel_Discovery_new = "Prefabs/Vexa/GameUI/UIPanel_Discovery_new",
        UIPanel_MiracleItem = "Prefabs/Vexa/GameUI/UIPanel_MiracleItem",
        UI_DiscoveryBook_Item = "Prefabs/Vexa/GameUI/UI_DiscoveryBook_Item";

    public const string E_NewDiscovery = "E_NewDis", E_Discovery = "E_Dis", F_NewDiscovery = "F_NewDis", F_Discovery = "F_Dis";
}
