/*
 * Holds the resource paths of the packs' panels, icons and items; the pack managers hand the
 * UIPanel_ ones to UIManager.OpenUIPanel, so a prefab that is moved needs its path changed here,
 * too.
 */
namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string
        UIPanel_LimitCumulativePack = "Prefabs/Vexa/PackUI/UIPanel_LimitCumulativePack",
        UIPanel_ThreeChooseOnePack = "Prefabs/Vexa/PackUI/UIPanel_ThreeChooseOnePack",
        UIPanel_CumulativePayment = "Prefabs/Vexa/PackUI/CumulativePayment/UIPanel_CumulativePayment",
        UIPanel_GrowthFund = "Prefabs/Vexa/PackUI/GrowthFundPack/UIPanel_GrowthFund";

    public const string Icon_CumulativePayment = "Prefabs/Vexa/PackUI/CumulativePayment/Icon_CumulativePayment",
        UI_CumulativeItem = "Prefabs/Vexa/PackUI/CumulativePayment/UI_CumulativeItem", Icon_GrowthFund = "Prefabs/Vexa/PackUI/GrowthFundPack/Icon_GrowthFund";
}
