/*
 * Shows a card in one panel for two cases, the player's own and somebody else's.
 * InitFromDefinition decides which it is and keeps the answer in isOwn. The own card is filled in
 * OnShowBegin from the current state of the game, while ShowOther fetches another one and may
 * finish after the panel is on screen. Both end in Show, which fills the common parts; the event
 * wonders are added separately, as each case judges them differently. isOwn also keeps the choice
 * of face and gender to the own card.
 */
namespace Nimbrook;

/// <summary>Somebody's card: who he is, how far he has come and what he has found. On his own the player changes the name, the face and how he is called.</summary>
public sealed partial class UIPanel_EditProfile_new : PopupUIBase, IModalDialog
{
    public Component_Vexa_CampProfilePic profileCom = null!;
    public Label uidTxt = null!, campName = null!, genderTxt = null!, neighbourGenderTxt = null!;
    public Label elfPower = null!, homeStars = null!, levelProgress = null!, gameTime = null!;
    public Node ownParts = null!;
    public UI_EditProfile_List wonderItems = null!, castleItems = null!, eventWonderItems = null!;

    ProfileModalDefinition whose = new(false);
    bool isOwn = true;

    public override void InitPanel()
    {
        InitAsPopup();
        CampNameInput.Changed = static _ => AudioPlayer.PlaySound("SFX_Friend_TextEntryCharacter");
        // Leaving the field starts the attempt to save the name. It may have to wait for the
        // server, so it runs on without being awaited.
        CampNameInput.FocusLost = _ => OnCampProfileSaveClicked().Forget();
    }

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        whose = (ProfileModalDefinition)definition;
        // Without extra information the card is the player's own. With it the id decides, so a
        // player who opens himself from a list still gets the card he can edit.
        isOwn = !whose.showExtraInfo || GameLoginC.IsSelf(whose.curFirebaseId);
        (ownParts.IsOn, campName.Node.IsOn, neighbourGenderTxt.Node.IsOn) = (isOwn, !isOwn, !isOwn);
        uidTxt.Text = isOwn ? GameLoginC.UidShow() : whose.curFirebaseId;
        OfferToMeet();
        if (isOwn) return;

        // What the opener already knew appears at once, and ShowOther fills in the rest when the
        // data arrive.
        campName.Text = whose.rankCampName;
        profileCom.Init(whose.rankAvatarUrl);
        ShowOther().Forget();
    }

    /// <summary>Also after a face was chosen.</summary>
    public override void OnShowBegin()
    {
        if (!isOwn) return;

        var card = SaveData_RankUserExtraInfo.GetSaveDataObject();
        if (Game.InHomeCampArea) LocalDB.UpdateHomeWondersBeforeEnterLevel();       // also those on the way
        // A discovered wonder counts as at least one, even if none stands in the camp: a missing
        // name or 0 becomes 1, while 3 stays 3. Without this it would be listed as not found.
        card.wonderItems = card.wonderItems.ConvertAll(static wonder => wonder with { goodsCount = Math.Max(1, LocalDB.AllWondersInHomeDict.GetValueOrDefault(wonder.goodsName)) });
        // While the player is typing the field is left alone, or a refresh would overwrite his
        // text.
        if (!CampNameInput.HasFocus) CampNameInput.Text = card.campName!;
        Show(card);
        eventWonderItems.Show(CategoryID.EventWonder, static wonder => wonder.IsKnown ? 1 : 0);
    }

    async Task ShowOther()
    {
        // In a visited camp the card comes from the visit data already at hand; otherwise the
        // server is asked by id.
        var card = whose.isVisitCamp ? FirestoreSocialDataManager.VisitUserData?.userExtraInfo : await SaveData_EventRankUserBaseData.RequestRankGetUserBaseInfo(whose.curFirebaseId);
        // The panel may be gone by the time the answer comes, and then its parts must not be
        // touched.
        if (!this) return;
        if (card == null)
        {
            UIManager.ShowUIFloatingText(LanguageManager.GetText("Dialogs/Friend_NoPlayerInformation"), UILayer.Tip);
            ClickCloseBtnEvent();
            return;
        }

        // The tag takes the place of the id, so OnCopyUidClick copies the tag from then on.
        if (card.friendTag != "") uidTxt.Text = card.friendTag;
        if (!string.IsNullOrEmpty(card.campName)) campName.Text = card.campName;
        // Has to happen before Show, which draws the picture from the card.
        if (whose.rankAvatarUrl != "") card.avatarUrl = whose.rankAvatarUrl;       // as it was in the list
        Show(card);
        eventWonderItems.Show(CategoryID.EventWonder, wonder => card.CheckCastleDiscocered(wonder.PrefabName) ? 1 : 0);    // they come with the castles
    }

    void Show(SaveData_RankUserExtraInfo card)
    {
        profileCom.Init(card.avatarUrl);
        genderTxt.Text = neighbourGenderTxt.Text = UIPanel_ChooseGender.NameOf(card.sex);
        (elfPower.Text, homeStars.Text, levelProgress.Text) = (Globals.FormatWithCommas(card.elfPower), $"{card.homeStar}", $"{card.maxUnlockedLevelIdx}");
        // A started hour counts as a whole one: 3601 seconds give 2, and 0 gives 0. Dividing by
        // 3600.0 keeps the fraction that Ceiling needs.
        gameTime.Text = LanguageManager.GetText("Profile/Hours").With((int)Math.Ceiling(card.playGameTime / 3600.0));
        ShowFriends(card);
        wonderItems.Show(CategoryID.Wonders, wonder => card.GetWonderItemCount(wonder.PrefabName));
        castleItems.Show(CategoryID.castle, castle => card.CheckCastleDiscocered(castle.PrefabName) ? 1 : 0);
    }

    partial void ShowFriends(SaveData_RankUserExtraInfo card);

    /// <summary>With somebody else: what the player can do with him.</summary>
    partial void OfferToMeet();

    public void CampTapped() => Component_Vexa_LevelInfoPanel.Show(LevelDataManager.LevelData[Consts.LEVEL_HOME]!);

    public void OnCopyUidClick()
    {
        QuenbySdk.CopyText(uidTxt.Text);
        UIManager.ShowUIFloatingText(LanguageManager.GetText("UI/Copied"), UILayer.Tip);
    }

    public void Event_ProfileClicked()
    {
        if (isOwn) UIManager.Instance.OpenUIPanel(Consts.UIPanel_ChooseAvatar, UILayer.MostTop);
    }

    public void Event_GenderClicked()
    {
        if (isOwn) UIManager.Instance.OpenUIPanel(Consts.UIPanel_ChooseGender, UILayer.MostTop);
    }
}
