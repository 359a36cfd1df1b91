using System.Globalization;
using System.Numerics;
using Nimbrook.Engine;

namespace Nimbrook.Tests;

/// <summary>
/// Plays an islet by drags and taps, as a patient player would: keys to their gates, small things first, five at a time where there are five,
/// and the win when he has the stars, or last. With nothing else to do he sends brooklings to boulders.
/// </summary>
sealed class LevelPlayer(GameHost game)
{
    const int MostMoves = 150;

    readonly HashSet<DrawnObject> tapped = [];
    string pushing = "";

    public int Moves { get; private set; }

    static Level Level => Game.Instance.CurrentLevel!;

    /// <summary>False when nothing is left to do and the islet is not won.</summary>
    /// <param name="look">Before each move.</param>
    public bool Play(Action? look = null)
    {
        CameraManager.Instance.isLocked = true;         // as by its button: a finger that misses moves nothing
        while (Level is { m_state: LevelStateID.Playing, IsStaying: false } && Moves < MostMoves)
        {
            game.Until(static () => DrawnObject.GetAllDrawnObjects().TrueForAll(static thing => thing.Idle), atMostSeconds: 10);
            if (Level.m_state != LevelStateID.Playing || Level.IsStaying) break;
            look?.Invoke();
            if (UIManager.HasUI())                      // a goal is done, or something is explained
            {
                game.Tap(Places.TryFind("Close", needsTouch: true, out _) ? "Close" : "960,540");
                game.Seconds(1);
                Moves++;
                continue;
            }
            if (!Move())
            {
                game.Seconds(3);                        // something may still be on its way
                if (!Move()) return false;
            }
            Moves++;
        }
        return GoHome(game);
    }

    /// <summary>Whoever has won may stay for the stars. False when nothing is won.</summary>
    public static bool GoHome(GameHost game)
    {
        if (Level.IsStaying) game.Tap("btn_Level_Exit");
        return game.Until(static () => Level.m_state == LevelStateID.Complete, atMostSeconds: 1);
    }

    bool Move()
    {
        var kinds = DrawnObject.GetAllDrawnObjects().Where(static thing => thing.m_metaCell != null && MatchRecipe.MatchRecipes.ContainsKey(thing.GetPrefabName!))
            .GroupBy(static thing => thing.GetPrefabName!).Where(static kind => kind.Count() >= 3).OrderBy(static kind => kind.Key[^1]).ThenByDescending(static kind => kind.Count()).ToList();
        bool hasStars = GoalManager.StarGoals.TrueForAll(static goal => goal.Complete);         // brooklings at work would go on bringing things to merge
        return PopBubble()
            || OpenGate()
            || OpenChest()
            || hasStars && (Merge(kinds.FindAll(kind => Wins(kind.Key))) || MergeBrooklings())
            || Merge(kinds.FindAll(kind => !Wins(kind.Key)))
            || TapLight()
            || Dream()
            || MergeBrooklings()
            || Knock()
            || Merge(kinds.FindAll(kind => Wins(kind.Key)))
            || GoWhereRoomIs(kinds)
            || LetThemPick();
    }

    /// <summary>Where each lies alone, one goes ahead to a place at which the others can join it. Whoever stands in the way there goes to a lonely place.</summary>
    bool GoWhereRoomIs(List<IGrouping<string, DrawnObject>> kinds)
    {
        var room = Board.Instance.EmptyLivingCells;
        if (kinds.Find(static kind => kind.Count(IsFree) > 2) is not { } alike) return false;
        if (room.Find(cell => NeighboursOf(cell) > 1) is { } open)
        {
            Drag(alike.First(IsFree), open);
            return true;
        }
        var lonely = room.Find(cell => NeighboursOf(cell) == 0);
        var inTheWay = DrawnObject.GetAllDrawnObjects().Find(thing => IsFree(thing) && !kinds.Exists(kind => kind.Key == thing.GetPrefabName) && NeighboursOf(thing.m_metaCell!.Anchor) > 0);
        if (lonely == null || !inTheWay) return false;

        Drag(inTheWay!, lonely);
        return true;

        int NeighboursOf(Cell cell) => room.Count(next => AreBeside(cell, next));
    }

