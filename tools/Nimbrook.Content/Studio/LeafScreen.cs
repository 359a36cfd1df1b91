using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>The leaf season: what was found hangs on the tree, what is missing shows as a pale place.</summary>
sealed class LeafScreen(int samples) : SeasonStage(samples)
{
    const float Left = 70, Top = 118, Width = 1780, Height = 916, TreeX = 610, TreeFoot = 926, TreeScale = 0.88f, LeafSize = 150, CrownMiddle = 400;

    /// <summary>Where leaves hang, from the tree's foot.</summary>
    static readonly (float X, float Y)[] places =
    [
        (-396, -330), (-270, -352), (270, -352), (396, -330), (-436, -446), (-306, -462), (-170, -446), (170, -446), (306, -462), (436, -446),
        (-394, -566), (-262, -576), (-130, -560), (0, -548), (130, -560), (262, -576), (394, -566), (-280, -688), (-144, -682), (0, -668), (144, -682), (280, -688), (-74, -760), (74, -760),
    ];

    static readonly (string Name, string Text, int Found)[] kinds =
        [("leaf_maple", "Maple", 4), ("leaf_oak", "Oak", 3), ("leaf_ginkgo", "Ginkgo", 3), ("leaf_birch", "Birch", 4), ("leaf_rowan", "Rowan", 2), ("leaf_golden", "Golden", 1)];

    static readonly (string Name, float X, float Y, float Turn)[] fallen =
        [("leaf_maple", 420, 944, 70), ("leaf_oak", 470, 968, -100), ("leaf_ginkgo", 790, 962, 120), ("leaf_rowan", 740, 930, -60), ("leaf_birch", 172, 700, 40), ("leaf_maple", 1050, 760, -50)];

    const int EachKind = 4;

    protected override void Compose()
    {
        DimmedCamp(0x2A2558, 0.5f);
        Stretch("panel_parchment", Left, Top, Width, Height);
        Draw("leaf_view", 110, 190);
        Draw("leaf_tree", TreeX, TreeFoot, TreeScale);
        for (var i = 0; i < places.Length; i++) Hang(i);
        foreach (var (name, x, y, turn) in fallen)
        {
            Canvas.Save();
            Canvas.Translate(x, y);
            Canvas.RotateDegrees(turn);
            Leaf(name, 0, 0, 58, true);
            Canvas.Restore();
        }
        Figure("elf_acorn_3", 270, 966, 1.1f, flip: true);
        Figure("dragon_ember_1", 950, 958, 0.95f);
        TimeLeft("9 days left", 1560, 164);
        Stretch("ribbon_title", 610, 66, 700, 126);
        Canvas.DrawTitle("Leaf Season", 960, 142, 58, Palette.White, OnRose);
        Album();
        Close(Left + Width - 24, Top + 28);
    }

    void Hang(int place)
    {
        var (name, _, found) = kinds[place * 7 % 24 % kinds.Length];
        bool isFound = place * 7 % 24 / kinds.Length < found;
        Canvas.Save();
        Canvas.Translate(TreeX + places[place].X * TreeScale, TreeFoot + places[place].Y * TreeScale);
        Canvas.RotateDegrees(MathF.Atan2(places[place].X, -CrownMiddle - places[place].Y) * 50 / MathF.PI * 2);
        Leaf(name, 0, 0, LeafSize, isFound);
        Canvas.Restore();
    }

    void Leaf(string name, float x, float y, float size, bool isFound)
    {
        using var pale = SKColorFilter.CreateBlendMode(((Tint)0xA8733F).Sk(), SKBlendMode.SrcIn);
        using var paint = new SKPaint { ColorFilter = isFound ? null : pale, Color = SKColors.White.WithAlpha((byte)(isFound ? 255 : 80)) };
        Canvas.SaveLayer(paint);
        Centre(name, x, y, size);
        Canvas.Restore();
    }

    void Album()
    {
        for (var i = 0; i < kinds.Length; i++)
        {
            float left = 1140 + i % 3 * 222, top = 210 + i / 3 * 236;
            Stretch("panel_card", left, top, 212, 224);
            Leaf(kinds[i].Name, left + 106, top + 82, 116, true);
            Canvas.DrawLine(kinds[i].Text, left + 106, top + 166, 28, Brown, SKTextAlign.Center);
            Canvas.DrawTitle($"{kinds[i].Found} / {EachKind}", left + 106, top + 204, 30, Palette.White, kinds[i].Found == EachKind ? OnGreen : Brown);
        }
        Stretch("panel_card", 1140, 690, 656, 300);
        Centre("chest_4", 1240, 800, 150);
        Canvas.DrawLine("One more leaf for a chest", 1340, 770, 30, Brown);
        Bar("yellow", 1340, 800, 420, 17 / 18f);
        Canvas.DrawTitle("17 / 18", 1550, 833, 30, Palette.White, Palette.Ink);
        Button("blue", "Find leaves", 1468, 924, 380, 96);
    }
}
