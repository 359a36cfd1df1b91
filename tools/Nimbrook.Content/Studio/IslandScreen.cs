using System.Numerics;
using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>The Far Shore in play: craftsmen at the mine and at a house, a castle that waits for its last pieces, the jetty, and mist that horns lift.</summary>
sealed class IslandScreen(int samples) : PlayScreen(samples)
{
    const float CellWidth = 130, Scale = CellWidth / 192;

    static readonly Vector2 origin = new(300, 925);

    /// <summary>'.' is living land, 'x' is barren.</summary>
    static readonly string[] rows =
    [
        "    xxxxxx  ",
        "  ..xxxxxxx ",
        " ....xxxxxxx",
        " .....xxxxxx",
        " .......xxxx",
        "  ........x ",
        "    .....   ",
    ];

    static readonly (string Name, float X, float Y)[] objects =
    [
        ("harbour_site", 6.6f, 3.3f), ("mine_1", 3.1f, 5), ("building_site", 3.3f, 2.1f), ("harbour_1", 5.5f, 0.5f), ("harbour_1", 6.5f, 0.5f), ("harbour_1", 6.5f, 1.5f), ("harbour_2", 2.5f, 1.3f),
        ("harbour_3", 8.5f, 1.5f), ("harbour_4", 1.6f, 3.4f), ("horn_1", 4.5f, 0.6f), ("drift_pile_1", 8.5f, 3.5f), ("drift_pile_2", 11.4f, 2.6f), ("drift_pile_1", 9.5f, 4.5f), ("drift_pile_2", 10.5f, 3.6f),
        ("palm", 1.2f, 4.7f), ("palm", 10.4f, 1.5f), ("palm", 5.1f, 6.4f), ("drift_pile_1", 6.5f, 6.5f), ("coin_2", 3.6f, 1.2f), ("shell_2", 8.5f, 0.5f),
    ];

    static readonly (string Name, float X, float Y)[] craftsmen = [("craftsman_miner", 4.35f, 4.3f), ("craftsman_builder", 4.6f, 1.7f)];

    /// <summary>Where pick and hammer have just struck.</summary>
    static readonly (string Name, float X, float Y, float Size)[] dust =
    [
        ("spark_twinkle", 512, 452, 46), ("spark_star", 492, 486, 22), ("spark_puff", 530, 488, 60),
        ("spark_twinkle", 692, 606, 44), ("spark_star", 664, 590, 20), ("spark_puff", 676, 632, 52),
    ];

    protected override void Compose()
    {
        Air();
        Land();
        Harbour();
        Objects();
        Mist();
        Sunlight();
        Signs();
        Hud();
    }

    static Vector2 At(float x, float y) => origin + Grid.ToScreen(x, y) * new Vector2(1, -1) * CellWidth;

    static char Ground(int x, int y) => y >= 0 && y < rows.Length && x >= 0 && x < rows[0].Length ? rows[rows.Length - 1 - y][x] : ' ';

    void Land()
    {
        using var barren = SKColorFilter.CreateColorMatrix(Barren.Colours);
        var cells = (from y in Enumerable.Range(0, rows.Length) from x in Enumerable.Range(0, rows[0].Length) where Ground(x, y) != ' ' orderby y descending, x descending select (x, y)).ToList();
        foreach (var (x, y) in cells)
            foreach (var shore in LandPieces.ShoreOf(x, y, HasLand))
                if (shore.Earth != null) Piece(shore.Earth, shore.X, shore.Y, null);
        foreach (var (x, y) in cells)
            foreach (var shore in LandPieces.ShoreOf(x, y, HasLand)) Piece(shore.Grass, shore.X, shore.Y, Ground(x, y) == 'x' ? barren : null);
        foreach (var (x, y) in cells) Piece((x + y) % 2 == 0 ? "cell_turf_light" : "cell_turf_dark", x + 0.5f, y + 0.5f, Ground(x, y) == 'x' ? barren : null);

        static bool HasLand(int x, int y) => Ground(x, y) != ' ';
    }

    void Piece(string name, float x, float y, SKColorFilter? filter) => Draw(name, At(x, y).X, At(x, y).Y, Scale, filter);

    /// <summary>The jetty leaves the near shore; the boat lies at its end, and the crab minds the time.</summary>
    void Harbour()
    {
        var shore = At(7.6f, 0.04f);
        Draw("jetty", shore.X, shore.Y, Scale);
        Draw("boat", shore.X + 274, shore.Y + 152, Scale * 1.1f);
        Draw("crab", shore.X + 108, shore.Y + 130, Scale * 1.05f);
    }

    void Objects()
    {
        Centre("cell_gold", At(8.5f, 3.5f).X, At(8.5f, 3.5f).Y, CellWidth * 1.5f);
        var standing = objects.Select(o => (o.Name, At: At(o.X, o.Y), Scale)).Concat(craftsmen.Select(c => (c.Name, At: At(c.X, c.Y), Scale: Scale * 1.1f)));
        foreach (var (name, at, scale) in standing.OrderBy(s => s.At.Y)) Draw(name, at.X, at.Y, scale);
        foreach (var (name, x, y, size) in dust) Centre(name, x, y, size);
    }

    void Mist()
    {
        var i = 0;
        foreach (var (x, y) in new[] { (10.4f, 6.7f), (9.4f, 6.8f), (11.1f, 5.9f), (10.1f, 6f), (11.9f, 5.2f), (11.1f, 5.3f), (12f, 4.4f) }) Draw($"fog_{i++ % 4 + 1}", At(x, y).X, At(x, y).Y, 1.02f);
    }