    /// <summary>What is inside needs room.</summary>
    bool OpenChest()
    {
        if (Board.Instance.EmptyLivingCells.Count < 6 || DrawnObject.GetAllDrawnObjects().Find(static thing => IsFree(thing) && thing.HasCategory(CategoryID.TreasureChests)) is not { } chest) return false;

        chest.Tapped();
        game.Seconds(2);
        return true;
    }

    /// <summary>A soul egg is the third of two that lie together.</summary>
    bool Dream()
    {
        var free = DrawnObject.GetAllDrawnObjects().FindAll(IsFree);
        if (free.Find(static thing => thing.Definition is { IsSoulEgg: true, MatchRecipe: null }) is not { } dream) return false;
        if (free.FindAll(static thing => thing.Definition!.IsEgg).GroupBy(static egg => egg.GetPrefabName).FirstOrDefault(static kind => kind.Count() == 2) is not { } pair) return false;

        var (one, other) = (pair.First().m_metaCell!.Anchor, pair.Last().m_metaCell!.Anchor);
        if (AreBeside(one, other)) Drag(dream, one);
        else if (Board.Instance.EmptyLivingCells.Find(cell => AreBeside(one, cell)) is { } beside) Drag(pair.Last(), beside);
        else if (Board.Instance.EmptyLivingCells.Find(cell => AreBeside(other, cell)) is { } there) Drag(pair.First(), there);
        else return false;

        game.Seconds(4);                                // light may lift mist
        return true;
    }

    /// <summary>Trees bear by themselves; it takes some time.</summary>
    bool LetThemPick()
    {
        if (Monster.ActiveMonsters.Count == 0 || Board.Instance.EmptyLivingCells.Count == 0) return false;

        game.Seconds(10);
        return true;
    }

    bool OpenGate()
    {
        var free = DrawnObject.GetAllDrawnObjects().FindAll(IsFree);
        if (Board.Instance.LivingCells.Find(cell => cell is { IsLockedKeyhole: true, Fogged: false } && free.Exists(cell.FitsKeyhole)) is not { } gate) return false;

        Drag(free.Find(gate.FitsKeyhole)!, gate);
        game.Seconds(6);                                // its mist lifts
        return true;
    }

    bool MergeBrooklings()
    {
        foreach (var (kind, all) in DrawnObject.DrawnObjectLists.ToArray())
            if (kind is { MatchRecipe: not null, RequiresCellPlacement: false } && kind.HasCategory(CategoryID.Dragons) && all.Count > 2)
            {
                foreach (var one in all.Skip(1).ToArray()) game.Drag(Place(one.Position2D), Place(all[0].Position2D));
                game.Seconds(8);                        // light may lift mist
                return true;
            }
        return false;
    }

    /// <summary>It takes some time.</summary>
    bool Knock()
    {
        if (Monster.ActiveMonsters.FirstOrDefault() is not { } brookling) return false;
        if (DrawnObject.GetAllDrawnObjects().Find(static thing => thing is { Definition.DragonBreakable: true, m_metaCell.Anchor.Dead: false }) is not { } boulder) return false;

        game.Drag(Place(brookling.Position2D), Place(boulder.Position2D));
        game.Until(() => boulder.IsDestroyed, atMostSeconds: 30);
        return true;
    }

    /// <summary>Fives where there is room for them. Others are pushed aside only when nothing else helps, and then for one kind until it is merged.</summary>
    bool Merge(List<IGrouping<string, DrawnObject>> kinds)
    {
        if (kinds.Find(kind => kind.Key == pushing) is { } begun && GatherThree([.. begun], mayPush: true)) return true;

        pushing = "";
        if (kinds.Exists(kind => kind.Count() >= 5 && GatherFive([.. kind]) || GatherThree([.. kind], mayPush: false))) return true;
        if (kinds.Find(kind => GatherThree([.. kind], mayPush: true)) is not { } pushed) return false;

        pushing = pushed.Key;
        return true;
    }

    /// <summary>It hides what lies behind it.</summary>
    bool PopBubble()
    {
        if (DrawnObject.GetAllDrawnObjects().Find(thing => thing.HasCategory(CategoryID.LootOrbs) && tapped.Add(thing)) is not { } bubble) return false;

        bubble.Tapped();
        game.Seconds(2);
        return true;
    }

