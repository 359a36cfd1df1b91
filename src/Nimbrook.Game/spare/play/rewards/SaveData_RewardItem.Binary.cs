/*
 * Describes one reward at format 31: its name, its count, then where it came from, as a number.
 */
namespace Nimbrook;

public sealed partial class SaveData_RewardItem : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Format(31, first: 31).Value(ref m_prefabName).Value(ref m_num).Number(ref rewardFromType);
}
