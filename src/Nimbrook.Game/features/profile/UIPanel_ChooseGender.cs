/*
 * Lets the player choose how he is called. The position of a toggle is also the number stored as
 * his sex and the index into the names, so the three must keep the same order. A choice is saved,
 * tracked and closes the panel.
 */
namespace Nimbrook;

/// <summary>How the player is called.</summary>
public sealed class UIPanel_ChooseGender : PopupUIBase
{
    static readonly string[] names = ["unknown", "male", "female"];

    public List<Toggle> genderObjs = [];                // in the order of the names

    /// <summary>
    /// Any number other than 1 or 2 falls back to the first name: 7 gives "unknown".
    /// </summary>
    public static string NameOf(int sex) => LanguageManager.GetText("Profile/Gender/" + names[sex is 1 or 2 ? sex : 0]);

    /// <summary>The picture that says the same.</summary>
    public static string MarkOf(int sex) => sex switch { 1 => "icon_he", 2 => "icon_she", _ => "icon_they" };

    /// <summary>
    /// Needs 0 to 2, because it indexes the names directly.
    /// </summary>
    internal static void Track(int sex) => QmAnalyticsHelper.FirebaseTrackEvent("user_" + names[sex]);

    public override void InitPanel()
    {
        InitAsPopup();
        for (int i = 0; i < genderObjs.Count; i++)
        {
            // Each round needs its own copy: a handler that captured i would see its final value,
            // the number of toggles.
            int sex = i;
            genderObjs[i].Node.Below<Label>(hidden: true)!.Text = NameOf(sex);
            genderObjs[i].Changed = isOn => { if (isOn) Choose(sex); };
        }
    }

    public override void OnRefresh() => genderObjs[PlayerInfoData.Instance.GetMyUserModel().Sex].Value = true;

    void Choose(int sex)
    {
        var mine = PlayerInfoData.Instance.GetMyUserModel();
        PlayerInfoData.Instance.SetProfileInfo(mine.CampName, mine.ProfilePicUrl, sex);
        Track(sex);
        ClickCloseBtnEvent();
    }
}
