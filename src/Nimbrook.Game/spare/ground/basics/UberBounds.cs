namespace Nimbrook;

public partial class UberBounds
{
    public void CenterOn(float x, float y) =>
        (Left, Right, Top, Bottom) = (x - HalfWidth, x + HalfWidth, y + HalfHeight, y - HalfHeight);

    public bool Contains(Node transform) => ContainsX(transform.WorldPosition.X) && ContainsY(transform.WorldPosition.Y);
}
