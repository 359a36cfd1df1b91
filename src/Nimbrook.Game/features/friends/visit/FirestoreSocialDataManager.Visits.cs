namespace Nimbrook;

// Whom the player visits, likes and helps.
public sealed partial class FirestoreSocialDataManager
{
    public static LastState LastStateIn;                // when he left for the neighbour
    public static string VisitFirebaseId = "";          // whose camp it is
    public static SaveData_OwnedMonsters? VisitMonstersData;
    public static SaveData_PlayerMetaData? VisitUserData;
    public static int VisitLikesCount, VisitHasHelpItemCount;
    public static bool VisitLikesClicked;

    public void RequestVisitCamp(string uid) => NotBuilt.Yet("visits next door");

    /// <param name="callback">The new number of likes.</param>
    public void RequestLikeClick(string uid, Action<bool, int>? callback = null)
    {
        NotBuilt.Yet("likes for neighbours");
        callback?.Invoke(false, 0);
    }

    /// <summary>Asks all friends for help with a trade. Without an id nobody is asked any more.</summary>
    public void RequestFriendHelp(string questId, int needCount, int totalCount, Action<bool>? callback = null)
    {
        NotBuilt.Yet("asking neighbours for help");
        callback?.Invoke(false);
    }

    /// <param name="callback">The trade, or null and why: 1 somebody else was faster, 2 it is over.</param>
    public void RequestHelpTask(string uid, Action<TaskHelpData?, int>? callback = null)
    {
        NotBuilt.Yet("helping neighbours");
        callback?.Invoke(null, 0);
    }

    /// <param name="opType">0 visits the camp, 1 leaves it, 2 does what the callback says.</param>
    /// <param name="dot">From where he visits: 0 a ranking, 1 the card of a stranger, 2 the list of friends, 3 the card of a friend.</param>
    public static void SocialConfirm(string uid, int opType, string name, int dot, Action? callback = null) =>
        UIManager.Show(new FriendConfirmModalDefinition(uid, opType, name, dot, callback));
}
