namespace Nimbrook;

public sealed partial class Component_OnTapBehavior
{
    public bool CustomCall_LeafBuildTapped()
    {
        if (m_owner.leafConstructible.Alive() is { } site) site.Tapped();
        else if (LeafActivityManager.Instance.IsFinishAllFogMap) return false;
        else if (!LeafActivityManager.Instance.CheckActivityOpened()) m_owner.ShakeHead("UI/NotOpenTips");
        else if (m_owner.Definition!.leafActivityType != LeafActivityManager.Instance.CurActivityType) Component_LeafSellTip.ShowOver(m_owner);
        return false;
    }

    public bool CustomCall_LeafPointTapped()
    {
        if (Game.InHomeCampArea && !LeafActivityManager.Instance.IsFinishAllFogMap) LeafBall.Take(m_owner);
        return false;
    }
}
