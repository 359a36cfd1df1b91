namespace Nimbrook.Engine;

/// <summary>How a change runs through its time. The numbers are used by data and code.</summary>
public enum Ease
{
    InQuad, OutQuad, InOutQuad, InCubic, OutCubic, InOutCubic, InQuart, OutQuart, InOutQuart, InQuint, OutQuint, InOutQuint,
    InSine, OutSine, InOutSine, InExpo, OutExpo, InOutExpo, InCirc, OutCirc, InOutCirc, Linear, Spring,
    InBounce, OutBounce, InOutBounce, InBack, OutBack, InOutBack, InElastic, OutElastic, InOutElastic, Punch,
}

static class Easing
{
    const float overshoot = 1.70158f, elasticPeriod = 0.3f;

    /// <summary>The share of the way at a share of the time. All but Punch end at 1, some go beyond it before; Punch swings around 0.</summary>
    public static float At(this Ease ease, float t) => ease switch
    {
        Ease.Linear => t,
        Ease.Spring => Spring(t),
        Ease.Punch => Punch(t),
        < Ease.Linear => Part((int)ease / 3, (int)ease % 3, t),
        _ => Part(((int)ease - (int)Ease.InBounce) / 3 + 7, ((int)ease - (int)Ease.InBounce) % 3, t),
    };

    /// <summary>Families in the order of the numbers; each begins slowly, ends slowly, or both.</summary>
    static float Part(int family, int end, float t) => end switch
    {
        0 => Begin(family, t),
        1 => 1 - Begin(family, 1 - t),
        _ => t < 0.5f ? Begin(family, t * 2) / 2 : 1 - Begin(family, 2 - t * 2) / 2,
    };

    static float Begin(int family, float t) => family switch
    {
        <= 3 => MathF.Pow(t, family + 2),
        4 => 1 - MathF.Cos(t * MathF.PI / 2),
        5 => t <= 0 ? 0 : MathF.Pow(2, 10 * (t - 1)),
        6 => 1 - MathF.Sqrt(MathF.Max(0, 1 - t * t)),
        7 => 1 - Bounce(1 - t),
        8 => t * t * ((overshoot + 1) * t - overshoot),
        _ => t is <= 0 or >= 1 ? t : -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1 - elasticPeriod / 4) * MathF.Tau / elasticPeriod),
    };

    static float Bounce(float t)
    {
        const float strength = 7.5625f, length = 2.75f;
        return t switch
        {
            < 1 / length => strength * t * t,
            < 2 / length => strength * (t -= 1.5f / length) * t + 0.75f,
            < 2.5f / length => strength * (t -= 2.25f / length) * t + 0.9375f,
            _ => strength * (t -= 2.625f / length) * t + 0.984375f,
        };
    }

    static float Spring(float t)
    {
        float swing = MathF.Sin(t * MathF.PI * (0.2f + 2.5f * t * t * t)) * MathF.Pow(1 - t, 2.2f) + t;
        return swing * (1 + 1.2f * (1 - t));
    }

    static float Punch(float t) => t is <= 0 or >= 1 ? 0 : MathF.Pow(2, -10 * t) * MathF.Sin(t * MathF.Tau / elasticPeriod);
}
