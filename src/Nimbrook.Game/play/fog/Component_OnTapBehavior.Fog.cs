namespace Nimbrook;

public sealed partial class Component_OnTapBehavior
{
    public bool CustomCall_FogAreaTapped()
    {
        m_owner.Node.Get<Component_FogArea>().Alive()?.Tapped();
        return false;                                   // nothing else comes of it
    }
}
