namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string
        UIPanel_EventEntry = "Prefabs/Vexa/LiveEvent/UIPanel_EventEntry",
        UIPanel_LiveEvent = "Prefabs/Vexa/LiveEvent/UIPanel_LiveEvent",
        UIPanel_LiveEvent_DoubleItems = "Prefabs/Vexa/LiveEvent/UIPanel_LiveEvent_DoubleItems",
        UIPanel_LiveEvent_Upsell = "Prefabs/Vexa/LiveEvent/UIPanel_LiveEvent_Upsell";
}
