namespace Nimbrook;

// Timers of a thing on the board, and how it ends. They only run while the world does.
public partial class DrawnObject
{
    const float k_timeToShrinkAndDie = 0.5f, SecondsToPop = 0.16f;

    Timer? m_autoTapTimer;
    bool diesAtOnce;
    string? successor;                                  // comes in its place; drawn when it begins to die
    SaveData_DrawnObject? successorToSave;              // until it is there

    public bool CanDieFromTimeoutRightNow => MatchState is not (MatchStateID.BeingCarried or MatchStateID.ReservedForMatch or MatchStateID.ReservedByEnemy or MatchStateID.Matching
        or MatchStateID.Dying or MatchStateID.Death or MatchStateID.Icon or MatchStateID.Keyhole or MatchStateID.DrawOnly or MatchStateID.Sorting or MatchStateID.DroppingFromShip);

    /// <summary>Time stands still for it while it is moved, under fog or on dead land.</summary>
    bool CanLoseLifetimeRightNow => AvailableForGeneralUse && (!Game.InAnEventArea_Type2_ScorePuzzle || Definition is { IsUIKindOfObject: true });

    void UpdateLifetimeAndTimers()
    {
        if (m_autoTapTimer is { } auto && auto.IsUpdateDone(Time.Delta) && AvailableForGeneralUse)
        {
            if (Board.Instance.EmptyLivingCells.Count > 0 && (!HasCategory(CategoryID.LimitMergeEgg) || !UIManager.HasUI())) TriggerTapBehavior();     // on full land it waits, and says nothing
            if (m_tapsLeft > 0) auto.Reset();
            else m_autoTapTimer = null;
        }
        UpdateClockRecharge();
        m_harvestTimeoutTimer?.Update(Time.Delta, clamp: true);
        UpdateHealthMeterTimeout();
        if (m_tapRechargeTimer is { } recharge && recharge.IsUpdateDone(Time.Delta))
        {
            TryReplenishTap();
            recharge.Reset();
        }
        if (Definition is { DiesAfterTimeout: true } && m_deathTimer is { } life && CanLoseLifetimeRightNow && life.IsUpdateDone(Time.Delta)) TrySetToSetToDying(DeathReasonID.LifeTimedOut);
    }

    /// <summary>False when its state refuses to die.</summary>
    public bool TrySetToSetToDying(DeathReasonID reason, bool instakillOverride = false, float timeToShrinkAndDie = k_timeToShrinkAndDie)
    {
        if (!CanDieFromTimeoutRightNow) return false;

        SetMatchState(MatchStateID.Dying);
        m_deathReason = reason;
        DrawSuccessor();
        diesAtOnce = instakillOverride || Definition is { InstaDeathOnDie: true };
        if (diesAtOnce) return true;

        bool pops = reason is DeathReasonID.Tapped or DeathReasonID.Sold;
        (m_deathTimer ??= new()).Set(pops ? SecondsToPop : timeToShrinkAndDie);
        if (pops) ObjectAnim.PlayPop(this, SecondsToPop);
        else ObjectAnim.PlayDieFromTimeout(this);
        return true;
    }

    void UpdateDying()
    {
        if (diesAtOnce || m_deathTimer!.IsUpdateDone(Time.Delta)) TriggerDeathLootTableAndKillMe();
    }

    void DrawSuccessor()
    {
        if (m_deathReason is not (DeathReasonID.LifeTimedOut or DeathReasonID.HarvestedAway or DeathReasonID.Tapped)) return;

        successor = Definition?.DeathLootTable?.DropPrefab();
        if (MatchObjectDefinition.TryGetValue(successor, out var kind)) successorToSave = RecordOfNew(kind)?.At(new(PlaceToSave, Z));
    }

    /// <summary>What comes in its place has its cells in the same step.</summary>
    void TriggerDeathLootTableAndKillMe()
    {
        if (m_deathReason == DeathReasonID.LifeTimedOut) GameActionHandler.RegisterAction(GameActionTypeID.DieFromTimeout, this);

        var place = Position2D;
        DestroyDrawnObject(m_deathReason);
        if (successor == null) return;

        CreateAtPointAndSwoopToFreeCell(successor, place).Forget();
        AudioPlayer.PlaySound("SFX_ObjectGrowsOrMiscAppears");
    }
}
