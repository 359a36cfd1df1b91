/*
 * Gives the definition and checks guids from sync data, where empty data passes as well as data
 * with a guid.
 */
namespace Nimbrook;

public partial class SaveData_DrawnObject
{
    public MatchObjectDefinition? GetDefIfValid() => Definition;

    public static bool ValidateDrawnObjectGuid(QmSyncObject data) => data.IsEmpty() || HasGuid(data, out _);
}
