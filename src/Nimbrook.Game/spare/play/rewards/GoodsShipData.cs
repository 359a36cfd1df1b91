/*
 * Takes the first ship data for a level and removes it if that level is owned; the data is
 * returned either way.
 */
namespace Nimbrook;

public partial class GoodsShipData
{
    public ShipCollectData PopFirstData(string levelId)
    {
        var first = GetFirstData(levelId);
        GetOwnedLevel(levelId)?.PopData(first);
        return first;
    }
}
