using System.Numerics;
using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>The camp with brooklings living in it: they fetch, carry, build, yawn, sleep and play, and mist waits for more Glow.</summary>
sealed class LifeScreen(int samples) : BoardStage(samples, rows, new(470, 1000), 120)
{
    static readonly string[] rows =
    [
        "    ~....     ",
        "   .~.......  ",
        "  ..~........ ",
        " ...~..........",
        " ...~..........",
        "....~..........",
        "....~..........",
        "....~........",
        "....~.......",
        "....~......",
        "  ..~.....",
        "     ....",
    ];

    /// <summary>What lies or stands on a cell.</summary>
    static readonly (string Name, float X, float Y)[] things =
    [
        ("home_burrow", 1, 6), ("tree_5", 2, 9), ("flower_6", 0, 3), ("fruit_1", 2, 3), ("fruit_1", 2, 4), ("egg_3", 2, 1),
        ("statue", 7, 5), ("harvest_berries", 8, 8), ("harvest_berries", 9, 8), ("lantern_5", 5, 9), ("tree_6", 5, 11), ("tree_3", 7, 10),
        ("flower_4", 6, 1), ("flower_4", 7, 1), ("dew_3", 11, 3), ("stone_3", 9, 1), ("mushroom_4", 8, 0),
    ];

    /// <summary>What grows between the cells.</summary>
    static readonly (string Name, float X, float Y)[] plants =
    [
        ("tuft_3", 3.1f, 7.9f), ("tuft_1", 1.05f, 1.95f), ("tuft_2", 6, 4.05f), ("pebbles", 5.15f, 6), ("tuft_3", 9, 7.1f), ("tuft_1", 8.05f, 3.95f), ("pebbles", 3.85f, 2.1f),
        ("tuft_2", 11.1f, 3), ("tuft_1", 6.1f, 0.1f), ("tuft_2", 3, 6), ("tuft_1", 8, 10.1f), ("tuft_3", 5.1f, 2), ("pebbles", 10, 6.9f),
    ];

    protected override void Compose()
    {
        Air();
        Land();
        foreach (var (name, x, y) in plants) Lie(name, x, y);
        Lie("footbridge", 4.5f, 4.5f);
        foreach (var (name, x, y) in things) Stand(name, x, y);
        Stand("site_2", 9, 2.9f, 1.2f);
        Folk();
        DrawStanding();
        Mist(from x in Enumerable.Range(11, 7) from y in Enumerable.Range(3, 9) where x + y * 0.3f > 13.2f select ((float)x, (float)y));
        GlowSign(12.5f, 5.1f, 1.4f, 38, 48);
        Work();
        Sunlight();
        Hud();
    }

    void Folk()
    {
        Act("dragon_brook_2", Pose.Carry, 4.05f, 4.1f, up: 0.17f, load: () => Centre("fruit_1", -14, -74, 106));
        Later(4, 4, () => Draw("footbridge_rail", 0, -6));
        Act("dragon_meadow_2", Pose.Reach, 7.1f, 7.75f, flip: true);
        Act("elf_acorn_3", Pose.Work, 7.85f, 2.45f, flip: true, load: Hammer);
        Act("elf_brook_2", Pose.Yawn, 2.5f, 5.1f);
        Act("dragon_cloud_2", Pose.Glad, 8.7f, 5.9f, flip: true);
        Act("elf_petal_2", Pose.Glad, 9.8f, 5.5f);
        Act("dragon_ember_1", Pose.Sit, 6.1f, 5.95f);
        Act("dragon_pebble_3", Pose.Sit, 5.1f, 2.9f);
        Act("dragon_ember_4", Pose.Stand, 5.5f, 6.7f);
    }

    /// <summary>Bars and puffs above those who work and sleep.</summary>
    void Work()
    {
        Bar("icon_buff_fingers", "bar_green", 0.6f, 8, 8, 0.95f);
        Bar("icon_buff_hammer", "bar_yellow", 0.7f, 9, 2.9f, 1.22f, 132);
        Bar("icon_buff_nap", "bar_blue", 0.4f, 1, 6, 1.1f, 132);
        var yawner = At(2.9f, 5.5f);
        Draw("zzz", yawner.X + 52, yawner.Y - 112, 0.34f);
        foreach (var (x, y, size) in new[] { (10.5f, 7.9f, 38f), (10.85f, 8.4f, 30) }) Centre("icon_music", At(x, y).X, At(x, y).Y, size);
        var chimney = At(1.5f, 6.44f) + new Vector2(36, -116);
        foreach (var (x, y, size) in new[] { (22f, -34f, 0.34f), (52, -76, 0.48f), (42, -130, 0.64f) }) Draw("snore_puff", chimney.X + x, chimney.Y + y, size);
    }

    void Hud()
    {
        Player("Brookside Camp", "4", 0.66f);
        Counters(690, ("icon_energy", "28/30", 190), ("icon_stone", "140", 200), ("icon_coin", "860/1500", 220), ("icon_gem", "24", 180));
        Round("wood", "icon_settings", 1860, 54, 84);
        var top = 230f;
        foreach (var (icon, badge) in new[] { ("icon_quest", "3"), ("icon_book", "!"), ("icon_gift", "") })
        {
            Round("yellow", icon, 66, top, 100, badge);
            top += 122;
        }
        Round("blue", "icon_shop", 1854, 620, 100);
        Round("blue", "icon_bag", 1854, 742, 100, "2");
        LevelsButton();

        Draw("wick", 118, 1046);
        Stretch("speech_bubble", 204, 834, 284, 146);
        Canvas.DrawLine("Who yawned?", 236, 886, 28, 0x5B3423);
        Canvas.DrawLine("Now I have to.", 236, 922, 28, 0x5B3423);
        Chosen();
    }

    /// <summary>The brookling that was tapped: its name, its kind, and how much it can do before its nap.</summary>
    void Chosen()
    {
        Stretch("panel_parchment", 700, 936, 640, 138);
        Stretch("slot", 728, 952, 100, 100);
        Draw("dragon_brook_2", 778, 1038, 0.5f);
        Canvas.DrawTitle("Pip", 850, 995, 34, Palette.White, 0x5B3423, SKTextAlign.Left);
        Canvas.DrawLine("Brookfin  ·  three jobs, then a nap", 850, 1030, 22, 0x7A4A2C);
        Round("blue", "icon_book", 1286, 1002, 72);
    }
}
