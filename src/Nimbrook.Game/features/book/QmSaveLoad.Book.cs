namespace Nimbrook;

public static partial class QmSaveLoad
{
    public const string DRAGON_BOOK = "DragonBook";

    static readonly SavedRecord dragonBook = Add(new(DRAGON_BOOK));

    public static void SaveDragonBook(SaveData_ElvesBook data) => Save(DRAGON_BOOK, data);
    public static SaveData_ElvesBook? LoadDragonBook() => Load<SaveData_ElvesBook>(DRAGON_BOOK);
}
