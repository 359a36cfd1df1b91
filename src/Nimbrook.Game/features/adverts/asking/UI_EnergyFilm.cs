namespace Nimbrook;

/// <summary>One energy for a film, also when there is enough.</summary>
public sealed class UI_EnergyFilm : Component
{
    public Node ADButton = null!, ADColdDownTime = null!, ADNextTime = null!, NoAD = null!;
    public Label ADColdDownTimeText = null!;

    int shownSecond = -1;

    protected override void OnShown() => shownSecond = -1;

    protected override void OnFrame()
    {
        int second = TimeC.Cn.Now.Second;
        if (second == shownSecond) return;

        shownSecond = second;
        bool isOver = EnergySystemManager.ADWatchEnableTimesLeft == 0, rests = !isOver && EnergySystemManager.IsCoolingDown, canWatch = AdManager.CanShowAD();
        (ADNextTime.IsOn, ADColdDownTime.IsOn) = (isOver, rests);
        (ADButton.IsOn, NoAD.IsOn) = (!isOver && !rests && canWatch, !isOver && !rests && !canWatch);
        if (rests) ADColdDownTimeText.Text = EnergySystemManager.GetFormattedADColdDownTimeRemaining();
    }

    public void OnClickRewardADButton()
    {
        QmAnalyticsHelper.FirebaseTrackEvent("energyrefill_video_click");
        UIManager.ShowNewUI(new ModalDefinition_AD(LanguageManager.GetText("Script/RV_Chalice_GetDialog_Header"), LanguageManager.GetText("SceneUI/AD/AddEnergy/Desc"), AdManager.ADTag.Energy, GiveEnergy), UILayer.Tip, hideFirstUI: false);
    }

    void GiveEnergy()
    {
        OfferClaim.Run(static () =>
        {
            EnergySystemManager.UpdateAD();
            Currencies.Credit(CurrencyID.Energy, 1, forceAdd: true, "WATCH_AD");
        });
        Toast.ShowTip(LanguageManager.GetText("Obj/Name/Reward_LevelEnergy").Replace("{0}", "1"), InfoTextColorID.Green, Toast.TextTypeID.Text);
        QmAnalyticsHelper.FirebaseTrackEvent("energyrefill_video_success");
        shownSecond = -1;
    }
}
