namespace Nimbrook;

/// <summary>What the player is told while he looks at other windows. When he comes back, nothing of it is left to tell.</summary>
public static class NotificationManager
{
    public static void CheckSendAllNotification()
    {
        if (!Game.HasResetMainPanel || UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_ItemStore)) return;     // newcomers are left in peace

        Send("LevelEnergy", CnConst.Subscript.SubscriptName.LevelEnergyRecovery, Currencies.GetEnergyToFullTime());
        if (Game.InAHomeArea) Send("MonsterWakeUp", CnConst.Subscript.SubscriptName.ElfEnergyRecovery, (long)MathF.Ceiling(Component_MonsterHome.GetMaxHomeSleepSecondsLeftForAllOccupants()));
    }

    static void Send(string tag, string text, long seconds)
    {
        if (seconds > 0) QuenbySdk.PushNotification(tag, PlayerInfoData.Instance.GetCampName(), text, seconds, autoCancel: true);
    }

    public static void CancelAllNotification() => QuenbySdk.CancelAllNotification();
}
