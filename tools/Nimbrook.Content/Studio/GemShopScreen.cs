using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>The shop's gems, from a handful to a casket. Nobody pays for them.</summary>
sealed class GemShopScreen(int samples) : MarketScreen(samples, "Gems", "violet")
{
    protected override string Title => "Gems for All";
    protected override (string Name, float Y) Guest => ("dragon_cloud_2", 186);

    protected override void Goods()
    {
        Pack(0, "Handful", "gems_handful", "60", 158);
        Pack(1, "Pouch", "gems_pouch", "330", 154);
        Pack(2, "Bucket", "gems_bucket", "780", 164);
        Pack(3, "Barrel", "gems_barrel", "1,500", 168);
        Pack(4, "Cart", "gems_cart", "4,000", 208);
        Pack(5, "Casket", "gems_casket", "8,200", 192);
    }

    void Pack(int place, string name, string picture, string amount, float size)
    {
        bool isBest = place == 5;
        var card = Card(place, isBest ? "sun" : "sky", isGolden: isBest);
        Stand(picture, card.X + (isBest ? 34 : 0), card.Y + 174, size);
        if (isBest) Tag(card, "red", "Best value", 176);
        Words(name, card.X - CardWidth / 2 + 24, card.Y + 220, 27, null, SKTextAlign.Left);
        float width = Lettering.Display.Width(amount, 38), right = card.X + CardWidth / 2 - 24;
        Canvas.DrawTitle(amount, right, card.Y + 222, 38, Palette.White, 0x9C1F56, SKTextAlign.Right);
        Centre("icon_gem", right - width - 30, card.Y + 209, 46);
        Button("green", card.X, card.Y + ButtonMiddle, ButtonWidth, ButtonHeight, "Take", null, 38);
    }

    protected override void Keeper()
    {
        Figure("portrait_odda", 1712, 1052, 0.94f, flip: true);
        Says("No real money here.", "Help yourself!");
    }
}
