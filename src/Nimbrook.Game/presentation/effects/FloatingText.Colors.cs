/*
 * Maps a text's color ID to its tint; White, like any undefined value, falls to the default arm.
 */
namespace Nimbrook;

public sealed partial class FloatingText
{
    public static Color ColorOf(InfoTextColorID color) => color switch
    {
        InfoTextColorID.Blue => new(0.62f, 0.87f, 1),
        InfoTextColorID.Green => new(0.72f, 0.95f, 0.52f),
        InfoTextColorID.Red => new(1, 0.56f, 0.52f),
        InfoTextColorID.Yellow => new(1, 0.86f, 0.38f),
        _ => Color.White,
    };
}
