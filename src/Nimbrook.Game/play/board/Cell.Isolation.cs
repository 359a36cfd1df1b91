namespace Nimbrook;

// Living land that nothing living can reach has the colour of dead land.
public sealed partial class Cell
{
    public Component_FilledDeathColor? FillDeathColor;

    public bool ShowDead => Dead || FillDeathColor is { Destroyed: false };

    public void TryAddFillDeathColor()
    {
        if (Dead) return;

        FillDeathColor = Node.GetOrAdd<Component_FilledDeathColor>();
        FillDeathColor.SetFillLevel(Component_FilledDeathColor.UsualLevel);
        m_occupant.Alive()?.TryAddFillDeathColor();
    }

    public void TryRemoveFillDeathColor()
    {
        if (Dead) return;

        FillDeathColor.Alive()?.RemoveFillDeathColor();
        FillDeathColor = null;
        m_occupant.Alive()?.TryRemoveFillDeathColor();
    }
}
