/*
 * Offers the content of a glass case for gems or for films. InitFromDefinition takes the case from
 * the definition, and Refresh then picks the buttons every frame while time is left. OnPurchase
 * and Event_ADClicked both end in ProgressionDupe.TryOpen, which hands over the content. The film
 * count and the time of the last film are saved under keys of the case, so closing the popup loses
 * neither.
 */
namespace Nimbrook;

public sealed class ModalDefinition_ProgressionDupe(ProgressionDupe glassCase) : ModalDialogDefinition("UIPanel_ProgressionDupe")
{
    public readonly ProgressionDupe glassCase = glassCase;
}

/// <summary>One more of what lies in the glass case: for gems, or for films with a pause between them. How many were watched stays with the case.</summary>
public sealed class Modal_ProgressionDupeOffer : QuestionPopup
{
    static readonly TimeSpan timeSpan = TimeSpan.FromMinutes(1);

    public Component_Vexa_DrawnObjectIcon drawnObjectIcon = null!;
    public Label itemName = null!, timer = null!, purchaseButtonLabel = null!, ADTimeLabel = null!, ADCDLabel = null!;
    public Node purchaseButton = null!, ADButton = null!, ADCD = null!, NOAD = null!;
    public Slider slider = null!;

    public override bool AsksForGems => true;

    ProgressionDupe glassCase = null!;
    MatchObjectDefinition matchObjectDefinition = null!;

    int ADWatched => LocalSaveManager.GetInt(glassCase.ADIDTimes, 0);
    int ADNeeded => matchObjectDefinition.GetDupeVideoTimes(Game.InAnEventArea);
    int Cost => matchObjectDefinition.GetDupeCostGems(Game.InAnEventArea);

    public override void InitFromDefinition(ModalDialogDefinition definition)
    {
        base.InitFromDefinition(definition);
        glassCase = ((ModalDefinition_ProgressionDupe)definition).glassCase;
        // Needs a case with known content; the tap that opens this popup checks that beforehand.
        matchObjectDefinition = glassCase.Inside!;
        drawnObjectIcon.Show(matchObjectDefinition.PrefabName);
        itemName.Text = matchObjectDefinition.HasVisibleLevel ? $"{matchObjectDefinition.Name} {matchObjectDefinition.GetVisibleLevelTextShortParenthetical()}" : matchObjectDefinition.Name;
        if (glassCase.IsForFilms) QmAnalyticsHelper.FirebaseTrackEvent("videojar_video_show");
        Refresh();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        // The case can expire or vanish while the popup is open, and Refresh must not read it
        // then.
        if (!glassCase || glassCase.SecondsLeft == 0) ClickCloseBtnEvent();
        else Refresh();
    }

    void Refresh()
    {
        timer.Text = UIGlobal.GetFormatTime(glassCase.SecondsLeft);
        slider.Value = glassCase.ShareLeft;

        // True while the pause since the last film of this case is not over.
        bool isForFilms = glassCase.IsForFilms, waits = isForFilms && !AdManager.JustifyCanWatchADNow(glassCase.ADTag, timeSpan);
        purchaseButton.IsOn = !isForFilms;
        // For films just one of the next three is on: no film to show goes before the pause, and
        // the pause before the button.
        NOAD.IsOn = isForFilms && !AdManager.CanShowAD();
        ADCD.IsOn = waits && !NOAD.IsOn;
        ADButton.IsOn = isForFilms && !waits && !NOAD.IsOn;
        ADTimeLabel.Node.IsOn = isForFilms && ADNeeded > 1;
        if (ADTimeLabel.Node.IsOn) ADTimeLabel.Text = $"{ADWatched}/{ADNeeded}";
        // With a pause of one minute, a film watched 20 seconds ago leaves 40 seconds.
        if (waits && AdManager.TryGetLastWatchADDatetime(glassCase.ADTag, out var last)) ADCDLabel.Text = UIGlobal.GetFormatTime(last + timeSpan - TimeC.Server.Now());
        if (isForFilms) return;

        purchaseButtonLabel.Text = $"{Cost}";
        Currencies.MarkPrice(purchaseButtonLabel, Currencies.CanAfford(CurrencyID.Premium, Cost));
    }

    /// <summary>Whoever thinks it over still has it in his hand.</summary>
    public override void ClickCloseBtnEvent()
    {
        base.ClickCloseBtnEvent();
        // After a successful opening the case may be gone already, so there is nothing left to
        // take in hand.
        if (glassCase) glassCase.TakeInHand();
    }

    public void OnPurchase()
    {
        // TryOpen does the paying. If it returns false the popup stays open, and the player can
        // try again.
        if (!Currencies.CanAfford(CurrencyID.Premium, Cost)) Currencies.ShowNotEnoughPremiumCurrency();
        else if (glassCase.TryOpen(Cost)) ClickCloseBtnEvent();
    }

    public void Event_ADClicked()
    {
        QmAnalyticsHelper.FirebaseTrackEvent("videojar_video_click");
        // Held apart from the popup, which may be closed by the time the film ends.
        var (watched, needed) = (glassCase, ADNeeded);
        AdManager.PlayAd_WithInterval(AdManager.ADTag.Default, watched.ADTag, timeSpan, () =>
        {
            QmAnalyticsHelper.FirebaseTrackEvent("videojar_video_success");
            // If the case went away during the film, nothing is counted, and no key is written for
            // a case that no longer exists.
            if (!watched) return;

            int films = LocalSaveManager.GetInt(watched.ADIDTimes, 0) + 1;
            LocalSaveManager.SetInt(watched.ADIDTimes, films);
            // Of 3 films needed, the third opens the case. If opening fails the count stays, so a
            // fourth film tries again. The popup is looked at last, because the case opens even
            // when the popup is gone.
            if (films >= needed && watched.TryOpen(gems: 0) && !IsDestroyed) ClickCloseBtnEvent();
        });
    }
}
