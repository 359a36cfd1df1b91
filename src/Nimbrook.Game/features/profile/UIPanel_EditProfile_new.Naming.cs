using MyGame;

namespace Nimbrook;

// The camp's name. It is taken when the player leaves the field, unless somebody else has it.
public sealed partial class UIPanel_EditProfile_new
{
    public TextField CampNameInput = null!;

    bool isAsking, hasTried;                            // to close with another name in the field

    string TypedName => CampNameInput.Text.Trim().Replace("\n", "");

    /// <summary>With a new name the first press takes it. The second one closes in any case.</summary>
    public override void ClickCloseBtnEvent()
    {
        if (isOwn && !hasTried && TypedName != PlayerInfoData.Instance.GetCampName())
        {
            hasTried = true;
            OnCampProfileSaveClicked().Forget();
        }
        else base.ClickCloseBtnEvent();
    }

    async Task OnCampProfileSaveClicked()
    {
        string name = TypedName;
        if (isAsking || name == PlayerInfoData.Instance.GetCampName()) return;

        isAsking = true;
        string? refusal = !IsValidCampName(name) ? "Script/String_Not_Valid" : await CheckNameRepeat(name);
        isAsking = false;
        if (refusal == null) Take(name);
        else if (this) Refuse(refusal);
    }

    /// <summary>Without any the camp is called as at first.</summary>
    static bool IsValidCampName(string name) => (name == "" || Label.Shows(name)) && !ContentCheck.Instance.FindSensitiveWords2(name) && !ProfanityCheck.IsProfane(name);

    /// <summary>Why it cannot be taken.</summary>
    static Task<string?> CheckNameRepeat(string name)
    {
        var refusal = new TaskCompletionSource<string?>();
        CloudFuncC.TryCheckNameIfRepeat(name, answer => refusal.SetResult(ServerUtils.GetBool(answer, "is_repeated") ? "Profile/NameTaken" : null), () => refusal.SetResult("Profile/NotNow"));
        return refusal.Task;
    }

    void Take(string name)
    {
        var mine = PlayerInfoData.Instance;
        mine.SetProfileInfo(name, mine.GetMyUserModel().ProfilePicUrl, mine.GetMyUserModel().Sex);
        AudioPlayer.PlaySound("SFX_Friend_Profile_Save");
        QmSaveLoad.TrySaveOrUpload(forceUpload: true, newPlayerBlock: true);
        if (this) (CampNameInput.Text, hasTried) = (mine.GetCampName(), false);
    }

    void Refuse(string reason)
    {
        (CampNameInput.Text, hasTried) = (PlayerInfoData.Instance.GetCampName(), false);
        AudioPlayer.PlaySound("SFX_Friend_Profile_ProfanityFound");
        GameUtil.ShowGenericPopup(LanguageManager.GetText("Script/Setting_Edit_Profile_Title"), LanguageManager.GetText(reason));
    }
}
