namespace Nimbrook;

/// <summary>Runs the tutorials, one at a time. Whatever one of them changes is borrowed, and comes back at its end.</summary>
public sealed partial class UI_TutorManager : Component
{
    const string Figures = "AnimPanel/", State = "State";

    // From the template.
    public Node tutorUIPanel = null!;
    public UI_TutorLayer tutorMaskPanel = null!;
    public UIPanel_TomeTipDialog guideTomeTipDlg = null!;
    public UI_TutorTaskProfileTip taskProfileTip = null!;

    static UI_TutorManager? instance;

    bool hasClosedPanels;                               // what waited for them waits for its end
    Clips? figure;                                      // of the running tutorial

    public readonly UI_TutorData UI_TutorData_ = new();

    public static bool Exist => instance;
    public static UI_TutorManager Instance => instance ? instance : instance = new Node(nameof(UI_TutorManager)).Add<UI_TutorManager>();

    /// <summary>What the player looked at when the tutorial began.</summary>
    public (Vector2 At, float Zoom) ViewBefore { get; private set; }

    /// <summary>Null when none runs.</summary>
    public UI_TutorAtomData? CurrentRunningTutorData_ { get; private set; }
    public int CurrentRunningDataIndex_ { get; private set; } = -1;
    public TutorStep currentTutorStep { get; private set; } = TutorStep.None;

    /// <summary>A new number whenever tutorials are broken off.</summary>
    public int Breaks { get; private set; }

    /// <summary>Of the running step.</summary>
    public TutorTurn Turn { get; private set; } = new() { IsOver = true };

    public bool IsTutoring() => CurrentRunningTutorData_ != null;
    public bool IsTutoring(TutorStep tutorStep) => CurrentRunningTutorData_ != null && currentTutorStep == tutorStep;

    /// <summary>It runs, and is at a step of this kind.</summary>
    public bool IsAt<T>(TutorStep tutorStep) where T : UI_TutorAtomBaseData => IsTutoring(tutorStep) && Step is T;

    UI_TutorAtomBaseData? Step => CurrentRunningTutorData_?.GetDataByIndex(CurrentRunningDataIndex_);

    protected override void OnCreated()
    {
        instance = this;
        if (tutorMaskPanel)
        {
            usualDark = tutorMaskPanel.MaskLayer_.Alpha;
            tutorMaskPanel.MaskLayer_.Node.On().Tapped = TurnPage;
        }
    }

    /// <summary>
    /// The common way to ask for a tutorial. Behind the panel of a new task, and while light flies to the mist, it waits. One that cannot
    /// begin changes nothing.
    /// </summary>
    public void RunTutorWithTutorStep(TutorStep step)
    {
        if (UI_TutorData_.GetTutorAtomData(step.ToString()) == null) UpdateTutorState(step, false);      // nobody would ever end it
        else RunTutorWithName(step.ToString());
    }

    /// <summary>One that no feature asks for has any name.</summary>
    public void RunTutorWithName(string name)
    {
        if (MustWait)
        {
            RunAfterwards(name).Forget();
            return;
        }
        if (Game.GameState == GameStateID.InFriendCamp || UI_TutorData_.GetTutorAtomData(name) is not { dataList_.Count: > 0 } lesson) return;
        if (IsTutoring())
        {
            Log.Warn($"{name} cannot begin before {CurrentRunningTutorData_!.Name} is over.");
            return;
        }

        hasClosedPanels = !lesson.allowUIwhenTutor && UIManager.HasUI();
        if (hasClosedPanels) UIManager.Instance.CloseAllUI(progressCB: false, isUseTween: false);       // before it runs, so that no panel takes it further
        MasterObjectMover.Instance.LetGo();
        if (CameraManager.Instance.Alive() is { } camera)
        {
            camera.ReleaseForTutor();
            ViewBefore = (camera.Position2D, camera.Zoom);
        }
        Begin(lesson);
    }

    async Task RunAfterwards(string name)
    {
        var place = Game.Instance.CurrentLevel;
        await Wait.Until(static () => !MustWait);
        if (place != Game.Instance.Alive()?.CurrentLevel) return;

        if (UI_TutorData_.GetTutorAtomData(name) is { allowUIwhenTutor: true }) RunTutorWithName(name);     // it is about the panel that is open
        else UIManager.Instance.TryShowTipActionWithoutUI(false, () => RunTutorWithName(name));
    }

    /// <summary>No lesson begins, nor takes the land, while a finger is down or what it held is not laid down yet, mist lifts, or a task that is done still shines.</summary>
    internal static bool MustWait => UIManager.Instance
        && (InputManager.MainActionDown || MasterObjectMover.IsDraggingObject || Game.IsMistOpening || NewTutorTaskSystem.List.Alive() is { IsCelebrating: true });

