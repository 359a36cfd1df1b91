namespace Nimbrook;

// Tired, it walks to a burrow, goes in and stays there until the burrow lets it out.
public partial class Monster
{
    const float SecondsOfGlow = 30;
    const int HurryToBed = 200, SecondsOfHurry = 6;     // percent more speed

    Node? yawning;

    /// <summary>One frame on the way to a burrow, or in it.</summary>
    void MonsterUpdate_SleepOrRelax(HomeEnterReasonID reason)
    {
        if (BeingSubState_UseObjectState == BeingSubState_UseObjectStateID.UsingObject) return;
        if (LocalDB.isELF_LimitlessWork) RefreshWorkCapacity(0);
        if (LocalDB.isELF_LimitlessWork || BadActionTarget || Selected || Highlighted || m_actionTarget!.Home is not { } home)
        {
            MonsterAnim.StopGoingInside(this);
            SetToIdle();
            return;
        }

        switch (BeingSubState_UseObjectState)
        {
            case BeingSubState_UseObjectStateID.EnRoute:
                Update_EnRoute((1 + BuffImproveManager.GetBuffValue(BuffImproveID.Dragon_Move_Speed)) * BeingDef!.WalkSpeed);
                break;
            case BeingSubState_UseObjectStateID.JustArrivedAtObject when reason == HomeEnterReasonID.Relax && !IsBoardTooFullOfActiveMonsters && !DEBUG.ForceAllMonstersToRelax:
                SetToIdle();
                break;
            case BeingSubState_UseObjectStateID.JustArrivedAtObject:
                m_monsterStateDelay.Set(MonsterAnim.k_PlayGoInside_AnimTime);
                BeingSubState_UseObjectState = BeingSubState_UseObjectStateID.StartUsingObject;
                MonsterAnim.PlayGoInside(this, home);
                break;
            case BeingSubState_UseObjectStateID.StartUsingObject:
                if (!m_monsterStateDelay.IsUpdateDone(Time.Delta)) break;

                BeingSubState_UseObjectState = BeingSubState_UseObjectStateID.UsingObject;
                home.EnterHome(this, reason, loadedFromSave: false);
                break;
        }
    }

    /// <summary>While it has no strength left, everybody can see it.</summary>
    void ShowTiredness()
    {
        bool isTired = m_workCapacityLeft < 1 && !HasWorkCapacityAvailable;
        if (isTired == (bool)yawning) return;

        if (yawning) yawning.Destroy();
        yawning = isTired ? PrefabDB.Find("ParticleRoot_Zzz_Monster").Alive()?.Create(m_localPositionAnimTarget) : null;
        if (yawning) yawning.Position = new(0, HalfHeight, 0);
        if (isTired) MonsterAnim.Play(this, "yawn");
    }

    /// <summary>The work of today is done: everybody finishes what he is doing and hurries to bed.</summary>
    public static void AllMonsterToSleep()
    {
        BuffImproveManager.Instance.AddBuff(new(BuffImproveID.Dragon_Move_Speed, HurryToBed, BuffTimeTypeID.TimeEnd, SecondsOfHurry, 1, false, BuffImproveInfo.BUFF_SOURCE_BATTLEPASS));
        foreach (var one in ActiveMonsters) one.m_workCapacityLeft = 0;
    }

    /// <summary>Rested, and a little more than that.</summary>
    public void RefreshWorkCapacity(int bonusEnergy) => m_workCapacityLeft = m_workCapacityInitial = (MonsterDef?.WorkCapacity ?? 0) + bonusEnergy;

    public void SetMonsterLimitlessEnergy()
    {
        m_workCapacityLeft = Math.Max(m_workCapacityLeft, MonsterDef?.WorkCapacity ?? 0);
        m_LimitlessEnergyLeftSecs += (int)SecondsOfGlow;
    }

    /// <summary>The burrow hides it, or shows it again.</summary>
    public void SetActiveState(bool active)
    {
        MonsterAnim.StopGoingInside(this);
        m_root!.IsOn = active;
        if (!active) ActiveMonsters.Remove(this);
        else if (!IsActive) ActiveMonsters.Add(this);
    }

    /// <summary>Called by the burrow that it has left.</summary>
    public void ExitedHome(bool setToWander, DrawnObject home)
    {
        m_beingHomeObject = home;
        if (setToWander) SetToWander();
        else SetToIdle();
    }

    /// <summary>To be merged, or selected in the book.</summary>
    public void TryEjectFromHome()
    {
        if (!InAHome) return;

        if (HomeCurrentlyInside.Alive() is { } home) home.ExitHome(this, spreadOut: false, setToWander: false);
        else
        {
            MonsterAnim.StopGoingInside(this);
            SetToIdle();
        }
    }
}
