/*
 * Numbers progress rewards from 1, and gives progress to the next as a fraction.
 */
namespace Nimbrook;

public partial class LevelData
{
    public int GetCurrentProgressRewardNumber() => Turn + 1;
    /// <summary>
    /// The cast keeps the fraction: 3 wins of 4 needed give 0.75.
    /// </summary>
    public float GetProgressPercentToProgressReward() => (float)TimesWonSinceLastReward / GetTotalWinsNeededForThisProgressReward();
}
