/*
 * Sets both level IDs to the home level together, so that they agree.
 */
namespace Nimbrook;

public partial class SaveData_Monster
{
    public void SetHomeAndCurrentIDsToBaseCamp() => m_homeLevelID = m_currentLevelID = Consts.LEVEL_HOME;
}
