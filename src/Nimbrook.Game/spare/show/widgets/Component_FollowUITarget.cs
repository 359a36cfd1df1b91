namespace Nimbrook;

/// <summary>Keeps a thing of the world where a widget is on the screen.</summary>
public sealed partial class Component_FollowUITarget : Component
{
    Node? m_follower, m_uiTarget;

    public void Init(Node follower, Node uiTarget) => (m_follower, m_uiTarget) = (follower, uiTarget);

    protected override void OnLateFrame()
    {
        if (m_follower && m_uiTarget) m_follower.WorldPosition = new(GuiManager.GetUIParticleWorldSpacePositionOfGUI(m_uiTarget), m_follower.WorldPosition.Z);
    }
}
