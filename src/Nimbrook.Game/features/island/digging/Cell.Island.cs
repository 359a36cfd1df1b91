namespace Nimbrook;

public sealed partial class Cell
{
    /// <summary>Holds a rock that cannot be moved.</summary>
    public bool IsDeadObstacle => Occupant is ObstacleObject { IsNail: true };

    /// <summary>The nearest rock that keeps this land asleep. It stands at its edge.</summary>
    public DrawnObject? GetNearNail()
    {
        var seen = new HashSet<Cell> { this };
        var waiting = new Queue<Cell>(seen);
        while (waiting.TryDequeue(out var cell))
            foreach (var next in cell.Neighbours)
            {
                if (next is not { Fogged: false } || !seen.Add(next)) continue;
                if (next.Dead) waiting.Enqueue(next);
                else if (next.IsDeadObstacle) return next.Occupant;
            }
        return null;
    }
}
