/*
 * Offers a film beside the gem price, only for purchases of the SleeperTime kind that ask for the
 * button. The waking itself is left to Component_SleepingBar.
 */
namespace Nimbrook;

// All in a burrow wake for gems, the best of them also for a film.
public sealed partial class Component_Vexa_ModalConfirmPurchase
{
    const float BesideEachOther = 176;

    public Node adButton = null!;

    partial void ShowFilm(ModalConfirmPurchaseDefinition purchase)
    {
        adButton.IsOn = purchase is { showAdButton: true, adRewardType: ADRewardType.SleeperTime } && AdManager.CanShowAD();
        // Makes room for the second button by moving this one to X -176; alone it returns to 0.
        okButton.Position = okButton.Position with { X = adButton.IsOn ? -BesideEachOther : 0 };
        if (adButton.IsOn) QmAnalyticsHelper.FirebaseTrackEvent("wake_video_show");
    }

    public void Click_AdBtn()
    {
        // Taken before hiding and held for the action, as the static field may change during the
        // film.
        var home = Component_MonsterHome.currentWaveSleeperHome;
        Hide();
        QmAnalyticsHelper.FirebaseTrackEvent("wake_video_click");
        AdManager.PlayAd(AdManager.ADTag.WakeUpElf, () => Component_SleepingBar.Wake(home));
    }
}
