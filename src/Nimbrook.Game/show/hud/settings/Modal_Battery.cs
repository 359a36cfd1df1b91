namespace Nimbrook;

/// <summary>Smooth movements, or a battery that lasts. Only the tick makes the choice count.</summary>
public sealed class Modal_Battery : PopupUIBase
{
    const float FillHigh = 1, FillLow = 0.6f;

    public static bool IsHighPerformance { get => !Time.SavesPower; set => Time.SavesPower = !value; }

    public Slider batteryBar = null!, fpsBar = null!;
    public ToggleButton m_performanceToggle = null!;

    public static float GetPerformanceAsFloat() => IsHighPerformance ? 1 : 0;
    public static void InitPerformanceWithFloat(float performance) => IsHighPerformance = performance >= 0.5f;

    public override void InitPanel()
    {
        base.InitPanel();
        ListenToMask();
    }

    public override void OnRefresh()
    {
        m_performanceToggle.Turn(IsHighPerformance);
        SetLabelFills();
    }

    /// <summary>What is smoother uses more.</summary>
    void SetLabelFills() => fpsBar.Value = batteryBar.Value = m_performanceToggle.isOn ? FillHigh : FillLow;

    public void Event_PerformanceToggled()
    {
        Modal_Settings.Toggle(m_performanceToggle);
        SetLabelFills();
    }

    public void Event_OkayPressed()
    {
        IsHighPerformance = m_performanceToggle.isOn;
        ClickCloseBtnEvent();
    }
}
