/*
 * Stops a delayed routine; null is allowed and does nothing.
 */
namespace Nimbrook;

public partial class DelayInvoke
{
    public static void StopDelayCoroutine(Routine? cor) => cor?.Stop();
}
