namespace Nimbrook;

public static partial class QmSaveLoad
{
    public static void TrySaveOrUpload(bool forceUpload, bool newPlayerBlock)
    {
        if (!BlockSave(true)) StampSave();
    }

    /// <summary>Whose save this is, and from when: the next log-in compares it with the cloud copy.</summary>
    static void StampSave() => LocalSaveManager.DataCalibration.SaveBaseLocal(SaveTime);

    static long SaveTime => (long)(TimeC.Cn.Now - DateTime.UnixEpoch).TotalMilliseconds;

    public static void RequestSaveData() => NotBuilt.Yet("the cloud copy");
    public static void DownloadSaveDataSuccess(Dictionary<string, object> dataDic) => NotBuilt.Yet("the cloud copy");
}
