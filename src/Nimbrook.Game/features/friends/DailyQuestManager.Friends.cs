namespace Nimbrook;

// Neighbours can finish a trade for the player.
public sealed partial class DailyQuestManager
{
    const float SecondsUntilFriendsKnow = 1.5f;

    /// <summary>Unix seconds. A request for help ends with the trade.</summary>
    public static long GetNextRefreshTimeUTC => (long)TimeC.Cn.GetTimeStamp(TimeC.Cn.Now.Date.AddDays(1));

    /// <summary>Whether that is what the player was asked for today, and still has to do.</summary>
    public bool IsActive(TaskHelpData help) => !IsCompleted && quest.activeQuestInfo is { questId: not "" } trade && trade.questId == help.QuestID && help.EndTime == GetNextRefreshTimeUTC;

    /// <summary>Friends have been asked for help with today's trade.</summary>
    public bool IsHelpAsked => FirestoreSocialDataManager.SelfTaskHelpData is { } help && IsActive(help);

    public void AskForHelp(Action<bool>? callback = null) =>
        FirestoreSocialDataManager.Instance.RequestFriendHelp(quest.activeQuestInfo?.questId ?? "", GetRemainingItemCount, GetRequestItemCount, callback);

    partial void AskHelpers(Action give, ref bool isAsked)
    {
        if (!IsHelpAsked) return;

        isAsked = true;
        FirestoreSocialDataManager.Instance.RequestSocialInit(showMask: true, isGood =>
        {
            if (!isGood || !CommonUISystem.TakeHelpOfFriends()) give();
        });
    }

    partial void TellHelpers()
    {
        if (FirestoreSocialDataManager.SelfTaskHelpData is not { HelpCompleted: false }) return;

        DelayInvoke.DelayDo(() =>
        {
            if (FirestoreSocialDataManager.SelfTaskHelpData is { HelpCompleted: false }) AskForHelp();
        }, SecondsUntilFriendsKnow);
    }
}
