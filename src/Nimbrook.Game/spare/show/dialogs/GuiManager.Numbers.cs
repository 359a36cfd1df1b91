/*
 * Moves the number in a label towards an amount by one step per call. The label's own text is the
 * only memory of how far it has come, so callers repeat the call until it returns false.
 */
using System.Globalization;

namespace Nimbrook;

public partial class GuiManager
{
    public static void SwapToBonusPointSoundAndVFX() => s_currentlyTickingBonusPoints = true;

    /// <summary>A frame's step towards the amount. False when the label shows it already, or no number.</summary>
    public static bool UpdateUINumberIncrementally(Label numberLabel, int targetAmount, bool decreaseStepsForNegativeDeltas = false)
    {
        // Thousands commas must be accepted, because the step below writes the number back with
        // them: "1,250" is read as 1250.
        if (!int.TryParse(numberLabel.Text, NumberStyles.AllowThousands | NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int shown))
        {
            ErrorMessage($"{numberLabel.Node} shows no number: {numberLabel.Text}");
            return false;
        }
        if (shown == targetAmount) return false;

        // Only a falling number can take the other step count: with the flag set, 500 to 200 does,
        // 200 to 500 does not.
        bool isQuick = decreaseStepsForNegativeDeltas && shown > targetAmount;
        numberLabel.Text = Globals.FormatWithCommas(shown + StepTo(targetAmount - shown, isQuick ? k_numUINumberStepsForNegativeDeltas : k_numUINumberSteps));
        return true;
    }
}
