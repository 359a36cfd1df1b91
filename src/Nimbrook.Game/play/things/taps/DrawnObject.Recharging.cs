namespace Nimbrook;

// Wonders get their taps back by the clock on the wall, also while nobody plays.
public partial class DrawnObject
{
    const float SecondsOfMeter = 5;

    long nextTapRecharge;                               // Unix seconds; 0 while none is awaited

    bool RechargesByClock => Definition is { TapBehavior.RechargesTaps: true } && (HasCategory(CategoryID.Wonders) || IsEventWonderSeries);
    internal bool IsEventWonderSeries => HasCategory(CategoryID.EventWonder) || HasCategory(CategoryID.EventWonderBuild);
    int RechargeSeconds => (int)Definition!.TapBehavior!.RechargeTapEveryNSeconds;

    /// <summary>The clock runs from the last tap on.</summary>
    void TryRechargeTap()
    {
        if (nextTapRecharge == 0 && m_tapsLeft < 1 && RechargesByClock) nextTapRecharge = TimeC.Cn.GetEpochTimestampFromNow() + RechargeSeconds;
    }

    void UpdateClockRecharge()
    {
        if (nextTapRecharge == 0 || !TimeC.Helper.IsOver(TimeC.Cn.FromUnixTime(nextTapRecharge), TimeSpan.FromSeconds(RechargeSeconds))) return;

        nextTapRecharge = 0;
        if (m_tapsLeft > 0) return;

        TryReplenishTap();
        TryRechargeTap();
    }

    /// <summary>A bar above it for a moment.</summary>
    internal void ShowTimeUntilNextTap()
    {
        if (nextTapRecharge == 0 || Node.Get<Component_ProgressMeter>()) return;

        var meter = Component_ProgressMeter.AddTo(Node, Consts.WorldUI_Slider_AlarmBonus, 0);
        if (!meter) return;

        meter.SetRelativeTop(this);
        meter.ProgressBar!.Add<Component_ProgressMeterRider>().InitWithAutoUpdate(RechargeSeconds, nextTapRecharge, SecondsOfMeter, meter);
    }
}
