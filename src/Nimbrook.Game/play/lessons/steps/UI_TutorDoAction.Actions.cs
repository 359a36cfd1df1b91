/*
 * Carries out the action of a lesson step. Act switches on the action field and calls the manager,
 * sets a flag of the game, or hands over to the table of the features. Many actions come in pairs:
 * one calls Borrow with a key, a getter, a setter and the new value, the other calls GiveBack with
 * the same key. The methods below Act do what needs more than a line, and those that look for a
 * burrow or an orb do so before they borrow anything.
 */
namespace Brevin;

// Each action by its name. What it changes for the time of the tutorial is borrowed. Those of a feature that the game doesn't have yet do nothing.
public sealed partial class UI_TutorDoAction
{
    /// <summary>
    /// Keys that tie a Borrow to its GiveBack. GiveBack gets nothing but the key, so both sides
    /// must use the same constant, also where the Borrow stands in a helper, as with Orbs and
    /// Burrows.
    /// </summary>
    const string Chains = "chain reactions", Overlap = "merges by overlapping", Fives = "only fives", Creatures = "creatures", Work = "work of creatures",
        Input = "input", Taps = "taps on things", Orbs = "what orbs show", Burrows = "burrows", Balls = "loot balls", Widgets = "widgets in the world";
    const string SoulEggTip = "Tip_SoulEgg3";
    const float SecondsUntilPaidLand = 3;

    /// <summary>
    /// Built on first use and then kept. ToDictionary throws when two features bring the same
    /// action, so each action may belong to one feature only.
    /// </summary>
    static Dictionary<ActionName, Action> OfFeatures => field ??= Features.All.SelectMany(static feature => feature.LessonActions).ToDictionary();

    /// <summary>
    /// Do calls this on a new step in which only the action is set, so actions that read
    /// paramValue1, paramValue2 or remoteKey find them empty there.
    /// </summary>
    void Act()
    {
        switch (action)
        {
            case ActionName.ChainReactionsForceOff: SetChains(false); break;
            case ActionName.ChainReactionsForceOn: SetChains(true); break;
            case ActionName.ChainReactionsReturn: Manager.GiveBack(Chains); break;
            case ActionName.MergeRequiresOverlapForceOff:
                // isSaved is passed for the three flags of Game, which are this one, Chains and
                // Fives, and for no other loan here.
                Manager.Borrow(
                    Overlap, static () => Game.CampMergeRequiresOverlapToInitiate, static on => Game.CampMergeRequiresOverlapToInitiate = on, false, isSaved: true);
                break;
            case ActionName.MergeRequiresOverlapReturn: Manager.GiveBack(Overlap); break;
            case ActionName.PreferDragonMerge5ForceOff: Manager.Borrow(Fives, static () => Game.PreferDragonMerge5, static on => Game.PreferDragonMerge5 = on, false, isSaved: true); break;
            case ActionName.PreferDragonMerge5Return: Manager.GiveBack(Fives); break;

            case ActionName.PauseAllMonster: Manager.Borrow(Creatures, static () => Monster.PausedByGuide, static on => Monster.PausedByGuide = on, true); break;
            case ActionName.ResumeAllMonster: Manager.GiveBack(Creatures); break;
            case ActionName.PauseMonsterUpdate: Manager.Borrow(Work, static () => Monster.PauseMonsterUpdateByGuide, static on => Monster.PauseMonsterUpdateByGuide = on, true); break;
            case ActionName.ResumeMonsterUpdate: Manager.GiveBack(Work); break;
            case ActionName.SetMonsterPosition: SendToItsPlace(); break;
            // The loop walks a copy, so it isn't disturbed when ActiveMonsters changes meanwhile.
            // The drops are started and not awaited.
            case ActionName.ElfDropLoot_TapBall: foreach (var one in Monster.ActiveMonsters.ToArray()) one.TryForceDropCarriedItem(Lessons.CellOfDew.X, Lessons.CellOfDew.Y).Forget(); break;

            case ActionName.LockWorldCamera: Manager.HoldView(); break;
            case ActionName.RestoreWorldCamera: Manager.ReleaseView(); break;
            // Without a camera the getter answers false, and the setter does nothing.
            case ActionName.VexaTapBlock: Manager.Borrow(Widgets, static () => CameraManager.Camera.Alive()?.TakesTouches == true, static on => CameraManager.Instance.Alive()?.SetVexaCameraState(on), false); break;
            case ActionName.VexaTapRelease: Manager.GiveBack(Widgets); break;
            case ActionName.BlockAllInputEvent: Manager.Borrow(Input, static () => CommonUISystem.InputBlock, static on => CommonUISystem.Instance.Alive()?.BlockAllInputEvent(on), true); break;
            case ActionName.RestoreAllInputEvent: Manager.GiveBack(Input); break;
            // Not borrowed, so there is no key to give back: UI_TutorShowWorldMask sets it to
            // false when it shows its mask.
            case ActionName.BlockDrawnObjectTap: DrawnObject.BlockTapAndDragOnce = true; break;        // until the next dark
            case ActionName.BlockDrawnObjectTap2: Manager.Borrow(Taps, static () => DrawnObject.BlockTapAndDrag, static on => DrawnObject.BlockTapAndDrag = on, true); break;
            case ActionName.ReleaseDrawnObjectTap2: Manager.GiveBack(Taps); break;

            case ActionName.UpdateMonsterHomeProgressLayer: ShowSleepers(); break;
            case ActionName.ResetMonsterHomeProgressLayer: Manager.GiveBack(Burrows); break;
            case ActionName.UpdateLootOrbLayer: ShowChallengeReward(); break;
            case ActionName.ResetLootOrbLayer: Manager.GiveBack(Orbs); break;
            case ActionName.HighLightSoulEgg: Manager.Lift(TutorTargets.Of("", "Element_SoulEgg_6")); break;
            case ActionName.HiddenTapBallArrow: foreach (var ball in TutorTargets.Of("", PrefabDB.kPrefabName_LifeEssence).Concat(TutorTargets.Of("", "Life_Orb_1_Root"))) ball.TryRemoveTapArrow(); break;
            // Each ball has its own node and there is no common flag to read, so the getter names
            // true, shown, as the state before.
            case ActionName.BlockLootBallReward: Manager.Borrow(Balls, static () => true, ShowBalls, false); break;
            case ActionName.ReleaseLootBallReward: Manager.GiveBack(Balls); break;

            case ActionName.ForceUnfoldMenu: UIPanel_MainPanel.Current?.InfoldBtn.ForceUnfold(); break;
            case ActionName.CloseAllUI: UIManager.Instance.CloseAllUI(progressCB: true); break;
            case ActionName.RefreshUIGoal:
                GoalManager.Instance.RefreshActiveGoals();  // what is healed already counts
                // Needs a current level with data as soon as there is a main panel. Without the
                // panel, the ?. skips the argument as well.
                UIPanel_MainPanel.Current?.GoalContainer.SetGoals(Game.Instance.CurrentLevel!.Data!.ActiveStarGoals);
                NewTutorTaskSystem.List.Alive()?.CheckStatus();     // makes room for them
                break;
            case ActionName.UpdateTutorWakeUpElf: LocalSaveManager.SetWithPlace(Consts.FirstWakeUpElf, 1); break;
            case ActionName.ForceCompletedSoulDialog: TomeTip.GetTip(SoulEggTip)?.SaveCompletedState(); break;

            case ActionName.DelayNextTutor: Manager.GoNextTutor(); break;
            case ActionName.RunTutorLater: RunTutorLater(); break;
            case ActionName.RunTutorPaidLand:
                // Scheduled apart from the turn, so it comes three seconds later even though this
                // step is over by then.
                DelayInvoke.DelayDo(
                    static () => UIManager.Instance.TryShowTipActionWithoutUI(false, static () => Manager.RunTutorWithTutorStep(TutorStep.Tip_PaidLand)),
                    SecondsUntilPaidLand);
                break;
            // The name may be in upper or lower case. A text that is no TutorStep, the empty one
            // too, changes nothing.
            case ActionName.FinishTutor: if (Enum.TryParse(paramValue1, ignoreCase: true, out TutorStep done)) Manager.UpdateTutorState(done, false); break;
            // Reached only by actions without a case above; a feature that registers one of those
            // would never be asked.
            default: OfFeatures.GetValueOrDefault(action)?.Invoke(); break;
        }
    }

