namespace Nimbrook;

/// <summary>Small movements of things on the board. They show what has happened and decide nothing.</summary>
public static partial class ObjectAnim
{
    const string Appear = "NewObjectAppear_Scale_ObjectAnim";
    const float DieSeconds = 0.6f, Nothing = 0.001f, EnemySeconds = 0.6f, CellSeconds = 1.5f, CellHeight = 0.3f, HopSeconds = 0.16f, HopHeight = 0.35f, ArrowSeconds = 0.25f, IconGrowth = 0.05f;

    static readonly Vector3 flatEnemy = new(0.7f, 0, 1);

    public static void PlayNewObjectAppear(DrawnObject drawnObject, bool resetToRestingScaleFirst = true)
    {
        if (!BrevinTween.ObjectHasScaleAnimPlaying(drawnObject)) BrevinTween.PunchScale(drawnObject, Appear, resetToRestingScaleFirst: resetToRestingScaleFirst);
    }

    /// <summary>It rises out of the ground.</summary>
    public static void PlayNewEnemyAppear(DrawnObject drawnObject)
    {
        if (drawnObject.m_root is not { } root || BrevinTween.ObjectHasScaleAnimPlaying(drawnObject)) return;

        root.Scale = flatEnemy;
        BrevinTween.ScaleTo_Root(drawnObject, "NewEnemyAppear_Scale_ObjectAnim", EnemySeconds, 1, 1);
    }

    public static void PlayNewUIIconObjectAppear(Node obj)
    {
        if (!BrevinTween.ObjectHasScaleAnimPlaying(obj)) BrevinTween.PunchScale(obj, "NewUIIconObjectAppear_Scale_ObjectAnim", 1.5f, IconGrowth);
    }

    /// <summary>A cell bounces into view, and what stands on it.</summary>
    public static void PlayCellAppears(int xCellIndex, int yCellIndex)
    {
        if (Board.Instance.GetCell(xCellIndex, yCellIndex) is not { Fogged: false } cell) return;

        BrevinTween.PunchPosition(cell.Node, "CellAppear", CellSeconds, 0, CellHeight);
        if (cell.m_occupant.Alive()?.m_localPositionAnimTarget is { } moved) BrevinTween.PunchPosition(moved, "CellAppear_EntityOccupant", CellSeconds, 0, CellHeight);
    }

    public static void PlaySpawnedSomething(DrawnObject drawnObject) => BrevinTween.PunchScale(drawnObject, "SpawnedSomething", yGrowth: 0);

    /// <summary>Up, and down again with a wobble.</summary>
    public static void PlayHop(DrawnObject drawnObject, float delay)
    {
        if (drawnObject.m_localPositionAnimTarget is not { } moved || Tween.Count(moved, kind: "Move") > 0) return;

        var rest = moved.Position;
        Tween.Move(moved, rest with { Y = rest.Y + HopHeight }, HopSeconds).With(Ease.OutQuad).After(delay)
            .Then(() => Tween.Move(moved, rest, HopSeconds).With(Ease.InQuad).Then(() => PlaySpawnedSomething(drawnObject)));
    }

    /// <summary>Whoever let it die removes it.</summary>
    public static void PlayDieFromTimeout(DrawnObject drawnObject) => BrevinTween.ScaleTo_Root(drawnObject, "DieFromTimeout", DieSeconds, Nothing, Nothing);
}
