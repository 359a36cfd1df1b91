namespace Nimbrook;

// Addresses of its panels, and its keys of the store.
public static partial class Consts
{
    public const string UIPanel_EndlessTreasure = "Prefabs/Vexa/GameUI/UIPanel_EndlessTreasure";

    public const string ET_ItemBuyIndex = "ET_Index", ET_DayTime = "ET_Time";
}
