namespace Nimbrook;

// Numbers on labels run after the real ones, so that gains are seen.
public sealed partial class GuiManager
{
    const int k_numUINumberSteps = 25, k_numUINumberStepsForNegativeDeltas = 2;

    /// <summary>The points that come now are a bonus, and are heard. It ends when the counter has caught up.</summary>
    public static bool s_currentlyTickingBonusPoints { get; set; }

    /// <summary>At least 1 in the direction of the way.</summary>
    public static int StepTo(int way, int numberOfSteps = k_numUINumberSteps) => way / numberOfSteps is var step and not 0 ? step : Math.Sign(way);
}
