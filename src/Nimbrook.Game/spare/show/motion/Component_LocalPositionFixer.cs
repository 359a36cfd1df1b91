namespace Nimbrook;

/// <summary>Whatever moves a thing that hovers: it never leaves the place in which it hovers.</summary>
public sealed class Component_LocalPositionFixer : Component
{
    Node moved = null!;
    UberBounds m_allowedTweenMovementBounds = null!;

    protected override void OnStarted()
    {
        if (Node.Get<DrawnObject>() is { m_localPositionAnimTarget: { } target } && Node.Get<Component_BaseAnimTween>() is { } baseTween)
            (moved, m_allowedTweenMovementBounds) = (target, baseTween.GetMovementBounds());
        else Destroy();
    }

    protected override void OnLateFrame()
    {
        var (at, within) = (moved.Position, m_allowedTweenMovementBounds);
        moved.Position = new(Math.Clamp(at.X, within.Left, within.Right), Math.Clamp(at.Y, within.Bottom, within.Top), at.Z);
    }
}
