namespace Nimbrook;

// The way to his camp.
public sealed partial class UI_RankItemCard
{
    public Node? visitCampBtn;

    partial void ShowWay(bool leadsToCamp) => visitCampBtn.Alive()?.IsOn = leadsToCamp;

    public void VisitCamp()
    {
        QmAnalyticsHelper.TrackEvent("visit_garden_remain", "click_leaderboard_garden,1");
        FirestoreSocialDataManager.Visit(shown!.Uid, from: 0);
    }
}
