/*
 * Holds fixed numbers for dialog colour, angles and free living land.
 */
namespace Nimbrook;

public partial class Globals
{
    public const string k_defaultDialogTextColorRed = "[63020B]";
    /// <summary>
    /// Factors to multiply by: 90 degrees times the first gives half of pi, and the second leads
    /// back.
    /// </summary>
    public const float k_DegreesToRadians = MathF.PI / 180, k_RadiansToDegrees = 180 / MathF.PI;

    // Living land without things that creatures need.
    public const int k_minFreeLivingTiles = 2, k_minFreeLivingTilesToInitiateHarvests = 3, k_minFreeLivingTilesForBeingToCreateObjects = 5;
}
