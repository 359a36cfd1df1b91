namespace Nimbrook;

/// <summary>News about goals in the middle of the screen. A tap anywhere ends it, and Escape, but not before it can have been read.</summary>
public abstract class GoalNews : PopupUIBase
{
    const float SecondsToRead = 0.6f;

    float untilTap;

    protected static UI_GoalContainer? Goals => UIPanel_MainPanel.Current?.GoalContainer.Alive();

    public override void InitPanel()
    {
        base.InitPanel();
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Cycle);
        _bgMaskBtn!.On().Tapped = _ => ClickCloseBtnEvent();
    }

    /// <summary>There is no other way to end it.</summary>
    public override void CheckBgMaskClickConfig() { }

    public override void OnShowBegin()
    {
        untilTap = SecondsToRead;
        AudioPlayer.PlaySound("popup_new_level");
    }

    protected override void OnFrame() => untilTap -= Time.Delta;

    public override void ClickCloseBtnEvent()
    {
        if (untilTap <= 0) UIManager.Instance.CloseUIPanel(this);
    }
}
