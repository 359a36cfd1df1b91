/*
 * Describes the tuning feature: the tables it loads, and what RegularRunTaskC and TimerService do
 * when a place is left, each second and on a reload. TuningJson supplies the metadata to serialize
 * lists of TimerData, fields included.
 */
using System.Text.Json.Serialization;

namespace Nimbrook;

public static partial class Features
{
    static Feature Tuning() => new()
    {
        Tables =
        [
            new("tuning values", Globals.Init, IsVital: true, LoadScriptID.Globals),
            new("file names", UGameFileNames.Instance.Init),
        ],
        Json = TuningJson.Default,
        LeavePlace = static () =>
        {
            RegularRunTaskC.Instance.OnSceneLoad();
            TimerService.Instance.RemoveAllListeners();
        },
        EverySecond = RegularRunTaskC.Instance.OnUpdatePer1s,
        GameReloaded = RegularRunTaskC.Instance.ResetInGameReload,
    };
}

[JsonSourceGenerationOptions(IncludeFields = true, GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(List<TimerData>))]
sealed partial class TuningJson : JsonSerializerContext;
