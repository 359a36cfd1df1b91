/*
 * Adds or removes the death colour on a cell that isn't dead, and passes the same call on to a
 * living occupant.
 */
namespace Nimbrook;

public partial class Cell
{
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
