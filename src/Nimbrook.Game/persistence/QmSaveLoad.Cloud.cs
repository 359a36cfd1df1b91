/*
 * Hands SaveBaseLocal the current time in Unix milliseconds, unless BlockSave(true) holds saving
 * back.
 */
namespace Nimbrook;

public static partial class QmSaveLoad
{
    public static void TrySaveOrUpload(bool forceUpload, bool newPlayerBlock)
    {
        if (!BlockSave(true)) LocalSaveManager.DataCalibration.SaveBaseLocal(TimeC.Cn.GetEpochTimestampFromNow(second: false));
    }

    public static void RequestSaveData() => NotBuilt.Yet("the cloud copy");
    public static void DownloadSaveDataSuccess(Dictionary<string, object> dataDic) => NotBuilt.Yet("the cloud copy");
}
