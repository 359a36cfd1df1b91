/*
 * Drives an object from frame to frame by its match state. OnFrame hands the frame to the update
 * method for that state and then advances lifetime and timers; OnLateFrame settles the drawing
 * depth afterwards. Idle objects go through Update_FirstIdle, which does its one-time work once
 * they have grown and later puts them to sleep. A sleeping object cannot wake itself, so other
 * code has to call WakeUp.
 */
namespace Nimbrook;

// An idle object without a running timer sleeps: it gets no frames until it is woken.
public partial class DrawnObject
{
    bool m_didFirstIdleUpdate;

    /// <summary>All stand still while light flies to the mist.</summary>
    protected static bool WorldRuns => Game.Instance && Game.Instance.CurrentLevel != null && Game.GameState == GameStateID.InLevel && !Game.IsFlyDragonToUnFog;

    public virtual void WakeUp() => IsOn = true;
    public virtual void Sleep() => IsOn = false;

    public virtual bool HasActiveTimers() =>
        m_deathTimer is { Going: true } || m_tapRechargeTimer is { Going: true } || m_autoTapTimer is { Going: true }
        || m_harvestTimeoutTimer is { Going: true } || nextTapRecharge > 0 || secondsOfHPMeter > 0;

    protected override void OnFrame()
    {
        // IsMakingRoom keeps an object moving even while the world stands still.
        if (!isInitialized || !WorldRuns && !IsMakingRoom) return;

        switch (MatchState)
        {
            case MatchStateID.Idle: Update_FirstIdle(); break;
            case MatchStateID.SwoopingToCell: Update_SwoopToCell(); break;
            case MatchStateID.SwoopingToOffGridLocation: Update_SwoopToOffGridLocation(); break;
            case MatchStateID.Matching: Update_Matching(); break;
            case MatchStateID.FlyingToUI: Update_FlyingToUI(); break;
            case MatchStateID.FlyingToWorld: Update_FlyingToWorld(); break;
            case MatchStateID.Sorting: UpdateSorting(); break;
            case MatchStateID.Dying: UpdateDying(); break;
            case MatchStateID.Icon or MatchStateID.DrawOnly: Sleep(); return;
        }
        // The state is read again, since the update above may have ended the object.
        if (!IsTemporary && MatchState != MatchStateID.Death) UpdateLifetimeAndTimers();
    }

    protected override void OnLateFrame()
    {
        if (MatchState is not (MatchStateID.Icon or MatchStateID.DrawOnly)) UpdateZ();
    }

    /// <summary>
    /// With awaitsLike set it does not fall asleep: it looks for merges each frame, or does nothing
    /// while selected.
    /// </summary>
    void Update_FirstIdle()
    {
        if (!m_didFirstIdleUpdate)
        {
            // Asked again next frame; matching has to wait for the full size.
            if (IsStillGrowing()) return;

            m_didFirstIdleUpdate = true;
            UpdateZ(forceUpdate: true);
            TryChainReactionMatch();
            TryAddBigTapArrow();
        }
        else if (awaitsLike && !Selected) TryFindAndTriggerAnyMerges();
        else if (!Selected && !HasActiveTimers()) Sleep();
    }
}
