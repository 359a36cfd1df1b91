namespace Nimbrook;

public static partial class Features
{
    static Feature EggBank() => new()
    {
        Tables = [new("eggs of the bank", EggBankSheets.Load, Reports: LoadScriptID.EggBankItemDropData)],
        Records = [new("egg bank", QmSaveLoad.LoadEggBank, Reports: LoadScriptID.LoadEggBank)],
        Tools =
        [
            new("an egg in the egg bank", static () =>
            {
                QmEggBankManager.AddEgg();
                UIManager.Show("UIPanel_EggBank");
            }),
        ],
        Gallery =
        [
            new("UIPanel_EggBank", static () =>
            {
                QmEggBankManager.CollectedEggs.AddRange([Globals.k_DEFAULT_EGG, "Dragon_Rock_0", QmEggBankManager.InitialEgg, QmEggBankManager.DecisionEgg]);
                UIManager.Show("UIPanel_EggBank");
            }),
        ],
    };
}
