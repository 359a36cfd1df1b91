using System.Numerics;
using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>Six moments in which three eggs become a brookling that tells its name.</summary>
sealed class HatchStrip(int samples) : BoardStage(samples, [.. Enumerable.Repeat("........", 9)], new(-80, 870), 190)
{
    const float Width = 616, Height = 510, Gap = 18;

    /// <summary>Where the brookling hatches, and its place in a moment's picture.</summary>
    static readonly Vector2 nest = new(3, 3);

    Vector2 Foot => At(nest.X + 0.5f, nest.Y + 0.44f);

    protected override void Compose()
    {
        Canvas.Clear(((Tint)0x3D6B3A).Sk());
        Action[] moments = [Alike, Meet, Knock, Crack, Peek, Name];
        for (var i = 0; i < moments.Length; i++)
        {
            var window = new SKRoundRect(SKRect.Create(Width, Height), 34);
            Canvas.Save();
            Canvas.Translate(Gap + i % 3 * (Width + Gap), Gap + i / 3 * (Height + Gap));
            Canvas.Save();
            Canvas.ClipRoundRect(window, antialias: true);
            Land();
            foreach (var (name, x, y) in new[] { ("tuft_3", 2f, 5f), ("tuft_1", 5, 6.2f), ("pebbles", 5, 2) }) Lie(name, x, y);
            moments[i]();
            DrawStanding();
            Canvas.Restore();
            using var edge = new SKPaint { Color = Palette.Cream.Sk(), IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 7 };
            Canvas.DrawRoundRect(window, edge);
            Centre("round_green", 44, 44, 62);
            Canvas.DrawTitle($"{i + 1}", 44, 54, 32, Palette.White, 0x1F5A33);
            Canvas.Restore();
        }
    }

    /// <summary>A third egg is dragged beside two others.</summary>
    void Alike()
    {
        for (var x = -1; x <= 1; x++) Mark("cell_gold", nest.X + x, nest.Y);
        Stand("dragon_ember_0", nest.X - 1, nest.Y);
        Stand("dragon_ember_0", nest.X, nest.Y);
        Later(nest.X + 1, nest.Y - 0.1f, () =>
        {
            Draw("dragon_ember_0", 4, -44, 1.1f);
            Draw("icon_hand", 44, -44, 0.9f);
        });
    }

    /// <summary>They slide into one another.</summary>
    void Meet()
    {
        Light(330, 0.8f);
        Stand("dragon_ember_0", nest.X - 0.34f, nest.Y + 0.1f);
        Stand("dragon_ember_0", nest.X + 0.36f, nest.Y + 0.05f);
        Stand("dragon_ember_0", nest.X + 0.04f, nest.Y - 0.2f);
        Later(nest.X, nest.Y - 1, () => Sparkle(9, 150, 1));
    }

    /// <summary>One is left, and somebody knocks from the inside.</summary>
    void Knock()
    {
        Light(360, 0.9f);
        Later(nest.X, nest.Y, () =>
        {
            Canvas.RotateDegrees(9);
            Draw("dragon_ember_0", 0, 0, 1.45f);
        });
        Later(nest.X, nest.Y - 1, () =>
        {
            Canvas.RotateDegrees(-12);
            Canvas.DrawTitle("tock", -150, -270, 42, Palette.White, 0x8A4A12);
            Canvas.RotateDegrees(26);
            Canvas.DrawTitle("tock!", 60, -350, 54, Palette.Sun, 0x8A4A12);
        });
    }

    /// <summary>The shell breaks, and light comes out.</summary>
    void Crack()
    {
        Light(430, 1);
        Act("dragon_ember_1", Pose.Shell, nest.X, nest.Y, size: 1.25f);
        Later(nest.X, nest.Y - 0.01f, () =>
        {
            Spark("spark_glow", Palette.Sun, 0, -106, 260);
            Spark("spark_glow", Palette.White, 0, -104, 150);
            Canvas.Translate(6, -34);
            Canvas.RotateDegrees(-9);
            Draw("shell_cap_ember", 0, 0, 1.46f);
        });
    }

    /// <summary>Two eyes look out, with the rest of the egg for a hat.</summary>
    void Peek()
    {
        Light(360, 0.7f);
        Act("dragon_ember_1", Pose.Peek, nest.X, nest.Y, size: 1.25f);
        Later(nest.X, nest.Y - 0.01f, () =>
        {
            Canvas.Translate(-8, -86);
            Canvas.RotateDegrees(8);
            Draw("shell_cap_ember", 0, 0, 1.2f);
        });
    }

    /// <summary>It tells its name, and the camp glows a little more.</summary>
    void Name()
    {
        Centre("ray_wheel", Foot.X, Foot.Y - 110, 560);
        Act("dragon_ember_1", Pose.Glad, nest.X, nest.Y, size: 1.25f);
        Later(nest.X, nest.Y - 1, () => Sparkle(12, 190, 5));
        Later(nest.X, nest.Y - 1.1f, () =>
        {
            Canvas.Translate(-190, -60);
            Canvas.RotateDegrees(-70);
            Draw("shell_cap_ember", 0, 0, 0.8f);
        });
        DrawStanding();
        Petals(Foot - new Vector2(0, 150), 280, 26, 3);
        Say("I am Cinder!", Foot.X + 86, Foot.Y - 236);
        Centre("icon_glow", 512, 446, 84);
        Canvas.DrawTitle("+1", 576, 460, 44, Palette.Sun, 0x8A4A12);
    }

    void Light(float size, float strength)
    {
        Spark("spark_glow", Palette.Sun, Foot.X, Foot.Y - 70, size * 1.5f, strength);
        Spark("spark_rays", Palette.White, Foot.X, Foot.Y - 70, size * 1.3f, strength * 0.5f);
    }

    void Sparkle(int count, float reach, int seed)
    {
        var random = new Random(seed);
        for (var i = 0; i < count; i++)
        {
            float angle = i * MathF.Tau / count, far = reach * (0.75f + 0.4f * random.NextSingle());
            Spark(i % 3 == 0 ? "spark_star" : "spark_twinkle", i % 2 == 0 ? Palette.White : Palette.Sun, MathF.Cos(angle) * far, -250 + MathF.Sin(angle) * far * 0.8f, 22 + random.Next(22));
        }
    }
}
