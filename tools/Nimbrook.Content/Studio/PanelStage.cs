using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>A screen of panels, buttons, ribbons and lights.</summary>
abstract class PanelStage(int samples) : Stage(ScreenWidth, ScreenHeight, samples)
{
    protected const int ScreenWidth = 1920, ScreenHeight = 1080;
    protected const float Middle = ScreenWidth / 2f;

    /// <summary>Makes the camp step back behind a panel.</summary>
    protected void Dim(float strength) => Canvas.DrawColor(((Tint)0x2A2558).Sk(strength), SKBlendMode.SrcOver);

    /// <summary>A ribbon over a panel, written about its middle.</summary>
    protected void Ribbon(string name, string text, float y, Tint edge)
    {
        Draw(name, Middle, y, 0.64f);
        Canvas.DrawTitle(text, Middle, y + 19, 56, Palette.White, edge);
    }

    /// <summary>A picture in a frame, given by the frame's middle.</summary>
    protected void Framed(string picture, float x, float y, float size, SKColorFilter? look = null)
    {
        Stretch("slot", x - size / 2, y - size / 2, size, size);
        Centre(picture, x, y - size * 0.02f, size * 0.74f, look);
    }

    /// <summary>Adds light in the form of a picture.</summary>
    protected void Shine(string name, float x, float y, float size, Tint colour, float strength)
    {
        using var adding = new SKPaint { BlendMode = SKBlendMode.Plus };
        using var tint = SKColorFilter.CreateBlendMode(colour.Sk(strength), SKBlendMode.Modulate);
        Canvas.SaveLayer(adding);
        Centre(name, x, y, size, tint);
        Canvas.Restore();
    }

    protected void Glow(float x, float y, float width, float height, float radius, Tint colour, float strength, float blur = 16)
    {
        using var paint = new SKPaint { Color = colour.Sk(strength), IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) };
        Canvas.DrawRoundRect(x, y, width, height, radius, radius, paint);
    }

    protected void Button(string colour, string text, float left, float top, float width, float height, float size)
    {
        Stretch("button_" + colour, left, top, width, height);
        Canvas.DrawTitle(text, left + width / 2, top + height * 0.45f + size * 0.33f, size, Palette.White, Edge(colour));
    }

    /// <summary>How far a bar is filled, with the words on it.</summary>
    protected void Bar(string colour, float left, float top, float width, float share, string text = "")
    {
        Stretch("bar_frame", left, top, width, 44);
        if (share > 0) Stretch("bar_" + colour, left + 6, top + 6, Math.Max((width - 12) * share, 36), 32);
        Canvas.DrawTitle(text, left + width / 2, top + 32, 26, Palette.White, Palette.Ink);
    }

    protected static Tint Edge(string colour) => colour switch { "green" => 0x1F5A33, "blue" => 0x1C4F8C, "yellow" => 0x8A4A12, "wood" => 0x6B3F2A, _ => Palette.Ink };

    protected static SKColorFilter Faded(float alpha) => SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, alpha, 0]);
}
