/*
 * Only the four edges are stored; centre and size are worked out at each read. Left 2 and Right 6
 * give Width 4 and X 4.
 */
namespace Nimbrook;

/// <summary>A rectangle within which something may move.</summary>
public sealed partial class UberBounds(float left, float right, float bottom, float top)
{
    public float Left = left, Right = right, Top = top, Bottom = bottom;

    public UberBounds() : this(0, 0, 0, 0) { }

    public float X => Left + HalfWidth;
    public float Y => Bottom + HalfHeight;
    public float Width => Right - Left;
    public float Height => Top - Bottom;
    public float HalfWidth => Width * 0.5f;
    public float HalfHeight => Height * 0.5f;
}
