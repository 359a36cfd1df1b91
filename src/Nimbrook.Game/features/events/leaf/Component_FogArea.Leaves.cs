namespace Nimbrook;

// Mist over leaf land. Leaf balls fill it, and a tap opens it.
public sealed partial class Component_FogArea
{
    public bool IsLeafActivityFog => m_fogGoal != null && FogMap.IsLeafGroup(m_fogGroup);

    int Leaves => Board.Instance.m_fogMap!.LeavesFor(this, Game.Instance.CurrentLevel!.LeafPoints);

    /// <summary>All that are full show themselves, and the next one: with leaves in it always, without any only in the season.</summary>
    bool IsLeafAreaVisible => !Game.Visiting && (HasEnough || Board.Instance.m_fogMap!.GetLeafActivityCurFirstFogArea == this && (Have > 0 || LeafActivityManager.Instance.CheckActivityOpened()));

    /// <summary>Leaves have arrived, or an area before it has opened.</summary>
    public void UpdateLeafFogArea()
    {
        if (m_drawnObject.m_root!.IsOn && IsLeafAreaVisible) CountRest();
        else SetVisibilityBasedOnChainFog();
    }

    void TapLeafArea()
    {
        if (HasEnough) Unfog();
        else if (LeafActivityManager.Instance.CheckActivityOpened()) UIManager.Instance.OpenUIPanel(Consts.UIPanel_MapleLeaf_LandInfo);
        else FloatingText.CreateInfoText(LanguageManager.GetText("UI/NotOpenTips"), InfoTextColorID.Red, m_drawnObject);
    }

    /// <summary>The sign says leaves in place of Glow, and that a tap opens it.</summary>
    void ShowLeaves()
    {
        DragonPowerIcon.Alive()?.IsOn = false;
        MapleLeafIcon.Alive()?.IsOn = !HasEnough;
        TapToUnlockToggler.Alive()?.Node.IsOn = HasEnough;
        TextObjectToggler.Alive()?.Node.IsOn = !HasEnough;
        if (HasEnough) KillProgressMeter();
    }
}
