using System.Text.Json.Serialization;

namespace Nimbrook;

public static partial class Features
{
    static Feature Saving() => new()
    {
        Answers =
        {
            [CloudFuncC.FuncName.UserSave] = new() { Done = CloudSaveTipC.Instance.TrySuccess, Failed = CloudSaveTipC.Instance.TryFail },
            [CloudFuncC.FuncName.UserGet] = new() { Data = static data => QmSaveLoad.DownloadSaveDataSuccess(data!), Failed = GameLoginC.DownloadFailed },
        },
        Json = SavingJson.Default,
        GameReady = QmSaveLoad.TellOfLosses,
        PanelsToAnswer = [Consts.UIPanel_SaveData_DataConflict],
        PlaceReady = RemoveErrorSystem.Check,
    };
}

[JsonSourceGenerationOptions(IncludeFields = true, GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(LocalSaveManager.DataCalibration.Stamp))]
sealed partial class SavingJson : JsonSerializerContext;
