namespace Nimbrook;

// Land of the Far Shore does not heal by light. It wakes when what lay beside it is gone, as far as the next thing that nobody can move.
public sealed partial class Cell
{
    Cell?[] Neighbours => [m_left, m_right, m_up, m_down];

    bool HoldsSomethingFixed => Occupant is { Definition.Draggable: false };

    /// <summary>Something can be put beside it.</summary>
    public bool HasAnyLivingNeighborsIsland => Array.Exists(Neighbours, static cell => cell is { Dead: false, Fogged: false, HoldsSomethingFixed: false });

    /// <summary>What stood here is gone.</summary>
    public void TryHealIslandNeighbors() => Heal(Neighbours, spreads: true);

    /// <summary>The mist has left it.</summary>
    public void TryHealIslandNeighbors_Defogging()
    {
        ForceReturnedToLife();
        if (!HoldsSomethingFixed) Heal(Neighbours, spreads: false);
    }

    static void Heal(IEnumerable<Cell?> first, bool spreads)
    {
        var waiting = new Queue<Cell>(first.OfType<Cell>());
        while (waiting.TryDequeue(out var cell))
        {
            if (cell.Fogged) continue;

            cell.ForceReturnedToLife();
            if (!spreads || cell.HoldsSomethingFixed) continue;

            foreach (var next in cell.Neighbours)
                if (next is { Dead: true, Fogged: false } && !waiting.Contains(next)) waiting.Enqueue(next);
        }
    }
}
