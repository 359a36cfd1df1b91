using Keys = Nimbrook.SyncData_EggBank.Keys;

namespace Nimbrook;

/// <summary>The eggs in the bank, in a save.</summary>
public sealed partial class SaveData_EggBank : SaveRecord<SyncData_EggBank>
{
    internal List<string> eggs = [];

    protected override void Fields(RecordFields f) => f.List(Keys.CollectedEggs, ref eggs);
}

public sealed class SyncData_EggBank : KeyedSyncObject<SyncData_EggBank.Keys>
{
    public enum Keys { CollectedEggs }
}

public static partial class QmSaveLoad
{
    public const string EGG_BANK = "EggBank";

    static readonly SavedRecord eggBank = Add(new(EGG_BANK, Travels: false));

    public static void SaveEggBank(SaveData_EggBank data) => Save(EGG_BANK, data);

    /// <summary>Names that this version does not know take no place.</summary>
    public static void LoadEggBank()
    {
        QmEggBankManager.CollectedEggs.Clear();
        if (Load<SaveData_EggBank>(EGG_BANK) is { } saved) QmEggBankManager.CollectedEggs.AddRange(saved.eggs.Where(MatchObjectDefinition.ContainsKey).Take(QmEggBankManager.MaxEggs));
    }
}
