using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>A small offer: three things in Odda's basket, for gems or not at all.</summary>
sealed class OfferScreen(int samples) : SeasonStage(samples)
{
    const float Middle = 850, Top = 540, Width = 900, Height = 488, BasketFoot = 580, BasketScale = 0.84f;
    const float GoodsTop = 668, GoodsSize = 142, GoodsGap = 270;

    static readonly (string Picture, string Name, string Amount)[] goods = [("dew_4", "Dew Orbs", "2"), ("dragon_meadow_0", "Leaf Egg", "1"), ("fruit_peaches", "Cloud Peaches", "3")];

    protected override void Compose()
    {
        DimmedCamp(0x2A2558, 0.46f);
        Shine(Middle, 340, 1250, 0.85f);
        Stretch("panel_parchment", Middle - Width / 2, Top, Width, Height);
        Basket();
        Stretch("ribbon_title", Middle - 330, 556, 660, 120);
        Canvas.DrawTitle("Odda's basket", Middle, 628, 54, Palette.White, OnRose);
        for (var i = 0; i < goods.Length; i++) Goods(Middle + (i - 1) * GoodsGap, goods[i]);
        Button("wood", "No, thanks", Middle - 205, 924, 330, 104);
        Button("yellow", "45", Middle + 195, 924, 350, 104, "icon_gem");
        Draw("portrait_odda", 1590, 1064, 1.05f);
        Stretch("speech_bubble", 1400, 250, 430, 188);
        Lines(1616, 322, 30, Brown, SKTextAlign.Center, "Packed this morning.", "Take it, or don't.");
        TimeLeft("Here until tonight", Middle, 1024);
    }

    void Basket()
    {
        Draw("basket_back", Middle, BasketFoot, BasketScale);
        Draw("dragon_meadow_0", Middle, BasketFoot - 166, 1.1f);
        Draw("dew_4", Middle - 150, BasketFoot - 150, 1.05f);
        Draw("fruit_peaches", Middle + 156, BasketFoot - 158, 1.1f);
        Draw("basket_front", Middle, BasketFoot, BasketScale);
        Twinkles((Middle - 230, 290, 60), (Middle + 80, 190, 46), (Middle + 240, 270, 54), (Middle - 90, 160, 34));
    }

    void Goods(float x, (string Picture, string Name, string Amount) one)
    {
        Stretch("slot", x - GoodsSize / 2, GoodsTop, GoodsSize, GoodsSize);
        Centre(one.Picture, x, GoodsTop + 66, 102);
        Canvas.DrawTitle(one.Amount, x + 52, GoodsTop + 130, 36, Palette.White, Palette.Ink);
        Canvas.DrawLine(one.Name, x, GoodsTop + 176, 28, Brown, SKTextAlign.Center);
    }
}
