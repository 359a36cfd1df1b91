namespace Nimbrook;

// Work can be made shorter: for gems, by a clip, by a magic craftsman. What is shown runs down to the new time in two seconds.
public abstract partial class Workplace
{
    const float RunDownSeconds = 2;

    readonly Timer runDown = new(0);
    int secondsCutOff;                                  // that are still shown
    WorkerObject? visitor;                              // a magic craftsman who helps

    bool IsRunningDown => runDown.Going;

    /// <summary>A tap on it.</summary>
    protected void LookAtWork()
    {
        if (Selected) Deselect();
        if (!IsLongWork) return;

        if (IsInFreeTime(WorkEnd)) FreeSkipTimeToFinish();
        else UIPanel_JumpTimePopup.Open(this);
    }

    /// <summary>Whoever presses in the second in which it ends pays nothing.</summary>
    public void FreeSkipTimeToFinish()
    {
        if (WorkEnd is not null && IsLongWork && IsInFreeTime(WorkEnd)) FinishWork();
    }

    /// <summary>For gems, as many as it costs now. False when the player has too few.</summary>
    public bool SkipTimeToFinish() => WorkEnd is not null && Trade.Pay(CurrencyID.Premium, UIUtils.GetSkipTimeCrystal(WorkEnd), GemSpendTo.IslandBuild, FinishWork);

    /// <summary>After a clip, once for each thing.</summary>
    public void StartWatchADFinishRewardClockTween()
    {
        if (WorkEnd is null) return;

        LocalDB.RecordIslandSpeedAD(m_guidString);
        ShortenTo(WorkEnd.SecondsLeft - watchADMinusTimePer);
        Game.Instance.SaveLevelOrCamp(0, force: false);
    }

    void ShortenTo(long secondsLeft)
    {
        secondsCutOff = (int)Math.Max(0, WorkEnd!.SecondsLeft - Math.Max(0, secondsLeft));
        runDown.Set(RunDownSeconds);
        WorkEnd.ResetTo((int)secondsLeft);
        Worker.GetWorkerByTagret(this)?.SetToWork(this, (long)WorkEnd.GetTime());
        m_clockTimer.Alive()?.SetVeryFastEffect();
    }

    /// <summary>It may take in a magic craftsman.</summary>
    public virtual bool IsCanBuild => false;

    /// <summary>A magic craftsman has come. What he can do is done at once, with or without one of the others. False when he is not needed.</summary>
    public bool VeryFastBuildByWorkerObject(WorkerObject helper)
    {
        if (!IsCanBuild || visitor || helper.SetToWork(this) is not (>= 0 and var left)) return false;

        visitor = helper;
        if (WorkEnd is null)
        {
            WorkEnd = new(WorkSeconds);
            HelpBegan();
            ShowWork();
        }
        ShortenTo(left);
        Game.Instance.SaveLevelOrCamp(0, force: false);
        return true;
    }

    /// <summary>Work began without a craftsman.</summary>
    protected virtual void HelpBegan() { }

    void SendVisitorHome(bool isDone)
    {
        runDown.Set(0);
        var helper = visitor;
        visitor = null;
        helper.Alive()?.SetToIdle(isDone);
    }
}
