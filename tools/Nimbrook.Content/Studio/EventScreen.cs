using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>Lantern Night's own board: its islet, the sparks found there, and a lantern to light for each gift.</summary>
sealed class EventScreen(int samples) : SeasonStage(samples)
{
    const float Left = 80, Top = 130, Width = 1760, Height = 900;
    const float IsletX = 388, IsletY = 640;
    const float FirstLantern = 792, LanternGap = 182, GarlandY = 336, GiftTop = 566, GiftSize = 156;
    const int Sparks = 340;

    static readonly (string Gift, string Amount, int Price)[] goals = [("coin_3", "150", 50), ("dew_5", "2", 120), ("egg_3", "1", 250), ("gem_3", "20", 400), ("chest_5", "1", 650), ("lantern_7", "1", 1000)];

    /// <summary>Where the islet shines, from its middle; these lights flicker.</summary>
    static readonly (float X, float Y, float Size)[] lights =
        [(92, -108, 84), (42, -92, 60), (142, -92, 60), (-54, 20, 96), (210, -118, 60), (248, -118, 60), (-200, -92, 50), (-92, -92, 50), (-12, -112, 50)];

    protected override void Compose()
    {
        DimmedCamp(0x15123C, 0.66f);
        Stretch("panel_night", Left, Top, Width, Height);
        Stars();
        Draw("festival_moon", IsletX, 470, 0.95f);
        Draw("festival_islet", IsletX, IsletY, 0.86f);
        Figure("dragon_brook_2", IsletX + 6, IsletY + 58, 0.62f, flip: true);
        Figure("elf_petal_2", IsletX + 166, IsletY + 36, 0.6f);
        foreach (var (x, y, size) in lights) Centre("festival_glow", IsletX + x, IsletY + y, size);
        Draw("festival_garland", FirstLantern + LanternGap * 2.5f, GarlandY, LanternGap / 172);
        for (var i = 0; i < goals.Length; i++) Goal(i);
        Draw("title_lanterns", 960, 150, 0.76f);
        Canvas.DrawTitle("Lantern Night", 960, 170, 62, Palette.White, OnViolet);
        TimeLeft("3 days left", 1560, 236);
        Button("green", "Play", IsletX, 930, 380, 124, "icon_play");
        Purse();
        Close(Left + Width - 24, Top + 28);
    }

    void Stars()
    {
        var random = new Random(5);
        for (var i = 0; i < 46; i++) Centre(i % 4 == 0 ? "spark_twinkle" : "spark_dot", Left + 50 + random.Next((int)Width - 100), Top + 40 + random.Next(380), i % 4 == 0 ? 26 : 10);
    }

    /// <summary>A lantern lights up from below as sparks come in.</summary>
    void Goal(int i)
    {
        var (gift, amount, price) = goals[i];
        float x = FirstLantern + i * LanternGap, before = i == 0 ? 0 : goals[i - 1].Price, light = Math.Clamp((Sparks - before) / (price - before), 0, 1);
        bool reached = price <= Sparks, taken = i < 2;
        if (light > 0) Centre("festival_glow", x, GarlandY + 84, 150 + 160 * light);
        Draw("festival_lantern", x, GarlandY);
        Canvas.Save();
        Canvas.ClipRect(SKRect.Create(x - 90, GarlandY + 142 - (reached ? 200 : 116 * light), 180, 400));
        if (light > 0) Draw("festival_lantern_lit", x, GarlandY);
        Canvas.Restore();
        if (reached && !taken) Shine(x, GiftTop + GiftSize / 2, 380);
        Stretch("slot", x - GiftSize / 2, GiftTop, GiftSize, GiftSize);
        Centre(gift, x, GiftTop + 74, 112);
        Canvas.DrawTitle(amount, x + 50, GiftTop + 142, 34, Palette.White, Palette.Ink);
        if (taken) Taken(x, GiftTop + 178, 76);
        if (reached && !taken) Button("green", "Take", x, GiftTop + 200, 166, 72);
        if (reached) return;
        Centre("icon_spark", x - 38, GiftTop + 196, 62);
        Canvas.DrawTitle($"{price:N0}", x + 22, GiftTop + 208, 32, Palette.White, OnViolet);
    }

    void Purse()
    {
        Stretch("panel_dark", 700, 850, 1076, 140);
        Centre("icon_spark", 772, 916, 118);
        Canvas.DrawTitle($"{Sparks}", 880, 938, 60, Palette.Sun, 0x7A3B12);
        Lines(990, 908, 31, Palette.Cream, SKTextAlign.Left, "Merge on the islet to find sparks.", "60 more light the next lantern.");
    }
}