    void Begin(UI_TutorAtomData lesson)
    {
        CurrentRunningTutorData_ = lesson;
        currentTutorStep = Enum.TryParse(lesson.Name, out TutorStep step) ? step : TutorStep.None;
        if (currentTutorStep is not (TutorStep.Tip_SoulEgg2 or TutorStep.Tip_DemonIsland2)) CommonUISystem.Instance.Alive()?.BlockAllInputEvent(false);
        figure = lesson.tutorAnimatorName == "" || !tutorUIPanel ? null : tutorUIPanel.Child(Figures + lesson.tutorAnimatorName).Alive()?.Get<Clips>();
        if (step == TutorStep.Tip_ItemStore) FillPurse();
        GoNextTutor();
    }

    /// <summary>Ends this step and begins the next; after the last one the tutorial is over. A step calls it through its turn.</summary>
    public void GoNextTutor()
    {
        if (!IsTutoring()) return;

        hasToGoOn = IsAside;
        if (IsAside) return;

        EndStep();
        CurrentRunningDataIndex_++;
        if (Step is not { } next)
        {
            EndCurrentTutor();
            return;
        }

        var turn = Turn = new();
        try { next.OnBeginTutor(turn, figure); }
        catch (Exception error)
        {
            Log.Error(error, $"{next.GetType().Name} in {CurrentRunningTutorData_?.Name}:");
            turn.GoOn();
        }
    }

    void EndStep()
    {
        if (Turn.IsOver) return;

        Turn.IsOver = true;
        try { Step?.OnEndTutor(); }
        catch (Exception error) { Log.Error(error, $"at the end of a step of {CurrentRunningTutorData_?.Name}:"); }
    }

    /// <summary>It is done, and comes no more.</summary>
    public void EndCurrentTutor()
    {
        if (CurrentRunningTutorData_ is not { } lesson) return;

        lesson.dataList_.Skip(CurrentRunningDataIndex_).OfType<UI_TutorCameraControl>().FirstOrDefault(static step => step.isWayBack)?.LookBack();      // whoever is quick finds his view, too
        if (Enum.TryParse(lesson.Name, out TutorStep step))
        {
            FinishLesson(step);
            if (MilestoneOf(step) is { } milestone) QmAnalyticsHelper.FirebaseTrackEvent(milestone);
        }
        Stop();
        UIManager.Instance.Alive()?.TutorProgressCallBack(hasClosedPanels).Forget();
        Lessons.HasEnded();
    }

    /// <summary>The game is read anew, or the player leaves the place: the tutorial is broken off and comes again.</summary>
    public void GameReload()
    {
        Breaks++;
        Stop();
    }

    /// <summary>It comes again by itself, and lets the player do something else meanwhile.</summary>
    public bool CanGiveWay => IsTutoring() && Game.InAHomeArea && Lessons.ComesAgain(currentTutorStep);

    /// <summary>The player has taken something else: what the lesson still asks for has time.</summary>
    public void GiveWay()
    {
        if (!CanGiveWay || !GetTutorState(currentTutorStep) || !CurrentRunningTutorData_!.dataList_.Skip(CurrentRunningDataIndex_).OfType<UI_TutorShowWorldMask>().Any()) return;

        GameReload();
        CameraManager.Instance.HoldStill();             // it was on its way to what the lesson shows
        Lessons.HaveTime();
    }

    /// <summary>It shows what lies there.</summary>
    public bool IsAbout(Cell place) => CurrentRunningTutorData_?.dataList_.OfType<UI_TutorShowWorldMask>().Any(step => step.focusCells.Contains(new(place.m_xIndex, place.m_yIndex))) == true;

    /// <summary>Whatever it has left goes with it.</summary>
    void Stop()
    {
        EndStep();
        SetCurrentTutorAnimObjState(false);
        (CurrentRunningTutorData_, CurrentRunningDataIndex_, currentTutorStep) = (null, -1, TutorStep.None);
        HideWorldMask();
        EndHighLightUI();
        if (tutorMaskPanel) HideMask();
        GiveAllBack();
        UIPanel_MainPanel.Current?.RefreshButtons();       // what a lesson brought out goes back to its shelf
    }

    public void SetCurrentTutorAnimObjState(bool state)
    {
        if (figure) figure.Node.IsOn = state;
    }

    /// <summary>Nothing for states below 0.</summary>
    public void PlayAnimator(Clips? animator, int animatorState)
    {
        if (!animator || animatorState < 0) return;

        animator.Node.IsOn = true;
        animator.Set(State, animatorState);
    }
}
