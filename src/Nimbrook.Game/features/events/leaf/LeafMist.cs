namespace Nimbrook;

/// <summary>Mist over leaf land. Leaf balls fill it, and a tap opens it.</summary>
public sealed class LeafMist(Component_FogArea area) : MistKey(area)
{
    public static LeafMist? Over(Component_FogArea area) => area.IsLeafActivityFog ? new(area) : null;

    public override int Have => Board.Instance.m_fogMap!.LeavesFor(Area, Game.Instance.CurrentLevel!.LeafPoints);
    public override bool IsLocked => false;
    public override bool ShowsGlow => false;

    /// <summary>All that are full show themselves, and the next one: with leaves in it always, without any only in the season.</summary>
    bool IsVisible => !Game.Visiting && (Area.HasEnough || Board.Instance.m_fogMap!.GetLeafActivityCurFirstFogArea == Area && (Have > 0 || LeafActivityManager.Instance.CheckActivityOpened()));

    public override void ShowInTurn() => Area.ShowSign(IsVisible);

    /// <summary>Leaves have arrived, or an area before it has opened.</summary>
    public void Follow()
    {
        if (Area.m_drawnObject.m_root!.IsOn && IsVisible) Area.CountRest();
        else Area.SetVisibilityBasedOnChainFog();
    }

    public override void Tapped()
    {
        BrevinTween.PunchScale(Area.m_drawnObject, nameof(Tapped));
        if (Area.HasEnough) Area.Unfog();
        else if (LeafActivityManager.Instance.CheckActivityOpened()) UIManager.Instance.OpenUIPanel(Consts.UIPanel_MapleLeaf_LandInfo);
        else FloatingText.CreateInfoText(LanguageManager.GetText("UI/NotOpenTips"), InfoTextColorID.Red, Area.m_drawnObject);
    }

    /// <summary>The sign says leaves in place of Glow, and that a tap opens it.</summary>
    public override void Write()
    {
        Area.DragonPowerIcon.Alive()?.IsOn = false;
        Area.MapleLeafIcon.Alive()?.IsOn = !Area.HasEnough;
        Area.TapToUnlockToggler.Alive()?.Node.IsOn = Area.HasEnough;
        Area.TextObjectToggler.Alive()?.Node.IsOn = !Area.HasEnough;
        if (Area.HasEnough) Area.KillProgressMeter();
    }

    public override void Pay() => Game.Instance.CurrentLevel!.UpdateLeafPoints(-Area.Need);
}
