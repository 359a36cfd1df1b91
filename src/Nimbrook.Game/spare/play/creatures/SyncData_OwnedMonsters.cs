/*
 * Monster data counts as present when its key exists and, unless allowEmpty, its node has content.
 */
namespace Nimbrook;

public partial class SyncData_OwnedMonsters
{
    public static bool HasData(QmSyncObject ownedMonsters, bool allowEmpty) =>
        ownedMonsters.Has(Keys.Monsters) && (allowEmpty || !ownedMonsters.Node(Keys.Monsters).IsEmpty());
}
