namespace Nimbrook;

// Two craftsmen wait at the shore until they are found.
public sealed partial class Worker
{
    const string Waiting = "Worker1";

    static readonly (int X, int Y)[] whereTheyWait = [(12, 5), (12, 6)];

    /// <summary>Both. For the lesson, too.</summary>
    public static void LetFoundJoin()
    {
        foreach (var (x, y) in whereTheyWait)
            if (Board.Instance.GetCell(x, y) is { Occupant: { } one } && one.GetPrefabName == Waiting) Join(one);
        UI_TutorManager.Instance.UpdateTutorState(TutorStep.Tip_DemonIsland_Craftsman, pending: false);
    }

    /// <summary>He is one of them in the step in which he leaves the land. His likeness flies to the others.</summary>
    static void Join(DrawnObject found)
    {
        AddWorkers(found);
        var from = new Vector3(GuiManager.GetUIPositionOfWorld(found.DrawnObjectPosition2D), 0);
        found.DestroyDrawnObject(DeathReasonID.ReachedTarget);
        if (UIWorker.Place is { } board) UICollectEffect.StartPlay(Waiting, from, board.WorldPosition, static () => UIWorker.Pulse());
    }
}
