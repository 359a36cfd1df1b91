namespace Nimbrook;

/// <summary>One energy for a film, also when there is enough.</summary>
public sealed class UI_EnergyFilm : UI_FilmOffer
{
    protected override bool IsOver => EnergySystemManager.ADWatchEnableTimesLeft == 0;
    protected override bool Rests => EnergySystemManager.IsCoolingDown;
    protected override string RestsFor => EnergySystemManager.GetFormattedADColdDownTimeRemaining();

    protected override void OnShown()
    {
        base.OnShown();
        Refresh();
        if (ADButton.IsOn) QmAnalyticsHelper.FirebaseTrackEvent("energyrefill_video_show");
    }

    public void OnClickRewardADButton()
    {
        QmAnalyticsHelper.FirebaseTrackEvent("energyrefill_video_click");
        UIManager.Show(
            new ModalDefinition_AD(
                LanguageManager.GetText("Script/RV_Chalice_GetDialog_Header"), LanguageManager.GetText("SceneUI/AD/AddEnergy/Desc"), AdManager.ADTag.Energy,
                GiveEnergy),
            UILayer.Tip, hideOpenUI: false);
    }

    void GiveEnergy()
    {
        OfferClaim.Run(static () =>
        {
            EnergySystemManager.UpdateAD();
            Currencies.Credit(CurrencyID.Energy, 1, forceAdd: true, "WATCH_AD");
        });
        Toast.ShowTip(LanguageManager.GetText("Obj/Name/Reward_LevelEnergy").With("1"), InfoTextColorID.Green, Toast.TextTypeID.Text);
        QmAnalyticsHelper.FirebaseTrackEvent("energyrefill_video_success");
        if (!IsDestroyed) Refresh();
    }
}
