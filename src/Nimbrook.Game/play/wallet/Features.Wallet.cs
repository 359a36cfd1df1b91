namespace Nimbrook;

public static partial class Features
{
    static Feature Wallet() => new()
    {
        Tables = [new("buffs", BuffData.LoadBuffData)],
        PlaceReady = static () =>
        {
            CelebrationBuffs.Read();
            UI_ElvesLimitlessWork.CheckStats();
        },
        EverySecond = static () =>
        {
            Currencies.UpdateEnergyFromAppointment();
            LocalDB.UpdateLimitlessWork();
            CelebrationBuffs.Update();
        },
        Every3Minutes = static () =>
        {
            BuffImproveManager.Instance.RemoveFinished();
            Currencies.CountStorages();
        },
        Gallery =
        [
            new("UIPanel_EnergyInfo_new", static () =>
            {
                Currencies.Energy = 3;
                UIManager.Show(Consts.UIPanel_EnergyInfo_new);
            }),
            new("UIPanel_EnergyStoreLimit", static () => UIManager.Show(new ModalDefinition_EnergyStoreLimit(12, null))),
        ],
    };
}
