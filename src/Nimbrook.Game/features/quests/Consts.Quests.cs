/*
 * Gives the prefab paths of two quest panels and of the balloon that hints at a gift.
 */
namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string
        UIPanel_BuyDailyQuestBP_Tips = "Prefabs/Vexa/GameUI/UIPanel_BuyDailyQuestBP_Tips",
        UIPanel_Reissue = "Prefabs/Vexa/GameUI/UIPanel_Reissue",
        UI_GiftHint_Balloon = "Prefabs/Vexa/HintUI/UI_GiftHint_Balloon";
}
