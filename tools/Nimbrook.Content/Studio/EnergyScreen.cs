using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>Out of energy: how much is left, when more comes, and what filling up costs. Somebody shows how to wait.</summary>
sealed class EnergyScreen(int samples) : CampWindow(samples)
{
    const float Left = 500, Top = 240, PanelWidth = 800, PanelHeight = 640, Middle = Left + PanelWidth / 2;

    protected override void Window()
    {
        Counter("icon_gem", "345", 1456, 180);
        Stretch("panel_parchment", Left, Top, PanelWidth, PanelHeight);
        Title("Energy", Middle, Top - 42, 520);
        Close(Left + PanelWidth - 24, Top + 26);
        Centre("icon_energy", Middle - 158, Top + 166, 156);
        Canvas.DrawTitle("3", Middle - 18, Top + 198, 104, Palette.Sun, 0x7A3B12);
        Canvas.DrawTitle("of 30", Middle + 112, Top + 196, 56, Palette.White, 0x7A3B12);
        Stretch("bar_frame", Left + 100, Top + 258, PanelWidth - 200, 54);
        Stretch("bar_yellow", Left + 107, Top + 265, 62, 40);
        Centre("icon_clock", Middle - 142, Top + 360, 60);
        Lines(Middle - 100, Top + 372, 31, Brown, SKTextAlign.Left, "Next one in 4:12");
        Button("yellow", Middle - 230, Top + 420, 460, "Fill up", OnYellow, "icon_gem", "54", 108);
        Lines(Middle, Top + 576, 25, SoftBrown, SKTextAlign.Center, "Or rest a little: full again in 3 h 32 min.");
        Draw("nap_ember", 1490, 930, 0.94f);
        Draw("zzz", 1450, 640, 1.1f);
    }
}
