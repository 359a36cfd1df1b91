namespace Nimbrook;

/// <summary>A neighbour, as the backend tells of him.</summary>
/// <param name="Avatar">The name of his picture.</param>
/// <param name="AddTime">When he asked, or became a friend; Unix seconds.</param>
/// <param name="OnlineTime">When he was last there, in Unix seconds; 0 when nobody knows.</param>
/// <param name="Tag">By which others find him.</param>
/// <param name="Islet">As far as he has come; 0 when nobody knows.</param>
public sealed record FriendData(string UID, string Name, string Avatar, int Gender, int Power, int Star, long AddTime, int Likes, long OnlineTime, string Tag, int Islet = 0)
{
    public int Likes { get; set; } = Likes;
}

/// <summary>A trade for which somebody asks his friends.</summary>
/// <param name="EndTime">Unix seconds. Afterwards nobody can help.</param>
public sealed record TaskHelpData(string QuestID, int NeedCount, int TotalCount, int RewardGroupIndex, int FinishedRewardCount, bool IsBuyVip, long EndTime)
{
    public bool HelpCompleted { get; private set; }
    public string HelpUid { get; private set; } = "";
    public string HelpName { get; private set; } = "";
    public string HelpAvatar { get; private set; } = "";
    public int HelpPower { get; private set; }
    public int HelpGender { get; private set; }
    public int HelpLikes { get; private set; }
    public string HelperTag { get; private set; } = "";

    public void SetCompleted(string uid, string name, string avatar, int power, int gender, int likes, string tag)
    {
        (HelpUid, HelpName, HelpAvatar, HelpPower, HelpGender, HelpLikes, HelperTag) = (uid, name, avatar, power, gender, likes, tag);
        HelpCompleted = true;
    }
}
