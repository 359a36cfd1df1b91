/*
 * Tells whether the bag still holds anything, going by Count.
 */
namespace Nimbrook;

public partial class ChanceBag<T>
{
    public bool HasElements => Count > 0;
}
