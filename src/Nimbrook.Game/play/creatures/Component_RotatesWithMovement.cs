namespace Nimbrook;

/// <summary>Turns the picture of a being to where it walks, or to what it looks at. Pictures look to the left.</summary>
public sealed class Component_RotatesWithMovement : Component
{
    const float SecondsToTurn = 0.2f, Edge = 0.05f;     // seen from the side it is thin, but never nothing
    const float Standing = 1e-4f;

    public Node? FlipTarget;                            // looked at, whatever the way

    DrawnObject owner = null!;
    Node? facing;                                       // between what animations move and what they stretch
    float lastX, turn, wanted;                          // 0 left, 1 right

    protected override void OnStarted()
    {
        owner = Node.Get<DrawnObject>()!;
        lastX = owner.X;
        if (owner.MatchState is MatchStateID.Icon or MatchStateID.DrawOnly) { IsOn = false; return; }

        facing = new("Facing", owner.m_localPositionAnimTarget);
        Node.Attach(facing, keepWorld: false);
    }

    protected override void OnLateFrame()
    {
        if (!facing) return;

        FlipTarget = FlipTarget.Alive();
        float way = FlipTarget is { } target ? target.WorldPosition.X - owner.X : owner.X - lastX;
        lastX = owner.X;
        if (MathF.Abs(way) > Standing) wanted = way > 0 ? 1 : 0;
        if (turn == wanted) return;

        float step = Time.Delta / SecondsToTurn;
        turn = wanted > turn ? MathF.Min(turn + step, wanted) : MathF.Max(turn - step, wanted);
        float width = MathF.Cos(MathF.PI * turn);
        facing.Scale = new(MathF.Abs(width) < Edge ? MathF.CopySign(Edge, width) : width, 1, 1);
    }
}
