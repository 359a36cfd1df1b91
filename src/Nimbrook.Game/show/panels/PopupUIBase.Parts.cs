namespace Nimbrook;

// The nodes that every panel has by the same names.
public abstract partial class PopupUIBase
{
    const float SecondsUntilLateCheck = 0.2f;   // panels bind their mask in the rest of InitPanel

    protected void InitByDefaultFormat()
    {
        DelayInvoke.DelayDo(() => { if (this) CheckBgMaskClickConfig(); }, SecondsUntilLateCheck);
        if (_rootTran) return;

        if (!_mainContainer)
        {
            _mainContainer = Node.Child("Container");
            if (_mainContainer) _mainContainer.IsOn = false;
            else Log.Error($"{Node.Name} cannot find container");
        }
        if (!_bgMaskContainer) FindMask();
    }

    void FindMask()
    {
        _bgMaskContainer = Node.Child("BgMaskContainer").Alive() ?? Node.Child("BgMaskContainerNoAlpha");
        if (!_bgMaskContainer)
        {
            Log.Error($"{Node.Name} cannot find _bgMaskContainer");
            return;
        }
        _bgMaskContainer.IsOn = false;
        _bgMaskBtn = _bgMaskContainer.Child("BgMask");
    }

    /// <summary>How most panels are: one at a time, made anew for each opening, and closed by a tap beside them.</summary>
    protected void InitAsPopup(UIPriority priority = UIPriority.Coexist, UITweenSpeed speed = UITweenSpeed.Normal, UICycleType cycle = UICycleType.Destory)
    {
        InitByDefaultFormat();
        SetUIInfo(priority, speed, UIMultiOpenType.OnlyOne, cycle);
        ListenToMask();
        IsInit = true;
    }

    /// <summary>From now on a tap beside the panel is heard.</summary>
    protected void ListenToMask()
    {
        if (_bgMaskBtn) _bgMaskBtn.On().Tapped = _ => TapBeside();
    }

    /// <summary>The operator may switch off that a tap beside a panel closes it.</summary>
    public virtual void CheckBgMaskClickConfig()
    {
        if (_bgMaskBtn && !RemoteConfigData.GetRemoteConfigBoolean(RemoteConfigKey.click_blank, "show")) _bgMaskBtn.On().Tapped = null;
    }

    /// <summary>While it comes or goes, so that the second tap of a double tap does nothing.</summary>
    internal void IgnoreTaps(bool ignore)
    {
        if (Node.Child("Moving").Alive() is { } cover) cover.IsOn = ignore;
    }

    /// <summary>For questions: Enter is the answer that most players give.</summary>
    protected void PressGreenByEnter()
    {
        if (!Input.WentDown(Key.Enter) || UIManager.Instance.GetLastShowingUI() != this) return;

        var buttons = new List<Button>();
        Node.AllBelow(buttons);
        if (buttons.Find(static button => button.Node.Get<Image>().Alive()?.PictureName == "button_green").Alive() is { } green) green.Node.On().Tap();
    }
}
