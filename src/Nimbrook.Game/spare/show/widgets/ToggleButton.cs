namespace Nimbrook;

public partial class ToggleButton
{
    public void TurnOff() => Turn(false);
}
