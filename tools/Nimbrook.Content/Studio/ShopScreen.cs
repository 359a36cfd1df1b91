namespace Nimbrook.Content;

/// <summary>The shop's eggs: one is free today, one is new, one is sold out until tomorrow.</summary>
sealed class ShopScreen(int samples) : MarketScreen(samples, "Eggs")
{
    protected override string Title => "Odda's Eggs";
    protected override (string Name, float Y) Guest => ("dragon_meadow_2", 192);

    protected override void Goods()
    {
        Egg(0, "Ember Egg", "dragon_ember_0", "green", "Free");
        Egg(1, "Leaf Egg", "dragon_meadow_0", "yellow", "90", "icon_coin");
        Egg(2, "Pebble Egg", "dragon_pebble_0", "yellow", "120", "icon_coin");
        Egg(3, "Dew Egg", "elf_brook_0", "yellow", "15", "icon_gem", isNew: true);
        Egg(4, "Blossom Egg", "elf_petal_0", "gray", "7:42:10", "icon_clock");
        Egg(5, "Cloud Egg", "dragon_cloud_0", "yellow", "60", "icon_gem");
    }

    void Egg(int place, string name, string picture, string button, string price, string? currency = null, bool isNew = false)
    {
        bool isFree = button == "green", isSoldOut = button == "gray";
        var card = Card(place, isFree ? "sun" : isSoldOut ? "mist" : "sky", isGolden: isFree);
        using var pale = isSoldOut ? Pale(2) : null;
        InNest(picture, card.X, card.Y + 156, 0.78f, pale);
        if (isSoldOut) Sign("Sold out", card.X, card.Y + 140);
        if (isNew) Tag(card, "violet", "New", 112);
        if (isFree) Tag(card, "green", "Today", 128);
        Canvas.DrawTitle(name, card.X, card.Y + 222, 33, Palette.White, Brown);
        Button(button, card.X, card.Y + ButtonMiddle, ButtonWidth, ButtonHeight, price, currency, 38);
    }

    protected override void Keeper()
    {
        Figure("portrait_odda", 1712, 1052, 0.94f, flip: true);
        Says("Warm, fresh and", "only a bit wobbly.");
    }
}
