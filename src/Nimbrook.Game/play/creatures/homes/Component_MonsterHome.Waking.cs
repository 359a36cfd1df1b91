namespace Nimbrook;

// Waking before the time, for gems or as a reward, and the strength with which they come out.
public sealed partial class Component_MonsterHome
{
    public const int k_BONUS_WORK_CAPACITY_WHEN_PAYING_TO_WAKE = 100, k_BONUS_WORK_CAPACITY_CAP_PER_DRAGON = 15;
    public const int k_NEW_PLAYER_BONUS_OVERALL_WORK_CAPACITY = 35, k_NEW_PLAYER_BONUS_ENDS_AT_DRAGON_POWER = 10;
    const float GemsPerMinute = 0.5f;
    const int SecondsWithoutChoice = 60;                // so little is left that only the current sleeper is woken
    const int WokenPerFrame = 5;

    int agreedCost = 1;                                 // gems, as the dialog says

    /// <summary>Small camps get more done after a nap.</summary>
    static int NewcomerBonus
    {
        get
        {
            float newness = (k_NEW_PLAYER_BONUS_ENDS_AT_DRAGON_POWER - DrawnObject.TotalDragonPower) / (float)k_NEW_PLAYER_BONUS_ENDS_AT_DRAGON_POWER;
            return Monster.NumMonsters == 0 || newness <= 0 ? 0 : Math.Min((int)(newness * k_NEW_PLAYER_BONUS_OVERALL_WORK_CAPACITY / Monster.NumMonsters) + 1, k_BONUS_WORK_CAPACITY_CAP_PER_DRAGON);
        }
    }

    static int PaidBonus => Monster.NumMonsters == 0 ? 0
        : Math.Min(Math.Max(k_BONUS_WORK_CAPACITY_WHEN_PAYING_TO_WAKE / Monster.NumMonsters, 1) + NewcomerBonus, k_BONUS_WORK_CAPACITY_CAP_PER_DRAGON);

    /// <summary>The first ones, who sleep longest. The next one goes on with the running sleep.</summary>
    public List<Monster> Wake_N_Sleepers(int numToWake, int bonusEnergy)
    {
        var woken = Sleepers.Take(numToWake).ToList();
        foreach (var sleeper in woken) Wake(sleeper, bonusEnergy);
        if (woken.Count > 0) currentSleeper = Sleepers.FirstOrDefault();
        return woken;
    }

    void Wake(Monster sleeper, int bonusEnergy)
    {
        sleeper.RefreshWorkCapacity(bonusEnergy);
        LetOut(sleeper, spreadOut: true, setToWander: false);
    }

    public int WakeAllSleepers() => Wake_N_Sleepers(Sleepers.Count, bonusEnergy: 0).Count;

    public void ForceWakeUpDragon(Monster sleeper)
    {
        Wake(sleeper, bonusEnergy: 0);
        ShowWhoIsInside();
        FloatingText.CreateInfoText(LanguageManager.GetText("Obj/Name/Reward_WakeUp").With(1), InfoTextColorID.Blue, m_drawnObject);
    }

    /// <summary>Everybody in every burrow, a few in each frame. Whoever goes in meanwhile is woken too.</summary>
    public static void AwakeAllDragons()
    {
        foreach (var home in GetAllMonsterHomes()) home.Run(home.WakeEverybody());
    }

    IEnumerator<Wait> WakeEverybody()
    {
        for (int woken = 1; HasSleeper || Relaxers.Count > 0; woken++)
        {
            if (HasSleeper) Wake(Sleepers[0], NewcomerBonus);
            else Wake(Relaxers[0], bonusEnergy: 0);
            if (woken % WokenPerFrame == 0) yield return Wait.Frame;
        }
        ShowWhoIsInside();
    }

    /// <summary>The one who can do most.</summary>
    public static void AwakeABestDragon()
    {
        var bestOfEach = GetAllMonsterHomes().Select(static home => home.GetBestMonster()).OfType<Monster>();
        if (bestOfEach.MaxBy(static one => one.MonsterDef!.WorkCapacity) is { } best) best.HomeCurrentlyInside!.ForceWakeUpDragon(best);
    }

    public Monster? GetBestMonster()
    {
        if (sleepAppointmentFinishTime == null) return Sleepers.FirstOrDefault();
        return sleepAppointmentFinishTime.SecondsLeft > SecondsWithoutChoice ? Sleepers.MaxBy(static one => one.MonsterDef!.WorkCapacity) : currentSleeper.Alive();
    }

    /// <summary>Gems for waking all who sleep here. The first time costs nothing.</summary>
    public int GetSpeedUpCost()
    {
        if (!HasSleeper || LocalSaveManager.GetInt(Consts.FirstWakeUpElf, 0) != 0) return 0;

        long minutesLeft = Math.Max(0, sleepAppointmentFinishTime?.SecondsLeft ?? 0) / SecondsPerMinute;
        return Math.Max(1, (int)(GemsPerMinute * minutesLeft + SecondsOfThoseWhoWait / SecondsPerMinute));
    }

    static bool IsLessonWaiting => UI_TutorManager.Instance.IsAt<UI_TutorShowWorldMask>(TutorStep.Tip_AwakeElf);

    internal void Event_SpeedUpClicked()
    {
        if (IsLessonWaiting) UI_TutorManager.Instance.GoNextTutor();
        if (UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_AwakeElf)) UI_TutorManager.Instance.UpdateTutorState(TutorStep.Tip_AwakeElf, false);
        agreedCost = GetSpeedUpCost();
        currentWaveSleeperHome = this;
        UIManager.Show(ModalDialogDefinition.Presets.PurchaseConfirmation(
            LanguageManager.GetText("Script/Dialog_WakeAll_Title"), LanguageManager.GetText("Script/Dialog_WakeAll_Body"), CurrencyID.Premium, agreedCost,
            eventPlayerConfirmed: Event_SpeedUpConfirmed, showAdButton: true, aDRewardType: ADRewardType.SleeperTime), UILayer.Normal);
    }

    /// <summary>Paid and woken in the same step.</summary>
    public void Event_SpeedUpConfirmed()
    {
        if (!this || !HasSleeper || !Trade.Pay(CurrencyID.Premium, agreedCost, GemSpendTo.WakeElf, () =>
        {
            LocalSaveManager.SetInt(Consts.FirstWakeUpElf, 0);
            Wake_N_Sleepers(Sleepers.Count, PaidBonus);
        })) return;

        ShowWhoIsInside();
        Globals.CreateFromPrefabAt(PrefabDB.Find(PrefabDB.kPrefabName_Particles_SpeedUp), m_drawnObject.DrawnObjectPosition);
        AudioPlayer.PlaySound("SFX_WakeDragons");
        FloatingText.CreateInfoText(LanguageManager.GetText("Script/Info_BonusEnergy"), InfoTextColorID.Green, m_drawnObject);
    }
}
