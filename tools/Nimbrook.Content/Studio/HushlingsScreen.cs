using System.Numerics;
using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>An islet on which hushlings come out of their hole: one turns the land grey, and brooklings throw themselves against it.</summary>
sealed class HushlingsScreen(int samples) : BoardStage(samples, rows, new(600, 930), 142)
{
    static readonly string[] rows =
    [
        " ..123321 ",
        "...1243321",
        "....133321",
        ".....12211",
        "......... ",
        " ......   ",
    ];

    static readonly (string Name, float X, float Y)[] things =
    [
        ("flower_5", 1, 1), ("flower_1", 6, 1), ("stone_2", 0, 3), ("stone_2", 1, 4), ("stone_1", 2, 5), ("flower_2", 3, 4), ("stone_3", 9, 3), ("stone_1", 8, 2), ("dragon_ember_0", 4, 0),
    ];

    /// <summary>Where the one that means harm stands.</summary>
    static readonly Vector2 grudge = new(5, 3);

    protected override void Compose()
    {
        Back("sky_peaks");
        Land();
        foreach (var (x, y) in new[] { (4, 3), (5, 2), (6, 2), (4, 4) }) Flash(x, y, Palette.Violet, 0.22f);
        Mark("cell_red", 1, 1);
        foreach (var (name, x, y) in things) Stand(name, x, y, pale: Depth((int)x, (int)y));
        Stand("hush_hole", 7.7f, 5, 1.3f);
        Act("hushling_mumble", Pose.Stand, grudge.X, grudge.Y, size: 1.6f, load: () => Draw("hushling_eyes_evil", 0, -88));
        Act("hushling_mumble", Pose.Stand, 7.5f, 3.95f);
        Act("dragon_ember_2", Pose.Leap, 3.35f, 3, flip: true);
        Act("dragon_pebble_2", Pose.Throw, 2.75f, 1.2f, flip: true);
        Act("elf_acorn_3", Pose.Leap, 6.3f, 1.9f);
        foreach (var (x, y) in new[] { (4.3f, 4.5f), (5.6f, 4.4f), (6.5f, 3.3f), (4, 3.2f), (5.2f, 2), (6.3f, 2.3f) }) Creep(x, y);
        DrawStanding();
        Fight();
        Sunlight();
        Hud();
    }

    /// <summary>A wisp of mist that feels its way over the ground.</summary>
    void Creep(float x, float y) => Later(x - 0.5f, y - 0.44f, () =>
    {
        using var clear = SKColorFilter.CreateBlendMode(SKColors.White.WithAlpha(165), SKBlendMode.Modulate);
        Canvas.Scale(1, 0.6f);
        Draw("fog_1", 0, 0, 0.42f, clear);
    });

    void Fight()
    {
        Bar("icon_life", "bar_red", 0.55f, grudge.X, grudge.Y, 1.65f, 170);
        var middle = At(grudge.X + 0.5f, grudge.Y + 0.44f);
        foreach (var (x, y, size) in new[] { (-104f, -96f, 150f), (96, -60, 110) })
        {
            Spark("spark_rays", Palette.Sun, middle.X + x, middle.Y + y, size);
            Spark("spark_star", Palette.Sun, middle.X + x, middle.Y + y, size * 0.42f, turn: x);
            for (var i = 0; i < 7; i++)
                Spark("spark_star", i % 2 == 0 ? Palette.White : Palette.Orange,
                    middle.X + x + MathF.Sign(x) * size * 0.62f * MathF.Cos(i * 0.5f - 1.5f),
                    middle.Y + y + size * 0.62f * MathF.Sin(i * 0.5f - 1.5f),
                    14 + i % 3 * 6, turn: i * 40);
        }
        Canvas.Save();
        Canvas.Translate(middle.X - 62, middle.Y + 30);
        Canvas.RotateDegrees(-48);
        Draw("projectile_spark", 0, 0, 0.9f);
        Canvas.Restore();
        Vector2 from = At(5.1f, 3.6f), to = At(1.5f, 1.9f) - new Vector2(0, 60);
        for (var i = 0; i < 6; i++)
        {
            var at = Vector2.Lerp(from, to, 0.3f + i * 0.06f) - new Vector2(0, 50 * MathF.Sin((0.3f + i * 0.06f) * MathF.PI));
            Spark("spark_puff", Palette.Lilac, at.X, at.Y, 20 + i * 6, 0.35f + i * 0.08f);
        }
        var shot = Vector2.Lerp(from, to, 0.7f) - new Vector2(0, 40);
        Canvas.Save();
        Canvas.Translate(shot.X, shot.Y);
        Canvas.Scale(-0.9f, 0.9f);
        Draw("projectile_mutter", 0, 0);
        Canvas.Restore();
        Say("Go to bed, cloud!", 960, 384, flip: true);
        Say("Is it night yet?", 1560, 262);
    }

    void Hud()
    {
        Stretch("counter", 30, 28, 248, 56);
        Canvas.DrawTitle("Points 240", 154, 66, 30, Palette.White, Palette.Ink);
        Stretch("panel_leaf", 848, 16, 224, 84);
        Centre("stone_4", 902, 56, 62);
        Canvas.DrawTitle("0/1", 990, 72, 40, Palette.White, 0x1F5A33);
        Counters(1190, ("icon_coin", "860/1500", 220), ("icon_gem", "24", 180));
        Round("wood", "icon_settings", 1860, 54, 84);
        var top = 244f;
        foreach (var (icon, done, star) in new[] { ("stone_2", "3/4", "icon_star_empty"), ("dew_2", "7/10", "icon_star_empty"), ("flower_5", "2/2", "icon_star") })
        {
            Stretch("panel_card", 30, top, 258, 96);
            Centre(icon, 76, top + 44, 74);
            Canvas.DrawTitle(done, 168, top + 57, 34, 0x5B3423, 0xFFF4DA);
            Centre(star, 252, top + 45, 52);
            top += 112;
        }
        Round("blue", "icon_home", 1800, 946, 124);
    }
}
