namespace Nimbrook;

public partial class FirestoreSocialDataManager
{
    public static bool NeedRefreshRecommendFriendList => RecommendFriendDic.Count == 0;
}
