namespace CorvaneGames.Nimbrook;

/// <summary>What one player asks of another. His sender is known by his card or by his id.</summary>
public abstract class QmBaseRequestModel(QmUserModel? from, QmUserModel to, string requestKey)
{
    public QmUserModel? From = from;
    public QmUserModel To = to;
    public string RequestKey = requestKey;
}

public sealed class QmFriendRequestModel : QmBaseRequestModel
{
    public string? SenderId;
    public string FriendSource;
    public int FriendRequestStatus;

    public QmFriendRequestModel(QmUserModel from, QmUserModel to, string requestKey, string friendSource, int status) : base(from, to, requestKey) => (FriendSource, FriendRequestStatus) = (friendSource, status);
    public QmFriendRequestModel(string senderId, QmUserModel to, string requestKey, string friendSource, int status) : base(null, to, requestKey) =>
        (SenderId, FriendSource, FriendRequestStatus) = (senderId, friendSource, status);
}

public sealed class QmGiftRequestModel : QmBaseRequestModel
{
    public string? SenderID;
    public string GiftID;

    public QmGiftRequestModel(QmUserModel from, QmUserModel to, string requestKey, string giftId) : base(from, to, requestKey) => GiftID = giftId;
    public QmGiftRequestModel(string senderId, QmUserModel to, string requestKey, string giftId) : base(null, to, requestKey) => (SenderID, GiftID) = (senderId, giftId);
}

/// <summary>The card of a player as the service lists it.</summary>
public sealed record QmSocialPlayer(string PlayerID = "", string PlayerTag = "", string PlayerName = "", string CampName = "", string ProfilePictureURL = "",
    int DragonPower = 0, int DragonsDiscovered = 0, int Score = 0, int StarCount = 0, string BestLevelID = "", bool IsOwnProfile = false);

public sealed record QmSocialPlayerList(List<QmSocialPlayer> PlayerList);

/// <summary>The camp of a friend: his own records on the land that all camps have.</summary>
public sealed class QmFriendCamp
{
    /// <summary>Cells of the third rich land. Nobody has listed them.</summary>
    public static readonly HashSet<QmIndex> pl3Indices = [];

    public MapData? map;                                // a moment after the rest
    public SaveData_Level level;
    public SaveData_OwnedMonsters monsters;

    public QmFriendCamp(SaveData_Level level, SaveData_OwnedMonsters monsters)
    {
        (this.level, this.monsters) = (level, monsters);
        LoadCampMapData().Forget();
    }

    async Task LoadCampMapData() => map = await Game.Instance.HomeMap();

    public bool HasItemOverPremiumLand3() => level.m_boardData?.m_cellsData?.Exists(static cell => pl3Indices.Contains(new(cell.m_xIndex, cell.m_yIndex))) == true;
}
