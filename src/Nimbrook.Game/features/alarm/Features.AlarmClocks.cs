namespace Nimbrook;

public static partial class Features
{
    static Feature AlarmClocks() => new()
    {
        WritePlayer = QmAlarmClockManager.OnSave,
        ReadPlayer = QmAlarmClockManager.OnLoad,
        PlaceReady = QmAlarmClockManager.OnEnterHome,
        EverySecond = QmAlarmClockManager.Look,
        Purchases = { [739] = QmAlarmClockManager.OnPurchaseAlarm, [740] = QmAlarmClockManager.OnPurchaseAlarm, [741] = QmAlarmClockManager.OnPurchaseAlarm },
        Tools = [new("let an alarm clock fall", static () => DrawnObject.CreateInFreeCell(QmAlarmClockManager.Offered).Forget())],
    };
}
