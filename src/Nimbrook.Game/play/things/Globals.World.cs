namespace Nimbrook;

// What lies at a point of the screen or of the world.
public sealed partial class Globals
{
    const float ClearlyNearer = 1.5f;                   // to the middle of a creature than to that of another thing
    const float MuchSmaller = 0.75f;                    // of the picture of what stands before it

    static readonly List<Outline> outlinesThere = [];

    static Vector3 AtScreenPoint(float x, float y) => Camera.Main.Alive()?.ToWorld(new(x, y)) ?? Vector3.Zero;

    public static Vector3 GetScreenCenter_WorldSpace() => AtScreenPoint(Screen.Width / 2, Screen.Height / 2);

    /// <summary>
    /// The living object that is touched there, or else the one on the cell there. Of what lies inside another, the outer one.
    /// What cannot be moved now gives way to what stands behind it and can, unless it floats over it. Creatures stand before everything: of them and what lies there the nearest is meant.
    /// </summary>
    public static DrawnObject? GetObjectUnderScreenPoint(int screenX, int screenY)
    {
        var place = Vec2(AtScreenPoint(screenX, screenY));
        var outline = TouchedAt(place);
        var onCell = Game.InLevelOrHome ? Board.Instance.GetCell(place.X, place.Y).Alive()?.m_occupant.Alive() : null;
        if (!outline) return onCell;

        if (DEBUG.PrintClickedObjects) Log.Info("Object clicked: " + outline!.Node.Name);
        var hit = outline!.Node.Get<DrawnObject>();
        if (hit is { IsDestroyed: false } && !Floats(hit) && !hit.IsInADraggableState())
        {
            if (onCell && onCell!.IsInADraggableState()) return onCell;
            if (MovableBehind(hit, place) is { } behind) return behind;
        }
        if (TutorialTouch.Running == null)
        {
            if (LiesToMerge(hit) && JustLeft(place) is { } left) hit = left;
            if (hit is Monster creature && LyingBehind(creature, place, favour: 1) is { } lies) return lies;
            if (hit is { IsAMonster: false } && !Floats(hit) && SmallerAt(place, hit) is { } small) return small;
        }
        if (!hit || hit.Dead || hit.InFog) return null;
        return hit.m_root.Alive()?.Parent ? OutermostAround(hit) : hit;
    }

    /// <summary>Of a creature and what it stands before, when that is there to be tapped and no part of the board, such as the broom, the nearest is meant.</summary>
    static Outline? TouchedAt(Vector2 place)
    {
        var front = Outline.At(place);
        if (front.Alive()?.Node.Get<Monster>() is not { } creature) return front;

        float nearest = Vector2.Distance(Vec2(creature.DrawnCenter), place);
        outlinesThere.Clear();
        Outline.AllAt(place, outlinesThere);
        foreach (var behind in outlinesThere)
            if (behind.Node.Get<IGameObjectInputListener>() != null && !behind.Node.Get<DrawnObject>() && Vector2.Distance(Vec2(behind.Bounds.Center), place) < nearest) return behind;
        return front;
    }

    /// <summary>It passes by, or is there to be tapped.</summary>
    internal static bool Floats(DrawnObject one) => one is { IsPassing: true } or { RequiresCellPlacement: false, Definition: { Draggable: false, Selectable: true } };

    /// <summary>Its head looks out behind something fixed that is no smaller.</summary>
    static DrawnObject? MovableBehind(DrawnObject fixedOne, Vector2 place) =>
        ObjectsAt(place).FirstOrDefault(one => one.Definition?.AreaInTiles <= fixedOne.Definition?.AreaInTiles && IsMovable(one));

    /// <summary>What lies there and merges, when it is so near to the finger that it is meant, and not the creature before it.</summary>
    /// <param name="favour">How much farther than the creature it may be.</param>
    internal static DrawnObject? LyingBehind(Monster creature, Vector2 place, float favour = ClearlyNearer)
    {
        // A hand takes a moment to arrive. Who has just come there is not so near, and who is just leaving not so far.
        float nearest = favour * (Vector2.Distance(Vec2(creature.DrawnCenter), place) + Vector2.Distance(Vec2(creature.DrawnCenter), place + creature.Trail)) / 2;
        return ObjectsAt(place).Where(one => LiesToMerge(one) && AwayFrom(one) <= nearest).MinBy(AwayFrom);

        float AwayFrom(DrawnObject one) => Vector2.Distance(Vec2(one.DrawnCenter), place);
    }

