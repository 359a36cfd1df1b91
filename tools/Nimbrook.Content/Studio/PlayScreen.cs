using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>A whole screen with the usual buttons, counters and words.</summary>
abstract class PlayScreen(int samples) : Stage(1920, 1080, samples)
{
    protected static readonly Tint Brown = 0x5B3423, SoftBrown = 0x8A5A36, GreenEdge = 0x1F5A33, YellowEdge = 0x8A4A12, BlueEdge = 0x1C4F8C, RedEdge = 0x8E1A33, GrayEdge = 0x5D5B6B;

    protected void Title(string text, float x, float y, float size, Tint? edge = null, SKTextAlign align = SKTextAlign.Center) => Canvas.DrawTitle(text, x, y, size, Palette.White, edge ?? Brown, align);

    protected void Words(string text, float x, float y, float size = 24, Tint? colour = null, SKTextAlign align = SKTextAlign.Left) => Canvas.DrawLine(text, x, y, size, colour ?? Brown, align);

    /// <summary>A button about a point, with an icon before its text.</summary>
    protected void Button(string colour, float x, float y, float width, float height, string text, string? icon = null, float size = 32)
    {
        Stretch("button_" + colour, x - width / 2, y - height / 2, width, height);
        float letters = Lettering.Display.Width(text, size), image = icon is null ? 0 : size * 1.4f, left = x - (letters + image) / 2;
        if (icon != null) Centre(icon, left + image * 0.4f, y - height * 0.06f, image);
        Title(text, left + image + letters / 2, y + size * 0.29f, size, colour switch { "green" => GreenEdge, "yellow" => YellowEdge, "blue" => BlueEdge, "red" => RedEdge, _ => GrayEdge });
    }

    /// <summary>A face in a frame, its shoulders cut off by the lower edge.</summary>
    protected void Portrait(string face, float left, float top, float size)
    {
        Stretch("slot", left, top, size, size);
        float edge = size * 0.065f + 2;
        Canvas.Save();
        Canvas.ClipRoundRect(new SKRoundRect(new SKRect(left + edge, top + edge - 2, left + size - edge, top + size - edge - 3), size * 0.17f), antialias: true);
        if (face.StartsWith("portrait_")) Draw(face, left + size / 2, top + size * 1.31f, size / 430);
        else if (face.StartsWith("face_")) Draw(face, left + size / 2, top + size * 0.55f, size / 214);
        else Draw(face, left + size / 2, top + size * 1.36f, size / 172);
        Canvas.Restore();
    }

    /// <summary>Light behind something that should be seen first.</summary>
    protected void Rays(float x, float y, float size, float strength = 1)
    {
        using var faint = SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, strength, 0]);
        Draw("ray_wheel", x - size / 2, y - size / 2, size / 880, faint);
    }
}
