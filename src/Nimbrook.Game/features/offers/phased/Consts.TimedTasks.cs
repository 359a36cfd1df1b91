namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string
        UIPanel_AngelBenediction = "Prefabs/Vexa/AngelBenediction/UIPanel_AngelBenediction",
        UIPanel_LandBaron = "Prefabs/Vexa/LandBaron/UIPanel_LandBaron",
        UIPanel_CumulativeByDay = "Prefabs/Vexa/PackUI/CumulativeByDay/UIPanel_CumulativeByDay";

    public const string Icon_AngelBenediction = "Prefabs/Vexa/AngelBenediction/Icon_AngelBenediction", Icon_LandBaron = "Prefabs/Vexa/LandBaron/Icon_LandBaron",
        Icon_CumulativeByDay = "Prefabs/Vexa/PackUI/CumulativeByDay/Icon_CumulativeByDay";
}
