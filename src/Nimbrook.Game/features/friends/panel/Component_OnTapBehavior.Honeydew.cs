namespace Nimbrook;

public sealed partial class Component_OnTapBehavior
{
    /// <summary>Never uses up a tap.</summary>
    public bool CustomCall_HoneyDewTapped()
    {
        m_owner.Node.Get<HoneyDewUse>().Alive()?.Show();
        return false;
    }
}
