namespace Nimbrook;

/// <summary>Name, face and how the player is called, all at once. Nothing holds before it is saved.</summary>
public sealed class Component_Vexa_EditCampProfile : PopupUIBase
{
    public TextField CampNameInput = null!;
    public List<Component_Vexa_CampProfilePic> ProfilePics = [];
    public List<Toggle> called = [];                    // in the order of UIPanel_ChooseGender

    string pictureUrl = "";
    int sex;

    static QmUserModel Mine => PlayerInfoData.Instance.GetMyUserModel();

    public override void InitPanel()
    {
        InitAsPopup();
        CampNameInput.Changed = static _ => AudioPlayer.PlaySound("SFX_Friend_TextEntryCharacter");
        foreach (var (slot, picture) in ProfilePics.Zip(ProfilePicture.All)) slot.Init(picture, () => OnProfilePicChanged(picture));
        for (int i = 0; i < called.Count; i++)
        {
            int choice = i;
            called[i].Node.Below<Label>(hidden: true)!.Text = UIPanel_ChooseGender.NameOf(choice);
            called[i].Changed = isOn => { if (isOn) OnSexChanged(choice); };
        }
    }

    public override void OnRefresh()
    {
        (CampNameInput.Text, sex) = (Mine.CampName, Mine.Sex);
        called[sex].Value = true;
        Choose(Mine.ProfilePicUrl);
    }

    void OnSexChanged(int choice)
    {
        AudioPlayer.PlaySound("SFX_OptionToggleOn");
        sex = choice;
    }

    void OnProfilePicChanged(string picture)
    {
        if (picture == pictureUrl) return;

        AudioPlayer.PlaySound("SFX_Friend_Profile_SelectPortrait");
        Choose(picture);
    }

    void Choose(string picture)
    {
        pictureUrl = picture;
        foreach (var (slot, face) in ProfilePics.Zip(ProfilePicture.All)) slot.SetIsActive(face == picture);
    }

    public void OnCampProfileSaveClicked()
    {
        string name = CampNameInput.Text.Trim().Replace("\n", "");
        if (!IsValidCampName(name))
        {
            AudioPlayer.PlaySound("SFX_Friend_Profile_ProfanityFound");
            Tell(LanguageManager.GetText("Script/String_Not_Valid"));
            return;
        }
        if (sex != Mine.Sex) UIPanel_ChooseGender.Track(sex);
        bool isNew = name != Mine.CampName;
        PlayerInfoData.Instance.SetProfileInfo(name, pictureUrl, sex);
        AudioPlayer.PlaySound("SFX_Friend_Profile_Save");
        ClickCloseBtnEvent();
        if (isNew) Tell(LanguageManager.GetText("Script/Settings_Change_Confirmation").With(name));
    }

    static void Tell(string text) => GameUtil.ShowGenericPopup(LanguageManager.GetText("Script/Setting_Edit_Profile_Title"), text);

    /// <summary>Letters, digits, blanks and punctuation, but no address, and no bad word however it is spread.</summary>
    internal static bool IsValidCampName(string name) =>
        Label.Shows(name) && name.All(static letter => char.IsLetterOrDigit(letter) || char.IsPunctuation(letter) || char.IsWhiteSpace(letter))
        && !ProfanityCheck.IsProfane(name.Replace(" ", "").Replace(".", "").Replace("_", ""))
        && !name.StartsWith("www.", StringComparison.Ordinal) && !name.Contains("://", StringComparison.Ordinal) && !name.EndsWith(".com", StringComparison.Ordinal);
}
