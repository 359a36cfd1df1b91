using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>The book of brooklings, open at one breed: the chosen one large on the left, all its ages on the right.</summary>
sealed class FolkBookScreen(int samples) : CampWindow(samples)
{
    const float Fold = 990, PageTop = 146, PageHeight = 866, LeftEdge = 292, RightEdge = 1688;
    const float Cards = 1032, CardsTop = 268, CardWidth = 304, CardHeight = 282, Gap = 12;

    /// <summary>The tabs from top to bottom; of the last two breeds nobody has been met.</summary>
    static readonly (string Head, bool IsKnown)[] breeds =
    [
        ("head_dragon_ember", true), ("head_dragon_meadow", true), ("head_dragon_pebble", true), ("head_elf_brook", true),
        ("head_elf_petal", true), ("head_dragon_cloud", true), ("head_dragon_brook", false), ("head_elf_acorn", false),
    ];

    protected override void Window()
    {
        Counter("icon_coin", "12,860", 1400, 220);
        for (int i = 0; i < breeds.Length; i++) if (i != 1) Tab(i, false);
        Stretch("book_cover", 236, 104, 1508, 952);
        Stretch("book_page_left", LeftEdge, PageTop, Fold - LeftEdge, PageHeight);
        Stretch("book_page_right", Fold, PageTop, RightEdge - Fold, PageHeight);
        Tab(1, true);
        Stretch("book_mark", 1592, 114, 48, 128);
        Chosen((LeftEdge + Fold) / 2);
        Ages();
        Title("Brookling book", Fold, 56, 620);
        Close(1722, 126);
    }

    void Tab(int place, bool isOn)
    {
        var (head, isKnown) = breeds[place];
        float top = 176 + place * 102, middle = isOn ? 192 : 184;
        Stretch(isOn ? "book_tab_on" : "book_tab_off", isOn ? 106 : 112, top, isOn ? 202 : 150, 98);
        if (isKnown) Centre(head, middle, top + 46, isOn ? 100 : 84);
        else
        {
            Centre("spark_glow", middle, top + 46, 130);
            Shadowy(() => Centre(head, middle, top + 46, 84));
        }
        if (place == 5) Badge("!", 128, top + 14);
    }

    void Chosen(float x)
    {
        Canvas.DrawTitle("Cloverwing", x, 240, 50, Palette.White, OnGreen);
        View(x - 285, 270, 570, 410, () =>
        {
            Faint(0.5f, () => Centre("ray_wheel", x, 440, 860));
            Draw("cloud_1", x - 200, 420, 0.5f);
            Draw("cloud_2", x + 230, 520, 0.5f);
            Draw("perch", x, 578, 0.78f);
            Draw("dragon_meadow_2", x, 590, 1.4f);
        });
        Lines(x, 728, 26, Brown, SKTextAlign.Center, "Nobody gathers faster,", "or with more leaves in the hair.");
        Fact("icon_glow", "Glow 4", x - 285);
        Fact("icon_paw", "Gathers", x - 92);
        Fact("icon_home", "2 at home", x + 101);
        Canvas.DrawTitle("14 of 32 found", x - 280, 916, 31, Palette.White, Brown, SKTextAlign.Left);
        Stretch("bar_frame", x - 285, 930, 500, 44);
        Stretch("bar_green", x - 279, 936, 214, 32);
        Centre("icon_gift", x + 232, 934, 100);
    }

    void Fact(string icon, string text, float left)
    {
        Stretch("panel_card", left, 794, 184, 68);
        Centre(icon, left + 34, 826, 46);
        Canvas.DrawLine(text, left + 62, 836, 23, Brown);
    }

    void Ages()
    {
        Canvas.DrawTitle("Leaf Dragons", Cards + 2, 240, 42, Palette.White, OnGreen, SKTextAlign.Left);
        Canvas.DrawLine("2 of 4", 1568, 240, 27, SoftBrown, SKTextAlign.Right);
        float right = Cards + CardWidth + Gap, lower = CardsTop + CardHeight + Gap;
        Known("dragon_meadow_1", "Leafling", "1", "5", Cards, CardsTop, false);
        Known("dragon_meadow_2", "Cloverwing", "4", "2", right, CardsTop, true);
        Unknown("dragon_meadow_3", 0.73f, Cards, lower);
        Merging("head_dragon_meadow", 2, Cards + 12, lower + 204);
        Unknown("dragon_meadow_4", 0.645f, right, lower);
        Button("blue", right + 12, lower + 202, CardWidth - 24, "Find it in islet 9", OnBlue, height: 70);
        EggCard(lower + CardHeight + Gap);
    }

    void Known(string figure, string name, string glow, string count, float x, float y, bool isChosen)
    {
        Stretch("panel_card", x, y, CardWidth, CardHeight);
        Draw(figure, x + CardWidth / 2, y + 212, 0.84f);
        Canvas.DrawTitle(name, x + CardWidth / 2, y + 254, 29, Palette.White, Brown);
        Centre("icon_glow", x + 38, y + 38, 52);
        Canvas.DrawTitle(glow, x + 80, y + 49, 31, Palette.Sun, 0x7A3B12);
        Stretch("badge_green", x + CardWidth - 76, y + 14, 62, 46);
        Canvas.DrawTitle("×" + count, x + CardWidth - 45, y + 45, 26, Palette.White, OnGreen);
        if (isChosen) Stretch("card_chosen", x - 5, y - 5, CardWidth + 10, CardHeight + 10);
    }

    /// <summary>Somebody not met yet.</summary>
    void Unknown(string figure, float scale, float x, float y)
    {
        Stretch("panel_inset", x + 3, y + 2, CardWidth - 6, CardHeight - 8);
        Centre("spark_glow", x + CardWidth / 2, y + 112, 330);
        Shadowy(() => Draw(figure, x + CardWidth / 2 - 8, y + 196, scale));
        foreach (var (left, top, size) in new[] { (52f, 62f, 34f), (252, 44, 42), (262, 150, 26) }) Centre("spark_twinkle", x + left, y + top, size);
    }

    /// <summary>How many of the three that make it are there already.</summary>
    void Merging(string head, int count, float x, float y)
    {
        Stretch("panel_tip", x, y, CardWidth - 24, 68);
        Canvas.DrawLine("Merge", x + 22, y + 42, 25, Brown);
        for (int i = 0; i < 3; i++)
        {
            float middle = x + 132 + i * 57;
            if (i < count) Centre(head, middle, y + 30, 54);
            else Faint(0.6f, () => Shadowy(() => Centre(head, middle, y + 30, 54)));
        }
    }

    void EggCard(float top)
    {
        Stretch("panel_card", Cards, top, 2 * CardWidth + Gap, 126);
        Draw("dragon_meadow_0", Cards + 70, top + 104, 0.6f);
        Canvas.DrawTitle("Leaf Egg", Cards + 134, top + 54, 31, Palette.White, Brown, SKTextAlign.Left);
        Canvas.DrawLine("It smells of rain.", Cards + 134, top + 92, 23, SoftBrown);
        Button("yellow", Cards + 330, top + 22, 280, "Buy egg", OnYellow, "icon_coin", "90", 80);
    }
}
