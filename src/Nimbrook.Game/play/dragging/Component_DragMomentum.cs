namespace Nimbrook;

/// <summary>What is let go in full swing slides on a little. Sits on what is dragged off the grid.</summary>
public sealed class Component_DragMomentum : Component
{
    const int MovesRemembered = 3;
    const float MostSeconds = 2, ShareKeptIn60th = 0.9f;
    const float SlowestSlide = 0.15f;                   // world units a second

    readonly Queue<Vector2> moves = new(MovesRemembered + 1);   // of the latest frames, in world units a second
    readonly Timer m_residualDragTime = new(MostSeconds);
    DrawnObject thing = null!;
    Vector2 speed;

    protected override void OnCreated() => thing = Node.Get<DrawnObject>()!;

    /// <summary>Each drag knows only its own moves.</summary>
    public void StartDrag()
    {
        moves.Clear();
        speed = default;
    }

    public void OnDrag(Vector2 way)
    {
        if (Time.Delta > 0) moves.Enqueue(way / Time.Delta);
        if (moves.Count > MovesRemembered) moves.Dequeue();
    }

    public void DragReleased()
    {
        if (Monster.PauseMonsterUpdateByGuide) return;

        foreach (var move in moves) speed += move / moves.Count;
        m_residualDragTime.Reset();
    }

    protected override void OnFrame()
    {
        if (speed == default) return;

        speed *= MathF.Pow(m_residualDragTime.PercentLeft * ShareKeptIn60th, Time.Delta * 60);
        m_residualDragTime.Update(Time.Delta);
        var next = thing.Position2D + speed * Time.Delta;
        bool isNeeded = thing.Selected || !thing.Idle || thing is Being { ActionTarget: not null };
        if (isNeeded || speed.Length() <= SlowestSlide || !thing.CanBeLeftAt(next)) speed = default;
        else thing.SetRootPosition(next);
    }

    protected override void OnHidden() => speed = default;
}
