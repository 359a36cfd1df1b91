namespace Nimbrook;

/// <summary>The ranks of the merge challenge: a page of its panel beside that of the gifts.</summary>
public sealed class UI_ChallengeRanks : Component
{
    // From the template.
    public Node gifts = null!, locked = null!;
    public UI_RankArea ranks = null!;
    public Label other = null!;                         // the page to which the button leads

    static bool AreOpen => RisingOnTheChartsManager.Instance.GetRankState(RankType.MergeChallenge);

    protected override void OnShown() => locked.IsOn = !AreOpen;

    /// <summary>The gifts make room for the ranks, and come back.</summary>
    public void RankTapped()
    {
        locked.IsOn = !AreOpen;
        if (locked.IsOn)
        {
            Toast.ShowTip("UI/NotOpenTips", InfoTextColorID.Blue, Toast.TextTypeID.LocKey);
            return;
        }

        (gifts.IsOn, ranks.Node.IsOn) = (!gifts.IsOn, gifts.IsOn);
        other.Text = LanguageManager.GetText(gifts.IsOn ? "Challenge/Ranks" : "Challenge/Gifts");
        if (gifts.IsOn) return;

        ranks.Show(RankType.MergeChallenge);
        RisingOnTheChartsManager.Tell(RankType.MergeChallenge, QmAnalyticsHelper.ActionType.PanelShow, "point", MiniBattlePassSystem.Instance.MiniBattlePassScore);
    }
}
