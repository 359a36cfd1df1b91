/*
 * Moves a box by its centre and tests points against its four edges, which count as inside; Y
 * grows upwards.
 */
namespace Nimbrook;

public partial class UberBounds
{
    public void CenterOn(float x, float y) =>
        (Left, Right, Top, Bottom) = (x - HalfWidth, x + HalfWidth, y + HalfHeight, y - HalfHeight);

    public bool ContainsX(float x) => Left <= x && x <= Right;
    public bool ContainsY(float y) => Bottom <= y && y <= Top;
    public bool Contains(Node transform) => ContainsX(transform.WorldPosition.X) && ContainsY(transform.WorldPosition.Y);
}
