/*
 * Lets the player pick a face. Slots and pictures are paired by position, a tap stores the picture
 * through PlayerInfoData, and OnRefresh marks the slot that matches the stored one.
 */
namespace Nimbrook;

/// <summary>The faces of the valley. One of them is the player's.</summary>
public sealed class UIPanel_ChooseAvatar : PopupUIBase
{
    public List<Component_Vexa_CampProfilePic> ProfilePics = [];

    public override void InitPanel()
    {
        InitAsPopup();
        // Zip ends with the shorter side, so slots beyond the last picture stay unbound. OnRefresh
        // pairs them the same way.
        foreach (var (slot, picture) in ProfilePics.Zip(ProfilePicture.All)) slot.Init(picture, () => OnProfilePicChanged(picture));
    }

    public override void OnRefresh()
    {
        foreach (var (slot, picture) in ProfilePics.Zip(ProfilePicture.All)) slot.SetIsActive(picture == PlayerInfoData.Instance.GetMyUserModel().ProfilePicUrl);
    }

    void OnProfilePicChanged(string picture)
    {
        var mine = PlayerInfoData.Instance.GetMyUserModel();
        // A tap on the present face neither plays a sound nor saves.
        if (picture == mine.ProfilePicUrl) return;

        AudioPlayer.PlaySound("SFX_Friend_Profile_SelectPortrait");
        PlayerInfoData.Instance.SetProfileInfo(mine.CampName, picture, mine.Sex);
        OnRefresh();
    }
}
