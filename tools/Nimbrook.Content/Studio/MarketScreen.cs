using System.Numerics;
using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>The stall that all shops share, with a tab for each of them, the wallet and who keeps it.</summary>
abstract class MarketScreen(int samples, string tab, string? awning = null) : OverCamp(samples)
{
    const float StallX = 890, StallY = 1048;

    /// <summary>Cards stand on two shelves, three on each; a button hangs over a card's lower edge.</summary>
    protected const float CardWidth = 340, CardHeight = 286, CardGap = 22, ButtonWidth = 224, ButtonHeight = 74, ButtonMiddle = 278;

    static readonly float[] shelves = [338, 684];

    static readonly (string Name, string Icon, string Dot)[] tabs =
        [("Eggs", "dragon_ember_0", "1"), ("Chests", "chest_4", ""), ("Buildings", "icon_home", ""), ("Today", "icon_clock", "3"), ("Gems", "icon_gem", "")];

    protected sealed override void Lay()
    {
        SideTabs(284, 322, 134, tab, tabs);
        Draw(Guest.Name, 420, Guest.Y, 0.92f);
        Draw("market_stall", StallX, StallY);
        if (awning != null) Draw("market_awning_" + awning, StallX, StallY);
        foreach (int side in new[] { -1, 1 }) Lantern(StallX + side * 592, StallY - 706);
        Stretch("panel_leaf", StallX - 215, 114, 430, 116);
        Canvas.DrawTitle(Title, StallX, 192, 56, Palette.White, GreenEdge);
        Goods();
        Ship(2);
        Wallet();
        Keeper();
        Close(1524, 126);
    }

    /// <summary>Takes what was bought to the camp. Goods fly onto its deck.</summary>
    void Ship(int goods)
    {
        Stand("ship", 140, 304, 204);
        Badge(goods.ToString(), 214, 144, "badge_green");
    }

    /// <summary>A paper lantern hung from the awning's edge, in its own light.</summary>
    void Lantern(float x, float y)
    {
        Glow(x, y + 50, 400, Palette.Orange, 0.7f);
        Draw("lantern_4", x, y + 98, 0.58f);
    }

    protected abstract string Title { get; }

    /// <summary>Who looks over the awning.</summary>
    protected abstract (string Name, float Y) Guest { get; }

    protected abstract void Goods();
    protected abstract void Keeper();

    /// <summary>An empty card at one of the six places, with a window for the goods. Gives the middle of its upper edge.</summary>
    protected Vector2 Card(int place, string window = "sky", float windowHeight = 166, bool isGolden = false)
    {
        var middle = new Vector2(StallX + (place % 3 - 1) * (CardWidth + CardGap), shelves[place / 3]);
        float left = middle.X - CardWidth / 2;
        if (isGolden) Stretch("card_gold", left - 9, middle.Y - 8, CardWidth + 18, CardHeight + 20);
        else Stretch("panel_card", left, middle.Y, CardWidth, CardHeight);
        Stretch("window_" + window, left + 14, middle.Y + 12, CardWidth - 28, windowHeight);
        if (isGolden) Within(left + 20, middle.Y + 18, CardWidth - 40, windowHeight - 12, () => Shine(middle.X, middle.Y + windowHeight * 0.6f, 460));
        return middle;
    }

    protected void Tag(Vector2 card, string colour, string text, float width) => Tag(colour, text, card.X - CardWidth / 2 - 14, card.Y + 22, width);

    protected void Says(string first, string second)
    {
        Stretch("speech_bubble", 1546, 344, 356, 176);
        Words(first, 1724, 414, 29);
        Words(second, 1724, 452, 29);
    }
}
