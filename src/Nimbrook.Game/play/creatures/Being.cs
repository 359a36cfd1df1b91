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

    internal Clips? Figure;                             // none: a single picture
    internal string Pose = "";                          // the clip that fits what it does
    internal float GestureEnds;

    internal bool IsAtRest => Pose == "idle";

    public BeingDefinition? BeingDef => Definition as BeingDefinition;
    public DrawnObject? ActionTarget => m_actionTarget;

    /// <summary>Gone, or about to merge away.</summary>
    public bool BadActionTarget => !m_actionTarget || m_actionTarget is { Definition.HarvestIsExhaustible: true, MatchState: MatchStateID.ReservedForMatch or MatchStateID.Matching };

    public bool IsOverDeadTile => Board.Instance.GetCell(X, Y) is { Dead: true };

    protected override void OnCreated()
    {
        FlipController = Node.GetOrAdd<Component_RotatesWithMovement>();
        Figure = Node.Get<Clips>();
        base.OnCreated();
    }

    // It always moves.
    public override void WakeUp() => IsOn = true;
    public override void Sleep() => IsOn = MatchState is not (MatchStateID.Icon or MatchStateID.DrawOnly);

    /// <summary>Ends whatever it does. What it carries and where it has reserved a place is the caller's concern.</summary>
    public virtual void SetToIdle()
    {
        m_actionTarget = null;
        BeingSubState_UseObjectState = BeingSubState_UseObjectStateID.NONE;
        BeingSubState_DropItemState = BeingSubState_DropItemID.NONE;
        BeingSubState_InteractingWithCellState = BeingSubState_InteractWithCellID.NONE;
        BeingSubstate_InBattleState = BeingSubstate_InBattleID.NONE;
        m_metaCellToTravelTo = null;
        m_targetCell = null;
        m_idleTimer.Reset();
        DetachProgressBar();
    }

    public virtual void SetToWander()
    {
        SetToIdle();
        BeingSubState_DropItemState = BeingSubState_DropItemID.PausingToThink;
    }

    public void SetFlipTarget(DrawnObject? target) => TurnTo(target.Alive()?.Node);
    protected void TurnTo(Node? target) => FlipController.Alive()?.FlipTarget = target;
    public void ClearFlipTarget() => SetFlipTarget(null);
}
