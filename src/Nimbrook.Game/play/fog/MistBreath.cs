namespace Nimbrook;

/// <summary>Mist is never quite still: waves pass through it, in which bank after bank swells and sinks. It tells its area that it is seen.</summary>
public sealed class MistBreath : Component
{
    const float StepsPerSecond = 6;                     // all that swell do so at once: what lies together is painted together, and rests in between
    const float Growth = 0.07f;                         // share of its size
    const float SecondsBetween = 14, SecondsOfBreath = 4;
    const float WayOfWave = 13;                         // units of the world between two of them
    const float Late = 0.6f;                            // seconds, at most: no two banks are quite alike
    const float Margin = 2.5f;                          // around the view: banks are larger than their cells

    readonly record struct Bank(DrawnObject Mist, Component_FogArea Area, Vector2 Place, float Late);

    readonly List<Bank> banks = [];
    double nextStep;

    public void Add(DrawnObject mist, Component_FogArea area, Vector2 place) => banks.Add(new(mist, area, place, Globals.Random(Late)));

    protected override void OnFrame()
    {
        if (!CameraManager.Instance || Time.Now < nextStep) return;

        nextStep = Time.Now + 1 / StepsPerSecond;
        var middle = CameraManager.Instance.Position2D;
        var reach = CameraManager.Instance.ScreenSizeInWorldCoords / 2 + new Vector2(Margin);
        for (int i = banks.Count - 1; i >= 0; i--)
        {
            var (mist, area, place, late) = banks[i];
            if (MathF.Abs(place.X - middle.X) > reach.X || MathF.Abs(place.Y - middle.Y) > reach.Y) continue;
            if (!mist)
            {
                banks.RemoveAt(i);
                continue;
            }
            area.ComeIntoView();
            float size = 1 + Growth * BreathAt(place, late);
            mist.Node.Scale = new(size, size, 1);
        }
    }

    /// <summary>From 0 to 1 and back, then rest until the next wave comes.</summary>
    static float BreathAt(Vector2 place, float late)
    {
        double waves = (Time.Now - late) / SecondsBetween - (place.X + place.Y) / WayOfWave;
        float seconds = (float)(waves - Math.Floor(waves)) * SecondsBetween;
        return seconds < SecondsOfBreath ? (1 - MathF.Cos(seconds / SecondsOfBreath * MathF.Tau)) / 2 : 0;
    }
}
