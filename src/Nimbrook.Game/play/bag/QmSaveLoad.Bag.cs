namespace Nimbrook;

public static partial class QmSaveLoad
{
    static readonly SavedRecord bag = Add(new("ItemBagDocument", GoesWithGame: false));
}
