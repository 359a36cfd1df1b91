namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string
        UIPanel_Forest_50Reward = "Prefabs/Vexa/Forest/UIPanel_Forest_50Reward",
        UIPanel_Forest_Activity = "Prefabs/Vexa/Forest/UIPanel_Forest_Activity",
        UIPanel_Forest_ChestRule = "Prefabs/Vexa/Forest/UIPanel_Forest_ChestRule",
        UIPanel_Forest_Enter = "Prefabs/Vexa/Forest/UIPanel_Forest_Enter",
        UIPanel_Forest_FinishReward = "Prefabs/Vexa/Forest/UIPanel_Forest_FinishReward",
        UIPanel_Forest_GemConfirm = "Prefabs/Vexa/Forest/UIPanel_Forest_GemConfirm",
        UIPanel_Forest_Rule = "Prefabs/Vexa/Forest/UIPanel_Forest_Rule",
        UIPanel_Forest_SecondConfirm = "Prefabs/Vexa/Forest/UIPanel_Forest_SecondConfirm";
}
