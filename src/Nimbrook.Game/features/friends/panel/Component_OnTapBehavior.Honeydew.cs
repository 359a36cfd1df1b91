namespace Nimbrook;

public sealed partial class Component_OnTapBehavior
{
    /// <summary>Never uses up a tap.</summary>
    public bool CustomCall_HoneyDewTapped()
    {
        m_owner.Node.GetOrAdd<HoneyDewUse>().Show();
        return false;
    }
}
