/*
 * Shows on the card how the player did on the area's last closed board, with the gifts for that
 * place, and lets him claim them. LookAtPlace hands the running request back through its ref task,
 * and leaves it untouched when there is no closed board. ShowPlace switches the whole block, while
 * RefreshRankInfo fills it.
 */
namespace Nimbrook;

// The player's place on the last land's board, and what it has brought.
public partial class RemoteItem
{
    // From the template.
    public Label lb_rank = null!;
    public List<UICommonIconItem> rankGifts = [];
    public Node obj_Rank = null!, btnTake = null!, obj_Taken = null!;

    partial void LookAtPlace(ref Task<bool>? isShown)
    {
        if (Area.LastBoard is { } board) isShown = RefreshRankInfo(board);
    }

    partial void ShowPlace(bool isShown) => obj_Rank.IsOn = isShown;

    /// <summary>False when he wasn't on its board.</summary>
    async Task<bool> RefreshRankInfo(ClosedBoard board)
    {
        var ranks = EventLevelFirestoreRank.Of(Area);
        // A card destroyed during the await returns true, so true doesn't prove that anything was
        // shown. A living card without an answer or a place returns false.
        if (!await ranks.RequestGetRankList(board.Land, board.Key, board.RankId) || !Node || ranks.RankIdx == 0) return !Node;

        SetState(RemoteItemState.eRank);
        ShowWaiting();
        eventIconParent.Show(board.Land);
        lb_title.Text = Area.NameOf(board.Land);
        lb_next.Text = After(board.Land);
        lb_rank.Text = LanguageManager.GetText("Rank/Place").With(ranks.RankIdx);
        var gifts = ranks.GiftsOf(ranks.RankIdx) ?? [];
        for (int i = 0; i < rankGifts.Count; i++)
        {
            // Slots beyond the gifts are switched off, so nothing stays from an earlier board.
            rankGifts[i].Node.IsOn = i < gifts.Count;
            // A single thing is passed as 0, not 1.
            if (i < gifts.Count) rankGifts[i].InitIconAsync(gifts[i].goodsName, gifts[i].goodsCount > 1 ? gifts[i].goodsCount : 0);
        }
        // The gifts can be taken as long as the area still lists this board as closed.
        btnTake.IsOn = Area.ClosedBoards.Contains(board);
        obj_Taken.IsOn = !btnTake.IsOn;
        return true;
    }

    public void Click_ShowRank() => UIPanel_Common_EventLevelRank.Open(Area, Area.LastBoard);

    /// <summary>It comes by post.</summary>
    public void Click_GetReward()
    {
        // Off before the request starts, so a second press can't send another claim.
        btnTake.IsOn = false;
        TakeRankReward().Forget();
    }

    async Task TakeRankReward()
    {
        if (Area.LastBoard is { } board && await CommonMythicDungeon.ClaimRankReward(Area, board)) UIManager.ShowUIFloatingText(LanguageManager.GetText("Rank/ByPost"));
        if (Node) StartLoading();
    }
}
