/*
 * Lays out a victory chest's record: prefab name, start of unlocking, then whether unlocking has
 * started.
 */
namespace Nimbrook;

public sealed partial class SaveData_VictoryChest : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Format(1).Value(ref m_chestPrefabName).Value(ref m_timeUnlockStarted).Value(ref m_hasStartedUnlocking);
}
