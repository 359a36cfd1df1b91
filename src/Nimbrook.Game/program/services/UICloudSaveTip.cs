/*
 * Shows how an upload goes, driven from outside through CloudSaveTipC. A start shows the uploading
 * icon and, after 5 seconds without news, turns into the timeout; success is shown for 1 second
 * and then hides the node; a failure stays until the next change. One pending routine carries
 * these delayed steps, so each new state has to stop it first.
 */
namespace Nimbrook;

public enum UplaodTipState { None, Uploading, UploadSuccess, UploadTimeout, UploadFailed }

/// <summary>The small cloud on the main panel while the save is uploaded.</summary>
public sealed class UICloudSaveTip : Component
{
    const float TimeoutSeconds = 5, SuccessSeconds = 1;

    public Node uploadingPanel = null!, uploadFailedPanel = null!, uploadingIcon = null!, uploadSuccessIcon = null!;

    /// <summary>
    /// Static, so it outlives a single panel; OnCreated sets it back to None.
    /// </summary>
    public static UplaodTipState TipState { get; private set; }

    Routine? next;

    protected override void OnCreated() => SetUploadTipState(UplaodTipState.None);

    public void SetUploadTipState(UplaodTipState state)
    {
        TipState = state;
        uploadingPanel.IsOn = state is UplaodTipState.Uploading or UplaodTipState.UploadSuccess;
        uploadFailedPanel.IsOn = state is UplaodTipState.UploadTimeout or UplaodTipState.UploadFailed;
        uploadingIcon.IsOn = state == UplaodTipState.Uploading;
        uploadSuccessIcon.IsOn = state == UplaodTipState.UploadSuccess;
    }

    public void StartUploadWhenPlaying()
    {
        // Needed because a success switches the node off. Outside the home area the state changes
        // but the node stays as it was.
        if (Game.InAHomeArea) Node.IsOn = true;
        Change(UplaodTipState.Uploading, TimeoutSeconds, () => SetUploadTipState(UplaodTipState.UploadTimeout));
    }

    /// <summary>The last one: at home nothing can be changed any more until the program ends.</summary>
    public void StartUploadWhenExit()
    {
        StartUploadWhenPlaying();
        if (Game.InAHomeArea && UIMostTopInteractiveMask.Exists) UIMostTopInteractiveMask.Instance.OpenWhenExit(TimeoutSeconds);
    }

    public void UploadSuccess() => Change(UplaodTipState.UploadSuccess, SuccessSeconds, () =>
    {
        Node.IsOn = false;
        // The icons keep their success look until the next SetUploadTipState.
        TipState = UplaodTipState.None;
    });

    public void UploadFailed()
    {
        if (Game.InAHomeArea || Game.InAnEventArea) Node.IsOn = true;
        // Otherwise the delayed step of an earlier state would replace the failure or hide it.
        next?.Stop();
        SetUploadTipState(UplaodTipState.UploadFailed);
    }

    void Change(UplaodTipState state, float seconds, Action then)
    {
        // Without this, a success after 4 seconds would turn into a timeout one second later.
        next?.Stop();
        SetUploadTipState(state);
        next = DelayInvoke.DelayDo(then, seconds);
    }

    public void OnUploadFailedClick() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_NoNet, UILayer.Popup);
}
