/*
 * Flashes a node in the opposite hue and lets it return to its present colours.
 */
namespace Nimbrook;

public partial class Flasher
{
    /// <summary>All colours become their opposites and slide back.</summary>
    public static void NudgeHue(Node obj, bool flashAlso)
    {
        // A node that is flashing already is left alone, else a passing colour of that flash would
        // be taken as the one to return to.
        if (!IsFlashing(obj) && HSV.ExtractFrom(obj) is { } now) Flash(obj, now with { H = now.H + HalfTurn, V = flashAlso ? now.V + Lighter : now.V }, now, k_FLASH_FAST);
    }

    /// <summary>
    /// Does nothing for a thing that is missing or gone.
    /// </summary>
    public static void NudgeHue(DrawnObject drawnObject, bool flashAlso)
    {
        if (drawnObject) NudgeHue(drawnObject.Node, flashAlso);
    }
}
