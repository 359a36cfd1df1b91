namespace Nimbrook;

public sealed partial class Level
{
    /// <summary>The mist shows them when it is told to.</summary>
    public void UpdateLeafPoints(int delta) => LeafPoints = Math.Max(0, LeafPoints + delta);
}
