using System.Text.Json.Serialization;

namespace Nimbrook;

public static partial class Features
{
    static Feature TimedTasks() => new()
    {
        Packs = static () => new TimedTask[] { AngelBenedictionManager.Instance, LandBaronManager.Instance }
            .Select(static task => task.Pack).OfType<TimedTaskPack>().Select(static pack => new BillingData(pack.billingID, GoodsData.GetGoodsData(pack.rewards))),
        Tables = [new("timed tasks", static () => Billing.OnPaySuccessAction += Bought)],
        Json = TimedTasksJson.Default,
        Buttons =
        [
            AngelBenedictionManager.Instance.Icon("Icon_AngelBenediction", 7, "icon_glow"),
            LandBaronManager.Instance.Icon("Icon_LandBaron", 8, "icon_life"),
            Icon_BasePack.Of("Icon_CumulativeByDay", 90, "casket_1", CumulativeByDayManager.OpenPanel, static () => CumulativeByDayManager.IsOpen, static () => CumulativeByDayManager.Ends,
                static () => CumulativeByDayManager.CheckIfCanReceive, static () => CumulativeByDayManager.Track(QmAnalyticsHelper.ActionType.ButtonShow))
                with { Take = static () => { foreach (var stage in CumulativeByDayManager.Stages) CumulativeByDayManager.Receive(stage); } },
        ],
        Offers =
        [
            new("blessing", static () => AngelBenedictionManager.Instance.WhyClosed, AngelBenedictionManager.Instance.OpenPanel),
            new("healing against the clock", static () => LandBaronManager.Instance.WhyClosed, LandBaronManager.Instance.OpenPanel),
            new("days that count", static () => CumulativeByDayManager.IsOpen ? null : "another week, or less than 21 Glow", CumulativeByDayManager.OpenPanel),
        ],
        Tools = [new("begin the blessing", AngelBenedictionManager.Instance.BeginNow), new("begin to heal land against the clock", LandBaronManager.Instance.BeginNow)],
        Gallery =
        [
            new("UIPanel_AngelBenediction", static () => ShowTask(AngelBenedictionManager.Instance)),
            new("UIPanel_LandBaron", static () => ShowTask(LandBaronManager.Instance)),
            new("UIPanel_CumulativeByDay", static () =>
            {
                DrawnObject.TotalDragonPower = 50;
                CumulativeByDayManager.OpenPanel();
            }),
        ],
        LandHealed = static () => LandBaronManager.Instance.TryCheckIntoNextPhase(onlyTrigger: false),
        GlowGrown = static () =>
        {
            AngelBenedictionManager.Instance.TryCheckIntoNextPhase(checkOver: false);
            LandBaronManager.Instance.TryCheckIntoNextPhase(onlyTrigger: true);
        },
        PlaceReady = static () =>
        {
            AngelBenedictionManager.Instance.TryCheckIntoNextPhase(checkOver: true);
            LandBaronManager.Instance.TryCheckIntoNextPhase(onlyTrigger: false);
        },
        NewDay = CumulativeByDayManager.SendLeftovers,
    };

    static void ShowTask(TimedTask task)
    {
        DrawnObject.TotalDragonPower = 16;
        task.BeginNow();
    }

    static void Bought(int billingId)
    {
        AngelBenedictionManager.Instance.OnBuyPackSuccess(billingId);
        LandBaronManager.Instance.OnBuyPackSuccess(billingId);
        CumulativeByDayManager.TrySetPayToday(billingId);
    }
}

[JsonSourceGenerationOptions(IncludeFields = true, GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(AngelBenedictionConfig))]
[JsonSerializable(typeof(CumulativeByDayConfig))]
[JsonSerializable(typeof(CumulativeByDayConfig_Fresh))]
[JsonSerializable(typeof(LandBaronConfig))]
sealed partial class TimedTasksJson : JsonSerializerContext;