    /// <summary>What belongs to a place on the land: who is busy how long, what is still needed, what a step costs.</summary>
    void Signs()
    {
        Clock("0:42", At(4.35f, 4.3f), 206);
        Clock("8:15", At(4.6f, 1.7f), 206);
        Clock("1:24:06", At(7.6f, 0) + new Vector2(112, 152), -18);
        Needs(At(6.6f, 3.3f) - new Vector2(20, 268));

        var pile = At(8.5f, 3.5f);
        Stretch("panel_tip", pile.X - 62, pile.Y - 152, 124, 68);
        Centre("icon_island_energy", pile.X - 28, pile.Y - 120, 54);
        Title("5", pile.X + 22, pile.Y - 107, 36);

        Stretch("panel_leaf", 1420, 172, 230, 88);
        Centre("icon_horn", 1470, 212, 66);
        Title("12 / 20", 1562, 226, 34, GreenEdge);
    }

    void Clock(string time, Vector2 at, float above)
    {
        float width = Lettering.Display.Width(time, 28) + 74;
        Stretch("counter", at.X - width / 2, at.Y - above - 24, width, 50);
        Centre("icon_clock", at.X - width / 2 + 14, at.Y - above, 54);
        Title(time, at.X + 14, at.Y - above + 10, 28, Palette.Ink);
    }

    /// <summary>The castle takes four halls; two are there.</summary>
    void Needs(Vector2 middle)
    {
        using var missing = SKColorFilter.CreateColorMatrix([0.3f, 0.4f, 0.1f, 0, 0, 0.3f, 0.4f, 0.1f, 0, 0, 0.3f, 0.4f, 0.1f, 0, 0.05f, 0, 0, 0, 0.4f, 0]);
        Stretch("panel_tip", middle.X - 186, middle.Y - 56, 372, 112);
        for (var i = 0; i < 4; i++)
        {
            var x = middle.X - 129 + i * 86;
            Stretch("slot", x - 41, middle.Y - 43, 82, 82);
            Draw("harbour_7", x, middle.Y + 20, 0.215f, i < 2 ? null : missing);
            if (i < 2) Centre("badge_green", x + 28, middle.Y + 26, 36);
            if (i < 2) Centre("icon_check", x + 28, middle.Y + 25, 22);
        }
    }

    void Hud()
    {
        Stretch("bar_frame", 120, 44, 300, 44);
        Stretch("bar_green", 126, 50, 190, 32);
        Portrait("portrait_wick", 18, 14, 120);
        Centre("icon_star", 134, 112, 62);
        Title("27", 134, 121, 26, YellowEdge);
        Title("Far Shore", 152, 34, 28, Palette.Ink, SKTextAlign.Left);
        Counter("icon_island_energy", "64/100", 640, 210);
        Counter("icon_horn", "12", 902, 150, more: false);
        Counter("icon_coin", "12,860", 1104, 220);
        Counter("icon_gem", "345", 1376, 180);
        Round("wood", "icon_settings", 1860, 54, 84);

        var top = 230f;
        foreach (var (icon, badge) in new[] { ("icon_quest", "2"), ("icon_book", ""), ("icon_trophy", "!") })
        {
            Round("yellow", icon, 66, top, 100);
            if (badge != "") Badge(badge, 104, top - 36);
            top += 122;
        }
        top = 400;
        foreach (var (icon, badge) in new[] { ("icon_shop", "1"), ("icon_bag", "") })
        {
            Round("blue", icon, 1854, top, 100);
            if (badge != "") Badge(badge, 1892, top - 36);
            top += 122;
        }
        Roster();
        Chosen();
        Round("blue", "icon_home", 1800, 970, 170);
        Title("Home", 1800, 1058, 38, BlueEdge);
    }

    /// <summary>Who works, and how long still; a third one can be hired.</summary>
    void Roster()
    {
        Stretch("panel_wood", 18, 894, 436, 176);
        var left = 40f;
        foreach (var (who, time) in new[] { ("craftsman_miner", "0:42"), ("craftsman_builder", "8:15") })
        {
            Portrait(who, left, 908, 118);
            Title(time, left + 59, 1046, 30);
            left += 130;
        }
        Stretch("slot", left, 908, 118, 118);
        using var shade = SKColorFilter.CreateBlendMode(((Tint)0x7FA9C4).Sk(), SKBlendMode.SrcIn);
        Canvas.Save();
        Canvas.ClipRoundRect(new SKRoundRect(new SKRect(left + 10, 916, left + 108, 1014), 18), antialias: true);
        Draw("craftsman_builder", left + 64, 1038, 0.46f, shade);
        Canvas.Restore();
        Button("yellow", left + 60, 1030, 132, 60, "Hire", null, 30);
    }

    void Chosen()
    {
        Stretch("panel_parchment", 620, 936, 700, 138);
        Stretch("slot", 648, 952, 100, 100);
        Centre("drift_pile_1", 698, 1000, 78);
        Title("Drift Pile", 770, 995, 34, align: SKTextAlign.Left);
        Words("Planks below, a chest at last", 770, 1030, 23, 0x7A4A2C);
        Button("green", 1200, 1002, 180, 80, "Clear");
    }
}
