/*
 * Counts a wonder as discovered once GetWonderItemCount gives more than zero for its name.
 */
namespace Nimbrook;

public partial class SaveData_RankUserExtraInfo
{
    public bool CheckWonderDiscovered(string name) => GetWonderItemCount(name) > 0;
}
