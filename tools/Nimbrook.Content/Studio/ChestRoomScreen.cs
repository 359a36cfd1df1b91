using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>The room of caskets: one opens, one waits for its turn, and one place is free.</summary>
sealed class ChestRoomScreen(int samples) : CampWindow(samples)
{
    const float PanelLeft = 190, PanelTop = 176, PanelWidth = 1540, PanelHeight = 836;
    const float CardWidth = 464, CardHeight = 682, CardTop = 296, Gap = 18, FirstCard = 246;

    protected override void Window()
    {
        Counter("icon_gem", "345", 1456, 180);
        Stretch("panel_parchment", PanelLeft, PanelTop, PanelWidth, PanelHeight);
        Draw("peek_cloud", 430, PanelTop + 8, 0.72f);
        Title("Your caskets", 960, 134, 620);
        Close(PanelLeft + PanelWidth - 26, PanelTop + 26);
        Opening(FirstCard);
        Waiting(FirstCard + CardWidth + Gap);
        Free(FirstCard + 2 * (CardWidth + Gap));
    }

    void Opening(float left)
    {
        float middle = left + CardWidth / 2;
        Card(left, "Great River Casket", () =>
        {
            Centre("ray_wheel", middle, CardTop + 190, 640);
            Perch(middle);
            Draw("casket_great_3", middle, CardTop + 276, 0.98f);
            foreach (var (x, y, size) in new[] { (-150f, 90f, 44f), (140, 70, 54), (166, 190, 32), (-172, 210, 30) }) Centre("spark_twinkle", middle + x, CardTop + y, size);
        });
        Stretch("bar_frame", left + 44, CardTop + 468, CardWidth - 76, 54);
        Stretch("bar_green", left + 51, CardTop + 475, 200, 40);
        Centre("icon_clock", left + 62, CardTop + 492, 80);
        Canvas.DrawTitle("5 h 42 min", middle + 26, CardTop + 506, 32, Palette.White, Palette.Ink);
        Button("yellow", left + 32, CardTop + 552, CardWidth - 64, "Open now", OnYellow, "icon_gem", "43", 104);
    }

    void Waiting(float left)
    {
        float middle = left + CardWidth / 2;
        Card(left, "Oak Casket", () =>
        {
            Draw("cloud_2", middle + 150, CardTop + 130, 0.42f);
            Perch(middle);
            Draw("casket_2", middle, CardTop + 264, 1.06f);
        });
        Lines(middle, CardTop + 505, 27, SoftBrown, SKTextAlign.Center, "Next in line, takes 3 hours");
        Button("gray", left + 32, CardTop + 552, CardWidth - 64, "Start", 0x5C5870, height: 104);
    }

    void Free(float left)
    {
        float middle = left + CardWidth / 2;
        Card(left, "A free place", () =>
        {
            Draw("cloud_1", middle - 130, CardTop + 150, 0.42f);
            Perch(middle);
            Centre("cell_white", middle, CardTop + 252, 250);
            Faint(0.5f, () => Draw("casket_1", middle, CardTop + 264, 1.06f));
        });
        Lines(middle, CardTop + 505, 27, SoftBrown, SKTextAlign.Center, "Win an islet to fill it");
        Button("blue", left + 32, CardTop + 552, CardWidth - 64, "Islets", OnBlue, "icon_map", height: 104);
    }

    void Perch(float middle) => Draw("perch", middle, CardTop + 262, 0.76f);

    void Card(float left, string name, Action world)
    {
        Stretch("panel_card", left, CardTop, CardWidth, CardHeight);
        View(left + 16, CardTop + 16, CardWidth - 32, 380, world);
        Canvas.DrawTitle(name, left + CardWidth / 2, CardTop + 444, 38, Palette.White, Brown);
    }
}
