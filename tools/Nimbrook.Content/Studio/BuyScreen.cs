using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>The question before gems are spent: what it is, what it does, what it costs.</summary>
sealed class BuyScreen(int samples) : OverCamp(samples)
{
    const float Left = 560, Top = 260, PanelWidth = 860, PanelHeight = 640, Middle = Left + PanelWidth / 2;

    protected override void Lay()
    {
        Shine(Middle, 480, 1500, 0.5f);
        Draw("portrait_odda", 336, 1010, 1.04f);
        Stretch("panel_parchment", Left, Top, PanelWidth, PanelHeight);
        Stretch("ribbon_title", Middle - 300, Top - 50, 600, 124);
        Canvas.DrawTitle("Cloud Egg", Middle, Top + 24, 58, Palette.White, RedEdge);
        Goods();
        Meaning();
        Price();
        Wallet();
        Close(Left + PanelWidth - 20, Top + 20);
    }

    void Goods()
    {
        float left = Left + 48, top = Top + 100, width = 300, height = 340;
        Stretch("window_sun", left, top, width, height);
        Within(left + 8, top + 8, width - 16, height - 16, () => Shine(left + width / 2, top + 190, 620));
        InNest("dragon_cloud_0", left + width / 2, top + 288, 1.25f);
        Twinkles((left + 52, top + 80, 44), (left + 254, top + 130, 36), (left + 240, top + 58, 24));
    }

    void Meaning()
    {
        float left = Left + 380, top = Top + 100;
        Words("Merge three, and a", left, top + 44, 31, null, SKTextAlign.Left);
        Words("Puffling hatches.", left, top + 84, 31, null, SKTextAlign.Left);
        Stretch("panel_inset", left, top + 112, 432, 140);
        for (int egg = 0; egg < 3; egg++) Centre("dragon_cloud_0", left + 56 + egg * 64, top + 182, 92);
        Centre("icon_play", left + 266, top + 182, 50);
        Centre("dragon_cloud_1", left + 356, top + 176, 132);
        Centre("icon_buff_feet", left + 34, top + 300, 62);
        Words("A fast runner, and rare", left + 76, top + 310, 28, null, SKTextAlign.Left);
    }

    void Price()
    {
        float y = Top + 530;
        Stretch("button_green", Middle - 210, y - 54, 420, 112);
        Canvas.DrawTitle("Buy", Middle - 82, y + 16, 56, Palette.White, GreenEdge);
        Centre("icon_gem", Middle + 38, y - 4, 74);
        Canvas.DrawTitle("60", Middle + 122, y + 16, 52, Palette.White, GreenEdge);
    }
}
