namespace Nimbrook;

// The button that holds the view still, so that a drag moves things only.
public sealed partial class UIPanel_MainPanel
{
    const string FirstLevel = "Level_1_1";

    public Node LockScreenBtn = null!, LockScreenBtnLock = null!, LockScreenBtnUnlock = null!;

    /// <summary>At home the lock is there again when the player comes back.</summary>
    public bool IsLockScreenInHome { get; private set; }

    /// <summary>For the place that has loaded. Beginners do not need the button yet.</summary>
    public void SetLockScreenBtn()
    {
        LockScreenBtn.IsOn = LevelDataManager.LevelData.TryGetValue(FirstLevel, out var first) && first.EverCompleted;
        Lock(Game.InAHomeArea ? IsLockScreenInHome : CameraManager.Instance.isLocked);
    }

    public void LockScreenBtnClicked()
    {
        Lock(!CameraManager.Instance.isLocked);
        if (Game.InAHomeArea) IsLockScreenInHome = CameraManager.Instance.isLocked;
        AudioPlayer.PlaySound("SFX_OptionToggleOn");
    }

    void Lock(bool isLocked)
    {
        CameraManager.Instance.isLocked = LockScreenBtnLock.IsOn = isLocked;
        LockScreenBtnUnlock.IsOn = !isLocked;
    }
}
