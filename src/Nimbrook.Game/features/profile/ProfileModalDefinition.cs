namespace Nimbrook;

/// <summary>Whose card opens. Without extra information it is the player's own.</summary>
/// <param name="campName">And the picture: as far as whoever opens it knows them.</param>
public sealed class ProfileModalDefinition(bool showExtraInfo, string firebaseId = "", string campName = "", string avatar = "") : ModalDialogDefinition(Consts.UIPanel_EditProfile_new)
{
    public readonly bool showExtraInfo = showExtraInfo;
    public readonly string curFirebaseId = firebaseId, rankCampName = campName, rankAvatarUrl = avatar;
    public bool isVisitCamp;                            // the player is in that camp
    public bool isSocialFirend;                         // opened from the list of friends
}
