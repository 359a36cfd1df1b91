namespace Nimbrook;

/// <summary>
/// A magic craftsman, who lies on the land like any thing. Sent into a building site or an empty mine, he takes seconds of his own off its time.
/// When he has none left, he becomes something else.
/// </summary>
public sealed partial class WorkerObject : DrawnObject, ISavedWithThing
{
    public enum WorkerStateID { Idle, Jump, Working }

    const float SecondsPerUnit = 0.05f, SecondsToShrink = 0.25f, Gone = 0.01f;
    const float BarLower = -0.1f;

    public int workingTimeLeft;                         // seconds
    public WorkerStateID WorkerState { get; private set; }

    int FullTime => (int)Definition!.Delay;
    public float ShareLeft => FullTime > 0 ? (float)workingTimeLeft / FullTime : 0;

    public bool IsCanWorker => !Dead && !InFog && workingTimeLeft > 0 && WorkerState == WorkerStateID.Idle;
    bool IsSpent => workingTimeLeft < 1 && WorkerState == WorkerStateID.Idle;

    protected override void Joined()
    {
        base.Joined();
        if (!LoadedFromSave) workingTimeLeft = FullTime;
        Component_BuildDelayIcon.SetDirty();
    }

    public override bool HasActiveTimers() => IsSpent || base.HasActiveTimers();

    protected override void OnFrame()
    {
        base.OnFrame();
        if (MatchState is MatchStateID.Icon or MatchStateID.DrawOnly || Definition == null || CurrentLevel is not { LoadComplete: true }) return;

        if (IsSpent && AvailableForGeneralUse) BecomeNext();
        else ShowBar(AvailableForGeneralUse && !Selected && WorkerState == WorkerStateID.Idle && workingTimeLeft < FullTime && !Component_WorldPopup.IsOpenOver(this));
    }

    void ShowBar(bool isOn)
    {
        if (isOn == HasProgressMeter) return;

        if (!isOn) DetachProgressBar();
        else if (AttachProgressBar(Consts.WorldUI_RedProgress, BarLower) is { } bar) bar.ProgressBarSlider.Alive()?.Value = ShareLeft;
    }

    /// <summary>Something else lies in his place. He stays while that is not possible.</summary>
    void BecomeNext()
    {
        if (Selected) Deselect();
        if (MatchObjectDefinition.TryGetValue(Definition!.DelayFinishTo, out _)) DestroyAndReplaceWith(Definition.DelayFinishTo).Forget();
        else DestroyDrawnObject(DeathReasonID.PurposeFulfilled);
        Game.Instance.SaveLevelOrCamp(0, force: false);
    }

    public override void TappedObjectAction()
    {
        if (!UI_TutorManager.Instance.IsTutoring() && IsCanWorker) Component_ProgressWork.ShowOver(this);
    }

    protected override bool IsAway => WorkerState != WorkerStateID.Idle;

    /// <summary>Spends his time on it, and goes inside. The seconds that it still needs; below 0 when it cannot be helped.</summary>
    public int SetToWork(Workplace place)
    {
        if (!IsCanWorker && WorkerState != WorkerStateID.Jump || place.Definition is not { Delay: > 0 }) return -1;

        int needed = place.GetDelay(), left = Math.Max(0, needed - workingTimeLeft);
        workingTimeLeft = Math.Max(0, workingTimeLeft - needed);
        WorkerState = WorkerStateID.Working;
        m_targetMetaCell = m_metaCell;
        SetMatchState(MatchStateID.Idle);
        if (Selected) Deselect();
        DetachProgressBar();
        SetRootPosition(place.Position2D);
        Tween.Scale(Node, new(Gone, Gone, 1), SecondsToShrink).Named("toworking");
        Component_BuildDelayIcon.SetDirty();
        Lessons.Deed(TutorStep.Tip_DemonIsland_MagicCraftsman);
        return left;
    }

    /// <summary>Out again, and back to his cells.</summary>
    public void SetToIdle(bool finish)
    {
        WorkerState = WorkerStateID.Idle;
        Tween.Stop(Node);
        Tween.Scale(Node, m_restingScale, SecondsToShrink).Named("toidle");
        GoBack();
        if (finish && !IsSpent) Node.Get<Clips>().Alive()?.Play("finish");
        Component_BuildDelayIcon.SetDirty();
    }

    void GoBack()
    {
        m_targetMetaCell = m_metaCell;
        SetMatchState(m_metaCell is null ? MatchStateID.Idle : MatchStateID.SwoopingToCell);
    }

    /// <summary>He walks there. Nobody takes him elsewhere meanwhile, and his cells stay his own.</summary>
    public void SendWorkerToBuild(Workplace place)
    {
        if (!IsCanWorker || place.m_metaCell is not { } there) return;

        if (Selected) Deselect();
        WorkerState = WorkerStateID.Jump;
        WakeUp();
        Tween.Move(m_root!, new(there.Center, Z), Vector2.Distance(Position2D, there.Center) * SecondsPerUnit, world: true).With(Ease.InOutQuad).Then(() =>
        {
            if (!this || place && place.VeryFastBuildByWorkerObject(this)) return;

            WorkerState = WorkerStateID.Idle;
            GoBack();
        });
    }

    public void SaveInto(SaveData_DrawnObject record)
    {
        record.m_object_type = DrawnObjectTypeID.Worker;
        record.m_workerData = new() { m_workingTimeLeft = workingTimeLeft };
    }

    public void ReadFrom(SaveData_DrawnObject record) => workingTimeLeft = record.m_workerData?.m_workingTimeLeft ?? FullTime;
}
