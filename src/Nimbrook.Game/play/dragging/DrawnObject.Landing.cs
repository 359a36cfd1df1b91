namespace Nimbrook;

// What becomes of it where it was let go: it stays, merges, pushes others away or goes elsewhere.
public partial class DrawnObject
{
    const int RingsForAnotherPlace = 2;
    const float SecondsUntilSaved = 0.3f;

    Vector2 lastRest;
    bool isPutDown;                                     // by the player, and not at rest since

    /// <summary>Its way to the target ends here and now.</summary>
    public void SwoopToCell_ForceComplete()
    {
        if (m_targetMetaCell is not { } target) return;

        bool isThere = TryOccupyTargetCell() || MatchPartners != null && TryOverlapOccupyTargetCell();
        SetRootPosition(target.Center);
        if (Selected) SetMatchState(MatchStateID.PostSwoopStillSelected);
        else if (isThere) Rest();
        else TryOccupyTargetMetaCellByPushingOccupants_OtherwiseInvalidPlacementDrop();
        if (!IsDestroyed) UpdateZ(forceUpdate: true);
    }

    /// <summary>After it was deselected. What still glides decides when it lands.</summary>
    void SettlePlace()
    {
        if (MatchState is not (MatchStateID.Idle or MatchStateID.PostSwoopStillSelected or MatchStateID.SwoopingToCell or MatchStateID.SwoopingToOffGridLocation)) return;

        bool canStay = m_targetMetaCell is null || m_targetMetaCell == m_metaCell || m_targetMetaCell.CanBeOccupiedBy(this);
        if (!canStay) TryOccupyTargetMetaCellByPushingOccupants_OtherwiseInvalidPlacementDrop();
        else if (MatchState is MatchStateID.Idle or MatchStateID.PostSwoopStillSelected) Rest();
    }

    void Rest()
    {
        SetMatchState(MatchStateID.Idle);
        if (m_metaCell is { Anchor.IsLockedKeyhole: true }) CloudDungeon.UnlockCloudDungeon(m_metaCell);
        ReportMove();
        bool wasPutDown = isPutDown && RequiresCellPlacement && !IsOnlyOver(this);
        if (wasPutDown) CheckForMatchPartners(needTip: false);      // others may have landed since the finger came here
        isPutDown = false;
        if (TryActivateMatch()) return;
        if (wasPutDown && MergeRules.Here.NeedsOverlap) InviteOnTop();
        if (wasPutDown && m_metaCell is { } place && WaitsForBuilding(place)) FloatingText.CreateInfoText(LanguageManager.GetText("Script/Info_BuildFirst"), InfoTextColorID.Yellow, this);

        if (IsOnlyOver(this)) GoHome();                 // what it lay over has gone into another merge
    }

    /// <summary>It lies beside its like, where things merge only one upon the other: they hop, and the first time it is told.</summary>
    void InviteOnTop()
    {
        if (m_metaCell is not { } place || MergeGroup.At(place, this, isOnTop: true) is not { EnoughMatchPartners: true, Others: var likes }) return;

        foreach (var like in likes) ObjectAnim.PlayGrabbed(like);
        if (Game.InDemonIsland) TomeTip.ShowGameTip("Tip_MergesOnTop");
    }

    /// <summary>It lies beside its like, and one of the two is not there yet.</summary>
    bool WaitsForBuilding(MetaCell place) =>
        Definition!.Matchable && place.Beside.Any(cell => cell is { Fogged: false, m_occupant: { } other } && Definition.MergesWith(other) && (Unbuilt || other.Unbuilt));

    /// <summary>A save follows soon when it lies elsewhere than before.</summary>
    void ReportMove()
    {
        if (Position2D == lastRest) return;

        lastRest = Position2D;
        if (CurrentLevel is { LoadComplete: true }) Game.Instance.SaveLevelOrCamp(SecondsUntilSaved, force: false);
    }

    bool TryOccupyTargetCell() => m_targetMetaCell is { } target && target.CanBeOccupiedBy(this) && OccupyMetaCell(target);
    bool TryOverlapOccupyTargetCell() => m_targetMetaCell is { } target && target.CanBeOverlapOccupiedBy(this) && OverlapOccupyMetaCell(target);

    void TryOccupyTargetMetaCellByPushingOccupants_OtherwiseInvalidPlacementDrop()
    {
        if (m_targetMetaCell is not { } target || TryBeTakenIn(target)) return;

        if (target.GetOccupants()?.Exists(one => !ReferenceEquals(one, this) && IsTooGreatToPush(one)) == true) GoHome(isRefused: false);
        else if (!TryOccupyTargetMetaCellByPushingOccupants()) InvalidPlacementDrop();
    }

    /// <summary>To a free place beside what it was dropped on when that is nearer than home, else home.</summary>
    void InvalidPlacementDrop()
    {
        var def = Definition!;
        if (m_targetMetaCell is { Anchor: { IsLockedKeyhole: true, KeyObjectDefinition.PrefabName: var key } } && def.MatchRecipe?.m_defaultOutput.m_outputPrefabName == key)
            FloatingText.CreateInfoText(def.DescriptionShort_Base, InfoTextColorID.Yellow, this);       // only a piece of the key
        bool mustLeave = Game.InAnEventArea_Type2_ScorePuzzle;
        if (m_targetMetaCell?.GetOccupants()?.Find(one => !ReferenceEquals(one, this)) is { m_metaCell: { } blocking }
            && Board.Instance.GetEmptyMetaCellNear(blocking, new(def) { Radius = mustLeave ? -1 : RingsForAnotherPlace, MayBeSticky = !mustLeave }) is { } beside
            && (mustLeave || m_metaCell is null || beside.IsCloserToInCellRingCount(m_metaCell, blocking)))
        {
            UpdateDragOrClickTargetCell(beside);
            return;
        }
        GoHome();
    }

    void GoHome(bool isRefused = true)
    {
        if (isRefused) AudioPlayer.PlaySound("SFX_InvalidPlacement");
        isPutDown &= isRefused && m_metaCell?.Center != lastRest;            // the finger slipped off the gap into which it was laid
        m_targetMetaCell?.UnhighlightAnyRedCells();
        ClearMatchPartners();
        LeaveOverlap();
        if (m_metaCell is null || IsOnlyOver(this)) MoveToFreePlaceOrOrb(near: HomeMetaCell ?? m_metaCell ?? m_targetMetaCell!);
        else m_targetMetaCell = m_metaCell;
        if (!IsDying) SetMatchState(MatchStateID.SwoopingToCell);
    }
}
