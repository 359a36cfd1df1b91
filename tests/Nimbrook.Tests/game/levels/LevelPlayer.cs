using Nimbrook.Engine;

namespace Nimbrook.Tests;

/// <summary>Plays an islet by drags and taps, as a patient player would: small things first, five at a time where there are five, and the win last.</summary>
sealed class LevelPlayer(GameHost game)
{
    const int MostMoves = 150;

    readonly HashSet<DrawnObject> tapped = [];

    public int Moves { get; private set; }

    static Level Level => Game.Instance.CurrentLevel!;

    /// <summary>False when nothing is left to do and the islet is not won.</summary>
    public bool Play()
    {
        while (Level.m_state == LevelStateID.Playing && Moves < MostMoves)
        {
            game.Until(static () => DrawnObject.GetAllDrawnObjects().TrueForAll(static thing => thing.Idle), atMostSeconds: 10);
            if (Level.m_state != LevelStateID.Playing) break;
            if (!Move()) return false;
            Moves++;
        }
        return Level.m_state == LevelStateID.Complete;
    }

    bool Move()
    {
        var kinds = DrawnObject.GetAllDrawnObjects().Where(static thing => thing.m_metaCell != null && MatchRecipe.MatchRecipes.ContainsKey(thing.GetPrefabName!))
            .GroupBy(static thing => thing.GetPrefabName!).Where(static kind => kind.Count() >= 3).OrderBy(kind => Wins(kind.Key)).ThenBy(static kind => kind.Key[^1]).ThenByDescending(static kind => kind.Count());
        foreach (var kind in kinds)
        {
            // A five may not find its room; then three are enough.
            if (kind.Count() >= 5 && Gather([.. kind], 5) || Gather([.. kind], 3)) return true;
        }
        if (DrawnObject.GetAllDrawnObjects().Find(thing => IsFree(thing) && thing.GetPrefabName!.StartsWith("Life_") && tapped.Add(thing)) is not { } light) return false;

        game.Tap(Place(light.m_metaCell!.Anchor));
        game.Seconds(3);                                // the light flies to the land
        return true;
    }

    bool Wins(string kind) => MatchRecipe.MatchRecipes[kind].m_defaultOutput.m_outputPrefabName == Level.Data!.LevelCompletion_PrefabName;

    /// <summary>Drags the last one to its place, or one that is still missing there.</summary>
    bool Gather(List<DrawnObject> kind, int number)
    {
        var free = kind.FindAll(IsFree);
        var room = Board.Instance.EmptyLivingCells;
        var taken = kind.Select(static thing => thing.m_metaCell!.Anchor).ToHashSet();
        int best = room.Max(cell => Touching(cell, taken).Count);
        (DrawnObject Thing, Cell Cell)? step = null;
        foreach (var thing in free)
        {
            var from = thing.m_metaCell!.Anchor;
            taken.Remove(from);
            foreach (var cell in room)
            {
                int there = Touching(cell, taken).Count + 1;
                if (there >= number)
                {
                    Drag(thing, cell);
                    return true;
                }
                if (there >= 3) continue;               // they would merge too early

                taken.Add(cell);
                int then = room.Max(other => other == cell ? 0 : Touching(other, taken).Count);
                if (then > best) (best, step) = (then, (thing, cell));
                taken.Remove(cell);
            }
            taken.Add(from);
        }
        if (step is not { } found) return false;

        Drag(found.Thing, found.Cell);
        return true;
    }

    /// <summary>All places of the kind that would be joined by one more here.</summary>
    static HashSet<Cell> Touching(Cell at, HashSet<Cell> taken)
    {
        var joined = new HashSet<Cell>();
        var open = new Stack<Cell>([at]);
        while (open.TryPop(out var cell))
            foreach (var next in new[] { cell.m_left, cell.m_right, cell.m_up, cell.m_down })
                if (next != null && next != at && taken.Contains(next) && joined.Add(next)) open.Push(next);
        return joined;
    }

    void Drag(DrawnObject thing, Cell cell)
    {
        game.Drag(Place(thing.m_metaCell!.Anchor), Place(cell));
        game.Seconds(0.5f);
    }

    static bool IsFree(DrawnObject thing) => thing.m_metaCell is { Anchor.Dead: false } && thing.IsInADraggableState();
    static string Place(Cell cell) => $"cell:{cell.m_xIndex},{cell.m_yIndex}";
}
