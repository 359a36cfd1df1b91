namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string
        UIPanel_HalloweenActivity2024 = "Prefabs/Vexa/Activity/Halloween2024/UIPanel_HalloweenActivity2024",
        UIPanel_HalloweenGetHammer = "Prefabs/Vexa/Activity/Halloween2024/UIPanel_HalloweenGetHammer",
        UIPanel_HalloweenPack2024 = "Prefabs/Vexa/Activity/Halloween2024/UIPanel_HalloweenPack2024",
        UIPanel_HalloweenTask2024 = "Prefabs/Vexa/Activity/Halloween2024/UIPanel_HalloweenTask2024",
        UIPanel_ThanksgivingActivity2024 = "Prefabs/Vexa/Activity/Thanksgiving2024/UIPanel_ThanksgivingActivity2024",
        UIPanel_ThanksgivingGetHammer = "Prefabs/Vexa/Activity/Thanksgiving2024/UIPanel_ThanksgivingGetHammer",
        UIPanel_ThanksgivingPack2024 = "Prefabs/Vexa/Activity/Thanksgiving2024/UIPanel_ThanksgivingPack2024",
        UIPanel_ThanksgivingTask2024 = "Prefabs/Vexa/Activity/Thanksgiving2024/UIPanel_ThanksgivingTask2024";
}
