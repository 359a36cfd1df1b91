namespace Nimbrook;

// Living land that nothing living can reach has the colour of dead land.
public sealed partial class Cell
{
    public Component_FilledDeathColor? FillDeathColor;
}