    /// <summary>It flies to the land and heals it.</summary>
    bool TapLight()
    {
        if (DrawnObject.GetAllDrawnObjects().Find(thing => IsFree(thing) && thing.GetPrefabName!.StartsWith("Life_") && tapped.Add(thing)) is not { } light) return false;

        game.Tap(Place(light.m_metaCell!.Anchor));
        if (!light.IsDestroyed) light.Tapped();         // something stands before it
        game.Seconds(3);
        return true;
    }

    bool Wins(string kind) => MatchRecipe.MatchRecipes[kind].m_defaultOutput.m_outputPrefabName == Level.Data!.LevelCompletion_PrefabName;

    /// <summary>Drags the last one to its place, or one beside another, where the next one will find room.</summary>
    bool GatherThree(List<DrawnObject> kind, bool mayPush)
    {
        var free = kind.FindAll(IsFree);
        var room = mayPush ? Board.Instance.LivingCells.FindAll(cell => !cell.IsLockedKeyhole && !cell.Fogged && (cell.Occupant is not { } other || IsFree(other) && !kind.Contains(other))) : Board.Instance.EmptyLivingCells;
        var taken = kind.Select(static thing => thing.m_metaCell!.Anchor).ToHashSet();
        (DrawnObject Thing, Cell Cell)? step = null;
        foreach (var thing in free)
        {
            var from = thing.m_metaCell!.Anchor;
            taken.Remove(from);
            foreach (var cell in room)
            {
                var joined = Touching(cell, taken);
                if (joined.Count >= 2)
                {
                    Drag(thing, cell);
                    return true;
                }
                bool isAnotherFree = free.Exists(other => other != thing && !joined.Contains(other.m_metaCell!.Anchor));
                if (step == null && joined.Count == 1 && isAnotherFree && room.Exists(next => next != cell && (AreBeside(next, cell) || AreBeside(next, joined.First())))) step = (thing, cell);
            }
            taken.Add(from);
        }
        if (step is not { } found) return false;

        Drag(found.Thing, found.Cell);
        return true;
    }

    static bool AreBeside(Cell one, Cell other) => one.m_left == other || one.m_right == other || one.m_up == other || one.m_down == other;

    /// <summary>Drags the last one to its place, or one that is still missing there. It may not find the room.</summary>
    bool GatherFive(List<DrawnObject> kind)
    {
        var free = kind.FindAll(IsFree);
        var room = Board.Instance.EmptyLivingCells;
        var taken = kind.Select(static thing => thing.m_metaCell!.Anchor).ToHashSet();
        if (room.Count == 0) return false;

        int best = room.Max(cell => Touching(cell, taken).Count);
        (DrawnObject Thing, Cell Cell)? step = null;
        foreach (var thing in free)
        {
            var from = thing.m_metaCell!.Anchor;
            taken.Remove(from);
            foreach (var cell in room)
            {
                int there = Touching(cell, taken).Count + 1;
                if (there >= 5)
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

    /// <summary>By its foot, or higher up when something stands before that.</summary>
    public void Drag(DrawnObject thing, Cell cell)
    {
        var from = thing.m_metaCell!.Anchor;
        foreach (float height in (float[])[0.45f, 0, 0.8f])
        {
            game.Drag(Place(from, height), Place(cell));
            game.Seconds(0.5f);
            if (thing.IsDestroyed || thing.m_metaCell?.Anchor != from) return;
        }
    }

    static bool IsFree(DrawnObject thing) => thing.m_metaCell is { Anchor.Dead: false } && thing.IsInADraggableState();

    static string Place(Cell cell, float height = 0) => Place(cell.Node.WorldPosition + new Vector3(0, height, 0));
    static string Place(Vector2 onLand) => Place(new Vector3(onLand, 0));

    static string Place(Vector3 inWorld)
    {
        var at = Camera.Main!.ToScreen(inWorld);
        return string.Create(CultureInfo.InvariantCulture, $"{at.X * UiRoot.DesignWidth / Screen.Width},{(Screen.Height - at.Y) * UiRoot.DesignHeight / Screen.Height}");
    }
}
