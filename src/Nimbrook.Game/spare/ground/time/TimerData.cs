namespace Nimbrook;

public partial class TimerData
{
    /// <summary>The part that has passed, in spite of its name.</summary>
    public double GetRemainingTimePercentage() => TimeSinceUnlockStarted().TotalSeconds / Duration;
}
