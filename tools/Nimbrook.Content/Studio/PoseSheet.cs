using System.Numerics;
using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>The same figures in every pose, for those who make their clips.</summary>
sealed class PoseSheet(int samples) : BoardStage(samples, [], new(0, 0), 160)
{
    static readonly (string Name, Pose Pose)[] poses =
    [
        ("stand", Pose.Stand), ("walk", Pose.Walk), ("carry", Pose.Carry), ("reach", Pose.Reach), ("work", Pose.Work), ("throw", Pose.Throw), ("leap", Pose.Leap), ("yawn", Pose.Yawn), ("sit", Pose.Sit), ("glad", Pose.Glad),
    ];

    protected override void Compose()
    {
        Canvas.Clear(new SKColor(0xA9, 0xDA, 0x54));
        string[] figures = ["dragon_brook_2", "dragon_ember_3", "elf_acorn_3", "elf_petal_2"];
        for (var row = 0; row < figures.Length; row++)
            for (var column = 0; column < poses.Length; column++)
            {
                var (name, pose) = poses[column];
                Canvas.Save();
                Canvas.Translate(96 + column * 192, 240 + row * 262);
                Canvas.DrawLine(name, 0, 26, 22, Palette.Ink, SKTextAlign.Center);
                Act(figures[row], pose, -0.5f, -0.44f, load: Load(name));
                DrawStanding();
                Canvas.Restore();
            }
    }

    Action? Load(string pose) => pose switch
    {
        "carry" => () => Centre("fruit_1", -14, -74, 106),
        "work" => Hammer,
        "throw" => () => Draw("spark_glow", -40, -40, 0.6f),
        _ => null,
    };
}
