namespace Nimbrook;

public static partial class QmSaveLoad
{
    public const string MONSTERS = "_ownedMonsters";

    static readonly SavedRecord monsters = Add(new(MONSTERS, GoesWithGame: false));

    public static SaveData_OwnedMonsters? LoadMonsters() => Load<SaveData_OwnedMonsters>(MONSTERS);
}
