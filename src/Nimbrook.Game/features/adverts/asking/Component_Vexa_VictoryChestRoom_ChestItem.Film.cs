/*
 * Lets a film shorten the wait for a chest that is being unlocked. ShowFilm decides on the button
 * and shows the cut; a click asks in a dialog, and Hasten applies the cut after the film.
 */
namespace Nimbrook;

// A film takes a third of the time off a chest that still needs long.
public sealed partial class Component_Vexa_VictoryChestRoom_ChestItem
{
    /// <summary>
    /// The offer needs more than 30 minutes left; at exactly 1800 seconds there is none.
    /// </summary>
    const int SecondsWorthAFilm = 1800, PartOfTime = 3;

    public Node adBtnContainer = null!;
    public Label adLabal = null!;

    /// <summary>In whole minutes: "an hour less" reads better than "59m 59s".</summary>
    TimeSpan Cut => TimeSpan.FromMinutes(Math.Ceiling(TimeSpan.FromSeconds(Chest.TimeToUnlockInSeconds()).TotalMinutes / PartOfTime));

    partial void ShowFilm()
    {
        // Remembered so that the show event is sent only when the button goes from hidden to
        // visible.
        bool wasOffered = adBtnContainer.IsOn;
        adBtnContainer.IsOn = shownState == VictoryChestState.Unlocking && Chest.TimeToUnlockInSeconds() > SecondsWorthAFilm && AdManager.CanShowAD();
        if (adBtnContainer.IsOn && !wasOffered) QmAnalyticsHelper.FirebaseTrackEvent("chest_speedup_video_show");
        // With 100 minutes left a third is 33.3, rounded up to 34.
        if (adBtnContainer.IsOn) adLabal.Text = "-" + UIGlobal.GetFormatTime(Cut);
    }

    public void ClickADBtn()
    {
        QmAnalyticsHelper.FirebaseTrackEvent("chest_speedup_video_click");
        // Both are fixed at the click, so the player gets the cut that the dialog names, on the
        // same chest, however long the film takes.
        var (chest, cut) = (Chest, Cut);
        UIManager.Show(new ModalDefinition_AD(
            LanguageManager.GetText("Script/RV_VictoryChestSpeed_GetDialog_Header"), LanguageManager.GetText("Script/RV_VictoryChestSpeed_GetDialog_Body"),
            AdManager.ADTag.ChestRoom,
            () => Hasten(chest, cut), null, cut), UILayer.Tip, hideOpenUI: false);
    }

    /// <summary>Others may lie in its place by now.</summary>
    void Hasten(VictoryChestVO chest, TimeSpan cut)
    {
        if (chest.GetState() != VictoryChestState.Unlocking) return;

        // An earlier start means an earlier end: begun at 12:00 and cut by 34 minutes, the chest
        // counts as begun at 11:26.
        OfferClaim.Run(() => chest.m_timeUnlockStarted -= cut);
        Toast.ShowTip($"-{UIGlobal.GetFormatTime(cut)}!", InfoTextColorID.Blue, Toast.TextTypeID.Text);
        QmAnalyticsHelper.FirebaseTrackEvent("chest_speedup_video_success");
        // The chest keeps its cut even if this item is gone; only the display is skipped.
        if (!IsDestroyed) ShowTime();
    }
}
