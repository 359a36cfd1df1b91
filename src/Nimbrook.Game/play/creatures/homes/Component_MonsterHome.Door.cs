namespace Nimbrook;

// In and out. Whoever is inside stands in one of the two lists, from the step in which it enters to the one in which it comes out.
public sealed partial class Component_MonsterHome
{
    const float ChanceOfGreetingOutside = 0.5f, SecondsUntilSaved = 0.3f, SecondsOfLullaby = 5, SecondsOfInterest = 30;
    const int ManySleepers = 5;

    bool hasSounded;                                    // once a frame, however many go through the door

    Vector2 Door => (m_doorLocator.Alive()?.WorldPosition ?? m_drawnObject.Position3D) is var place ? new(place.X, place.Y) : default;

    /// <summary>Takes it in; from now on it belongs here. The lists hold each creature once.</summary>
    public void EnterHome(Monster creature, HomeEnterReasonID reason, bool loadedFromSave)
    {
        if (Sleepers.Contains(creature) || Relaxers.Contains(creature)) return;

        (reason == HomeEnterReasonID.Sleep ? Sleepers : Relaxers).Add(creature);
        if (reason == HomeEnterReasonID.Sleep && loadedFromSave && Sleepers.Count == 1 && sleepAppointmentFinishTime != null) currentSleeper = creature;
        creature.HomeCurrentlyInside = this;
        creature.SetActiveState(false);
        if (loadedFromSave || Game.Instance.CurrentLevel is not { LoadComplete: true }) return;

        Sound("SFX_MonsterEnterHome");
        if (reason == HomeEnterReasonID.Relax && m_drawnObject.IsInView && Time.Now < creature.LastSelected + SecondsOfInterest) TomeTip.ShowGameTip(GameTipTypeID.Tip_DragonsChill);
        TellWhenAllSleep();
        Game.Instance.SaveLevelOrCamp(SecondsUntilSaved, force: false);
    }

    /// <summary>Lets it out and off the lists, as rested as it is by now.</summary>
    public void ExitHome(Monster creature, bool spreadOut, bool setToWander)
    {
        if (creature == currentSleeper && sleepAppointmentFinishTime is { } end)
            creature.m_workCapacityLeft += (int)(creature.MonsterDef!.WorkCapacity * Math.Clamp(1 - end.SecondsLeft / (float)SecondsFor(creature), 0, 1));
        LetOut(creature, spreadOut, setToWander);
        ShowWhoIsInside();
    }

    void LetOut(Monster creature, bool spreadOut, bool setToWander)
    {
        Sleepers.Remove(creature);
        Relaxers.Remove(creature);
        if (currentSleeper == creature) currentSleeper = null;
        creature.HomeCurrentlyInside = null;
        if (!creature) return;

        ObjectAnim.PlaySpawnedSomething(m_drawnObject);
        Sound("SFX_MonsterExitHome");
        creature.SetActiveState(true);
        creature.SetRootPosition(Door);
        ObjectAnim.PlayNewObjectAppear(creature);
        creature.ExitedHome(setToWander, m_drawnObject);
        if (spreadOut) Globals.SwoopDropToFreeMetaCell(creature);
        MusicManager.TryStartOrContinueTrack();
        BouncingArrow.Disable(HelpArrowTypeID.MapButton);
        if (StartDone) Game.Instance.SaveLevelOrCamp(SecondsUntilSaved, force: false);
    }

    void Sound(string clip)
    {
        if (hasSounded || Game.Instance.CurrentLevel is not { LoadComplete: true }) return;

        hasSounded = true;
        AudioPlayer.PlaySound(clip);
    }

    /// <summary>Somebody who rests comes out. False when nobody does. The lesson about waking shows the burrow, not the small clock above it.</summary>
    public bool Tapped()
    {
        if (IsLessonWaiting && HasSleeper) Event_SpeedUpClicked();
        return EjectARelaxer();
    }

    bool EjectARelaxer()
    {
        if (Relaxers.Count == 0) return false;

        var rested = Relaxers[0];
        ExitHome(rested, spreadOut: true, setToWander: true);
        if (Globals.Chance(ChanceOfGreetingOutside)) Shouts.Shout(ShoutCategoryID.Hi, ShoutPrefabID.FloatingTextPro_ShoutYelloPurple, rested);
        return true;
    }

    public void SetFocused()
    {
        FocusedHome = this;
        if (NimbrookAppConfig.MANUAL_WAKE_SLEEP_ENABLED && Game.InAHomeArea && !m_sleepControl) m_sleepControl = Component_DragonSleepControl.ShowOver(this);
    }

    /// <summary>The burrow is going. Returns how many were inside.</summary>
    public int EjectAllMonstersWithoutRest()
    {
        int inside = Sleepers.Count + Relaxers.Count;
        while (HasSleeper) LetOut(Sleepers[0], spreadOut: true, setToWander: false);
        while (Relaxers.Count > 0) LetOut(Relaxers[0], spreadOut: true, setToWander: true);
        ShowWhoIsInside();
        return inside;
    }

    /// <summary>The player hears of it once, when the last one has gone to bed.</summary>
    void TellWhenAllSleep()
    {
        if (Monster.ActiveMonsters.Count > 0) return;
        Lessons.CountFirstNight();
        if (Sleepers.Count >= ManySleepers && TomeTip.ShowGameTip(NimbrookAppConfig.MANUAL_WAKE_SLEEP_ENABLED ? GameTipTypeID.Tip_WakeTest_AllAsleep : GameTipTypeID.Tip_ManySleep)) return;

        bool canLeave = Currencies.Energy > 0 && Lessons.IsWayToIsletsOpen;
        UIPanel_MainPanel.Current?.ShowBanner(LanguageManager.GetText(canLeave ? "SceneUI/Headline/AllDragonAsleep_New" : "SceneUI/Headline/AllDragonAsleep"));
        if (canLeave) BouncingArrow.Enable(HelpArrowTypeID.MapButton);
        MusicManager.FadeOut(SecondsOfLullaby);
        Game.Instance.CurrentLevel?.Data?.WindLootData?.AllCampMonstersAsleep();
        Features.Run(static feature => feature.AllAsleep);
    }

    public void SaveInto(SaveData_DrawnObject record)
    {
        record.m_exists_monsterHome = true;
        record.m_monsterHomeComponent = new()
        {
            m_sleeperGuids = [.. Sleepers.Select(static one => one.m_guid)], m_relaxerGuids = [.. Relaxers.Select(static one => one.m_guid)],
            m_sleepTimeAppointment = HasSleeper ? sleepAppointmentFinishTime?.GetSaveDataObject() : null,
        };
    }

    /// <summary>The creatures come later, and find their way by the maps.</summary>
    public void ReadFrom(SaveData_DrawnObject record)
    {
        if (record.m_monsterHomeComponent is not { } data) return;

        Expect(data.m_sleeperGuids, Monster.LoadingSleeperToHomeGuidMap);
        Expect(data.m_relaxerGuids, Monster.LoadingRelaxerToHomeGuidMap);
        if (data.m_sleepTimeAppointment != null) sleepAppointmentFinishTime = new(data.m_sleepTimeAppointment);
    }

    void Expect(List<ulong>? guids, Dictionary<ulong, ulong> homes)
    {
        foreach (ulong guid in guids ?? [])
            if (!homes.TryAdd(guid, m_drawnObject.m_guid)) Log.Error($"creature {guid} is said to be in two burrows");
    }
}
