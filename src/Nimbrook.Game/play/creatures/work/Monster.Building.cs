namespace Nimbrook;

// Building and other work: it walks there and goes on until the work is done or somebody picks it up.
public partial class Monster
{
    const float k_buildingBonus = 50;                   // seconds of building in a second, besides the one
    const float ChanceOfAnswer = 0.05f;

    /// <summary>A place at the target is reserved already.</summary>
    public void InitiateBuildOnReservedObject(DrawnObject target, AutonomyLevelID autonomyLevel) => GoToWork(target, MonsterStateID.Build, autonomyLevel);
    public void InitiateWorkOnObject(DrawnObject target, AutonomyLevelID autonomyLevel) => GoToWork(target, MonsterStateID.WorkOn, autonomyLevel);

    void MonsterUpdate_Build()
    {
        var site = BadActionTarget ? null : m_actionTarget!.Constructible.Alive();
        var unbuilt = BadActionTarget ? null : m_actionTarget!.Unbuilt.Alive();
        if (site == null && unbuilt is not { needActivate: true })
        {
            StopBuilding();
            SetToIdle();
            return;
        }

        switch (BeingSubState_UseObjectState)
        {
            case BeingSubState_UseObjectStateID.EnRoute: WalkToWork(); break;
            case BeingSubState_UseObjectStateID.JustArrivedAtObject:
                StartUsing();
                TryUseAWorkCapacity();
                break;
            case BeingSubState_UseObjectStateID.UsingObject:
                if (IsOnBeat()) ShowBuilding();
                if (site == null)
                {
                    BeginBuilding(unbuilt!);
                    break;
                }
                if (!m_actionTarget!.Selected) site.AddProgress(Time.Delta * (1 + BuffImproveManager.GetBuffValue(BuffImproveID.Dragon_Build_Speed) + k_buildingBonus) * BuildSpeed);
                if (m_actionTarget.Selected || site.Done)
                {
                    StopBuilding();
                    SetToIdle();
                }
                break;
        }
    }

    /// <summary>It only lends a hand at the start; then the clock builds.</summary>
    void BeginBuilding(Component_Unbuilt site)
    {
        if (m_actionTarget!.Selected || !site.TryBegin(Time.Delta)) return;

        Game.Instance.SaveLevelOrCamp(0, force: false);
        StopBuilding();
        SetToIdle();
    }

    void MonsterUpdate_WorkOn()
    {
        if (BadActionTarget || m_actionTarget!.WorkableComponent is not { } work)
        {
            StopWorkingOn();
            SetToIdle();
            return;
        }

        switch (BeingSubState_UseObjectState)
        {
            case BeingSubState_UseObjectStateID.EnRoute: WalkToWork(); break;
            case BeingSubState_UseObjectStateID.JustArrivedAtObject:
                StartUsing();
                TryUseAWorkCapacity();
                m_workOnTimer.Reset();
                break;
            case BeingSubState_UseObjectStateID.UsingObject:
                if (IsOnBeat()) ShowBuilding();
                m_workOnTimer.Update(Time.Delta);
                if (!m_actionTarget.Selected) work.AddWorkProgress(Time.Delta / m_workOnTimer.OriginalTime * Definition!.VisibleLevel);
                if (m_actionTarget.Selected || m_workOnTimer.Done && m_workCapacityLeft < 1)
                {
                    StopWorkingOn();
                    SetToIdle();
                }
                else if (m_workOnTimer.Done)
                {
                    m_workOnTimer.Reset();
                    TryUseAWorkCapacity();
                }
                break;
        }
    }

    void ShowBuilding()
    {
        m_actionTarget!.ActivateBuildVFX();
        Flasher.FlashWhite(m_actionTarget);
    }

    /// <summary>Lasts one frame: it finds a harvest of the kind that the player has chosen for all.</summary>
    void MonsterUpdate_ConcentrateWork()
    {
        if (ConcentrateWorkC._workTarget is { } kind && DrawnObjectLists.TryGetValue(kind, out var alike))
            foreach (var target in alike)
                if (target.TryReserveForHarvest(this, AutonomyLevelID.UserDirected))
                {
                    InitiateHarvestOnReservedObject(target, AutonomyLevelID.UserDirected);
                    return;
                }
        SetToIdle();
    }

    public void StopBuilding()
    {
        ClearFlipTarget();
        if (m_actionTarget) m_actionTarget.ReleaseFromUse(this);
        m_actionTarget = null;
    }

    public void StopWorkingOn()
    {
        ClearFlipTarget();
        m_actionTarget = null;
    }

    /// <summary>Each job at home costs one, once there is a burrow.</summary>
    public void TryUseAWorkCapacity()
    {
        if (Game.InAHomeArea && !LocalDB.isELF_LimitlessWork && ExistHome && !IsLimitLessEnergy) m_workCapacityLeft = Math.Max(0, m_workCapacityLeft - 1);
    }

    /// <summary>Now and then it says so.</summary>
    public void PlayUserDirectedFeedback()
    {
        if (Globals.Chance(ChanceOfAnswer)) Shouts.Shout(ShoutCategoryID.UserDirect, ShoutPrefabID.FloatingTextPro_ShoutYelloPurple, this);
    }
}
