/*
 * Lists the actions that a UI_TutorDoAction step can name; its Act method switches over them and
 * looks up those without a case there in the table of the features.
 */
namespace Brevin;

/// <summary>What a tutorial can do to the game. Lesson files know the names; the numbers are for good, too.</summary>
public enum ActionName
{
    /// <summary>
    /// Values count up from test = 0, which is also what the action field holds when nothing sets
    /// it. A name put in between would shift all that follow it in this run, so a new one belongs
    /// at the end of a run.
    /// </summary>
    test, ChainReactionsForceOff, ChainReactionsForceOn, ChainReactionsReturn, PauseAllMonster, ResumeAllMonster, LockWorldCamera,
    RestoreWorldCamera, SwitchTabViewToCrimson, RunTutorLater, FinishTutor, OpenLimitlessWindow, CloseAllUI, RefreshUIGoal,
    UpdateTutorWakeUpElf, UpdateMonsterHomeProgressLayer, ResetMonsterHomeProgressLayer, PauseMonsterUpdate, ResumeMonsterUpdate,
    SetMonsterPosition, SpawnBabyHomeLayer, UnspawnBabyHomeLayer, CheckBabyHomeLockIcon, HighLightSoulEgg, MergeRequiresOverlapForceOff,
    MergeRequiresOverlapReturn, ForceCompletedSoulDialog, TutorTrackEventSoulEgg1, TutorTrackEventSoulEgg2, PreferDragonMerge5ForceOff,
    PreferDragonMerge5Return, RunTutorPaidLand, UpdateLootOrbLayer, ResetLootOrbLayer, DisableBattlePassItemTween, ForceUnfoldMenu,
    ClearItemsForIslandStart, ReadyItemsForIslandStart, DestroyStartIsland, DemonIsland_WorkerChangeLayer, DemonIsland_WorkerUnlock,
    DemonIsland_WorkerFly, DemonIsland_Obstacle_OpenUI, DemonIsland_EvilFog_AddArrow, DemonIsland_ChangeMagicCraftsmanLayer,
    DemonIsland_UnlockFog_OpenUI, DemonIsland_EnableTouch, DemonIsland_StormPort_HighLightFog, DemonIsland_PullBtn_TipArrow, ShowBrokenShip,
    BlockAllInputEvent, RestoreAllInputEvent, DemonIsland_Unlock_Task, DemonIsland_ShipLayer, DemonIsland_UndoShipLayer, DelayNextTutor,
    ShowDemonShipDragAnim, DemonIsland_AutoCastle2, BattlePass_ShowNewElfIntro, ElfDropLoot_TapBall, HiddenTapBallArrow,

    /// <summary>
    /// A second run starts at 101 and counts on: VexaTapBlock is 102, ForceMoveMergeAssistBtn 108.
    /// </summary>
    BlockDrawnObjectTap = 101, VexaTapBlock, VexaTapRelease, BlockDrawnObjectTap2, ReleaseDrawnObjectTap2, BlockLootBallReward,
    ReleaseLootBallReward, ForceMoveMergeAssistBtn,
}
