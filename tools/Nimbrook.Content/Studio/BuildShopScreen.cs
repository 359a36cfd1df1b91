namespace Nimbrook.Content;

/// <summary>The shop's buildings: what each does, what it costs, how many of them the camp has and may have.</summary>
sealed class BuildShopScreen(int samples) : MarketScreen(samples, "Buildings", "blue")
{
    const float WindowHeight = 148;

    protected override string Title => "Buildings";
    protected override (string Name, float Y) Guest => ("elf_acorn_2", 172);

    protected override void Goods()
    {
        ForSale(0, "Burrow", "home_burrow", "A good bed", 1, 3, "40");
        ForSale(1, "Leaf House", "home_leafhouse", "Much shorter naps", 0, 2, "160");
        Locked(2, "Treetop Inn", "home_treetop", 18, 24);
        ForSale(3, "Coin Jar", "jar_1", "Holds 500 coins", 2, 4, "25");
        ForSale(4, "Stone Yard", "yard_3", "Holds 1,700 stone", 0, 1, "320");
        ForSale(5, "Coin Cellar", "jar_3", "Holds 6,000 coins", 1, 1, "");
    }

    void ForSale(int place, string name, string picture, string does, int owned, int allowed, string price)
    {
        var card = Card(place, windowHeight: WindowHeight);
        Stand(picture, card.X, card.Y + 158, 156);
        Stretch("counter", card.X + 62, card.Y + 20, 88, 42);
        Canvas.DrawTitle($"{owned}/{allowed}", card.X + 106, card.Y + 50, 26, Palette.White, Palette.Ink);
        Text(card.X, card.Y, name, does);
        if (owned < allowed) Button("yellow", card.X, card.Y + ButtonMiddle, ButtonWidth, ButtonHeight, price, "icon_stone", 38);
        else Button("gray", card.X, card.Y + ButtonMiddle, ButtonWidth, ButtonHeight, "All built", "icon_check", 32);
    }

    void Locked(int place, string name, string picture, int stars, int needed)
    {
        var card = Card(place, "mist", WindowHeight);
        using var shade = Silhouette(0x6C5E94);
        Stand(picture, card.X, card.Y + 158, 156, shade);
        Centre("icon_lock", card.X + 92, card.Y + 108, 74);
        Text(card.X, card.Y, name, $"Opens at {needed} stars");
        Button("gray", card.X, card.Y + ButtonMiddle, ButtonWidth, ButtonHeight, $"{stars}/{needed}", "icon_star", 36);
    }

    void Text(float x, float y, string name, string does)
    {
        Canvas.DrawTitle(name, x, y + 196, 32, Palette.White, Brown);
        Words(does, x, y + 226, 23);
    }

    protected override void Keeper()
    {
        Draw("portrait_wick", 1722, 1046, 0.9f);
        Says("Measure twice.", "Then ask me.");
    }
}
