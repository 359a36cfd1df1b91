namespace Nimbrook;

/// <summary>In the second half of December the camp lies in snow, and small lights hang on its plants. Land looks at the day when it is made.</summary>
static class CampWinter
{
    public const string Sky = "Sky/Level_Home_Winter", Lights = "Land/WinterLights";

    const int FirstDay = 16;

    public static readonly Material Snow = new(HSV.HSV_Material) { Hue = 12, Saturation = 0.68f, Brightness = 1.14f };      // frost: what lives stays green

    public static bool IsNow => TimeC.Cn.Now is { Month: 12, Day: >= FirstDay };
    public static bool IsIn(LevelData? place) => place is { LevelID: Consts.LEVEL_HOME } && IsNow;
}
