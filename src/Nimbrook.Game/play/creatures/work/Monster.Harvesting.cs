namespace Nimbrook;

// It walks there, works until the bar is full, and carries away what it gets.
public partial class Monster
{
    const float k_userDirectedMoveSpeedMultiplier = 5;
    const float Beside = 0.4f, Before = -0.12f, Near = 0.05f;   // where it stands at its work
    const float FastHarvest = 1.5f;                     // celebration buff
    const float OnIslets = 2;                           // a visit is short
    const float BarAboveHead = -0.1f;
    const float FirstBeat = 0.35f, SecondsBetweenBeats = 0.7f;   // on which the work is seen and heard
    const int EnergyOfSmallHoneydew = 1, EnergyOfHoneydew = 4;

    float secondsUntilBeat;

    /// <summary>A place at the target is reserved already.</summary>
    public void InitiateHarvestOnReservedObject(DrawnObject target, AutonomyLevelID autonomyLevel)
    {
        GoToWork(target, MonsterStateID.Harvest, autonomyLevel);
        if (autonomyLevel != AutonomyLevelID.UserDirected) return;

        if (!PausedByGuide) ShowHarvestSign(target);
        Lessons.SeeHarvest();
    }

    void GoToWork(DrawnObject target, MonsterStateID work, AutonomyLevelID autonomyLevel)
    {
        (m_actionTarget, MonsterState, AutonomyLevel) = (target, work, autonomyLevel);
        BeingSubState_UseObjectState = BeingSubState_UseObjectStateID.EnRoute;
        if (autonomyLevel == AutonomyLevelID.UserDirected) m_userCampIntent.Set(target, work);
    }

    /// <summary>Takes the first that has a place for it.</summary>
    public bool TryFindHarvestTarget_FromList(List<DrawnObject> harvestablesToTry)
    {
        foreach (var target in harvestablesToTry)
            if (target.TryReserveForHarvest(this, AutonomyLevelID.Autonomous))
            {
                InitiateHarvestOnReservedObject(target, AutonomyLevelID.Autonomous);
                return true;
            }
        return false;
    }

    float WorkWalkSpeed => BeingDef!.WalkSpeed * (AutonomyLevel == AutonomyLevelID.UserDirected ? k_userDirectedMoveSpeedMultiplier : 1);

    float HarvestSpeed =>
        (1 + BuffImproveManager.GetBuffValue(BuffImproveID.Dragon_Collection_Speed)) * MonsterDef!.HarvestSpeedMultiplier
        * (Component_Vexa_UI_BuffMonitor.IsOpenNow(Component_Vexa_UI_BuffMonitor.BuffType.FastHarvest) ? FastHarvest : 1) * (Game.InALevelArea ? OnIslets : 1);

    void MonsterUpdate_Harvest()
    {
        if (BadActionTarget)
        {
            StopHarvesting();
            SetToIdle();
            return;
        }

        switch (BeingSubState_UseObjectState)
        {
            case BeingSubState_UseObjectStateID.EnRoute: WalkToWork(); break;
            case BeingSubState_UseObjectStateID.JustArrivedAtObject:
                m_harvestSecondsLeft = m_actionTarget!.Definition!.HarvestSeconds / HarvestSpeed;
                StartUsing();
                _meter = AttachProgressBar(Consts.WorldUI_Slider_Harvest, BarAboveHead);
                break;
            case BeingSubState_UseObjectStateID.UsingObject:
                m_harvestSecondsLeft -= Time.Delta;
                if (m_harvestSecondsLeft <= 0) FinishHarvest();
                else
                {
                    UpdateHarvestProgressMeter();
                    if (IsOnBeat()) m_actionTarget!.ActivateHarvestVFX();
                }
                break;
        }
    }

    /// <summary>To the nearer side of it, if there is land, so that both are seen.</summary>
    void WalkToWork()
    {
        var work = m_actionTarget!;
        float aside = work.HalfWidth / 2 + Beside;
        if (X < work.X) aside = -aside;
        if (Board.Instance.GetCell(work.X + aside, work.Y + Before) == null) aside = -aside;

        var place = work.Position2D + new Vector2(aside, Before);
        if (Vector2.Distance(Position2D, place) > WorkWalkSpeed * Time.Delta + Near) MoveRootTowardAtSpeed(place, WorkWalkSpeed);
        else BeingSubState_UseObjectState = BeingSubState_UseObjectStateID.JustArrivedAtObject;
    }

    void StartUsing()
    {
        HideHarvestSign();
        BeingSubState_UseObjectState = BeingSubState_UseObjectStateID.UsingObject;
        secondsUntilBeat = FirstBeat;
        SetFlipTarget(m_actionTarget);
    }

    bool IsOnBeat()
    {
        secondsUntilBeat -= Time.Delta;
        if (secondsUntilBeat > 0) return false;

        secondsUntilBeat += SecondsBetweenBeats;
        return true;
    }

    void UpdateHarvestProgressMeter()
    {
        float total = m_actionTarget!.Definition!.HarvestSeconds / HarvestSpeed;
        _meter.Alive()?.ProgressBarSlider.Alive()?.Value = (total - m_harvestSecondsLeft) / total;
    }

    /// <summary>The charge is gone and the yield is in its hands in the same step.</summary>
    void FinishHarvest()
    {
        var target = m_actionTarget!;
        var yield = target.Harvest();
        StopHarvesting();
        if (target.HasCategory(CategoryID.Honeydew)) DrinkHoneydew(target);
        else TryUseAWorkCapacity();

        SetToIdle();
        if (yield) CarryAndDrop(yield);
        Game.Instance.SaveLevelOrCamp(SecondsUntilSaved, force: false);
    }

    void DrinkHoneydew(DrawnObject honeydew)
    {
        if (!Game.InAHomeArea || !ExistHome) return;

        Drink(honeydew.Definition!.ItemLevel);
        Globals.CreateFromPrefabAt(PrefabDB.Find("Particle/Prefabs/FX_eliminate_glow"), honeydew.DrawnObjectPosition);
    }

    /// <param name="level">Of the honeydew. From a whole jar it does not tire for a while.</param>
    internal void Drink(int level)
    {
        if (level is 1 or 2)
        {
            int energy = level == 1 ? EnergyOfSmallHoneydew : EnergyOfHoneydew;
            m_workCapacityLeft += energy;
            FloatingText.CreateDragonEnergyUpAtLocation(Position3D, energy);
            return;
        }
        SetMonsterLimitlessEnergy();
        FloatingText.CreateDragonEnergyLimitLessAtLocation(Position3D, (int)SecondsOfGlow);
    }

    /// <summary>Gives its place back. The caller says what it does next.</summary>
    public void StopHarvesting()
    {
        HideHarvestSign();
        ClearFlipTarget();
        if (m_actionTarget) m_actionTarget.ReleaseFromHarvestReservation(this);
        m_actionTarget = null;
    }
}
