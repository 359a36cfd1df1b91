/*
 * Runs the icon of a timed feature by the callbacks in Icon_CommonData. SetInfo stores them and
 * registers a look once a second; each look either removes an ended icon or refreshes its
 * countdown and pip. Hiding ends the looks and showing starts them again, and both arrange the
 * grid.
 */
namespace Nimbrook;

/// <summary>What the icon of a timed feature shows and does.</summary>
public sealed class Icon_CommonData
{
    public Action? MainBtnAction, EnabledAction, DestroyAction;
    public Func<DateTime>? GetEndTime;          // for the countdown
    public Func<bool>? GetPipState;             // something waits there
    public Func<bool>? CheckEndFunc;            // the icon has to go
}

/// <summary>The icon of a timed feature beside the board. It looks after itself once a second.</summary>
public sealed class Icon_Common : Component
{
    public Node btn_Icon = null!, pip = null!, bg_time = null!;
    public Label countDown = null!;

    /// <summary>
    /// Null until SetInfo; until then clicks and looks do nothing.
    /// </summary>
    Icon_CommonData? _data;
    Grid? _grid;
    bool _triggerEnabledActionOnce;

    public void SetInfo(Grid? grid, Icon_CommonData data)
    {
        (_grid, _data, Node.Position, _triggerEnabledActionOnce) = (grid, data, Vector3.Zero, true);
        // Comes after the fields are set, because registering also asks for a look at once.
        LifeCycleMgr.RegisterEvent(LifeCycleMgr.ActionType.PerOneSecond, OnUpdatePer1s, execWhenRegister: true);
    }

    public void Event_ClickBtn() => _data?.MainBtnAction?.Invoke();
    public void SetBgTimeState(bool shown) => bg_time.IsOn = shown;
    public void SetParentState(bool shown) { if (Node.Parent) Node.Parent.IsOn = shown; }

    protected override void OnCreated() => btn_Icon.On().Tapped = _ => Event_ClickBtn();

    protected override void OnShown()
    {
        // Armed again, so that EnabledAction runs once for each showing.
        _triggerEnabledActionOnce = true;
        LifeCycleMgr.RegisterEvent(LifeCycleMgr.ActionType.PerOneSecond, OnUpdatePer1s, execWhenRegister: true);
        _grid.Alive()?.Arrange();
    }

    protected override void OnHidden()
    {
        LifeCycleMgr.UnRegisterEvent(LifeCycleMgr.ActionType.PerOneSecond, OnUpdatePer1s);
        _grid.Alive()?.Arrange();
    }

    /// <summary>
    /// Runs however the node comes to be destroyed, not only when CheckEndFunc ends it.
    /// </summary>
    protected override void OnDestroyed() => _data?.DestroyAction?.Invoke();

    void OnUpdatePer1s()
    {
        if (_data == null) return;
        // Without a CheckEndFunc the result is null, so the icon stays.
        if (_data.CheckEndFunc?.Invoke() == true)
        {
            SetParentState(false);
            Node.Destroy();
            return;
        }
        // If SetInfo came while the icon was hidden, the action waits for a look at which it is
        // shown.
        if (_triggerEnabledActionOnce && Node.IsShown)
        {
            _triggerEnabledActionOnce = false;
            _data.EnabledAction?.Invoke();
        }
        var now = TimeC.Server.Now();
        // Without an end time this is now minus now, so a time of zero is shown.
        countDown.Text = UIGlobal.GetFormatTime((_data.GetEndTime?.Invoke() ?? now) - now);
        pip.IsOn = _data.GetPipState?.Invoke() == true;
    }
}