    /// <summary>
    /// Off and on share one key, so ChainReactionsReturn serves both.
    /// </summary>
    static void SetChains(bool on) => Manager.Borrow(Chains, static () => Game.CampAllowChainReactions, static on => Game.CampAllowChainReactions = on, on, isSaved: true);

    static void SendToItsPlace()
    {
        // When nobody is awake there is no one to move, and the lesson goes on without it.
        if (Lessons.FirstAwake is not { } brookling) return;

        if (brookling.MonsterState == MonsterStateID.Wander) brookling.SetToIdle();     // else it would walk on
        brookling.SetRootPosition(TutorialTouch.PlaceForBrookling);
    }

    /// <summary>
    /// Reaches only the balls that exist at the time of the call; one that appears later keeps its
    /// own state. Each of them must have its root.
    /// </summary>
    static void ShowBalls(bool on)
    {
        foreach (var ball in DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.LootBallReward)) ball.m_root!.IsOn = on;
    }

    /// <summary>The bar of the first burrow in which somebody sleeps stands above the dark, and still.</summary>
    static void ShowSleepers()
    {
        // The category goes in as text because Of parses it back, and the template is ignored
        // beside it. Of two burrows with sleepers only the first is taken; with none, nothing is
        // borrowed.
        if (TutorTargets.Of(nameof(CategoryID.MonsterHouse), "").That(Filter.MonsterHomeWithSleeper) is not [var home, ..]) return;

        // The flag is static, so the pause isn't limited to the burrow that is lifted.
        Manager.Borrow(Burrows, static () => Component_MonsterHome.pauseProgressUpdate, static on => Component_MonsterHome.pauseProgressUpdate = on, true);
        if (home.Node.Get<Component_MonsterHome>()!.m_progressMeter.Alive() is { } meter) Manager.Lift(meter.Node);
    }

    static void ShowChallengeReward()
    {
        // Without such an orb this leaves before it borrows, so ResetLootOrbLayer can come for a
        // key that was never lent.
        if (TutorTargets.Of(nameof(CategoryID.LootOrbs), "").That(Filter.LootOrbWithChallengeReward) is not [var orb, ..]) return;

        Manager.Borrow(Orbs, static () => LootOrb.CoroutineUpdate, static on => LootOrb.CoroutineUpdate = on, false);
        Manager.Lift([orb]);
    }
}
