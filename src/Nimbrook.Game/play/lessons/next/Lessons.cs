namespace Nimbrook;

/// <summary>What a lesson needs is there, is on its way, or is gone for good.</summary>
public enum LessonState { Ready, Coming, Over }

/// <summary>About what a feature adds.</summary>
public sealed record Lesson(Func<LessonState> State)
{
    /// <summary>In place of just beginning it.</summary>
    public Action? Teach { get; init; }

    /// <summary>What must have happened by then, for a developer who begins with it.</summary>
    public Action? Before { get; init; }

    /// <summary>For whoever wants to see what Wick tells of.</summary>
    public Action? Then { get; init; }

    /// <summary>It only waits for its time, and is never too late.</summary>
    public static Lesson When(Func<bool> isTime) => new(() => isTime() ? LessonState.Ready : LessonState.Coming);
}

/// <summary>Which lesson of the camp comes next. The board decides, so nothing is lost when the game stops.</summary>
public static partial class Lessons
{
    const float SecondsBetweenLooks = 0.4f, SecondsUntilOver = 1;   // what is in the air for a moment is not gone
    const float SecondsUntilNews = 30, SecondsUntilLesson = 180;    // beside gifts that nobody takes
    const float SecondsOfHold = 5, SecondsOfPlay = 10, LongestPatience = 60;

    static readonly HashSet<TutorStep> aboutGifts = [TutorStep.Tip_TapBubble, TutorStep.Tip_GetLevelElf2, TutorStep.Tip_ItemBag];
    static readonly Dictionary<TutorStep, double> readySince = [];

    static double nextLook, lastEnd, quietSince, giftsSince, lastTouch = double.NegativeInfinity;
    static bool hasTold;                                // something, since the player came here
    static bool isPlaying;                              // he has begun something of his own since the last lesson, or there is new land for it

    static Dictionary<TutorStep, Lesson> OfFeatures => field ??= Features.All.SelectMany(static feature => feature.Lessons).ToDictionary();

    internal static Action? WhatFollows(string tip) => Enum.TryParse(tip, out TutorStep step) ? OfFeatures.GetValueOrDefault(step)?.Then : null;

    /// <summary>All that it tells of is there.</summary>
    internal static bool IsTimeFor(string tip) => Enum.TryParse(tip, out TutorStep step) && State(step) == LessonState.Ready;

    static bool IsPending(TutorStep step) => UI_TutorManager.Instance.GetTutorState(step);

    /// <summary>A lesson that needs this is still to do, and can still come.</summary>
    static bool IsAhead(TutorStep step) => IsPending(step) && State(step) != LessonState.Over;

    /// <summary>What a lesson asks for has just been done. To be called in the very step in which board or purse change.</summary>
    public static void Deed(TutorStep step)
    {
        var lessons = UI_TutorManager.Instance;
        if (IsPending(step)) lessons.UpdateTutorState(step, false);
        if (lessons.IsTutoring(step)) lessons.EndCurrentTutor();       // also when he has waited neither for the words nor for the hand
    }

    /// <summary>The first lesson that is ready starts in the next frame, or as soon as nothing else is going on.</summary>
    public static void Look() => nextLook = 0;

    /// <summary>News are over in the frame in which they begin.</summary>
    internal static void HasEnded()
    {
        hasTold = true;
        lastEnd = Time.Now;
        isPlaying = false;
        Look();
    }

    /// <summary>Nobody has touched anything for so long.</summary>
    internal static bool HasRested(float seconds) => Time.Now - lastTouch > seconds - 0.1;

    /// <summary>Nothing lies over the land, the view rests, and no finger is on it.</summary>
    internal static bool PlayerLooksOn => Game.GameState == GameStateID.InLevel
        && CameraManager.Instance.Alive() is { State: CameraStateID.Idle }
        && InputManager.FingerCount == 0
        && !UIManager.HasUI()
        && !UI_TutorManager.Instance.IsTutoring();

    /// <summary>The first minutes, in which one lesson follows the other. Whatever has time comes later.</summary>
    public static bool AreFirst => IsPending(TutorStep.SD_MergeStep3);

    /// <summary>Nobody works before the first lessons are over, or the player has found more land without them.</summary>
    public static bool IsCampAtRest => AreFirst && IsUnderMist(FogGroupID.A);

    /// <summary>Broken off, it begins anew as soon as nobody plays. Whoever has begun to build the boat stays with it.</summary>
    internal static bool ComesAgain(TutorStep step) => step is not (TutorStep.Tip_DemonIsland1 or TutorStep.Tip_DemonIsland2) && Array.Exists(ladder, one => one.Step == step);

    /// <summary>The player does something else.</summary>
    internal static void HaveTime() => readySince.Clear();

    /// <summary>The next lesson is about to begin. Only for a moment, unless mist is lifting.</summary>
    public static bool HoldCamp =>
        Time.Now < lastEnd + SecondsOfHold && Game.InAHomeArea && Game.GameState == GameStateID.InLevel && !UI_TutorManager.Instance.IsTutoring()
        && (IsAhead(TutorStep.SD_MergeStep2) || !IsPending(TutorStep.Tip_SoulEgg1) && IsAhead(TutorStep.Tip_SoulEgg2) || !IsPending(TutorStep.Tome_TapEggNests) && IsAhead(TutorStep.Tip_DragonBook));

