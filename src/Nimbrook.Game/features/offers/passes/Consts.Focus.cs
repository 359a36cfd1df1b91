namespace Nimbrook;

// Addresses of its panels, and its keys of the store.
public static partial class Consts
{
    public const string
        UIPanel_ConfirmSubscribe = "Prefabs/Vexa/GameUI/UIPanel_ConfirmSubscribe",
        UIPanel_MonthlyCard = "Prefabs/Vexa/GameUI/UIPanel_MonthlyCard",
        UIPanel_MonthlyCollect = "Prefabs/Vexa/GameUI/UIPanel_MonthlyCollect",
        UIPanel_PayRecharge = "Prefabs/Vexa/PackUI/PayRecharge/UIPanel_PayRecharge";

    public const string CKey_ConcentrateWork_LastBuy = "CK_3010", CKey_ConcentrateWork_LastReceive = "CK_3011";
}
