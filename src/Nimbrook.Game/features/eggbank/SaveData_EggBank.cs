using Keys = Nimbrook.SyncData_EggBank.Keys;

namespace Nimbrook;

/// <summary>The eggs in the bank, in a save.</summary>
public sealed class SaveData_EggBank : SaveRecord<SyncData_EggBank>, IBinarySerialization
{
    List<string> eggs = [.. QmEggBankManager.CollectedEggs];

    protected override void Fields(RecordFields f) => f.List(Keys.CollectedEggs, ref eggs);

    /// <summary>Straight back to the game. Names that this version does not know take no place.</summary>
    public override void Import(QmSyncObject data)
    {
        eggs = [];
        base.Import(data);
        QmEggBankManager.CollectedEggs.Clear();
        QmEggBankManager.CollectedEggs.AddRange(eggs.Where(MatchObjectDefinition.ContainsKey).Take(QmEggBankManager.MaxEggs));
    }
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

    public static void LoadEggBank()
    {
        if (Load<SaveData_EggBank>(EGG_BANK) == null) QmEggBankManager.CollectedEggs.Clear();
    }
}
