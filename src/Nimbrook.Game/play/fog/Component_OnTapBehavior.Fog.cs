namespace Nimbrook;

public sealed partial class Component_OnTapBehavior
{
    public bool CustomCall_FogAreaTapped()
    {
        m_owner.Node.Get<Component_FogArea>().Alive()?.Tapped();
        return false;                                   // nothing else comes of it
    }

    public bool CustomCall_FogAreaTapped_CloudDungeon()
    {
        if (m_owner.Node.Get<Component_FogArea>() is { } area) Modal_MysticCloudLock.Show(area.m_fogGroup);
        return false;
    }

    public bool CustomCall_KeyTapped_CloudDungeon()
    {
        m_owner.Node.Get<Component_KeyIndicator>().Alive()?.ShowInfoPopup();
        return false;
    }
}
