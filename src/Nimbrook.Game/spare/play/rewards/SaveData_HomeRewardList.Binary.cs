/*
 * Describes the HOME_REWARD_LIST record, whose format 30 is also its first, with the list of
 * waiting rewards.
 */
namespace Nimbrook;

[OldFile(QmSaveLoad.HOME_REWARD_LIST)]
public sealed partial class SaveData_HomeRewardList : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Format(30, first: 30).List(ref m_panelDelayBringHomeList);
}
