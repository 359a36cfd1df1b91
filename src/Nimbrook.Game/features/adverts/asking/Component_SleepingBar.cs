/*
 * Decides whether the bar over a burrow offers a film, and wakes the burrow's best monster once
 * one was watched. Component_MonsterHome passes itself in through ShowRewardBtn; from then on
 * OnFrame looks again every two seconds, because the conditions can change without notice. A click
 * opens a dialog, whose action ends in Wake, which the purchase dialog uses too.
 */
namespace Nimbrook;

/// <summary>On the bar over a burrow: a film wakes the one who can do most. Nobody is offered it on the first day.</summary>
public sealed class Component_SleepingBar : Component
{
    const float SecondsBetweenLooks = 2;
    const int FirstDay = 2;

    public Node rewardedVideoButton = null!;            // from the template

    Component_MonsterHome? showingForHome;
    float untilLook;

    bool CanWatch => showingForHome && AdManager.CanShowAD() && LocalDB.GetLoginDayCount() >= FirstDay && !UI_TutorManager.Instance.IsTutoring();

    internal void ShowRewardBtn(Component_MonsterHome home)
    {
        showingForHome = home;
        RefreshShowState();
    }

    protected override void OnFrame()
    {
        untilLook -= Time.Delta;
        if (untilLook <= 0) RefreshShowState();
    }

    void RefreshShowState()
    {
        untilLook = SecondsBetweenLooks;
        // Leaving when nothing changed keeps the show event to one for each appearance, not one
        // for each look.
        if (rewardedVideoButton.IsOn == CanWatch) return;

        rewardedVideoButton.IsOn = CanWatch;
        if (CanWatch) QmAnalyticsHelper.FirebaseTrackEvent("wake_video_show");
    }

    public void OnRewardedButtonClicked()
    {
        // The button can be up to two seconds out of date, so the conditions are checked again.
        if (!CanWatch) return;

        QmAnalyticsHelper.FirebaseTrackEvent("wake_video_click");
        // Kept apart from the field, which may name another home before the film ends.
        var home = showingForHome!;
        UIManager.Show(
            new ModalDefinition_AD(
                LanguageManager.GetText("Script/RV_Wake_GetDialog_Header"), LanguageManager.GetText("Script/RV_Wake_GetDialog_Body_1"), AdManager.ADTag.WakeUpElf,
                () => Wake(home)),
            UILayer.Normal);
    }

    /// <summary>A film was watched for it.</summary>
    internal static void Wake(Component_MonsterHome? home)
    {
        // The home may be gone by now, or have no monster to wake; then neither the waking nor the
        // success event happens.
        if (home.Alive()?.GetBestMonster() is not { } best) return;

        OfferClaim.Run(() => home!.ForceWakeUpDragon(best));
        QmAnalyticsHelper.FirebaseTrackEvent("wake_video_success");
    }
}

public sealed partial class Component_MonsterHome
{
    partial void ShowFilm(Node bar) => bar.Below<Component_SleepingBar>()!.ShowRewardBtn(this);
}
