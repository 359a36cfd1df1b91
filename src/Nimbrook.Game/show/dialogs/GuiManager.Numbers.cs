using System.Globalization;

namespace Nimbrook;

// Numbers on labels run after the real ones, so that gains are seen.
public sealed partial class GuiManager
{
    const int k_numUINumberSteps = 25, k_numUINumberStepsForNegativeDeltas = 2;

    /// <summary>The points that come now are a bonus, and are heard. It ends when the counter has caught up.</summary>
    public static bool s_currentlyTickingBonusPoints { get; set; }

    public static void SwapToBonusPointSoundAndVFX() => s_currentlyTickingBonusPoints = true;

    /// <summary>A frame's step towards the amount. False when the label shows it already, or no number.</summary>
    public static bool UpdateUINumberIncrementally(Label numberLabel, int targetAmount, bool decreaseStepsForNegativeDeltas = false)
    {
        if (!int.TryParse(numberLabel.Text, NumberStyles.AllowThousands | NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int shown))
        {
            ErrorMessage($"{numberLabel.Node} shows no number: {numberLabel.Text}");
            return false;
        }
        if (shown == targetAmount) return false;

        bool isQuick = decreaseStepsForNegativeDeltas && shown > targetAmount;
        numberLabel.Text = Globals.FormatWithCommas(shown + StepTo(targetAmount - shown, isQuick ? k_numUINumberStepsForNegativeDeltas : k_numUINumberSteps));
        return true;
    }

    /// <summary>At least 1 in the direction of the way.</summary>
    public static int StepTo(int way, int numberOfSteps = k_numUINumberSteps) => way / numberOfSteps is var step and not 0 ? step : Math.Sign(way);
}
