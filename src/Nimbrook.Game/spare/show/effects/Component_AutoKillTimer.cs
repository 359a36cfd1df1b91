/*
 * Keeps a single callback for the timer: a later call replaces the earlier one.
 */
namespace Nimbrook;

public partial class Component_AutoKillTimer
{
    public void SetCallback(Action callback) => this.callback = callback;
}
