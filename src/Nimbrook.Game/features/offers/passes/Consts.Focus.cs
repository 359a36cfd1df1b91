namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string
        UIPanel_ConfirmSubscribe = "Prefabs/Vexa/GameUI/UIPanel_ConfirmSubscribe",
        UIPanel_MonthlyCard = "Prefabs/Vexa/GameUI/UIPanel_MonthlyCard",
        UIPanel_MonthlyCollect = "Prefabs/Vexa/GameUI/UIPanel_MonthlyCollect",
        UIPanel_PayRecharge = "Prefabs/Vexa/PackUI/PayRecharge/UIPanel_PayRecharge";
}
