namespace Nimbrook;

// Whom the player helped today, and who liked his camp.
public static partial class LocalDB
{
    const string HelpedFriends = "FriendHelpCountOneday", HelpRewards = "FriendHelpRewardsOneday", LikesBefore = "Last_likes_count";
    const int MostLikesWithoutBase = 10;                // more than that came on other days

    public static int GetFriendHelpCount() => TextsIn(HelpedFriends).Count;
    public static void UpdateFriendHelpIDs(string friendId) => AddText(HelpedFriends, friendId);
    public static void ResetFriendHelpIDs() => LocalSaveManager.SetString(HelpedFriends, "");

    public static int GetFriendHelpRewardCount() => LocalSaveManager.GetInt(HelpRewards, 0);
    public static void AddFriendHelpRewardCount() => Add(HelpRewards, 1);
    public static void ResetFriendHelpRewardCount() => LocalSaveManager.SetInt(HelpRewards, 0);

    /// <summary>Those that have just come do not belong to the days before.</summary>
    public static void CheckLikesCount(int recentCount)
    {
        if (LocalSaveManager.GetInt(LikesBefore, 0) == 0 && FirestoreSocialDataManager.LikesCount >= recentCount) LocalSaveManager.SetInt(LikesBefore, FirestoreSocialDataManager.LikesCount - recentCount);
    }

    public static void ResetLikeCount() => LocalSaveManager.SetInt(LikesBefore, FirestoreSocialDataManager.LikesCount);

    public static int GetLikesCountOneday()
    {
        int before = LocalSaveManager.GetInt(LikesBefore, 0), today = FirestoreSocialDataManager.LikesCount - before;
        return before == 0 && today > MostLikesWithoutBase ? 0 : Math.Clamp(today, 0, maxIntNum);
    }
}
