namespace Nimbrook;

public static partial class Features
{
    static Feature Wallet() => new()
    {
        Tables = [new("buffs", BuffData.LoadBuffData)],
        EverySecond = Currencies.UpdateEnergyFromAppointment,
        Every3Minutes = BuffImproveManager.Instance.RemoveFinished,
        Gallery =
        [
            new("UIPanel_EnergyStoreLimit", static () => UIManager.Show(new ModalDefinition_EnergyStoreLimit(12, null))),
        ],
    };
}
