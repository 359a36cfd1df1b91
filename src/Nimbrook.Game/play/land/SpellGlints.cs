namespace Nimbrook;

/// <summary>Hushed land lies under a spell: now and then a glint rises from it, wherever the player looks.</summary>
public sealed class SpellGlints : Component
{
    const float SecondsBetween = 0.16f;
    const int Tries = 4;                                // to find a hushed place that can be seen

    public Particles Glint = null!;                     // from the template; it waits to be asked

    float wait;

    protected override void OnFrame()
    {
        wait -= Time.Delta;
        if (wait > 0 || !Board.Exists || !CameraManager.Instance) return;

        wait = SecondsBetween;
        var hushed = Board.Instance.DeadCells;
        var reach = CameraManager.Instance.ScreenSizeInWorldCoords / 2;
        for (int i = 0; i < Tries && hushed.Count > 0; i++)
        {
            var cell = hushed[Globals.RandomInt(0, hushed.Count - 1)];
            var way = cell.Center - CameraManager.Instance.Position2D;
            if (cell.IsCovered || MathF.Abs(way.X) > reach.X || MathF.Abs(way.Y) > reach.Y) continue;

            Glint.Node.WorldPosition = new(cell.Center, cell.Center.Y);
            Glint.Emit(1);
            return;
        }
    }
}
