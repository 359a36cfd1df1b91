/*
 * Shows the mine's size index to others, for reading only.
 */
namespace Nimbrook;

public partial class MineObject
{
    public int CurentSize => SizeIndex;
}
