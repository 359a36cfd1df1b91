namespace Nimbrook;

/// <summary>A window behind which somebody has lit a lamp: when it grows dark, one after another. Now and then one goes out for a while.</summary>
public sealed class WindowLight : Component
{
    const float LongestWait = 12, FadeSeconds = 0.5f;   // until all are lit
    const float ShortestEvening = 60, LongestEvening = 240, ShortestNap = 10, LongestNap = 30;

    Drawing glow = null!;
    float left = Globals.Random(LongestWait);           // seconds until it changes
    float shining;
    Color full;
    bool isLit;

    protected override void OnCreated()
    {
        glow = Node.Get<Drawing>()!;
        glow.SharedMaterial = NightLight.Shine;
        full = glow.Color;
        Shine(0);
    }

    protected override void OnFrame()
    {
        if (NightLight.Shine.Color.A == 0) return;

        left -= Time.Delta;
        if (left <= 0)
        {
            isLit = !isLit;
            left = isLit ? Globals.Random(ShortestEvening, LongestEvening) : Globals.Random(ShortestNap, LongestNap);
        }
        if (shining != (isLit ? 1 : 0)) Shine(Math.Clamp(shining + (isLit ? 1 : -1) * Time.Delta / FadeSeconds, 0, 1));
    }

    void Shine(float share)
    {
        shining = share;
        glow.Color = full with { A = full.A * share };
    }
}
