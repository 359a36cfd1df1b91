namespace Nimbrook;

public static partial class Features
{
    static Feature Friends() => new()
    {
        Buttons =
        [
            new("friendBtn", HudRow.Right)
            {
                Order = 22, Icon = "face_otter", Look = "Hud/FriendsButton", Tapped = UIPanel_MainPanel.ClickFriendBtn, Shows = static place => place.IsAHomeArea && UIPanel_MainPanel.AreFriendsOpen, After = TutorStep.Tip_Friend,
                Seen = static () => QmAnalyticsHelper.TrackBrevinEventOnlyOnce("friends_system", [KeyValuePair.Create("unlock_friends", "1")]),
                News = static () => FirestoreSocialDataManager.HasMessages ? HudButton.Mark : 0,
            },
        ],
        Jumps = [new(JumpPosType.Friend, static (_, _) => UIPanel_MainPanel.ClickFriendBtn()) { IsOpen = static () => UIPanel_MainPanel.AreFriendsOpen }],
        Tables = [new("questions of the week", FunQAManager.Instance.LoadData)],
        GameReloaded = FirestoreSocialDataManager.Instance.ResetSocial,
        Tools = [new("neighbours …", NeighbourTools.Open)],
        Gallery = [new("UIPanel_Friend", static () => NeighbourTools.Befriend(["n08", "n14", "n22", "n02", "n05"], static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_Friend)))],
        Answers = { [CloudFuncC.FuncName.User_CheckInviteReward] = new() { Data = static _ => NotBuilt.Yet("rewards for invitations") } },
    };
}
