namespace Nimbrook;

/// <summary>
/// What a tutorial asks of the finger at home and on the Far Shore: things of one kind on a few cells, and where they are wanted. At home everything else
/// can be dragged as well: then the lesson gives way.
/// </summary>
public sealed record TutorialTouch(TutorStep Step, int Left, int Right, int Bottom, int Top, string? Kind = null, bool CanPressAnywhere = false, bool MergesOnTop = false)
{
    // For steps that name no kind. Where these lie is up to the player.
    static readonly string[] kindsThatTravel = [Consts.ElfPath_Dragon_Crimson_1, Consts.JettyPiece, Consts.Horn, "DI_Tut_Rudder_2"];

    public static readonly Vector2 PlaceForBrookling = new(20.3f, 13.7f);

    static readonly TutorialTouch[] all =
    [
        new(TutorStep.SD_DragonEggs, 19, 20, 12, 12, Globals.k_DEFAULT_EGG),
        new(TutorStep.SD_MergeStep1, 22, 22, 13, 14, "PlainGrass"),
        new(TutorStep.SD_MergeStep2, 22, 23, 13, 13, "Dreamflower_1"),
        new(TutorStep.SD_MergeStep3, 25, 26, 14, 14, "Dragon_Rock_0"),
        new(TutorStep.Tome_Essence_drag, 22, 24, 12, 13, CanPressAnywhere: true),
        new(TutorStep.Tip_SoulEgg1, 15, 17, 18, 18, "Element_SoulEgg_5"),
        new(TutorStep.Tip_SoulEgg2, 14, 15, 18, 18, "Element_SoulEgg_6"),
        new(TutorStep.Tip_DemonIsland2, 38, 39, 3, 3),
        new(TutorStep.Tip_DemonIsland_StormPort, 13, 14, 4, 5, "DI_A_StormPort_1", MergesOnTop: true),
        new(TutorStep.Tip_DemonIsland_CraftsmanGem1, 10, 11, 7, 8, "DI_Item_CraftsmanGem_4", MergesOnTop: true),
        new(TutorStep.Tip_DemonIsland_CraftsmanGem2, 11, 12, 8, 8, "DI_Item_CraftsmanGem_5"),
        new(TutorStep.Tip_DemonIsland_MagicCraftsman, 9, 10, 11, 11, "DI_Item_MagicCraftsman"),
    ];

    /// <summary>Null when none runs that teaches dragging, and as soon as its deed is done.</summary>
    public static TutorialTouch? Running =>
        (Game.InAHomeArea || Game.InDemonIsland)
            && UI_TutorManager.Instance is var lessons
            && lessons.IsTutoring()
            && (!lessons.CanGiveWay || lessons.GetTutorState(lessons.currentTutorStep))
            ? Of(lessons.currentTutorStep)
            : null;

    /// <summary>The running lesson does not let go of the finger.</summary>
    public static TutorialTouch? Binding => UI_TutorManager.Instance.CanGiveWay ? null : Running;

    public static TutorialTouch? Of(TutorStep step) => Array.Find(all, one => one.Step == step);

    /// <summary>Dropped beside the work that it is taught with, a brookling stands where it waited, in the light.</summary>
    public static void StandAgain(DrawnObject dropped)
    {
        if (Monster.PauseMonsterUpdateByGuide
            && dropped is Monster { MonsterState: not MonsterStateID.Harvest }
            && UI_TutorManager.Instance.IsTutoring(TutorStep.Tome_Essence_drag))
            dropped.SetRootPosition(PlaceForBrookling);
    }

    /// <summary>What has come of a merge lies alone, and wants to be tapped.</summary>
    public bool IsTap(List<DrawnObject> things) => Step == TutorStep.Tip_DemonIsland2 && things.Count == 1;

    /// <summary>The thing that is to be moved, and where it is wanted. Null when it is not there.</summary>
    public (DrawnObject Thing, Vector2 To)? MoveOf(List<DrawnObject> things)
    {
        if (IsTap(things)) return null;
        if (CanPressAnywhere) return things is [var work, ..] && Lessons.FirstAwake is { } brookling ? (brookling, work.Position2D) : null;

        var free = things.FindAll(one => one.m_metaCell is { } place && CanBeDraggingMoved(place.Anchor));
        if (MergesOnTop)
        {
            foreach (var one in free)
            {
                var below = things.Find(other => other != one && other.m_metaCell is { Anchor: { } at }
                    && things.Exists(third => third != one && third != other && IsBeside(third, at)));
                if (below) return (one, below!.m_metaCell!.Center);
            }
            return null;
        }

        var thing = free.Find(one => GoalOf(one) is { } goal && things.Count(other => other != one && IsBeside(other, goal)) >= DrawnObject.EnoughPartners).Alive() ?? free.FirstOrDefault();
        return thing != null && GoalOf(thing) is { } to ? (thing, to.Center) : null;
    }

    /// <summary>The opposite corner.</summary>
    Cell? GoalOf(DrawnObject thing) => thing.m_metaCell is { Anchor: { } from } ? Board.Instance.GetCell(from.m_xIndex == Left ? Right : Left, from.m_yIndex == Bottom ? Top : Bottom) : null;

    /// <summary>Or on it.</summary>
    static bool IsBeside(DrawnObject other, Cell goal) => other.m_metaCell is { Anchor: { } at } && Math.Abs(at.m_xIndex - goal.m_xIndex) + Math.Abs(at.m_yIndex - goal.m_yIndex) <= 1;

    public bool CanBeSelectObject(DrawnObject one) =>
        Kind == null ? kindsThatTravel.Contains(one.GetPrefabName) : one.GetPrefabName == Kind && one.m_metaCell is { } place && CanBeDraggingMoved(place.Anchor);

    /// <summary>It lies with those that the running lesson brings together, but is not the one that the hand moves.</summary>
    public bool IsPartner(DrawnObject one) => one.GetPrefabName == Kind && one.m_metaCell is { Anchor: var at } && UI_TutorManager.Instance.IsAbout(at) && !CanBeDraggingMoved(at);

    /// <summary>The drag is never stopped: a thing goes to the nearest cell that the lesson allows, and neither into the brook nor onto grey land. What flies follows the finger.</summary>
    public Vector2 Nearest(DrawnObject one, Vector2 point)
    {
        const float inside = 0.01f;
        if (!one.RequiresCellPlacement) return point;

        var at = Board.MapWorldToGrid(point);
        var allowed = Board.MapGridToWorld(Math.Clamp(at.X, Left + inside, Right + 1 - inside), Math.Clamp(at.Y, Bottom + inside, Top + 1 - inside));
        if (Board.Instance.GetCell(allowed.X, allowed.Y) is { Dead: false }) return allowed;

        return Board.Instance.LivingCells.FindAll(CanBeDraggingMoved).MinBy(cell => Vector2.DistanceSquared(cell.Center, point)).Alive()?.Center ?? allowed;
    }

    /// <summary>What flies does nothing where it is let go beside the lesson. Over the top of its work the finger is beyond the cell, and means it all the same.</summary>
    public bool IsAstray(DrawnObject one) =>
        !one.RequiresCellPlacement && !CanBeDraggingMoved(one.GetDropTarget() is { m_metaCell.Anchor: var work } ? work : Board.Instance.GetCell(one.X, one.Y));

    public bool CanBeTouchNoMouseDown(Cell? under) => under != null && CanPressAnywhere || CanBeDraggingMoved(under);

    public bool CanBeDraggingMoved(Cell? under) => under != null && under.m_xIndex >= Left && under.m_xIndex <= Right && under.m_yIndex >= Bottom && under.m_yIndex <= Top;
}
