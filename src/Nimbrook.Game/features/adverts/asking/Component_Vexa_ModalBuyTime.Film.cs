/*
 * Adds a film to the dialog that sells more time in a challenge. ShowFilm sets the button and its
 * text, and a click plays the film, whose action awards 15 seconds and closes the panel.
 */
namespace Nimbrook;

// A film brings a little time, without gems.
public sealed partial class Component_Vexa_ModalBuyTime
{
    const int SecondsForFilm = 15;

    public Node adButton = null!;
    public Label adTime = null!;

    partial void ShowFilm()
    {
        adButton.IsOn = AdManager.CanShowAD();
        adTime.Text = TextOf(SecondsForFilm);
        if (adButton.IsOn) QmAnalyticsHelper.FirebaseTrackEvent("revival_video_show");
    }

    public void Click_AdButton()
    {
        QmAnalyticsHelper.FirebaseTrackEvent("revival_video_click");
        AdManager.PlayAd(AdManager.ADTag.AddChallengeTime, () =>
        {
            // The count may have ended during the film; time is then no longer added.
            if (!ChallengeLevelController.IsCounting) return;

            OfferClaim.Run(static () => Clock.AwardMoreTime(SecondsForFilm));
            QmAnalyticsHelper.FirebaseTrackEvent("revival_video_success");
            if (!IsDestroyed) UIManager.Instance.CloseUIPanel(this);
        });
    }
}
