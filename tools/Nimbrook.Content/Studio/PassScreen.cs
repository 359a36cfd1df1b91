using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>The season's pass: a brook with gifts on both banks, and the season's brookling sailing from step to step.</summary>
sealed class PassScreen(int samples) : SeasonStage(samples)
{
    const float Left = 60, Top = 112, Width = 1800, Height = 926;

    /// <summary>The part of the way that is seen; it is dragged to the side.</summary>
    static readonly SKRect window = SKRect.Create(Left + 36, Top + 96, 1316, 606);

    const float StepWidth = 216, FirstStep = 212, BrookY = 512, FreeY = 694, GoldenY = 356;
    const int First = 6, Reached = 8;

    /// <summary>The column beside the way: what waits at its end, and how to get the golden row.</summary>
    const float AsideLeft = 1440, AsideWidth = 372, AsideMiddle = AsideLeft + AsideWidth / 2;

    static readonly (string Free, string Amount, string Golden, string GoldenAmount)[] gifts =
    [
        ("dew_4", "2", "gem_3", "15"),
        ("coin_3", "120", "dragon_meadow_0", "1"),
        ("brick_3", "30", "chest_4", "1"),
        ("egg_3", "1", "coin_4", "300"),
        ("thunder_jar", "5", "rainbow_2", "2"),
        ("flower_5", "2", "dragon_cloud_0", "1"),
    ];

    protected override void Compose()
    {
        DimmedCamp(0x2A2558, 0.5f);
        Stretch("panel_parchment", Left, Top, Width, Height);
        Way();
        Stretch("ribbon_title", 374, 62, 760, 126);
        Canvas.DrawTitle("Season of Clouds", 754, 138, 56, Palette.White, OnRose);
        TimeLeft("12 days left", 1274, 172);
        NextStep();
        GoldenRow();
        Close(Left + Width - 24, Top + 28);
    }

    void Way()
    {
        Canvas.Save();
        Canvas.ClipRoundRect(new SKRoundRect(window, 26), antialias: true);
        for (var x = FirstStep - StepWidth * 0.5f; x < window.Right + StepWidth; x += StepWidth * 2) Draw("pass_riverside", x, BrookY, StepWidth / 225);
        for (var step = Reached - 1; step <= Reached; step++) Shine(FirstStep + (step - First) * StepWidth, FreeY - 60, 340, 0.9f);
        for (var i = 0; i < gifts.Length; i++) Step(FirstStep + i * StepWidth, First + i, gifts[i]);
        Canvas.Restore();
        using var edge = new SKPaint { Color = Brown.Sk(0.8f), IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 4 };
        Canvas.DrawRoundRect(new SKRoundRect(window, 26), edge);
    }

    void Step(float x, int step, (string Free, string Amount, string Golden, string GoldenAmount) gift)
    {
        Draw("gift_cushion", x, GoldenY, 0.82f);
        Draw(gift.Golden, x, GoldenY - 36, 0.6f);
        Canvas.DrawTitle(gift.GoldenAmount, x + 58, GoldenY + 12, 34, Palette.White, OnYellow);
        Centre("icon_lock", x - 56, GoldenY + 2, 50);

        bool reached = step <= Reached, taken = step < Reached - 1;
        if (step == Reached) Boat(x, step);
        else
        {
            Draw(reached ? "pass_stone_reached" : "pass_stone", x, BrookY, 0.66f);
            Canvas.DrawTitle($"{step}", x, BrookY + 10, 36, Palette.White, reached ? OnYellow : OnGray);
        }

        Draw("gift_stump", x, FreeY, 0.82f);
        if (taken) Taken(x, FreeY - 56, 84);
        else Draw(gift.Free, x, FreeY - 38, 0.6f);
        if (reached && !taken) Button("green", "Take", x, FreeY + 66, 164, 72);
        if (!taken) Canvas.DrawTitle(gift.Amount, x + 58, FreeY + 10, 34, Palette.White, Brown);
    }

    /// <summary>Where the player is.</summary>
    void Boat(float x, int step)
    {
        Draw("pass_boat", x, BrookY, 0.8f);
        Draw("dragon_cloud_1", x - 8, BrookY - 12, 0.52f);
        Draw("pass_boat_front", x, BrookY, 0.8f);
        Canvas.DrawTitle($"{step}", x, BrookY + 14, 38, Palette.White, Brown);
    }

    void NextStep()
    {
        Stretch("panel_card", 96, 838, 1316, 158);
        Stretch("slot", 116, 856, 118, 118);
        Centre("icon_paw", 175, 912, 84);
        Canvas.DrawLine("For step 9: harvest 40 times", 262, 896, 32, Brown);
        Bar("green", 262, 916, 800, 26 / 40f);
        Canvas.DrawTitle("26 / 40", 662, 949, 30, Palette.White, Palette.Ink);
        Button("blue", "Show me", 1240, 916, 280, 96);
    }

    void GoldenRow()
    {
        Stretch("slot", AsideLeft, 208, AsideWidth, 466);
        Canvas.Save();
        Canvas.ClipRoundRect(new SKRoundRect(SKRect.Create(AsideLeft + 12, 220, AsideWidth - 24, 440), 24), antialias: true);
        Shine(AsideMiddle, 440, 700);
        Draw("portrait_dragon_cloud_4", AsideMiddle - 6, 640, 0.8f);
        Canvas.Restore();
        Stretch("panel_leaf", AsideMiddle - 130, 612, 260, 92);
        Canvas.DrawTitle("At step 30", AsideMiddle, 670, 36, Palette.White, OnGreen);
        Lines(AsideMiddle, 760, 28, Brown, SKTextAlign.Center, "The golden bank gives a", "second gift at each step,", "also at those behind you.");
        Button("yellow", "Golden row", AsideMiddle, 930, AsideWidth, 106, "icon_key");
    }
}
