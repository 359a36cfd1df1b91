using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>A screen with the counters and buttons that lie over a board.</summary>
abstract class HudStage(int width, int height, int samples) : Stage(width, height, samples)
{
    protected void Counters(float left, params (string Icon, string Amount, float Width)[] counters)
    {
        foreach (var (icon, amount, wide) in counters)
        {
            Counter(icon, amount, left, wide);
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

    /// <summary>The way out to the islets.</summary>
    protected void LevelsButton()
    {
        Round("green", "icon_map", 1800, 970, 170);
        Canvas.DrawTitle("Levels", 1800, 1058, 38, Palette.White, 0x1F5A33);
    }
}
