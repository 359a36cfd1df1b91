namespace Nimbrook;

// How far the player's friends have come.
public sealed partial class UIPanel_ChooseLevel
{
    readonly List<Node> faces = [];

    partial void ShowFriends()
    {
        if (UIPanel_MainPanel.AreFriendsOpen) FirestoreSocialDataManager.Instance.RequestGetFriendList((isGood, _) => { if (isGood && this) PutFaces(); });
    }

    void PutFaces()
    {
        foreach (var old in faces) old.Destroy();
        faces.Clear();
        foreach (var friends in FirestoreSocialDataManager.MyFriendDic.Values.GroupBy(static who => who.Islet))
        {
            if (!places.TryGetValue(friends.Key, out var place)) continue;

            var here = Assets.Get<Template>("Friends/AtIslet")!.Create(place.Node);
            here.Get<Component_Vexa_FriendNode>()!.Init([.. friends.OrderByDescending(static who => who.Power).Select(static who => who.Avatar)]);
            faces.Add(here);
        }
    }
}
