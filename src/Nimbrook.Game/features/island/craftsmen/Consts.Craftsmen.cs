namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string
        UIPanel_JumpTimePopup = "Prefabs/Vexa/DemonIslandUI/UIPanel_JumpTimePopup",
        WorldUI_ClockTimer = "Prefabs/Vexa/DemonIslandUI/WorldUI_ClockTimer",
        WorldUI_RedProgress = "Prefabs/Vexa/DemonIslandUI/WorldUI_RedProgress",
        WorldUI_RedProgressWork = "Prefabs/Vexa/DemonIslandUI/WorldUI_RedProgressWork";

    public const string DrawnObject_Build_Delay_Icon = "BuildDelayIcon";
}
