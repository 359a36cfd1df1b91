using System.Text.Json.Serialization;

namespace Nimbrook;

public static partial class Features
{
    static Feature EggBank() => new()
    {
        Tables = [new("eggs of the bank", EggBankSheets.Load, Reports: LoadScriptID.EggBankItemDropData)],
        ReadMarks = QmSaveLoad.LoadEggBank,
        Records = [new("egg bank", QmSaveLoad.LoadEggBank, Reports: LoadScriptID.LoadEggBank)],
        Json = EggBankJson.Default,
        Buttons =
        [
            new("EggBankBtn", HudRow.More)
            {
                Shelf = Shelf.Camp,
                IsOnlyToSee = true,
                Order = 42,
                Icon = "egg_5",
                Tapped = static () => UIManager.Show("UIPanel_EggBank"),
                Shows = static place => place.IsAHomeArea && QmEggBankManager.IsFeatureActive && QmEggBankManager.CollectedEggs.Count > 0,
                News = static () => QmEggBankManager.CollectedEggs.Count(static egg => egg == QmEggBankManager.InitialEgg),
                Task = static () => LanguageManager.GetText("Board/EggBankBtn/Do").With($"{QmEggBankManager.CollectedEggs.Count}/{QmEggBankManager.MaxEggs}"),
            },
        ],
        DailyChestTaken = QmEggBankManager.LookUnderChest,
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

[JsonSourceGenerationOptions(IncludeFields = true, GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(QmEggBankVariant))]
sealed partial class EggBankJson : JsonSerializerContext;
