/*
 * Shows one TaskHelpData as a letter and lets the player send its helper a like.
 * InitFromDefinition must run before Click_Like, which needs the data kept there. However the
 * letter is closed, OnHideEnd reports to UIPanel_DailyQuest_new.
 */
namespace Nimbrook;

/// <summary>A letter: a friend has finished the player's trade. He can thank him with a like.</summary>
public sealed class UIPanel_FriendLike : PopupUIBase, IModalDialog
{
    public Component_Vexa_CampProfilePic Avatar = null!;
    public Image gender = null!;
    public Label lab_name = null!, lab_power = null!, lab_likes = null!, lab_totalCount = null!;
    public UICommonIconItem IconItem = null!;

    TaskHelpData mHelpData = null!;
    bool isAsking;

    public override void InitPanel() => InitAsPopup();

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        mHelpData = ((FriendLikeModalDefinition)definition).HelpData;
        Avatar.Init(mHelpData.HelpAvatar);
        gender.PictureName = UIPanel_ChooseGender.MarkOf(mHelpData.HelpGender);
        (lab_name.Text, lab_power.Text, lab_likes.Text) = (mHelpData.HelpName, Globals.FormatWithCommas(mHelpData.HelpPower), $"{mHelpData.HelpLikes}");
        // The same number stands on both sides, as the trade is complete: 12 gives 12/12.
        lab_totalCount.Text = $"{mHelpData.TotalCount}/{mHelpData.TotalCount}";
        // Without a known quest or item there is nothing to draw, so the icon is hidden.
        if (FirestoreSocialDataManager.ThingFor(mHelpData) is { } thing) IconItem.InitIconAsync(thing.PrefabName, mHelpData.NeedCount);
        else IconItem.Node.IsOn = false;
    }

    public void Click_Like()
    {
        // Never set back, so a letter sends one request at most, even when that fails.
        if (isAsking) return;

        isAsking = true;
        QmAnalyticsHelper.TrackEvent("friends_system", "like_letter,1");
        FirestoreSocialDataManager.Instance.RequestLikeClick(mHelpData.HelpUid, (isGood, _) =>
        {
            if (isGood) UIManager.ShowUIFloatingText(LanguageManager.GetText("Dialogs/Friend_LikeTip").With(mHelpData.HelpName), UILayer.Tip);
            // The reply may come after the popup is gone. A failed like closes it too, only
            // without the tip.
            if (this) ClickCloseBtnEvent();
        });
    }

    /// <summary>With the friend's help the trade has ended.</summary>
    public override void OnHideEnd() => UIPanel_DailyQuest_new.ReceiveFinished();
}
