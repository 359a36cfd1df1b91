namespace Nimbrook;

/// <summary>The page of the free gifts with tea for tireless brooklings.</summary>
public sealed class Component_Vexa_UIPanel_UnlimitedEnergy : Component
{
    public Label dayLeft = null!;
    public Node OKBtn = null!, NextDay = null!, steam = null!;

    /// <summary>Today's cup, for whoever takes all gifts without a look at them.</summary>
    public static void AutoReceiveEnergy() => Claim();

    protected override void OnFrame()
    {
        bool isRunning = LocalDB.isELF_LimitlessWork;
        steam.IsOn = isRunning;
        OKBtn.IsOn = !isRunning && UI_ElvesLimitlessWork.IsLimitlessAvailable;
        NextDay.IsOn = !OKBtn.IsOn && UI_ElvesLimitlessWork.CupsLeft > 0 && UI_ElvesLimitlessWork.DaysLeft > 1;
        dayLeft.Node.IsOn = OKBtn.IsOn || NextDay.IsOn;      // on the last day no second cup follows
        if (dayLeft.Node.IsOn) dayLeft.Text = LanguageManager.GetText("FreeGifts/CupsLeft").With(UI_ElvesLimitlessWork.CupsLeft);
    }

    public void Event_LimitlessClicked()
    {
        Claim();
        Node.Above<Component_Vexa_FreeRewards>().Alive()?.UpdatePIP();
    }

    static void Claim()
    {
        if (!UI_ElvesLimitlessWork.TryClaim()) return;

        string time = Timer.GetDisplayString((float)UI_ElvesLimitlessWork.LimitlessInterval.TotalSeconds, false);
        Toast.ShowTip(LanguageManager.GetText("Obj/Name/Reward_UnlimitedElfEnergy").With(time), InfoTextColorID.Green, Toast.TextTypeID.Text);
    }
}
