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
        Records = [new("what has ended", Endings.Begin), new("countdowns", static () => Endings.Run(static () => TimerService.Instance.Reset()))],
        Json = SavingJson.Default,
        NewDay = Endings.Confirm,
        Every3Seconds = Endings.GiveOwed,
        GameReady = QmSaveLoad.TellOfLosses,
        PanelsToAnswer = [Consts.UIPanel_SaveData_DataConflict],
        PlaceReady = RemoveErrorSystem.Check,
    };
}

[JsonSourceGenerationOptions(IncludeFields = true, GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(Endings.Book))]
[JsonSerializable(typeof(LocalSaveManager.DataCalibration.Stamp))]
sealed partial class SavingJson : JsonSerializerContext;
