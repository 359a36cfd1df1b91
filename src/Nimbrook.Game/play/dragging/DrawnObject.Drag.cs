namespace Nimbrook;

// The object's side of a drag. It does not hang on the finger: it glides from place to place under it.
public partial class DrawnObject
{
    const float ShareToFingerIn60th = 0.35f;            // of the way, while the finger is beside the land

    bool isDragging;                                    // on the island, where whoever could take it shines

    public bool IsInADraggableState() =>
        Definition is { Draggable: true }
            && m_metaCell is not { Anchor.IsSticky: true }
            && IsInASelectableState()
            && (!UI_TutorManager.Instance.IsTutoring()
                || UI_TutorManager.Instance.CanGiveWay && !Component_FingelGuide.WantsTapOn(this)
                || TutorialTouch.Running != null);

    public void StartingDrag()
    {
        isDragging = Game.InDemonIsland;
        if (isDragging) ShowTakers();
        autoDeselect?.Stop();
        if (!RequiresCellPlacement) Node.GetOrAdd<Component_DragMomentum>().StartDrag();
        else if (m_metaCell is not null && m_metaCell == m_targetMetaCell) CheckForMatchPartners(needTip: true);     // put back, it merges
    }

    /// <summary>Each frame of a drag, with the point where the finger would have it.</summary>
    internal void FollowFinger(Vector2 point)
    {
        var board = Board.Instance;
        if (RequiresCellPlacement && board.InBounds_WorldSpace(point, alsoCheckForNullInternalCells: true))
        {
            if (!IsHeadingFor(point) && board.GetMetaCell_CenteredOn(point.X, point.Y, this) is { } target) UpdateDragOrClickTargetCell(target);
            if (Idle) SetMatchState(MatchStateID.SwoopingToCell);
            return;
        }

        if (!Idle) SetMatchState(MatchStateID.Idle);
        var way = point - Position2D;
        if (RequiresCellPlacement) way *= ShareOfWay(ShareToFingerIn60th);
        MoveRootPosition(way);
        if (!RequiresCellPlacement) OnDrag(way);
    }

    /// <summary>The finger holds it over the deck. On the land it has its old place again, and falls back there.</summary>
    internal void HoverOverDeck(Vector2 point, MetaCell? cameFrom)
    {
        m_targetMetaCell?.UnhighlightAnyRedCells();
        ClearMatchPartners();
        ClearCurrentPushList();
        LeaveOverlap();
        if (cameFrom is not null && cameFrom != m_metaCell && cameFrom.CanBeOccupiedBy(this)) OccupyMetaCell(cameFrom);
        m_targetMetaCell = m_metaCell;
        if (!Idle) SetMatchState(MatchStateID.Idle);
        MoveRootPosition(point - Position2D);
    }

    /// <summary>Asked in every frame, so nothing is made for the answer.</summary>
    internal bool IsHeadingFor(Vector2 point)
    {
        if (m_targetMetaCell is not { } place) return false;

        var center = Board.MapWorldToGrid(point);
        return Board.GetLowerLeftMetaCellCornerIndex(center.X, place.m_widthInCells) == place.m_xCellIndexLowerLeft
            && Board.GetLowerLeftMetaCellCornerIndex(center.Y, place.m_heightInCells) == place.m_yCellIndexLowerLeft;
    }

    /// <summary>Off the grid.</summary>
    public void OnDrag(Vector2 dragDelta)
    {
        Node.Get<Component_DragMomentum>().Alive()?.OnDrag(dragDelta);
        CheckForMatchPartners_OffGrid(byPlayer: true);
        UpdateDragTargetFeedback(MatchPartners == null ? GetDropTarget() : null);
    }

    /// <summary>Heads for other cells and shows what would happen there. Does its work only when the rectangle is another one.</summary>
    public virtual void UpdateDragOrClickTargetCell(MetaCell newTargetCell, bool createGreenArrowFeedback = false, bool forceOccupyNewTargetImmediately = false)
    {
        var before = m_targetMetaCell;
        if (!forceOccupyNewTargetImmediately && newTargetCell == before) return;

        before?.UnhighlightAnyRedCells();
        if (m_highlight) m_highlight.IsOn = true;
        ClearMatchPartners();
        if (forceOccupyNewTargetImmediately) OccupyMetaCell(newTargetCell);
        else LeaveOverlap();
        m_targetMetaCell = newTargetCell;
        SetMatchState(MatchStateID.SwoopingToCell);
        if (!WouldPush(newTargetCell, createGreenArrowFeedback)) ClearCurrentPushList();
        if (isDragging) ShowTakerAt(newTargetCell);
    }

    /// <summary>Takes the cells when they are free, lies over their occupants when that would merge, else shows who is in the way. True when these could be pushed.</summary>
    bool WouldPush(MetaCell target, bool showArrow)
    {
        if (target.CanBeOccupiedBy(this))
        {
            OccupyMetaCell(target);
            CheckForMatchPartners(needTip: true);
            if (showArrow) AddGreenArrow(target.Center);
            return false;
        }

        bool mayLieOver = target.CanBeOverlapOccupiedBy(this), canPush = target.OccupantsCanBePushedOutAndOccupiedBy(this);
        if (mayLieOver || canPush) CheckForMatchPartners(needTip: true);
        if (mayLieOver && MatchPartners != null)
        {
            OverlapOccupyMetaCell(target);
            return false;
        }
        if (canPush)
        {
            UpdatePushListForNewTargetMetaCell();
            return true;
        }
        target.HighlightRed_AnyObstructingCells(this);
        if (m_highlight) m_highlight.IsOn = false;      // its own light would cover the red
        return false;
    }

    public void PlayerDroppedFromDrag()
    {
        UpdateDragTargetFeedback(null);
        if (MatchPartners == null) CheckForDropOnMonsterActionTarget(showFeedbackTextIfAvailable: true);
        AudioPlayer.PlaySound("object_release");
        CorvaneGames.Nimbrook.LevelUtils.Stats.movesCount++;
        isPutDown = true;
        if (m_targetMetaCell is not null) SetMatchState(MatchStateID.SwoopingToCell);
        else if (RequiresCellPlacement) { }
        else if (!CanBeLeftAt(Position2D)) Globals.MoveDropToFreeMetaCell(this, ObjectPlacementMoveTypeID.Swoop, allowStickyCells: true);
        else if (MatchPartners == null) Node.Get<Component_DragMomentum>().Alive()?.DragReleased();
    }

    /// <summary>Something came between. It lies down without merging or pushing anything, for nobody has let it go.</summary>
    public void DragInterrupted()
    {
        UpdateDragTargetFeedback(null);
        if (RequiresCellPlacement) GoHome(isRefused: false);
        else
        {
            ClearMatchPartners();
            if (!CanBeLeftAt(Position2D)) Globals.MoveDropToFreeMetaCell(this, ObjectPlacementMoveTypeID.Swoop, allowStickyCells: true);
        }
    }

    /// <summary>Off the grid: neither in the mist nor far out over the sky, where nobody would find it.</summary>
    internal bool CanBeLeftAt(Vector2 place) =>
        Definition!.CanDropFarOutOfBounds || !(Board.IndexAt(place) is var (x, y) && Board.Instance.FoggedAt(x, y)) && Board.Instance.InWideBounds_WorldSpace(new(place, Z));
}
