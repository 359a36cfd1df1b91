using System.Numerics;
using Nimbrook.Engine;

namespace Nimbrook.Local;

/// <summary>Six seconds of the valley: Wick waters a seed until it blooms. A ring runs down.</summary>
static class ClipPage
{
    const float Seconds = 6, SecondsOfBloom = 1.2f, DropSeconds = 1.1f, Throw = 330;
    const int Drops = 7;

    static readonly string[] stages = ["flower_1", "flower_2", "flower_3", "flower_4", "flower_5"];
    static readonly Vector2 flower = new(250, -300), hand = new(-165, -220), wickAt = new(-300, -50);
    static readonly Vector2 window = new(1380, 820), close = window / 2 - new Vector2(26, 26);

    /// <param name="ended">Whether it was watched to its end.</param>
    public static void Show(Action<bool> ended)
    {
        var page = new ServicePage(window, frame: "panel_parchment");
        page.Picture("sky_home", new(0, 0), new(1280, 720));
        var wick = page.Picture("portrait_wick", wickAt, new(560, 560));
        var rays = page.Picture("ray_wheel", flower + new Vector2(0, 210), new(560, 560));
        var plants = Array.ConvertAll(stages, name => page.Picture(name, flower, new(340, 380)));
        foreach (var plant in plants) plant.Pivot = Pivot.Bottom;
        var drops = Enumerable.Range(0, Drops).Select(_ => page.Picture("dew_1", hand, new(54, 54))).ToArray();
        var ring = page.Picture("spark_ring", new(560, 285), new(110, 110));
        ring.Fill = Fill.Radial;
        var left = page.Text("", new(560, 285), new(90, 60), 38, Color.White);
        page.Button("", close, new(92, 92), "round_red", default, () => End(false));
        page.Picture("icon_close", close, new(46, 46));
        page.Back = () => End(false);

        float time = 0;
        page.Frame += passed =>
        {
            time += passed;
            if (time >= Seconds) { End(true); return; }

            float growing = Math.Min(time / (Seconds - SecondsOfBloom), 1);
            int stage = Math.Min((int)(growing * (stages.Length - 1)), stages.Length - 1);
            float sinceStage = growing * (stages.Length - 1) - stage;
            for (int i = 0; i < plants.Length; i++) plants[i].Node.IsOn = i == stage;
            plants[stage].Node.Scale = new(new Vector2(0.45f + 0.1f * stage + 0.15f * MathF.Min(sinceStage * 4, 1)), 1);
            rays.Alpha = growing < 1 ? 0 : MathF.Min((time - Seconds + SecondsOfBloom) * 3, 1);
            wick.Node.Position = new(wickAt + new Vector2(0, 8 * MathF.Sin(time * 4)), 0);
            for (int i = 0; i < Drops; i++)
            {
                float fall = (time / DropSeconds + (float)i / Drops) % 1;
                drops[i].Node.Position = new(Vector2.Lerp(hand, flower + new Vector2(0, 150), fall) + new Vector2(0, Throw * 4 * fall * (1 - fall)), 0);
                drops[i].Alpha = growing < 1 ? MathF.Min(4 - 4 * fall, 1) : 0;
            }
            ring.Amount = 1 - time / Seconds;
            left.Text = $"{MathF.Ceiling(Seconds - time)}";
        };

        void End(bool watched)
        {
            page.Close();
            ended(watched);
        }
    }
}
