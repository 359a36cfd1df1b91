namespace Nimbrook;

/// <summary>What the player is told while he looks at other windows, each thing once a day. When he comes back, nothing of it is left to tell.</summary>
public static class NotificationManager
{
    const string Wanted = "unique_notices";             // each device asks for itself

    /// <summary>The player's choice.</summary>
    public static bool IsOn { get => LocalSaveManager.OnlyLocal.GetLocalBool(Wanted, true); set => LocalSaveManager.OnlyLocal.SetLocalBool(Wanted, value); }

    static DateTime energyFull = DateTime.MaxValue, allAwake = DateTime.MaxValue;       // when he hears of it

    public static void CheckSendAllNotification()
    {
        if (!IsOn || !Game.HasResetMainPanel || UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_ItemStore)) return;     // newcomers are left in peace

        energyFull = Send("LevelEnergy", CnConst.Subscript.SubscriptName.LevelEnergyRecovery, LocalDB.levelEnergyFullPushState, Currencies.GetEnergyToFullTime());
        if (Game.InAHomeArea)
            allAwake = Send(
                "MonsterWakeUp", CnConst.Subscript.SubscriptName.ElfEnergyRecovery, LocalDB.monsterAllWakeUpPushState,
                (long)MathF.Ceiling(Component_MonsterHome.GetMaxHomeSleepSecondsLeftForAllOccupants()));
    }

    static DateTime Send(string tag, string text, NotificationPushState state, long seconds)
    {
        if (seconds <= 0 || state == NotificationPushState.Pushed) return DateTime.MaxValue;

        QuenbySdk.PushNotification(tag, PlayerInfoData.Instance.GetCampName(), text, seconds, autoCancel: true);
        return TimeC.Cn.Now.AddSeconds(seconds);
    }

    public static void CancelAllNotification()
    {
        QuenbySdk.CancelAllNotification();
        if (energyFull <= TimeC.Cn.Now) LocalDB.UpdateLevelEnergyPushState(NotificationPushState.Pushed);
        if (allAwake <= TimeC.Cn.Now) LocalDB.UpdateMonsterWakeUpPushState(NotificationPushState.Pushed);
        energyFull = allAwake = DateTime.MaxValue;
    }
}
