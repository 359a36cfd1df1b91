/*
 * Shows either the ranks or, below UnlockRankPoint points, how far the player still is from them.
 * Show decides this anew at each call from the manager's points; only past the threshold does it
 * start Fetch, which fills the board later without Show waiting for it.
 */
namespace Nimbrook;

/// <summary>A board on which everybody begins at nothing. Until the player is on it, it says how he gets there.</summary>
public sealed class UI_RankArea : Component
{
    public UI_RankBoard board = null!;
    public Node preMainArea = null!;
    public Slider preMainSlider = null!;
    public Label preMainText = null!, preTip1 = null!, preTip2 = null!;

    static RisingOnTheChartsManager Ranks => RisingOnTheChartsManager.Instance;

    public void Show(RankType type)
    {
        int points = Ranks.Of(type).Point;
        preMainArea.IsOn = points < RisingOnTheChartsManager.UnlockRankPoint;
        if (!preMainArea.IsOn)
        {
            Fetch(type).Forget();
            return;
        }
        (preTip1.Text, preTip2.Text) = (RisingOnTheChartsManager.GetPreBodyTip1(type), CnConst.RisingOnTheCharts.Tip.Tip_OpenRank.With(RisingOnTheChartsManager.UnlockRankPoint));
        preMainText.Text = $"{points} / {RisingOnTheChartsManager.UnlockRankPoint}";
        preMainSlider.Value = (float)points / RisingOnTheChartsManager.UnlockRankPoint;
    }

    async Task Fetch(RankType type)
    {
        var rows = await Ranks.RequestGetRankList(type) ?? [];
        // The component can be gone by the time the answer comes, and its board must not be
        // touched then.
        if (!this) return;

        board.Node.IsOn = true;
        board.Show(rows, RankData.TellPoints, place => Ranks.Of(type).Settings.Places.GetValueOrDefault(place));
    }
}
