namespace Nimbrook;

public static class QmBoundsExtensions
{
    public static Vector2 RandomPoint(this Box box) => new(
        box.Center.X + Globals.Random(-0.5f, 0.5f) * box.Size.X,
        box.Center.Y + Globals.Random(-0.5f, 0.5f) * box.Size.Y);
}
