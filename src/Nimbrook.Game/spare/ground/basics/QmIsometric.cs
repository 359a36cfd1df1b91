namespace CorvaneGames.Nimbrook;

/// <summary>Leads from a slanted grid to places in the world.</summary>
public sealed record QmIsometric(float A, float B, float C, float D)
{
    public float AD_minus_BC => A * D - B * C;

    public Vector2 GetPosition2D(Vector2 v) => new(A * v.X + B * v.Y, C * v.X + D * v.Y);

    /// <summary>What lies further up lies further back.</summary>
    public Vector3 GetPosition3D(Vector2 v) => new(GetPosition2D(v), GetPosition2D(v).Y);

    public override string ToString() => $"(A: {A}, B: {B}, C: {C}, D: {D})";
}
