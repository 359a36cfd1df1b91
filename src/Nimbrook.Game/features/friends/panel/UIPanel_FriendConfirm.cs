namespace Nimbrook;

/// <summary>Asks before a visit, before its end, and before somebody is no longer a friend.</summary>
public sealed class UIPanel_FriendConfirm : QuestionPopup
{
    const int Visit = 0, Leave = 1, Delete = 2;

    // By the place from which he visits: a ranking, the card of a stranger, the list of friends, the card of a friend.
    static readonly (string About, string What)[] places =
        [("visit_garden_remain", "confirm_leaderboard_garden"), ("visit_garden_remain", "confirm_infopage_garden"), ("friends_system", "confirm_list_garden"), ("friends_system", "confirm_infopage_garden")];

    public Label question = null!, yes = null!;
    public Node toVisit = null!, toLeave = null!, toDelete = null!, btnCampYes = null!, btnDeleteYes = null!;

    FriendConfirmModalDefinition mFriendConfirmDef = null!;

    public override void InitFromDefinition(ModalDialogDefinition definition)
    {
        base.InitFromDefinition(definition);
        mFriendConfirmDef = (FriendConfirmModalDefinition)definition;
        int type = mFriendConfirmDef.opType;
        question.Text = LanguageManager.GetText(type switch { Visit => "Dialogs/FriendHelp6", Leave => "Dialogs/FriendHelp7", _ => "Dialogs/FriendHelp10" }).Replace("{0}", mFriendConfirmDef.name);
        yes.Text = LanguageManager.GetText(type == Leave ? "Friends/GoHome" : "Friends/Go");
        (toVisit.IsOn, toLeave.IsOn, toDelete.IsOn) = (type == Visit, type == Leave, type == Delete);
        (btnCampYes.IsOn, btnDeleteYes.IsOn) = (type != Delete, type == Delete);
    }

    public void Click_DealConfirm() => Answer(Deal);
    public void Click_CloseUI() => Answer(null);

    void Deal()
    {
        switch (mFriendConfirmDef.opType)
        {
            case Visit:
                if (mFriendConfirmDef.visitDot < places.Length) QmAnalyticsHelper.TrackEvent(places[mFriendConfirmDef.visitDot].About, $"{places[mFriendConfirmDef.visitDot].What},1");
                FirestoreSocialDataManager.Instance.RequestVisitCamp(mFriendConfirmDef.firebaseId);
                break;
            case Leave: Game.Instance.LeaveFriendCamp(); break;
            case Delete: mFriendConfirmDef.callBack?.Invoke(); break;
        }
    }
}
