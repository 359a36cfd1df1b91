namespace CorvaneGames.Nimbrook;

public abstract class BaseOvGBSResponse
{
    public string? Status, Type;
    public long ResponseTimestamp;
}

/// <summary>An answer about one player.</summary>
public abstract class PlayerProfileResponse : BaseOvGBSResponse
{
    public PlayerProfileRO? PlayerProfile;
}

public sealed class EnableSocialModuleForPlayerResponse : PlayerProfileResponse;
public sealed class GetPlayerProfileByIDGBSResponse : PlayerProfileResponse;
public sealed class GetPlayerProfileByTagGBSResponse : PlayerProfileResponse;
public sealed class UpdatePlayerProfileCampNameResponse : PlayerProfileResponse;
public sealed class UpdatePlayerProfilePictureURLResponse : PlayerProfileResponse;
public sealed class UpdatePlayerProfileCampDataResponse : PlayerProfileResponse;
public sealed class UpdatePlayerMetaProfileResponse : PlayerProfileResponse;
public sealed class AddPlayerAsFriendResponse : BaseOvGBSResponse;
public sealed class BlockPlayerResponse : BaseOvGBSResponse;
public sealed class UnblockPlayerResponse : BaseOvGBSResponse;
public sealed class RemoveFriendResponse : BaseOvGBSResponse;

public sealed class GetPlayerProfileByIDListGBSResponse : BaseOvGBSResponse
{
    public List<PlayerProfileRO>? PlayerProfiles;
}

public sealed class GetPlayerCampDataResponse : BaseOvGBSResponse
{
    public string? PlayerHomeSaveData, PlayerMonstersSaveData;
}

public sealed class SendFriendRequestResponse : BaseOvGBSResponse
{
    public SendFriendRequestRO? SendFriendRequest;
}

public sealed class RespondFriendRequestResponse : BaseOvGBSResponse
{
    public string? RequestKey;
}

public sealed class SendGiftResponse : BaseOvGBSResponse
{
    public string? GiftRequestKey;
}

public sealed class GetFriendListsResponse : BaseOvGBSResponse
{
    public List<FriendPlayerProfileRO>? ActiveFriendsList, HiddenFriendsList, BlockedPlayersList;
}

public sealed class GetGiftListsResponse : BaseOvGBSResponse
{
    public List<GiftRequestRO>? SentGiftsList, ReceivedGiftsList;
}

public sealed class RespondGiftRequestResponse : BaseOvGBSResponse
{
    public string? GiftKey;
    public int ResponseType;
}

public sealed class RespondGiftRequestBulkResponse : BaseOvGBSResponse
{
    public List<string>? GiftKeys;
    public int ResponseType;
}

public sealed class GetFriendRequestsResponse : BaseOvGBSResponse
{
    public List<ActiveFriendRequestRO>? ActiveFriendRequestsList;
    public List<string>? ActiveSentFriendRequestsIDList;
}

public sealed class GetRandomFriendSuggestionsResponse : BaseOvGBSResponse
{
    public List<PlayerProfileRO>? RandomFriendSuggestions;
}

public sealed record PlayerMetaProfileRO(int StarCount = 0, int DragonPower = 0, int Score = 0, int DragonsDiscovered = 0, string BestLevelId = "");

public sealed record PlayerProfileRO(string QmClientID = "", string PlayerTag = "", string ProfilePictureURL = "", string CampName = "", int ProfileType = 0, PlayerMetaProfileRO? MetaProfile = null)
{
    public string? PlayerName { get; init; }
}

public sealed record FriendPlayerProfileRO
{
    public PlayerProfileRO? ProfileData { get; init; }
    public string? Source { get; init; }
    public int Status { get; init; }
}

public sealed record ActiveFriendRequestRO(PlayerProfileRO RequesterPlayerProfile, int RequestStatus, string FriendSource, string RequestKey);
public sealed record GiftRequestRO(PlayerProfileRO ParticipantPlayerProfile, string GiftID, int Status, int Type, string RequestKey);
public sealed record SendFriendRequestRO(string PlayerID1, string PlayerID2, int Status, string Source, string RequestKey);
