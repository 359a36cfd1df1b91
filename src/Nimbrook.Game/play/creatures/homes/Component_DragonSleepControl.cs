namespace Nimbrook;

/// <summary>Above the chosen burrow: wakes who is inside, or sends everybody to bed. Only where switches.json says so.</summary>
public sealed class Component_DragonSleepControl : Component
{
    const float BarHeight = 46;                         // above its middle, of the bar over sleepers

    public Button ButtonWake = null!, ButtonForceSleeping = null!;     // filled by the template

    Component_MonsterHome? _target;

    internal static Node? ShowOver(Component_MonsterHome home)
    {
        if (PrefabDB.Find(PrefabDB.kPrefabName_DragonSleepControl) is not { } template || UIManager.GetUIParent(UILayer.Background) is not { } layer) return null;

        var control = template.Create(layer);
        control.Get<Component_DragonSleepControl>()!._target = home;
        return control;
    }

    protected override void OnLateFrame()
    {
        if (_target.Alive() is not { } home || home.Node.Get<DrawnObject>() is not { Selected: true } burrow)
        {
            Node.Destroy();
            return;
        }

        var above = Globals.Vec2(burrow.PositionTopCenter);
        if (home.m_progressMeter.Alive()?.ProgressBar.Alive() is { } bar) above.Y = bar.WorldPosition.Y + BarHeight * bar.Scale.Y;
        Node.WorldPosition = new(GuiManager.GetUIPositionOfWorld(above), 0);
        ButtonWake.IsEnabled = home.HasSleeper || home.Relaxers.Count > 0;
        ButtonForceSleeping.IsEnabled = Monster.ActiveMonsters.Count > 0;
    }

    public void OnWake()
    {
        if (_target.Alive() is not { } home) return;

        home.WakeAllSleepers();
        while (home.Relaxers.Count > 0) home.Tapped();
        AudioPlayer.PlaySound("SFX_ForceDragonsWakeUp");
        TomeTip.ShowGameTip(GameTipTypeID.Tip_WakeTest_WakeButton);
    }

    public void OnForceSleeping()
    {
        Monster.AllMonsterToSleep();
        AudioPlayer.PlaySound("SFX_ForceDragonsGoToSleep");
        TomeTip.ShowGameTip(GameTipTypeID.Tip_WakeTest_SendToSleepButton);
    }
}
