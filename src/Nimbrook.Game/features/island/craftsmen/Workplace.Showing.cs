/*
 * Shows work in progress as a clock over the thing and, unless a magic craftsman helps, a figure
 * beside it. ShowWork puts them up, OnFrame calls ShowTimeLeft while WorkEnd is set, and HideWork
 * takes them down. The icon asking for a craftsman is kept apart from these.
 */
namespace Nimbrook;

// Who works here, and for how long still.
public abstract partial class Workplace
{
    const float IconInFront = -0.1f;

    protected Component_ClockTimer? m_clockTimer;
    CraftsmanFigure? m_workerDoing;
    Node? buildDelayIcon;
    long shownSecond = -1;

    void ShowWork()
    {
        TryRemoveTapArrow();
        WakeUp();
        // No time left is negative, so -1 makes the next ShowTimeLeft write the text.
        shownSecond = -1;
        m_clockTimer = Component_ClockTimer.Over(this, IsLongWork);
        if (!visitor) m_workerDoing = CraftsmanFigure.Beside(this, Worker.LookOf(Worker.GetWorkerByTagret(this)));
    }

    void HideWork()
    {
        m_clockTimer.Alive()?.DeleteClockTimer();
        m_workerDoing.Alive()?.Leave();
        (m_clockTimer, m_workerDoing) = (null, null);
    }

    /// <summary>Where a craftsman is wanted.</summary>
    protected void ShowDelayIcon(bool isWanted, float height)
    {
        bool isShown = isWanted && !Component_WorldPopup.IsOpenOver(this);
        if (isShown == (bool)buildDelayIcon) return;

        if (!isShown) buildDelayIcon!.Destroy();
        else if (PrefabDB.Find(Consts.DrawnObject_Build_Delay_Icon).Alive()?.Create(m_localPositionAnimTarget) is { } icon)
        {
            icon.Position = new(0, height, IconInFront);
            buildDelayIcon = icon;
        }
    }

    /// <summary>The bar moves in each frame, the text once a second.</summary>
    void ShowTimeLeft()
    {
        // The visitor leaves when the run-down ends, even if work remains; OnFrame holds back
        // FinishWork until then.
        if (runDown.Going && runDown.IsUpdateDone(Time.Delta))
        {
            m_clockTimer.Alive()?.RemoveVeryFastEffect();
            SendVisitorHome(isDone: true);
        }
        if (m_clockTimer.Alive() is not { } clock) return;

        // WorkEnd is already shortened, so the cut is added back and fades: 600 left, 900 cut and
        // PercentLeft at 0.5 show 1050.
        long left = Math.Max(0, WorkEnd!.SecondsLeft) + (int)(runDown.Going ? runDown.PercentLeft * secondsCutOff : 0);
        if (left == shownSecond) return;

        shownSecond = left;
        clock.UpdateProgress(left, WorkSeconds, IsLongWork && !IsRunningDown && left <= FREE_BUILD_TIME);
    }
}
