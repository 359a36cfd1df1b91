namespace Nimbrook;

// Gliding. Where an object belongs is decided before it sets off; each step covers a share of what is left of the way.
public partial class DrawnObject
{
    const float k_SwoopDistanceRatioToCoverPer60thSecond = 0.125f;   // to cells twice as much
    const float k_SwoopDistanceTolerance = 0.01f;       // what is left beyond one more step
    const float k_SwoopForceCompleteTolerance = 0.15f;  // a merge may claim it before it has landed

    Vector2 m_offGridSwoopTarget;
    bool m_userDirectedOffGridSwoop;

    /// <summary>Where it stands, or soon will.</summary>
    public Vector2 Destination => MatchState == MatchStateID.SwoopingToOffGridLocation ? m_offGridSwoopTarget : Position2D;

    /// <summary>Those hatched together step apart even while all others stand still.</summary>
    bool IsMakingRoom => MatchState == MatchStateID.SwoopingToOffGridLocation && !m_userDirectedOffGridSwoop && Game.IsFlyDragonToUnFog;

    /// <summary>Lets it glide to the cells that it is heading for.</summary>
    public void TrySwitchToSwooping()
    {
        if (MatchState is MatchStateID.Idle or MatchStateID.PostSwoopStillSelected) SetMatchState(MatchStateID.SwoopingToCell);
    }

    public void SwoopOffGridTo(float newWorldX, float newWorldY, bool showGreenArrow, bool userDirected)
    {
        m_offGridSwoopTarget = new(newWorldX, newWorldY);
        m_userDirectedOffGridSwoop = userDirected;
        SetMatchState(MatchStateID.SwoopingToOffGridLocation);
        if (showGreenArrow) AddGreenArrow(m_offGridSwoopTarget);
    }

    public bool SwoopToCell_IsCloseEnoughToForceComplete() =>
        m_targetMetaCell is { } target && Vector2.Distance(target.Center, Position2D) <= k_SwoopForceCompleteTolerance;

    /// <summary>The same way in the same time at any frame rate.</summary>
    static float ShareOfWay(float shareIn60th) => 1 - MathF.Pow(1 - shareIn60th, Time.Delta * 60);

    void Update_SwoopToCell()
    {
        if (m_targetMetaCell is not { } target) RecoverWithoutTarget();
        else if (GlideTo(target.Center, 2 * k_SwoopDistanceRatioToCoverPer60thSecond)) SwoopToCell_ForceComplete();
    }

    /// <summary>It would glide for ever.</summary>
    void RecoverWithoutTarget()
    {
        Log.Warn($"{this} is on its way to no cell and gets a new place");
        if (m_metaCell is not null) m_targetMetaCell = m_metaCell;
        else if (RequiresCellPlacement) Globals.SwoopDropToFreeMetaCell_OrShoveIntoOrb(this, wasObjectCreatedThisFrame: false).Forget();
        else SetMatchState(MatchStateID.Idle);
    }

    void Update_SwoopToOffGridLocation()
    {
        if (!GlideTo(m_offGridSwoopTarget, k_SwoopDistanceRatioToCoverPer60thSecond)) return;

        SetRootPosition(m_offGridSwoopTarget);
        UpdateZ(forceUpdate: true);
        SetMatchState(MatchStateID.Idle);
        if (!m_userDirectedOffGridSwoop) return;

        m_userDirectedOffGridSwoop = false;
        CheckForMatchPartners_OffGrid(byPlayer: true);
        if (!TryActivateMatch()) CheckForDropOnMonsterActionTarget(showFeedbackTextIfAvailable: false);
    }

    /// <summary>True when it is as good as there.</summary>
    bool GlideTo(Vector2 goal, float shareIn60th)
    {
        var way = goal - Position2D;
        float share = ShareOfWay(shareIn60th);
        if (way.Length() * (1 - share) <= k_SwoopDistanceTolerance) return true;

        MoveRootPosition(way * share);
        return false;
    }
}
