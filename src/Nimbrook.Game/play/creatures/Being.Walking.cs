namespace Nimbrook;

// On foot or on the wing, always in a straight line.
public abstract partial class Being
{
    const float k_WanderSpeedFactor = 0.65f, k_chanceOfWanderNearHome = 0.75f, k_wanderNearHomeRadius = 3;
    const float SecondsToReach = 0.35f;                  // with a hand, from the look to the touch
    const float k_routeTargetDistanceTolerance = 0.4f;
    const float k_attackPositionYRangeOfX = 0.33f, k_attackPositionTolerance = 0.5f, ShareOfWayInBattle = 0.5f;

    Vector2? seenAt;                                     // nobody has seen it before its first frame

    /// <summary>Its way since a hand set out that arrives now.</summary>
    internal Vector2 Trail => Position2D - seenAt ?? Vector2.Zero;

    protected void LeaveTrail() => seenAt = Position2D - Trail * (1 - MathF.Min(1, Time.Delta / SecondsToReach));

    /// <summary>One frame on the way to its target. Arriving changes BeingSubState_UseObjectState.</summary>
    public void Update_EnRoute(float moveSpeed, float range = k_routeTargetDistanceTolerance)
    {
        var target = m_actionTarget!.Position2D;
        if (Vector2.Distance(Position2D, target) < moveSpeed * Time.Delta + range) BeingSubState_UseObjectState = BeingSubState_UseObjectStateID.JustArrivedAtObject;
        else MoveRootTowardAtSpeed(target, moveSpeed);
    }

    /// <summary>One frame on the way to m_targetCell. Arriving changes BeingSubState_InteractingWithCellState.</summary>
    public void Update_InteractWithCell_EnRoute(float interactionRange, float speed)
    {
        var target = m_targetCell!.Center;
        float way = Vector2.Distance(Position2D, target);
        MoveRootTowardAtSpeed(target, speed);
        if (way < BeingDef!.CarrySpeed * Time.Delta + interactionRange) BeingSubState_InteractingWithCellState = BeingSubState_InteractWithCellID.JustArrived;
    }

    /// <summary>True when it stands on the point.</summary>
    protected bool WalkTo(Vector2 point, float speed)
    {
        if (Vector2.Distance(Position2D, point) >= speed * Time.Delta)
        {
            MoveRootTowardAtSpeed(point, speed);
            return false;
        }

        SetRootPosition(point);
        return true;
    }

    /// <summary>One frame of wandering.</summary>
    public void BeingUpdate_Wander()
    {
        switch (BeingSubState_DropItemState)
        {
            case BeingSubState_DropItemID.PausingToThink:
                if (!m_idleTimer.IsUpdateDone(Time.Delta)) break;

                PickWanderDestination();
                BeingSubState_DropItemState = BeingSubState_DropItemID.EnRoute;
                break;
            case BeingSubState_DropItemID.EnRoute:
                if (Component_FingelGuide.Shows(m_travelDestination) && !Component_FingelGuide.Shows(Position2D)) m_travelDestination = Position2D;     // the lesson has come since
                float speed = (1 + BuffImproveManager.GetBuffValue(BuffImproveID.Dragon_Move_Speed)) * BeingDef!.WalkSpeed * k_WanderSpeedFactor;
                if (WalkTo(m_travelDestination, speed)) BeingSubState_DropItemState = BeingSubState_DropItemID.JustArrived;
                break;
            case BeingSubState_DropItemID.JustArrived: SetToIdle(); break;
        }
    }

    /// <summary>Often near its burrow. Nobody strolls into the mist, over the edge, or before what a lesson shows.</summary>
    void PickWanderDestination()
    {
        m_travelDestination = Game.InAHomeArea && m_beingHomeObject && Globals.Chance(k_chanceOfWanderNearHome)
            ? m_beingHomeObject.Position2D + new Vector2(Globals.Random(-k_wanderNearHomeRadius, k_wanderNearHomeRadius), Globals.Random(-k_wanderNearHomeRadius, k_wanderNearHomeRadius))
            : Board.Instance.GetRandomPointOnInternalGridJointStepByStep();
        if (!Board.Instance.InBounds_WorldSpace(m_travelDestination, alsoCheckForNullInternalCells: true)) m_travelDestination = Board.Instance.GetRandomLivingCell(preferEmpty: true).Alive()?.Center ?? Position2D;
        if (Component_FingelGuide.Shows(m_travelDestination)) m_travelDestination = Position2D;
    }

    /// <summary>A place beside whom it fights, on the land if it can be.</summary>
    public void ChooseDesiredAttackPosition()
    {
        if (Definition?.AttackDistanceRange is not { } range) { Log.Error($"{Definition} has no distance from which it fights"); return; }

        float x = range.Random(), y = Globals.Random(k_attackPositionYRangeOfX * x);
        var offset = new Vector2(Globals.RandomSignFlip(x), Globals.RandomSignFlip(y));
        if (m_actionTarget && !Board.Instance.InBounds_WorldSpace(m_actionTarget.Position2D + offset)) offset.X = -offset.X;
        m_attackPositionOffsetFromTarget = offset;
    }

    Vector2 AttackPosition => m_actionTarget!.Position2D + m_attackPositionOffsetFromTarget;

    public void BeingUpdate_Attack_GetIntoPosition(float speed)
    {
        if (Vector2.Distance(Position2D, AttackPosition) < k_attackPositionTolerance) BeingSubstate_InBattleState = BeingSubstate_InBattleID.JustArrivedAtTarget;
        else MoveRootTowardAtSpeed(AttackPosition, speed);
    }

    /// <summary>Stays beside a target that moves.</summary>
    public void MaintainAttackPosition(float maxSpeed) => MoveRootToward_WithRubberBand(AttackPosition, ShareOfWayInBattle, maxSpeed);
}
