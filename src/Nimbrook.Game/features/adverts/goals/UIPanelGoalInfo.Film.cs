namespace Nimbrook;

// In the camp a film has a goal done, or lowers its price.
public sealed partial class UIPanelGoalInfo
{
    public Node watchVideoDirectSkip = null!, watchVideoReduceCost = null!;
    public Label watchVideoReduceGemCountLabel = null!;

    partial void ShowFilm(Goal? shown)
    {
        var films = SkipGoalVideoAD.Instance;
        bool canWatch = shown is { CanPayToSkip: true, Complete: false } && Game.InAHomeArea && films.CanShow() && AdManager.CanShowAD();
        watchVideoDirectSkip.IsOn = canWatch && films.Completes(shown!);
        watchVideoReduceCost.IsOn = canWatch && !films.Completes(shown!);
        watchVideoReduceGemCountLabel.Text = $"-{films.GetReduceGemsCount()}";
        if (canWatch) QmAnalyticsHelper.FirebaseTrackEvent("task_video_show");
    }

    public void WatchVideo()
    {
        var watched = goal;
        ClickCloseBtnEvent();
        QmAnalyticsHelper.FirebaseTrackEvent("task_video_click");
        if (watched != null) SkipGoalVideoAD.Instance.ShowAD(watched);
    }
}
