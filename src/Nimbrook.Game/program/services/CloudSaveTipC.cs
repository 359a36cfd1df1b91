namespace Nimbrook;

/// <summary>Tells the player how the upload of his save goes, once there is a main panel to tell it.</summary>
public sealed class CloudSaveTipC : SingletonClass<CloudSaveTipC>
{
    static UICloudSaveTip? Tip => UIPanel_MainPanel.Current?.Node.Below<UICloudSaveTip>(hidden: true);

    public void TryStart() => Tip.Alive()?.StartUploadWhenPlaying();
    public void TryStartWhenExit() => Tip.Alive()?.StartUploadWhenExit();
    public void TrySuccess() => Tip.Alive()?.UploadSuccess();
    public void TryFail() => Tip.Alive()?.UploadFailed();
}
