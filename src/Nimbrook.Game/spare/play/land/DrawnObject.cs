/*
 * Gives a living object the look of death while nothing living can reach it, and takes it away
 * again. Both methods leave dead objects alone, and FillDeathColor is set just while the look is
 * meant to last.
 */
namespace Nimbrook;

public partial class DrawnObject
{
    public Component_FilledDeathColor? FillDeathColor;

    public bool Isolated => FillDeathColor;
    /// <summary>
    /// A colour already marked Destroyed no longer counts, even if its component is still held
    /// here.
    /// </summary>
    public bool ShowDead => Dead || FillDeathColor is { Destroyed: false };

    public void TryRemoveFillDeathColor()
    {
        if (Dead) return;

        FillDeathColor.Alive()?.RemoveFillDeathColor();
        // Cleared before the features run, so they find the object no longer isolated.
        FillDeathColor = null;
        // While the level still loads, no feature is woken from here.
        if (CurrentLevel is { LoadComplete: true }) Features.Run(static feature => feature.Awake, this);
    }

    /// <summary>The same colour without being dead, on land that nothing living can reach.</summary>
    public void TryAddFillDeathColor()
    {
        if (Dead) return;

        // GetOrAdd reuses a colour component already on the node, so repeated calls do not stack
        // them.
        FillDeathColor = Node.GetOrAdd<Component_FilledDeathColor>();
        FillDeathColor.SetFillLevel(Component_FilledDeathColor.UsualLevel);
    }
}
