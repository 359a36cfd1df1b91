namespace Nimbrook;

// Who works here, and for how long still.
public abstract partial class Workplace
{
    protected Component_ClockTimer? m_clockTimer;
    CraftsmanFigure? m_workerDoing;
    long shownSecond = -1;

    /// <summary>His template.</summary>
    protected virtual string CraftsmanLook => "Worker";

    void ShowWork()
    {
        TryRemoveTapArrow();
        WakeUp();
        shownSecond = -1;
        m_clockTimer = Component_ClockTimer.Over(this, IsLongWork);
        if (!visitor) m_workerDoing = CraftsmanFigure.Beside(this, CraftsmanLook);
    }

    void HideWork()
    {
        m_clockTimer.Alive()?.DeleteClockTimer();
        m_workerDoing.Alive()?.Leave();
        (m_clockTimer, m_workerDoing) = (null, null);
    }

    /// <summary>The bar moves in each frame, the text once a second.</summary>
    void ShowTimeLeft()
    {
        if (runDown.Going && runDown.IsUpdateDone(Time.Delta))
        {
            m_clockTimer.Alive()?.RemoveVeryFastEffect();
            SendVisitorHome(isDone: true);
        }
        if (m_clockTimer.Alive() is not { } clock) return;

        long left = Math.Max(0, WorkEnd!.SecondsLeft) + (int)(runDown.Going ? runDown.PercentLeft * secondsCutOff : 0);
        if (left == shownSecond) return;

        shownSecond = left;
        clock.UpdateProgress(left, WorkSeconds, IsLongWork && !IsRunningDown && left <= FREE_BUILD_TIME);
    }
}
