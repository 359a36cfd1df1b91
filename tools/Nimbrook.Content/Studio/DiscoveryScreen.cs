using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>Something was found for the first time: what it is, where it stands in its chain, and a small gift for it.</summary>
sealed class DiscoveryScreen(int samples) : CampStage(samples)
{
    const string Chain = "flower";
    const int Tiers = 8, Found = 5;
    const float PanelLeft = 350, PanelTop = 680, PanelWidth = 1220, PanelHeight = 326;

    protected override void Compose()
    {
        Land(20.3f, 12.5f, 118);
        Stand([.. Things, .. ThingsAtTheRim]);
        Sunlight();
        Centre("dusk", Middle, ScreenHeight / 2f, ScreenWidth);
        Shine("ray_wheel", Middle, 430, 1600, 0xFFB84A, 0.62f);
        Shine("spark_glow", Middle, 420, 1000, 0xFFC86A, 0.55f);
        Petals();
        Draw("discovery_turf", Middle, 562, 1.1f);
        Draw($"{Chain}_{Found}", Middle, 568, 1.95f);
        foreach (var (x, y, size) in new[] { (790f, 330f, 54f), (1130, 300, 66), (1160, 470, 40), (760, 480, 36), (1010, 262, 34) }) Centre("spark_twinkle", x, y, size);
        Ribbon("title_discovery", "Discovered!", 128, 0x43248C);
        Stretch("panel_parchment", PanelLeft, PanelTop, PanelWidth, PanelHeight);
        Canvas.DrawTitle("Mill Rose", Middle, PanelTop + 92, 64, 0xFF6F9E, 0x7A1F46);
        Canvas.DrawLine("Grown where the old mill used to stand.", Middle, PanelTop + 138, 29, 0x5B3423, SKTextAlign.Center);
        Steps(PanelTop + 230);
        Gift(PanelTop + 230);
        Figure("dragon_ember_2", 176, 1012, 1.7f, flip: true);
        Figure("dragon_meadow_1", 1742, 1012, 1.55f);
        Centre("icon_hand", 836, 1040, 52);
        Canvas.DrawTitle("Tap to go on", 972, 1052, 32, Palette.White, Palette.Ink);
    }

    /// <summary>The chain in small: what is known, what was found now, the shadow of what comes next.</summary>
    void Steps(float middle)
    {
        using var shadow = SKColorFilter.CreateBlendMode(((Tint)0x7C6BA6).Sk(), SKBlendMode.SrcIn);
        var left = PanelLeft + 54;
        for (var tier = 1; tier <= Tiers; tier++)
        {
            var size = (tier - Found) switch { < 0 => 90, 0 => 122, 1 => 104, _ => 76 };
            var x = left + size / 2;
            if (tier > 1) for (var dot = 0; dot < 2; dot++) Glow(left - 20 + 9 * dot, middle - 3, 7, 7, 4, tier <= Found ? 0xE09A3C : 0xC9AE86, 1, 0.5f);
            if (tier == Found) Glow(left + 4, middle - 57, 114, 114, 32, Palette.Sun, 1);
            if (tier <= Found + 1) Framed($"{Chain}_{tier}", x, middle, size, tier > Found ? shadow : null);
            else Stretch("panel_inset", left, middle - 38, size, size);
            if (tier == Found) New(x + 46, middle - 60);
            if (tier > Found + 1) Canvas.DrawTitle("?", x, middle + 15, 40, 0xF7E7C4, 0xA8733F);
            left += size + 24;
        }
    }

    void New(float x, float y)
    {
        Stretch("badge_green", x - 36, y - 20, 72, 42);
        Canvas.DrawTitle("New", x, y + 8, 24, Palette.White, 0x1F5A33);
    }

    void Gift(float middle)
    {
        const float x = PanelLeft + PanelWidth - 130;
        Stretch("panel_card", x - 84, middle - 70, 168, 138);
        Canvas.DrawLine("Your gift", x, middle - 34, 25, 0x8A5A36, SKTextAlign.Center);
        Centre("icon_gem", x - 28, middle + 14, 76);
        Canvas.DrawTitle("1", x + 38, middle + 30, 48, Palette.White, 0x8E1A4A);
    }

    void Petals()
    {
        var random = new Random(5);
        Tint[] colours = [Palette.Blush, Palette.Rose, Palette.Sun, Palette.LeafLight];
        for (var i = 0; i < 46; i++)
        {
            using var tint = SKColorFilter.CreateBlendMode(colours[i % colours.Length].Sk(), SKBlendMode.Modulate);
            Canvas.Save();
            Canvas.Translate(random.Next(200, 1720), random.Next(160, 1000));
            Canvas.RotateDegrees(random.Next(360));
            Draw("spark_leaf", 0, 0, 0.3f + 0.35f * random.NextSingle(), tint);
            Canvas.Restore();
        }
    }
}
