namespace Nimbrook;

// What its state allows.
public partial class DrawnObject
{
    static readonly TutorStep[] lessonsAboutBalls = [TutorStep.Tip_ItemStore, TutorStep.Tip_TapBubble];

    public static bool autoSorting, autoMatching;

    public bool Idle => MatchState == MatchStateID.Idle;
    public bool InTappableState => Idle && !IsAway && Node.IsShown;

    /// <summary>It has something to do elsewhere, and only its cells are here.</summary>
    protected virtual bool IsAway => false;
    public bool AvailableForGeneralUse => Idle && !Dead && !InFog;

    /// <summary>Claimed or carried: the finger has no say in it.</summary>
    public bool IsInOthersHands => MatchState is MatchStateID.BeingCarried or MatchStateID.ReservedForMatch or MatchStateID.ReservedByEnemy
        or MatchStateID.Matching or MatchStateID.Sorting;

    public bool IsInAKillableState => MatchState is not (MatchStateID.BeingCarried or MatchStateID.ReservedForMatch or MatchStateID.Matching or MatchStateID.Death
        or MatchStateID.Icon or MatchStateID.DrawOnly or MatchStateID.Sorting or MatchStateID.DroppingFromShip);

    public bool IsInASelectableState(bool checkTutor = true) =>
        Idle && Definition is not { Selectable: false } && !Dead && !InFog && !autoSorting && !autoMatching && !IsAway && (!checkTutor || TutorialAllowsSelecting) && TutorialAllowsBall
        && (IDeck.Open is not { } deck || deck.MayCome(Definition));

    public bool IsInASellableState(bool ignoreSellable = false) =>
        this && (ignoreSellable || Definition!.GetIsSellable(Game.InAnEventArea)) && IsInAKillableState && !IsDying && !Game.InAnEventArea_Type2_ScorePuzzle;

    public bool BeingIsAttackable => MatchState is MatchStateID.Idle or MatchStateID.SwoopingToCell or MatchStateID.SwoopingToOffGridLocation or MatchStateID.PostSwoopStillSelected;

    public bool HasTapsAvailable() => m_tapsLeft > 0 || Definition is { InfiniteTaps: true } || curTapRemainTapTimes > 0;

    /// <summary>A ball with rewards waits for its own lesson.</summary>
    bool TutorialAllowsBall => ShipData == null && !HasCategory(CategoryID.LootOrbs)
        || UI_TutorManager.Instance is var tutorials && (!tutorials.IsTutoring() || Array.Exists(lessonsAboutBalls, tutorials.IsTutoring));

    bool TutorialAllowsSelecting
    {
        get
        {
            if (!Game.InAHomeArea || Game.GameState != GameStateID.InLevel) return true;

            var tutorials = UI_TutorManager.Instance;
            if (tutorials.IsTutoring(TutorStep.SD_MergeStep1) && GetPrefabName == "PlainGrass") return NewTutorTaskSystem.Instance.HasAnyTask();
            return !tutorials.IsTutoring(TutorStep.Tip_DragonBook);
        }
    }
}
