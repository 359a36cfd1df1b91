namespace Nimbrook;

/// <summary>One depth of dead land: a row of the tiles' sheet.</summary>
public sealed partial record DeadLevel(int Level, int HP, float DeadSaturation, float DeadBrightness, int RevivalScore)
{
    /// <summary>Cannot be healed by light.</summary>
    public const int Immune = 10;

    /// <summary>The Far Shore's own: only craftsmen free it, from the rock beside it. It is dry sand, and what lies there keeps some of its colour.</summary>
    public const int Barren = 20;

    const float BrightnessOfSand = 1.32f, SaturationOfSnow = 0.5f, BrightnessInShadow = 0.84f;

    static readonly Color sand = new(1, 0.82f, 0.61f);
    static readonly Color spell = new(0.88f, 0.8f, 1);     // the Hush's own lilac: what loses its colour takes on this one

    /// <summary>How things look through a bank of mist.</summary>
    internal static readonly DeadLevel InMist = new(0, 0, 0.6f, 1.35f, 0);

    public static int s_MaxDeadLevel => Component_FilledWithDeath.LowToHighDeadLevels.Max(static level => level.Level);

    readonly Dictionary<Material, Material> hushed = [], dry = [];

    /// <summary>How something with this material looks here. All that look so share it.</summary>
    public Material Hush(Material living)
    {
        if (living == NightLight.Shine) return NightLight.Out;
        if (hushed.TryGetValue(living, out var material)) return material;

        return hushed[living] = new(living)
        {
            Saturation = living.Saturation * DeadSaturation,
            Brightness = living.Brightness * DeadBrightness,
            Color = Level == Barren ? living.Color : Color.Lerp(living.Color, spell with { A = living.Color.A }, 1 - DeadSaturation),
        };
    }

    /// <summary>How land with this material looks here. Snow has hardly a colour to lose: there the Hush lies like a shadow.</summary>
    public Material HushLand(Material living)
    {
        bool isSnow = living.Saturation < SaturationOfSnow;
        if (Level != Barren && !isSnow) return Hush(living);
        if (dry.TryGetValue(living, out var material)) return material;

        return dry[living] = isSnow ? new(Hush(living)) { Brightness = living.Brightness * BrightnessInShadow } : new(living) { Saturation = 0, Brightness = BrightnessOfSand, Color = sand };
    }
}
