/*
 * Gives each of the two values of Turn a method of its own.
 */
namespace Nimbrook;

public partial class ToggleButton
{
    public void TurnOff() => Turn(false);

    public void TurnOn() => Turn(true);
}