    /// <summary>What looks out beside or behind something much larger, when the finger is nearer to its middle.</summary>
    static DrawnObject? SmallerAt(Vector2 place, DrawnObject large)
    {
        float most = MuchSmaller * large.Width * large.Height, nearest = Vector2.Distance(Vec2(large.DrawnCenter), place);
        return ObjectsAt(place).FirstOrDefault(one => one is { IsAMonster: false, RequiresCellPlacement: true } && one.Width * one.Height < most
            && Vec2(one.DrawnCenter) is var middle && Vector2.Distance(middle, place) < nearest && IsMovable(one) && (IsInFront(one, middle) || IsInFront(one, (middle + place) / 2)));

        static bool IsInFront(DrawnObject one, Vector2 there) => Outline.At(there).Alive()?.Node == one.Node;
    }

    /// <summary>Not a burrow: whoever comes out of the door stands before it all the time.</summary>
    static bool LiesToMerge(DrawnObject? one) => one is { IsAMonster: false, RequiresCellPlacement: true, Definition.Matchable: true } && !one.HasCategory(CategoryID.MonsterHouse) && IsMovable(one);

    static Monster? JustLeft(Vector2 place) => Monster.ActiveMonsters.Find(one => one.Node.Get<Outline>().Alive() is { } outline && outline.Contains(place + one.Trail) && !outline.Contains(place) && IsMovable(one));

    /// <summary>What floats is tapped. Whoever drags means what it hangs over.</summary>
    internal static DrawnObject? MovableBelow(DrawnObject floating, Vector2 place)
    {
        if (Board.Instance.GetCell(place.X, place.Y).Alive()?.m_occupant.Alive() is { } onCell && onCell.IsInADraggableState()) return onCell;
        return ObjectsAt(place).FirstOrDefault(one => one != floating && !one.IsPassing && IsMovable(one));
    }

    /// <summary>A tap on something that gives nothing means what it hides: on whose cell the finger is, or whatever a creature stands before.</summary>
    internal static DrawnObject? ToBeTappedBehind(DrawnObject front, Vector2 place)
    {
        if (front.Definition is not { TapBehavior: null }) return null;
        if (Board.Instance.GetCell(place.X, place.Y).Alive()?.m_occupant.Alive() is { } onCell && onCell != front && IsToBeTapped(onCell)) return onCell;
        return front is Monster ? ObjectsAt(place).FirstOrDefault(one => one != front && IsToBeTapped(one)) : null;

        static bool IsToBeTapped(DrawnObject one) => one is { Definition.TapBehavior: not null, OnTapRequiresPayment: false } && one.IsInASelectableState() && one.HasTapsAvailable();
    }

    static bool IsMovable(DrawnObject one) => one is { Dead: false, InFog: false } && one.IsInADraggableState();

    /// <summary>All whose outline is there, from front to back.</summary>
    static IEnumerable<DrawnObject> ObjectsAt(Vector2 place)
    {
        outlinesThere.Clear();
        Outline.AllAt(place, outlinesThere);
        return outlinesThere.Select(static outline => outline.Node.Get<DrawnObject>()).OfType<DrawnObject>();
    }

    static DrawnObject OutermostAround(DrawnObject inner)
    {
        var top = inner.Node;
        while (top.Parent) top = top.Parent!;

        var objects = new List<DrawnObject>();
        top.AllBelow(objects);
        return objects.Find(static o => o.m_root && !o.m_root.Parent).Alive() ?? inner;
    }

    public static Node? GetGameObjectUnderScreenPoint(int screenX, int screenY) => TouchedAt(Vec2(AtScreenPoint(screenX, screenY))).Alive()?.Node;

    public static List<DrawnObject> GetObjectsUnderWorldPoint(float worldX, float worldY) => [.. ObjectsAt(new(worldX, worldY))];

    /// <summary>A place that is far off the board is replaced by one on it.</summary>
    public static Vector3 WideLevelBoundsCheck(MatchObjectDefinition definition, Vector3 position)
    {
        if (!Game.InLevelOrHome) return position;

        var sane = k_CRAZY_FLOAT_POSITION_CHECK_RANGE;
        bool fine = definition.CanDropFarOutOfBounds
            ? sane.Contains(position.X) && sane.Contains(position.Y) && sane.Contains(position.Z)
            : Board.Instance.InWideBounds_WorldSpace(position);
        if (fine) return position;

        Log.Error($"Fixing a position that is out of level bounds for {definition.PrefabName} with position: {position}");
        return Vec3(Board.Instance.GetRandomPointOnInternalGridJointStepByStep());
    }
}
