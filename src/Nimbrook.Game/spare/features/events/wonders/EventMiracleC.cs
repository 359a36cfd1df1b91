/*
 * Tells a fragment by its prefix, with capitals counting.
 */
namespace Nimbrook;

public partial class EventMiracleC
{
    public static bool IsFragment(string originName) => originName.StartsWith(Fragment, StringComparison.Ordinal);
}