    /// <summary>A place can be played: the camp with its lessons, or an islet with the hand that guides there.</summary>
    internal static void EnterPlace()
    {
        (nextLook, lastEnd, lastTouch, giftsSince, hasTold, isPlaying) = (0, Time.Now, Time.Now, Time.Now, false, false);
        readySince.Clear();
        if (Game.Instance.CurrentLevel?.Data is { IsOnlyLevel: true } islet) GuidePlayManager.Instance.Alive()?.EnterPlace(islet);
        GreetAtHome();
    }

    internal static void OnFrame()
    {
        HopEggs();
        if (InputManager.MainActionDown) lastTouch = Time.Now;
        if (Game.IsFlyDragonToUnFog) isPlaying = AreFirst && !IsUnderMist(FogGroupID.A);
        else isPlaying |= MasterObjectMover.IsDraggingObject && !UI_TutorManager.Instance.IsTutoring();
        if (UI_TutorManager.Instance.IsTutoring() || Game.IsFlyDragonToUnFog) lastEnd = Time.Now;
        if (Time.Now < nextLook) return;

        nextLook = Time.Now + SecondsBetweenLooks;
        if (IsWishEggGone) GiveUpWishEgg();
        if (IsSomethingGoingOn) quietSince = Time.Now;
        else StartNext();
    }

    static bool IsSomethingGoingOn =>
        !Game.InAHomeArea && !Game.InDemonIsland
        || Game.GameState != GameStateID.InLevel
        || Game.IsChangingScenes
        || UI_TutorManager.MustWait
        || CommonUISystem.IsOpeningCloudShowing
        || CommonUISystem.BringsNewsHome
        || !GuidePlayManager.IsNoPlay
        || UI_TutorManager.Instance.IsTutoring() || Component_Vexa_IsModal.AreAnyPopupsShowing || TomeTip.IsShowing;

    /// <summary>Its things are gone, or nobody wrote it down. What waits for its end must not wait for ever.</summary>
    static void Skip(TutorStep step)
    {
        UI_TutorManager.Instance.UpdateTutorState(step, false);
        if (step is TutorStep.Tip_SoulEgg1 or TutorStep.Tip_SoulEgg2 && !(NewTutorTaskSystem.Instance.HasTaskRunning(UseOfWishEgg) && IsWishEggThere)) GiveUpWishEgg();
    }

    static void GiveUpWishEgg()
    {
        NewTutorTaskSystem.Instance.CodeRemoveTask(UseOfWishEgg);
        if (LevelDataManager.Level1EverCompleted) NewTutorTaskSystem.Instance.AddNewTaskFromCoding("CompleteLevel_02");
    }

    /// <summary>Wherever it lies: it can still be used, and the task about it goes on without the lesson.</summary>
    static bool IsWishEggThere => DrawnObject.GetDefObject(WishEgg)?.Exists(static one => !one.InFog) == true;

    /// <summary>Sold, perhaps, before it was used.</summary>
    static bool IsWishEggGone => Game.InHomeCampArea && Game.GameState == GameStateID.InLevel && !IsPending(TutorStep.Tip_SoulEgg1) && !IsPending(TutorStep.Tip_SoulEgg2)
        && NewTutorTaskSystem.Instance.ActiveTasks.Any(static task => task is { LocalID: UseOfWishEgg, Complete: false }) && !IsWishEggThere;

    /// <summary>He plays, or has only just stopped: then nobody says more than a remark. Who finds nothing for a minute is helped all the same.</summary>
    static bool MayFindOut(TutorStep step)
    {
        if (!patience.TryGetValue(step, out float seconds))
        {
            if (!isPlaying) return false;

            seconds = SecondsOfPlay;
        }
        if (step == TutorStep.SD_MergeStep3 && IsThereAChoice && TomeTip.IsCanShowGameTip("SD_MergeStep3_Choice")) TomeTip.ShowGameTip("SD_MergeStep3_Choice");
        readySince.TryAdd(step, Time.Now);
        return Time.Now < Math.Min(Math.Max(lastTouch, lastEnd) + seconds, readySince[step] + LongestPatience);
    }

    /// <summary>Nobody talks about something else while a ball with gifts hangs before the player or is about to, unless he has no room for it or leaves it there for so long.</summary>
    static bool DoGiftsWait(float seconds)
    {
        bool canTake = Game.InHomeCampArea && !Board.Instance.BoardTooFullFor() && GoodsShipManager.Instance.WaitingAt(Consts.LEVEL_HOME).Any();
        if (!canTake) giftsSince = Time.Now;
        return Time.Now < giftsSince + seconds && canTake;
    }

    static void StartNext()
    {
        foreach (var (step, waits) in Game.InDemonIsland ? ladderOfShore : ladder)
        {
            if (!IsPending(step)) continue;

            switch (State(step))
            {
                case LessonState.Ready when hasTold && news.Contains(step): break;
                case LessonState.Ready when waits && !aboutGifts.Contains(step) && DoGiftsWait(news.Contains(step) ? SecondsUntilNews : SecondsUntilLesson): break;
                case LessonState.Ready when MayFindOut(step):
                    if (waits) break;
                    return;
                case LessonState.Ready when UI_TutorManager.Instance.UI_TutorData_.GetTutorAtomData(step.ToString()) != null:
                    if (OfFeatures.GetValueOrDefault(step)?.Teach is { } teach) teach();
                    else UI_TutorManager.Instance.RunTutorWithTutorStep(step);
                    return;
                case LessonState.Coming when waits: break;
                case LessonState.Coming:
                    HelpAlong(step);
                    return;
                default:
                    if (Time.Now < quietSince + SecondsUntilOver) return;

                    Skip(step);
                    break;
            }
        }
    }
}
