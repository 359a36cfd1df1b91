namespace Nimbrook;

// What the player's places on the boards of driftlands have brought.
public sealed partial class CommonMythicDungeon
{
    const int DaysOfMail = 14;

    /// <summary>Boards that have closed. The last land's is shown for a day before its gifts come by themselves.</summary>
    static partial void TryClaimRankRewards(EventArea area)
    {
        if (!area.IsFestival) NewcomersBoard.TrySendUndeadRankReward();
        foreach (var board in area.ClosedBoards)
            if (board.RankId != area.LastRankId || LocalDB.GetServerSecTimeNow() - board.End >= SecondsOfADay) ClaimRankReward(area, board).Forget();
    }

    /// <summary>As long as there is no answer it is asked for again, and whoever answers first counts.</summary>
    internal static async Task<bool> ClaimRankReward(EventArea area, ClosedBoard board)
    {
        if (await EventLevelFirestoreRank.Of(area).RequestGetRankReward(board.Land, board.Key, board.RankId) is not var (reward, place)) return false;

        return area.ClosedBoards.Contains(board) && OfferClaim.Run(() => Endings.Run(() =>
        {
            SendRankReward(area, board.Land, reward, place);
            area.ForgetBoard(board.Land);
        }));
    }

    internal static void SendRankReward(EventArea area, EventLevelID land, RankRewardData reward, int place) =>
        Letter.Send(reward.GoodsList, Letter.Line(CnConst.Mail.RankReward.Event, place, EventArea.KeyOf(land)), DaysOfMail, EventPoster.Of(land), EventArea.KeyOf(land));
}
