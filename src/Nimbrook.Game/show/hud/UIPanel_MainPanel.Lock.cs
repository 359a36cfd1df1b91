namespace Nimbrook;

// The button that holds the view still, so that a drag moves things only.
public sealed partial class UIPanel_MainPanel
{
    const float SwingOfLock = 18, SecondsOfLock = 0.9f;
    const string AboutLock = "Tip_ScreenDragLock";

    public Image lockedDrag = null!;
    public Node LockScreenBtn = null!, LockScreenBtnLock = null!, LockScreenBtnUnlock = null!;

    /// <summary>At home the lock is there again when the player comes back.</summary>
    public bool IsLockScreenInHome { get; private set; }

    /// <summary>For the place that has loaded.</summary>
    public void SetLockScreenBtn() => Lock(Game.InAHomeArea ? IsLockScreenInHome : CameraManager.Instance.isLocked);

    public void LockScreenBtnClicked()
    {
        Lock(!CameraManager.Instance.isLocked);
        if (Game.InAHomeArea) IsLockScreenInHome = CameraManager.Instance.isLocked;
        AudioPlayer.PlaySound("SFX_OptionToggleOn");
        BouncingArrow.Disable(HelpArrowTypeID.ScrollLock);
        if (CameraManager.Instance.isLocked) TomeTip.ShowGameTip(AboutLock);
        else if (TomeTip.GetTip(AboutLock) is { IsOnDisplay: true }) TomeTip.ForceComplete();
    }

    /// <summary>The button swings, and a lock appears over the land.</summary>
    public void ShowWhyLocked()
    {
        Game.PlayingLockScreenTween = true;
        Tween.PunchMove(LockScreenBtn, new(SwingOfLock, 0, 0), SecondsOfLock).Then(static () => Game.PlayingLockScreenTween = false);
        lockedDrag.Node.IsOn = true;
        lockedDrag.Alpha = 1;
        Tween.Fade(lockedDrag, 0, SecondsOfLock).With(Ease.InQuad).Then(() => lockedDrag.Node.IsOn = false);
    }

    void Lock(bool isLocked)
    {
        CameraManager.Instance.isLocked = LockScreenBtnLock.IsOn = isLocked;
        LockScreenBtnUnlock.IsOn = !isLocked;
    }
}
