namespace Nimbrook;

/// <summary>
/// A thing of the Far Shore on which craftsmen work for a while: a rock, a mine, a building site. The end of the work is a point in time. It
/// stays, also in a save, until the result is there.
/// </summary>
public abstract partial class Workplace : DrawnObject, ISavedWithThing
{
    public const int FREE_BUILD_TIME = 30;              // in its last seconds a job is ended for nothing
    public const int watchADMinusTimePer = 900;         // seconds that a film takes off
    const float NearlyGrown = 0.99f;

    bool isGrown;                                       // what stands above it has to know its height

    /// <summary>Null while nobody works here.</summary>
    public TimeStamp? WorkEnd { get; private set; }

    /// <summary>How long it takes as a whole: that which runs, or else the next.</summary>
    protected abstract int WorkSeconds { get; }

    /// <summary>What is left of it, in seconds.</summary>
    public int GetDelay() => WorkEnd is { } end ? (int)Math.Max(0, end.SecondsLeft) : WorkSeconds;

    public float ShareDone => WorkSeconds > 0 ? Math.Clamp(1 - (float)GetDelay() / WorkSeconds, 0, 1) : 1;

    /// <summary>Long enough to be looked at, hurried or stopped. What lasts a moment only shows a bar.</summary>
    protected abstract bool IsLongWork { get; }

    /// <summary>What a craftsman could do here now, as a text's key. Empty while there is nothing.</summary>
    public virtual string NextWork => "";
    public virtual void DoNextWork() { }
    protected override bool AsksForChoice => NextWork != "";

    /// <summary>What was finished meanwhile waits until the player can see it.</summary>
    protected virtual bool CanBeDone => !CommonUISystem.IsOpeningCloudShowing;

    /// <summary>The time is over: the result, in one step.</summary>
    protected abstract void WorkDone();

    /// <summary>False for work that cannot be broken off.</summary>
    public virtual bool CanStop => false;

    /// <summary>What lay in it is out.</summary>
    internal virtual void LootIsOut() { }

    /// <summary>What was begun is taken back. Nothing is paid back.</summary>
    protected virtual void WorkStopped() { }

    public static bool IsInFreeTime(TimeStamp? stamp) => stamp is { SecondsLeft: <= FREE_BUILD_TIME };

    /// <summary>One thing after the other: what lies in it is taken out first.</summary>
    protected bool TryWork(PrefabItem? price, int seconds, Action begin)
    {
        if (WorkEnd is not null || HasCustomLoot) return false;

        bool isStarted = IslandJob.TryStart(this, price, seconds, () =>
        {
            WorkEnd = new(seconds);
            begin();
        });
        if (!isStarted) return false;

        if (Selected) Deselect();
        else Component_ObjectInfoBar.Hide(this);            // it was shown to somebody who asked
        AudioPlayer.PlaySound("work_appear");
        ShowWork();
        return true;
    }

    public override bool HasActiveTimers() => WorkEnd is not null || !isGrown || base.HasActiveTimers();

    protected override void Joined()
    {
        base.Joined();
        if (WorkEnd is { Going: true } end) Worker.PopWorkerToDo(this, (long)end.GetTime(), moveCamera: false);   // paid work goes on without him, too
        if (WorkEnd is not null) ShowWork();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (MatchState is MatchStateID.Icon or MatchStateID.DrawOnly or MatchStateID.Death || !WorldRuns) return;

        isGrown |= Node.Scale.Y >= NearlyGrown * m_restingScale.Y;
        if (!isGrown) return;

        ShowSigns(AvailableForGeneralUse && m_targetMetaCell == m_metaCell && !MasterObjectMover.Instance.IsDragObject(this));
        if (WorkEnd is null) return;

        ShowTimeLeft();
        if (WorkEnd.Done && !IsRunningDown && Idle && CanBeDone && !MasterObjectMover.Instance.IsDragObject(this)) FinishWork();
    }

    /// <summary>The craftsman is free and the result is there, in one step.</summary>
    protected void FinishWork()
    {
        if (Selected) Deselect();
        EndWork(isDone: true);
        WorkDone();
        AudioPlayer.PlaySound("worker_finish");
        Game.Instance.SaveLevelOrCamp(0, force: false);
    }

    public void StopWork()
    {
        if (WorkEnd is null || !CanStop) return;

        EndWork(isDone: false);
        WorkStopped();
        Game.Instance.SaveLevelOrCamp(0, force: false);
    }

    void EndWork(bool isDone)
    {
        WorkEnd = null;
        Worker.GetWorkerByTagret(this)?.SetToIdle(this);
        SendVisitorHome(isDone);
        HideWork();
        WakeUp();
    }

    /// <summary>In each frame in which it is awake: what else is seen of it while it rests where it belongs.</summary>
    protected abstract void ShowSigns(bool isResting);

    protected override void Leaving(DeathReasonID reason, bool tellOthers)
    {
        base.Leaving(reason, tellOthers);
        if (WorkEnd is null) return;

        if (!Game.IsChangingScenes) Worker.GetWorkerByTagret(this)?.SetToIdle(this);
        HideWork();
    }

    public abstract void SaveInto(SaveData_DrawnObject record);
    public abstract void ReadFrom(SaveData_DrawnObject record);

    /// <summary>From a save, once all else is read; 0 for none.</summary>
    protected void TakeWorkEnd(ulong end)
    {
        WorkEnd = end == 0 ? null : new(end);
        if (end != 0) WorkEnd = new(end, longest: WorkSeconds);     // which work it is, and so how long it takes, depends on whether there is any
    }
}
