using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>A screen with the counters and buttons that lie over a board.</summary>
abstract class HudStage(int width, int height, int samples) : Stage(width, height, samples)
{
    protected void Counters(float left, params (string Icon, string Amount, float Width)[] counters)
    {
        foreach (var (icon, amount, wide) in counters)
        {
            Stretch("counter", left, 26, wide, 56);
            Centre(icon, left + 8, 54, 72);
            Canvas.DrawTitle(amount, left + wide / 2 + 8, 65, 30, Palette.White, Palette.Ink);
            Round("round_green", "icon_plus", left + wide - 12, 54, 46);
            left += wide + 52;
        }
    }

    protected void Player(string camp, string level, float share)
    {
        Stretch("bar_frame", 120, 44, 300, 44);
        Stretch("bar_green", 126, 50, 288 * share, 32);
        Stretch("slot", 18, 14, 120, 120);
        Canvas.Save();
        Canvas.ClipRoundRect(new SKRoundRect(new SKRect(28, 24, 128, 122), 20), antialias: true);
        Draw("wick", 82, 172, 0.66f);
        Canvas.Restore();
        Centre("icon_star", 134, 112, 62);
        Canvas.DrawTitle(level, 134, 121, 26, Palette.White, 0x8A4A12);
        Canvas.DrawTitle(camp, 152, 34, 26, Palette.White, Palette.Ink, SKTextAlign.Left);
    }

    protected void Round(string button, string icon, float x, float y, float size, string badge = "")
    {
        Centre(button, x, y, size);
        Centre(icon, x, y - size * 0.04f, size * 0.62f);
        if (badge != "") Badge(badge, x + size * 0.38f, y - size * 0.36f);
    }

    protected void Badge(string text, float x, float y)
    {
        Stretch("badge", x - 22, y - 22, 44, 44);
        Canvas.DrawTitle(text, x, y + 7, 24, Palette.White, 0x8E1A33);
    }

    /// <summary>The way out to the islets.</summary>
    protected void LevelsButton()
    {
        Round("round_green", "icon_map", 1800, 970, 170);
        Canvas.DrawTitle("Levels", 1800, 1058, 38, Palette.White, 0x1F5A33);
    }
}
