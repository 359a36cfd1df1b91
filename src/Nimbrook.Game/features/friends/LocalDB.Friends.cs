namespace Nimbrook;

// Whom the player helped today.
public static partial class LocalDB
{
    const string HelpedFriends = "FriendHelpCountOneday", HelpRewards = "FriendHelpRewardsOneday";

    public static int GetFriendHelpCount() => TextsIn(HelpedFriends).Count;
    public static void UpdateFriendHelpIDs(string friendId) => AddText(HelpedFriends, friendId);
    public static void ResetFriendHelpIDs() => LocalSaveManager.SetString(HelpedFriends, "");

    public static int GetFriendHelpRewardCount() => LocalSaveManager.GetInt(HelpRewards, 0);
    public static void AddFriendHelpRewardCount() => Add(HelpRewards, 1);
    public static void ResetFriendHelpRewardCount() => LocalSaveManager.SetInt(HelpRewards, 0);
}
