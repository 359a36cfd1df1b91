/*
 * Gives the bounds of the hovering, measured around the node's position at the time of the call.
 */
namespace Nimbrook;

public partial class Component_GameObjBaseAnimTween
{
    public UberBounds GetMovementBounds() => Component_BaseAnimTween.Between(Globals.Vec2(Node.Position), new(m_TweenPosX, m_TweenPosY));
}
