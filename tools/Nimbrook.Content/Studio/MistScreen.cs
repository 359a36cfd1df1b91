using System.Numerics;
using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>
/// The mist lifts: a newly hatched brookling's lights have filled the board, and the land comes free cell by cell. The counters and
/// buttons have stepped aside.
/// </summary>
sealed class MistScreen(int samples) : BoardStage(samples, rows, new(600, 1330), 165)
{
    static readonly string[] rows =
    [
        "   .244444444",
        "  ...24444444",
        " .....2444444",
        ".......344444",
        ".......244444",
        "........34444",
        "........24444",
        ".........3444",
        "..........444",
        "...........4 ",
        "............ ",
        "........... ",
    ];

    static readonly Vector2 hatched = new(2.2f, 5.5f), board = new(7.35f, 9.3f);

    /// <summary>The cells that have just come free, the newest last.</summary>
    static readonly (int X, int Y)[] free = [(6, 8), (7, 6), (7, 7), (8, 5), (6, 9), (8, 6), (9, 4)];

    /// <summary>Cells whose mist is leaving, and how far it has gone.</summary>
    static readonly (float X, float Y, float Gone)[] leaving = [(9.2f, 6.2f, 0.42f), (10.2f, 4, 0.3f), (8, 8, 0.62f), (9.6f, 5.2f, 0.7f)];

    protected override void Compose()
    {
        Air();
        Land();
        foreach (var (name, x, y) in new[] { ("tuft_3", 3f, 5f), ("tuft_1", 5, 3.05f), ("tuft_2", 7, 4), ("tuft_1", 1, 7), ("pebbles", 4, 7), ("tuft_3", 9, 3) }) Lie(name, x, y);
        for (var i = 1; i < free.Length; i++) Flash(free[i].X, free[i].Y, Palette.Sun.Lighter(0.6f), 0.07f * i);
        foreach (var (name, x, y) in new[]
        {
            ("tree_5", 1f, 9f), ("mushroom_4", 4, 2), ("flower_4", 6, 2.6f), ("flower_4", 7, 2.6f), ("flower_1", 6, 8), ("flower_6", 6, 1.25f),
            ("dragon_pebble_0", 7, 6), ("dragon_pebble_0", 8, 5), ("dragon_pebble_0", 9, 5), ("coin_1", 7, 7), ("dew_2", 8, 7),
        }) Stand(name, x, y, pale: Depth((int)x, (int)y));
        Act("dragon_ember_1", Pose.Glad, hatched.X, hatched.Y, size: 1.15f);
        Act("dragon_meadow_2", Pose.Glad, 0.8f, 6, flip: true);
        Act("elf_petal_2", Pose.Reach, 4.3f, 5.2f, flip: true);
        Act("dragon_brook_3", Pose.Stand, 4.7f, 3.7f, flip: true);
        Act("elf_acorn_1", Pose.Glad, 2.3f, 3.4f, flip: true);
        DrawStanding();
        Mist(from x in Enumerable.Range(1, 14) from y in Enumerable.Range(4, 11) where x + y > (x < 6 || x > 9 ? 14 : x == 6 ? 15 : 16) select ((float)x, (float)y));
        foreach (var (x, y, gone) in leaving) Lifting(x, y, gone);
        foreach (var (x, y) in free) Petals(At(x + 0.5f, y + 0.5f) - new Vector2(0, 70), 140, 11, x * 10 + y);
        var shine = At(board.X, board.Y) - new Vector2(0, 150);
        Centre("ray_wheel", shine.X, shine.Y, 700);
        GlowSign(board.X, board.Y, 1.4f, 6, 6);
        Lights();
        Say("I am Cinder!", At(hatched.X, hatched.Y).X + 148, At(hatched.X, hatched.Y).Y - 128);
        Sunlight();
    }

    /// <summary>They fly from the hatchling to the sun on the board.</summary>
    void Lights()
    {
        Vector2 from = At(hatched.X + 0.6f, hatched.Y + 0.5f) - new Vector2(0, 250), to = At(board.X, board.Y) - new Vector2(140, 150), over = new(from.X + 130, 90);
        for (var i = 0; i < 12; i++)
        {
            float t = (i + 0.2f) / 12;
            var at = Vector2.Lerp(Vector2.Lerp(from, over, t), Vector2.Lerp(over, to, t), t);
            Spark("spark_glow", Palette.Sun, at.X, at.Y, 120, 0.6f);
            Draw("light_4", at.X, at.Y + 14, 0.34f + 0.3f * MathF.Sin(t * MathF.PI));
            Spark("spark_twinkle", Palette.White, at.X + 26 * MathF.Sin(i * 2.3f), at.Y + 34 + 14 * MathF.Cos(i * 1.7f), 12 + i % 3 * 7);
        }
    }
}
