using Nimbrook;

namespace CorvaneGames.Nimbrook;

public static partial class QmAnalyticsHelper
{
    static partial void TellOfFriends()
    {
        SendPlain("friends_system", ("help_tips", LocalDB.GetFriendHelpCount()));
        LocalDB.ResetFriendHelpIDs();
        SendPlain("friends_system", ("help_reward", LocalDB.GetFriendHelpRewardCount()));
        LocalDB.ResetFriendHelpRewardCount();
        SendPlain("friends_system", ("likes_number", LocalDB.GetLikesCountOneday()));
        LocalDB.ResetLikeCount();
    }
}
