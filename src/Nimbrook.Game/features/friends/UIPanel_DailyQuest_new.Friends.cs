namespace Nimbrook;

// Friends can be asked to finish the trade.
public sealed partial class UIPanel_DailyQuest_new
{
    public Node btnRequestHelp = null!, btnRequested = null!;

    bool isAskingFriends;

    partial void ShowHelp()
    {
        bool canAsk = UIPanel_MainPanel.AreFriendsOpen && FirestoreSocialDataManager.MyFriendCount > 0;
        (btnRequestHelp.IsOn, btnRequested.IsOn) = (canAsk && !Manager.IsHelpAsked, canAsk && Manager.IsHelpAsked);
    }

    public void Click_RequestHelp()
    {
        if (isAskingFriends || Manager.GetRemainingItemCount == 0) return;

        isAskingFriends = true;
        QmAnalyticsHelper.TrackEvent("friends_system", "seek_help,1");
        Manager.AskForHelp(isGood =>
        {
            isAskingFriends = false;
            if (this) ShowHelp();
            UIManager.ShowUIFloatingText(LanguageManager.GetText(isGood ? "Dialogs/Friend_SeekHelpTip" : "UI/DataLoadingFailed"), UILayer.Tip);
        });
    }
}
