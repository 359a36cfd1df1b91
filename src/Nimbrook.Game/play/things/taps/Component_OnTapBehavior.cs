namespace Nimbrook;

/// <summary>Carries out the taps on one object. What finds no room on the board stays inside, and the tap is given back.</summary>
public sealed partial class Component_OnTapBehavior : Component
{
    const float SecondsUntilSaved = 0.3f;

    DrawnObject m_owner = null!;
    OnTapBehaviorDefinition m_behavior = null!;
    bool isDropping;                                    // the next tap waits for this one

    protected override void OnCreated()
    {
        m_owner = Node.Get<DrawnObject>()!;
        m_behavior = m_owner.Definition!.TapBehavior!;
    }

    public void Tap()
    {
        if (isDropping) return;
        if (!m_owner.HasTapsAvailable())
        {
            m_owner.ShowTimeUntilNextTap();
            if (m_owner.Node.Get<DirectUpgradeObject>().Alive() is { AlsoWhenEmpty: true } growing) growing.ToggleButton();
            return;
        }
        if (m_behavior.Event_CustomTapFunction is { Length: > 0 } call && !TryCall(call) && m_behavior.CreateOnTap == null) return;

        m_owner.ExecBeforeTap();
        TakeFromLikes();
        GiveProducts().Forget();
    }

    async Task GiveProducts()
    {
        isDropping = true;
        try
        {
            bool isAllOut = m_behavior.UseLootOrb && !HasMuchRoom ? await DropLoot_UseLootOrbs() : await DropLoot_NotInOrbs();
            if (isAllOut) ShowSuccess();
            else RefundATap();
        }
        finally { isDropping = false; }

        Game.Instance.Alive()?.SaveLevelOrCamp(SecondsUntilSaved, force: false);
        if (!m_owner.IsDestroyed && !m_owner.HasTapsAvailable() && m_behavior.DieOnTap) m_owner.TrySetToSetToDying(DeathReasonID.Tapped);
    }

    void ShowSuccess()
    {
        if (m_behavior.OnTapAudio != "") AudioPlayer.PlaySound(m_behavior.OnTapAudio);
        if (m_behavior.OnTapParticles != "") Globals.CreateFromPrefabAt(PrefabDB.Find(m_behavior.OnTapParticles), m_owner.Position3D);
        GameActionHandler.RegisterAction(GameActionTypeID.Activate, m_owner);
        if (!m_owner.HasTapsAvailable())
        {
            if (m_owner.IsEventWonderSeries) QmAnalyticsHelper.TrackEventWonder("collect", m_owner.GetPrefabName!);
            return;
        }

        ObjectAnim.PlayTapBehaviorJitter(m_owner);
        if (m_owner.Selected) UIPanel_MainPanel.Current?.ObjectInfoBar.ForceUpdataCurrent_ShowInfo();       // there is less in it
    }

    void RefundATap()
    {
        if (m_owner.Selected) m_owner.Deselect();
        if (m_owner.Definition is not { InfiniteTaps: false }) return;

        m_owner.RefundTap();
        m_owner.ShakeHead("Script/Info_NotEnoughSpace");
        TomeTip.ShowGameTip(Game.InHomeCampArea ? "Tip_LandFull" : Game.InDemonIsland ? "Tip_ShoreFull" : "Tip_IsletFull");
        Lessons.SeeFullLand(m_owner);
    }
}
