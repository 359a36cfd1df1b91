/*
 * Returns the kept total as it stands, without counting anything anew.
 */
namespace Nimbrook;

public static partial class QmDailyChestsManager
{
    public static int GetTotalChestsCollected() => _totalDailyFreeChestsReceived;
}
