namespace Nimbrook;

// What it carries belongs to it, from the step in which it takes it to the one in which that lies on the board or in an orb.
public abstract partial class Being
{
    const float ChanceToTidyUp = 0.5f;                  // on islets
    const float FarthestWithLoad = 5;                   // on driftlands

    /// <summary>Takes a thing and brings it to a good place. False when its hands are full.</summary>
    public virtual bool CarryAndDrop(DrawnObject carryObject)
    {
        if (m_carryObject) return false;

        AutonomyLevel = AutonomyLevelID.Autonomous;
        m_carryObject = carryObject;
        carryObject.YouAreBeingCarried(this);
        ThinkAboutPlace();
        return true;
    }

    /// <summary>After it was set down.</summary>
    protected virtual void JustDroppedCarryItem(DrawnObject carryItem, bool wasForcedByPlayerInteraction) { }

    /// <summary>One frame of setting down what it carries. The call says that there is no place now.</summary>
    public void BeingUpdate_DropItem(Action? NoFindCell = null)
    {
        if (m_carryObject == null) { SetToIdle(); return; }

        switch (BeingSubState_DropItemState)
        {
            case BeingSubState_DropItemID.PausingToThink:
                if (!m_idleTimer.IsUpdateDone(Time.Delta)) break;

                m_metaCellToTravelTo = Board.Instance.BoardTooFullFor(m_carryObject.Definition!) ? null : PlaceFor(m_carryObject);
                if (m_metaCellToTravelTo is not null) BeingSubState_DropItemState = BeingSubState_DropItemID.EnRoute;
                else
                {
                    m_idleTimer.Reset();
                    NoFindCell?.Invoke();
                }
                break;
            case BeingSubState_DropItemID.EnRoute:
                if (m_metaCellToTravelTo is null) ThinkAboutPlace();
                else if (WalkTo(m_metaCellToTravelTo.UpCellCenter, BeingDef!.CarrySpeed)) BeingSubState_DropItemState = BeingSubState_DropItemID.JustArrived;
                break;
            case BeingSubState_DropItemID.JustArrived:
                if (m_metaCellToTravelTo is { Occupied: false } place && !Board.Instance.BoardTooFullFor(m_carryObject.Definition!)) SetDown(place, wasForcedByPlayerInteraction: false);
                else ThinkAboutPlace();
                break;
        }
    }

    void ThinkAboutPlace()
    {
        BeingSubState_DropItemState = BeingSubState_DropItemID.PausingToThink;
        m_idleTimer.Reset();
    }

    /// <summary>Beside its like, else beside its kin, else the nearest.</summary>
    MetaCell? PlaceFor(DrawnObject load)
    {
        if (Lessons.PlaceOfDew is { } shown) return shown;

        var kind = load.Definition!;
        var board = Board.Instance;
        var (width, height) = SizeOf(load);
        if (Game.InAHomeArea || Game.InAnEventArea || Globals.Chance(ChanceToTidyUp))
        {
            var alike = board.GetMetaCellsWithOccupantOfType(kind, allowDeadCells: false);
            if (alike.Count == 0 && kind.HasChain) alike = board.GetMetaCellsWithOccupantOfSameChainAs(kind.EnglishChainName, kind.ChainPosition, allowDeadCells: false);
            if ((Game.InAnEventArea ? NearestWithinReach(alike) : Globals.RandomElement(alike)) is { } one
                && board.GetEmptyMetaCellNear(one, new(width, height)) is { } beside) return beside;
        }
        return board.GetEmptyMetaCellNear(Position2D, width, height);
    }

    /// <summary>On driftlands there is so much to carry that nobody goes far with it.</summary>
    MetaCell? NearestWithinReach(List<MetaCell> places) => places.FindAll(one => Vector2.Distance(one.Center, Position2D) < FarthestWithLoad).MinBy(one => Vector2.DistanceSquared(one.Center, Position2D));

    static (int Width, int Height) SizeOf(DrawnObject load) => load.RequiresCellPlacement ? (load.Definition!.WidthInTiles, load.Definition.HeightInTiles) : (1, 1);

    void SetDown(MetaCell place, bool wasForcedByPlayerInteraction)
    {
        var load = m_carryObject!;
        m_carryObject = null;
        load.BeDroppedFromCarry(place);
        SetToIdle();
        JustDroppedCarryItem(load, wasForcedByPlayerInteraction);
    }

    /// <summary>Sets down what it carries on the nearest free place, else into a loot orb. True when its hands are empty.</summary>
    public async Task<bool> TryForceDropCarriedItem(int forceCellX = -1, int forceCellY = -1)
    {
        if (!m_carryObject) return true;

        var load = m_carryObject;
        var (width, height) = SizeOf(load);
        var place = forceCellX >= 0 && forceCellY >= 0 ? Board.Instance.GetMetaCell(forceCellX, forceCellY, width, height)
            : Board.Instance.BoardTooFullFor(load.Definition!) ? null : Board.Instance.GetEmptyMetaCellNear(Position2D, width, height);
        if (place is { Occupied: false })
        {
            SetDown(place, wasForcedByPlayerInteraction: true);
            return true;
        }

        load.YouAreGoingToBeDroppedIntoLootOrbFromCarry();
        if (await LootOrb.CreateFromInstance(load) is not { } orb)
        {
            load.YouAreBeingCarried(this);
            return false;
        }

        Globals.SwoopDropToFreeMetaCell(orb);
        m_carryObject = null;
        SetToIdle();
        return true;
    }

    /// <summary>It sets its load down before it goes. In an orb, the load is part of its record.</summary>
    protected override void Leaving(DeathReasonID reason, bool tellOthers)
    {
        if (m_carryObject is { IsDestroyed: false } load)
        {
            if (tellOthers) TryForceDropCarriedItem().Forget();
            else load.DestroyDrawnObject_Immediate();
        }
        base.Leaving(reason, tellOthers);
    }
}
