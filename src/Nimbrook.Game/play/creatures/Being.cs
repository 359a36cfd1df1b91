namespace Nimbrook;

/// <summary>A thing that walks: a creature or an enemy. It takes no cells.</summary>
public abstract partial class Being : DrawnObject
{
    public Timer m_idleTimer = new(1.5f, 3);            // until it decides what to do next
    public BeingSubState_UseObjectStateID BeingSubState_UseObjectState;
    public BeingSubState_DropItemID BeingSubState_DropItemState;   // also the phases of wandering
    public BeingSubState_InteractWithCellID BeingSubState_InteractingWithCellState;
    public BeingSubstate_InBattleID BeingSubstate_InBattleState;
    public AutonomyLevelID AutonomyLevel;

    public MetaCell? m_metaCellToTravelTo;              // where what it carries will be set down
    public Cell? m_targetCell;
    public Vector2 m_travelDestination;
    public DrawnObject? m_actionTarget;                 // a burrow, work, or somebody to fight
    public DrawnObject? m_carryObject;
    public Timer m_usageTimer = new();
    public Component_RotatesWithMovement? FlipController;
    public Vector2 m_attackPositionOffsetFromTarget = new(-2, 0);
    public DrawnObject? m_beingHomeObject;              // it likes to stay near it
    public Component_MonsterHome? HomeCurrentlyInside;

    public BeingDefinition? BeingDef => Definition as BeingDefinition;
    public DrawnObject? ActionTarget => m_actionTarget;

    /// <summary>Gone, or about to merge away.</summary>
    public bool BadActionTarget => NotBuilt.Yet("beings", !m_actionTarget);

    public virtual void SetToIdle() => NotBuilt.Yet("beings");
    public virtual void SetToWander() => NotBuilt.Yet("beings");

    /// <summary>Takes a thing, which from now on belongs to the one who carries it, and brings it to a good place. False when its hands are full.</summary>
    public virtual bool CarryAndDrop(DrawnObject carryObject) => NotBuilt.Yet("carrying", false);

    protected virtual void JustDroppedCarryItem(DrawnObject carryItem, bool wasForcedByPlayerInteraction) { }

    /// <summary>Sets down what it carries on the nearest free place, else into a loot orb. True when its hands are empty.</summary>
    public Task<bool> TryForceDropCarriedItem(bool destroyObjectIfNoRoom = false, int forceCellX = -1, int forceCellY = -1) => NotBuilt.Yet("carrying", Task.FromResult(true));

    /// <summary>One frame on the way to its target. Arriving changes BeingSubState_UseObjectState.</summary>
    public void Update_EnRoute(float moveSpeed, float range = k_routeTargetDistanceTolerance) => NotBuilt.Yet("beings");
    /// <summary>One frame on the way to m_targetCell. Arriving changes BeingSubState_InteractingWithCellState.</summary>
    public void Update_InteractWithCell_EnRoute(float interactionRange, float speed) => NotBuilt.Yet("beings");
    /// <summary>One frame of setting down what it carries.</summary>
    public void BeingUpdate_DropItem(Action? NoFindCell = null) => NotBuilt.Yet("carrying");
    /// <summary>One frame of wandering.</summary>
    public void BeingUpdate_Wander() => NotBuilt.Yet("beings");

    // A place beside whom it fights.
    public void ChooseDesiredAttackPosition() => NotBuilt.Yet("beings");
    public void BeingUpdate_Attack_GetIntoPosition(DrawnObject target, float speed) => NotBuilt.Yet("beings");
    public void BeingUpdate_Attack_JustArrivedAtTarget() => NotBuilt.Yet("beings");
    public void BeingUpdate_Attack_Attacking(float maxSpeed) => NotBuilt.Yet("beings");
    public void MaintainAttackPosition(float maxSpeed) => NotBuilt.Yet("beings");

    public void SetFlipTarget(DrawnObject? target) => NotBuilt.Yet("beings");
    public void ClearFlipTarget() => NotBuilt.Yet("beings");
    public bool IsOverDeadTile => Board.Instance.GetCell(X, Y) is { Dead: true };

    const float k_routeTargetDistanceTolerance = 0.4f;
}
