namespace Nimbrook;

// How panels come and go. Grown ones overshoot a little, and the mask fades with them.
public abstract partial class PopupUIBase
{
    const string ShowMovement = "ShowPopup", HideMovement = "HidePopup";
    const float FadeSeconds = 0.1f, NearlyClear = 0.001f;      // the mask takes taps from the first frame on
    const float SmallestSeenScale = 0.8f, SmallestSeenAlpha = 0.1f;

    public Vector3 _defaultPos, _defaultScale = Vector3.One, _startScale = new(0.01f, 0.01f, 1);
    int turn;                                   // a new number whenever it begins to show or to hide

    bool findsDarkness;                         // another panel has just left it

    static float ScreenHeight => UIManager.Instance.PanelHeight;

    /// <summary>What moves: the container, else the panel as a whole.</summary>
    Node? Moving => _mainContainer.Alive() ?? _rootTran.Alive();

    /// <summary>Without the movement it is visible already.</summary>
    public void ShowPopupTween(bool show)
    {
        if (!show)
        {
            isShowUI = true;
            return;
        }
        if (_mainContainer) _mainContainer.Scale = Vector3.One;
        ShowPopupTween();
    }

    public virtual void ShowPopupTween()
    {
        if (!IsInit) InitPanel();
        isShowUI = true;
        turn++;
        StopMoving();
        Node.IsOn = true;
        if (!isShowUseTween || Moving is not { } moving)
        {
            StandStill(Node);
            StandStill(_bgMaskContainer);
            StandStill(_mainContainer);
            StandStill(_rootTran);
            return;
        }
        switch (_uiTweenSpeed)
        {
            case UITweenSpeed.Immediate:
                StandStill(moving);
                FadeMaskIn(FadeSeconds);
                break;
            case UITweenSpeed.Normal:
                FadeMaskIn(ShowTweenTime / 2);
                StandStill(moving);
                moving.Scale = _startScale;
                Tween.Scale(moving, _defaultScale, ShowTweenTime).With(Ease.OutBack).Named(ShowMovement);
                break;
            case UITweenSpeed.Slow:
                FadeMaskIn(ShowTweenTime / 2);
                StandStill(moving);
                moving.Position = new(0, -ScreenHeight / 2, 0);
                Tween.Move(moving, _defaultPos, ShowTweenTime).With(Ease.OutBack).Named(ShowMovement);
                break;
        }
    }

    public virtual void HidePopupTween()
    {
        if (!IsInit) return;

        isShowUI = false;
        turn++;
        if (isHideUseTween && Moving is { } moving) MoveAway(moving).Forget();
        else DeactiveUI();
    }

    async Task MoveAway(Node moving)
    {
        int leaving = turn;
        StopMoving();
        await Wait.Seconds(BeginMovingAway(moving));
        if (leaving == turn) DeactiveUI();
    }

    /// <summary>Returns how long it takes.</summary>
    float BeginMovingAway(Node moving)
    {
        if (_uiTweenSpeed == UITweenSpeed.Custom) return 0;

        float seconds = _uiTweenSpeed == UITweenSpeed.Immediate ? FadeSeconds : HideTweenTime;
        if (_bgMaskContainer.Alive()?.Get<Widget>().Alive() is { } mask) Tween.Fade(mask, 0, seconds).Named(HideMovement);
        if (_uiTweenSpeed == UITweenSpeed.Normal) Tween.Scale(moving, _startScale, seconds).With(Ease.InBack).Named(HideMovement);
        if (_uiTweenSpeed == UITweenSpeed.Slow) Tween.Move(moving, new(0, -ScreenHeight, 0), seconds).With(Ease.InBack).Named(HideMovement);
        return seconds;
    }

    /// <summary>Gone at once, whatever moved.</summary>
    public void DeactiveUI()
    {
        if (!this) return;

        isShowUI = false;
        turn++;
        StopMoving();
        if (_bgMaskContainer) _bgMaskContainer.IsOn = false;
        Node.IsOn = false;
    }

    /// <summary>Whether it has to come in again to be seen.</summary>
    public bool NeedReShowTween()
    {
        if (!_bgMaskContainer || !_mainContainer) return false;
        if (!_bgMaskContainer.IsOn || _bgMaskContainer.Get<Widget>().Alive()?.Alpha < SmallestSeenAlpha) return true;

        return _mainContainer.Scale is { X: < SmallestSeenScale, Y: < SmallestSeenScale };
    }

    public void SetPanelScaleZero()
    {
        if (_mainContainer) _mainContainer.Scale = _startScale with { Z = 1 };
    }

    void FadeMaskIn(float seconds)
    {
        if (!_bgMaskContainer) return;

        _bgMaskContainer.Position = _defaultPos;
        _bgMaskContainer.IsOn = true;
        if (_bgMaskContainer.Get<Widget>().Alive() is not { } mask) return;

        mask.Alpha = findsDarkness ? 1 : NearlyClear;
        if (!findsDarkness) Tween.Fade(mask, 1, seconds).Named(ShowMovement);
        findsDarkness = false;
    }

    /// <summary>While this one leaves and the next one comes it stays dark behind them, for it would flicker otherwise.</summary>
    internal void LeaveDarknessTo(PopupUIBase next)
    {
        if (!_bgMaskContainer || !_bgMaskContainer.IsShown || !next._bgMaskContainer || next._bgMaskContainer.IsShown) return;

        Tween.Stop(_bgMaskContainer, HideMovement);
        next.findsDarkness = true;
    }

    void StandStill(Node? part)
    {
        if (!part) return;

        (part.Position, part.Scale) = (_defaultPos, _defaultScale);
        if (part.Get<Widget>().Alive() is { } widget) widget.Alpha = 1;
        part.IsOn = true;
    }

    void StopMoving()
    {
        StopOn(_bgMaskContainer);
        StopOn(Moving);

        static void StopOn(Node? part)
        {
            if (!part) return;

            Tween.Stop(part, ShowMovement);
            Tween.Stop(part, HideMovement);
        }
    }
}
