namespace Nimbrook;

/// <summary>Counts a bar of the world down by the clock, once a second, and takes it away when its time is over.</summary>
public sealed class Component_ProgressMeterRider : Component
{
    Component_ProgressMeter meter = null!;
    int totalSeconds;
    long end;                                           // Unix seconds

    public void InitWithAutoUpdate(int totalS, long end, float liveSecond, Component_ProgressMeter meter)
    {
        (totalSeconds, this.end, this.meter) = (totalS, end, meter);
        Run(CountDown(liveSecond));
    }

    IEnumerator<Wait> CountDown(float liveSecond)
    {
        for (; liveSecond > 0; liveSecond--)
        {
            long left = end - TimeC.Cn.GetEpochTimestampFromNow();
            if (left <= 0) break;

            meter.ProgressBarSlider.Alive()?.Value = Math.Clamp(1 - (float)left / totalSeconds, 0, 1);
            meter.OptionalLabel.Alive()?.Text = Timer.GetDisplayString(left, false, 2);
            yield return Wait.Seconds(1);
        }
        meter.DetachProgressBar();
    }
}
