namespace Nimbrook;

// Addresses of its panels, and its keys of the store.
public static partial class Consts
{
    public const string
        ChangeClothesItem = "Prefabs/Vexa/BabyTask/ChangeClothesItem",
        UIPanel_BabyTask = "Prefabs/Vexa/BabyTask/UIPanel_BabyTask",
        UIPanel_BabyHome = "Prefabs/Vexa/BabyTask/UIPanel_BabyHome",
        UI_BabyTask_Chapter = "Prefabs/Vexa/BabyTask/UI_BabyTask_Chapter",
        UI_BabyTask_Task = "Prefabs/Vexa/BabyTask/UI_BabyTask_Task",
        UIPanel_ChangeClothes = "Prefabs/Vexa/GameUI/UIPanel_ChangeClothes",
        WorldUI_BabyTaskTouchPlay = "Prefabs/Vexa/InWorld/WorldUI_BabyTaskTouchPlay";

    public const string AD_BabyTask = "AD_BabyTask";
}
