/*
 * Passes a logout straight on to QuenbySdk and keeps no state.
 */
namespace Nimbrook;

public static partial class GameLoginC
{
    public static void TryLogout() => QuenbySdk.Logout();
}
