namespace Nimbrook;

/// <summary>Shows with a hand which thing belongs to which: three times, then the lit places are enough. Who waits for long sees the hand again.</summary>
public sealed class MergeLesson : Component
{
    const float SecondsBetweenLooks = 0.5f;             // while there is nothing to show
    const int Moves = 3;
    const float SecondsOfTrust = 12;

    public Component_FingerMove finger = null!;
    public List<Node> lights = [];                      // below the partners, the last one where the thing is wanted

    MergeMove? move;
    Vector2 seenAt;                                     // where the thing lay
    DrawnObject? below;                                 // where it is wanted, if things merge only upon each other
    float untilLook, trusted;

    bool IsOutdated => move == null || move.Thing.IsDestroyed || move.Thing.Position2D != seenAt || move.Target.Occupant != below || move.Partners.Exists(static one => one.IsDestroyed);

    protected override void OnShown() => move = null;

    protected override void OnFrame()
    {
        bool isPlayerMoving = MasterObjectMover.IsDraggingObject;
        if (!isPlayerMoving && IsOutdated && (move != null || (untilLook -= Time.Delta) <= 0)) Look();
        if (finger.PlayTimes >= Moves && (trusted += Time.Delta) > SecondsOfTrust) move = null;

        bool isShown = move != null && !isPlayerMoving && finger.PlayTimes < Moves;
        if (finger.Node.IsOn != isShown) finger.Node.IsOn = isShown;
    }

    void Look()
    {
        move = GuidePlayManager.Instance.Alive()?.NextMove();
        for (int i = 0; i < lights.Count; i++) lights[i].IsOn = move != null && (i < move.Partners.Count || i == lights.Count - 1);
        (untilLook, trusted) = (SecondsBetweenLooks, 0);
        if (move == null) return;

        (seenAt, below) = (move.Thing.Position2D, move.Target.Occupant);
        for (int i = 0; i < lights.Count - 1 && i < move.Partners.Count; i++) lights[i].WorldPosition = new(move.Partners[i].Position2D, 0);
        lights[^1].WorldPosition = new(move.Target.Center, 0);
        finger.SetMoveTwoTarget(seenAt, move.Target.Center, move.Thing.Node.Get<Sprite>().Alive()?.Picture);
    }
}
