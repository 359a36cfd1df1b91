namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string
        MapleLeaf_ActivityBuild_Popup = "Prefabs/Vexa/MapleLeaf/MapleLeaf_ActivityBuild_Popup",
        MapleLeaf_ActivitySell_Popup = "Prefabs/Vexa/MapleLeaf/MapleLeaf_ActivitySell_Popup",
        MapleLeaf_ActivitySwitch_Popup = "Prefabs/Vexa/MapleLeaf/MapleLeaf_ActivitySwitch_Popup",
        UIPanel_MapleLeaf_BuildTips = "Prefabs/Vexa/MapleLeaf/UIPanel_MapleLeaf_BuildTips",
        UIPanel_MapleLeaf_EventInfo = "Prefabs/Vexa/MapleLeaf/UIPanel_MapleLeaf_EventInfo",
        UIPanel_MapleLeaf_EventRules = "Prefabs/Vexa/MapleLeaf/UIPanel_MapleLeaf_EventRules",
        UIPanel_MapleLeaf_LandInfo = "Prefabs/Vexa/MapleLeaf/UIPanel_MapleLeaf_LandInfo",
        UIPanel_MapleLeaf_LandRules = "Prefabs/Vexa/MapleLeaf/UIPanel_MapleLeaf_LandRules";
}
