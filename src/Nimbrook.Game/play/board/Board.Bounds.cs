namespace Nimbrook;

public sealed partial class Board
{
    const float Endless = 999999;                       // in depth
    const float WideX = 14, WideY = 16;                 // beyond the land, for objects off the grid

    public Box m_bounds, m_boundsWideForOffGridObjects; // in the world

    public float CenterX => m_bounds.Center.X;
    public float CenterY => m_bounds.Center.Y;

    public bool InWideBounds_WorldSpace(Vector3 pos) => m_boundsWideForOffGridObjects.Contains(pos);

    /// <summary>Measures the land that the map has, also where fog still hides it. Cells that come later change nothing.</summary>
    public void LockInBounds()
    {
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        for (int x = 0; x < m_widthInCells; x++)
            for (int y = 0; y < m_heightInCells; y++)
                if (m_mapData!.HasGround(x, y))
                {
                    var corner = MapGridToWorld(x, y);
                    (min, max) = (Vector2.Min(min, corner), Vector2.Max(max, corner));
                }

        var center = new Vector3((min + max) / 2, 0);
        m_bounds = new(center, new(max - min, Endless));
        m_boundsWideForOffGridObjects = new(center, new(max.X - min.X + WideX, max.Y - min.Y + WideY, Endless));
    }
}
