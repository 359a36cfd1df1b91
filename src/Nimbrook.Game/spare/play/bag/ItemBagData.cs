/*
 * Tells whether two bags are the same by their guids.
 */
namespace Nimbrook;

public partial class ItemBagData
{
    public bool IsSameAs(ItemBagData other) => guid != "" && guid == other.guid;
}
