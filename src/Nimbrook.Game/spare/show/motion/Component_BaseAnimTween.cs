namespace Nimbrook;

public partial class Component_BaseAnimTween
{
    /// <summary>All that it reaches by hovering, as seen from its root.</summary>
    public UberBounds GetMovementBounds() => Between(Globals.Vec2(m_owner!.m_originalPosition), new(m_TweenPosX, m_TweenPosY));
}
