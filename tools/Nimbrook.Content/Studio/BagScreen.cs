using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>The bag: what found no place on the land waits here in bubbles, the chosen one large beside them.</summary>
sealed class BagScreen(int samples) : CampWindow(samples)
{
    const float CellWidth = 174, CellHeight = 212, Slot = 164, Left = 478, Top = 340, Detail = 1192, DetailWidth = 486;
    const int Columns = 4, Rows = 3, Soon = 3;

    static readonly (string Bubble, string Thing, int Count, int Days)[] balls =
    [
        ("bubble_5", "dragon_cloud_0", 1, 13), ("bubble_1", "fruit_2", 5, 13), ("bubble_2", "flower_3", 3, 13), ("bubble_3", "shell_4", 2, 12),
        ("bubble_4", "crystal_3", 1, 11), ("bubble_1", "coin_3", 2, 9), ("bubble_2", "tree_2", 4, 9), ("bubble_1", "dew_2", 6, 8),
        ("bubble_1", "brick_2", 7, 5), ("bubble_3", "lantern_3", 2, 3), ("bubble_1", "mushroom_2", 3, 1),
    ];

    protected override void Window()
    {
        Stretch("panel_parchment", 420, 176, 1310, 860);
        Title("Bag", 1075, 134, 460);
        Close(1704, 202);
        Lines(Left + 4, 312, 26, SoftBrown, SKTextAlign.Left, "What finds no place on your land waits here.");
        for (int i = 0; i < Columns * Rows; i++) Place(i, Left + i % Columns * CellWidth, Top + i / Columns * CellHeight);
        Chosen();
        Draw("bag_open", 224, 1002, 0.78f);
        Draw("peek_pebble", 224, 790, 0.64f);
        Ball("bubble_1", "fruit_1", 122, 640, 116);
        Ball("bubble_2", "flower_1", 290, 560, 100);
        Ball("bubble_4", "gem_1", 168, 450, 84);
        Ball("bubble_3", "shell_1", 296, 376, 66);
    }

    void Place(int place, float x, float y)
    {
        Stretch("slot", x, y, Slot, Slot);
        if (place >= balls.Length) return;
        var (bubble, thing, count, days) = balls[place];
        Ball(bubble, thing, x + Slot / 2, y + Slot / 2 - 4, 130);
        Canvas.DrawTitle("×" + count, x + Slot - 30, y + Slot - 16, 32, Palette.White, Palette.Ink);
        Canvas.DrawLine(days == 1 ? "1 day" : days + " days", x + Slot / 2, y + Slot + 26, 23, days <= Soon ? 0xC93A45 : SoftBrown, SKTextAlign.Center);
        if (place == 0) Stretch("card_chosen", x - 4, y - 4, Slot + 8, Slot + 8);
    }

    void Chosen()
    {
        float middle = Detail + DetailWidth / 2;
        Stretch("panel_card", Detail, 282, DetailWidth, 706);
        Centre("ray_wheel", middle, 476, 380);
        Ball("bubble_5", "dragon_cloud_0", middle, 476, 300);
        Canvas.DrawTitle("Cloud Egg", middle, 690, 46, Palette.White, Brown);
        Lines(middle, 738, 26, SoftBrown, SKTextAlign.Center, "Hold on to it.");
        Centre("icon_clock", middle - 106, 800, 54);
        Canvas.DrawLine("Stays 13 days", middle - 70, 810, 27, Brown);
        Button("green", Detail + 28, 858, DetailWidth - 56, "Put it on the land", OnGreen, height: 104);
    }

    void Ball(string bubble, string thing, float x, float y, float size)
    {
        Centre(thing, x, y, size * 0.62f);
        Centre(bubble, x, y, size);
    }
}
