using static Nimbrook.Art.Lanes;

namespace Nimbrook.Art;

/// <summary>
/// What lets a piece of land continue in others: a grain that is the same on all lines halfway between the corners of the grid, whatever
/// it does around the corner in the middle of the piece.
/// </summary>
/// <param name="Middle">The grid point in the middle of the piece.</param>
/// <param name="Seed">How far the grain is shifted there.</param>
sealed record LandJoint(Vector2 Middle, Vector2 Seed, float Below)
{
    public const float Thickness = 1, Taper = 0.42f;

    /// <summary>One turn a cell.</summary>
    const float Radius = 0.18f;

    public Bounds Bounds
    {
        get
        {
            var ground = Grid.ToGround(Middle.X, Middle.Y);
            return new(new(ground.X, -Below / 2, ground.Y), MathF.Sqrt(0.96f * 0.96f + Below * Below / 4));
        }
    }

    public Vec Grain(in Vec p)
    {
        var (x, y) = Grid.FromGround(p.X, p.Z);
        var share = Near(x - Of(Middle.X)) * Near(y - Of(Middle.Y));
        Wide turnX = x * MathF.Tau, turnY = y * MathF.Tau;
        return new((Cos(turnX) + Sin(turnY)) * Radius + share * Seed.X, p.Y, (Sin(turnX) + Cos(turnY)) * Radius + share * Seed.Y);
    }

    static Wide Near(Wide offset)
    {
        var left = Clamp01(One - offset * offset * 4f);
        return left * (Of(2) - left);
    }
}
