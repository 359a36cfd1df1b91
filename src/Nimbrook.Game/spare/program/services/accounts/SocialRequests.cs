using CorvaneGames.Module.Services.GameBackend;

namespace CorvaneGames.Nimbrook;

/// <summary>What one player asks of the service about himself and others. Each request names the answer it expects.</summary>
public abstract class BaseOvGBSRequest
{
    public string RequesterQmClientID = "";
    public readonly long RequestTimestamp = TimeC.Cn.GetEpochTimestampFromNow();
    public Action<GameBackendServiceException>? ErrorCallback;

    public virtual bool Validate() => RequesterQmClientID != "" && RequestTimestamp > 0;
}

public abstract class OvGBSRequest<T> : BaseOvGBSRequest where T : BaseOvGBSResponse
{
    public Action<T>? SuccessCallback;
}

public sealed class EnableSocialModuleForPlayerRequest : OvGBSRequest<EnableSocialModuleForPlayerResponse>
{
    public override bool Validate() => base.Validate() && SuccessCallback != null;
}

public sealed class GetPlayerProfileByIDGBSRequest : OvGBSRequest<GetPlayerProfileByIDGBSResponse>
{
    public string QmClientIDToGet = "";

    public override bool Validate() => base.Validate() && QmClientIDToGet != "" && SuccessCallback != null;
}

public sealed class GetPlayerProfileByIDListGBSRequest : OvGBSRequest<GetPlayerProfileByIDListGBSResponse>
{
    public List<string>? QmClientIDsToGet;

    public override bool Validate() => base.Validate() && QmClientIDsToGet != null && SuccessCallback != null;
}

public sealed class GetPlayerProfileByTagGBSRequest : OvGBSRequest<GetPlayerProfileByTagGBSResponse>
{
    public string PlayerTag = "";

    public override bool Validate() => base.Validate() && PlayerTag != "" && SuccessCallback != null;
}

public sealed class UpdatePlayerProfileCampNameRequest : OvGBSRequest<UpdatePlayerProfileCampNameResponse>
{
    public string CampName = "";

    public override bool Validate() => base.Validate() && CampName != "" && SuccessCallback != null;
}

public sealed class UpdatePlayerProfilePictureURLRequest : OvGBSRequest<UpdatePlayerProfilePictureURLResponse>
{
    public string ProfilePictureURL = "";

    public override bool Validate() => base.Validate() && ProfilePictureURL != "" && SuccessCallback != null;
}

public sealed class UpdatePlayerProfileCampDataRequest : OvGBSRequest<UpdatePlayerProfileCampDataResponse>
{
    public string CampName = "", ProfilePictureURL = "";

    public override bool Validate() => base.Validate() && CampName != "" && ProfilePictureURL != "" && SuccessCallback != null;
}

public sealed class UpdatePlayerMetaProfileRequest : OvGBSRequest<UpdatePlayerMetaProfileResponse>
{
    public PlayerMetaProfileRO? MetaProfile;

    public override bool Validate() => base.Validate() && MetaProfile != null && SuccessCallback != null;
}

public sealed class GetPlayerCampDataRequest : OvGBSRequest<GetPlayerCampDataResponse>
{
    public string QmClientIDToGet = "";

    public override bool Validate() => base.Validate() && QmClientIDToGet != "" && SuccessCallback != null;
}

public sealed class AddPlayerAsFriendRequest : OvGBSRequest<AddPlayerAsFriendResponse>
{
    public string QmClientIDToAddAsFriend = "", FriendSource = "";

    public override bool Validate() => base.Validate() && QmClientIDToAddAsFriend != "" && FriendSource != "" && SuccessCallback != null;
}

public sealed class SendFriendRequestRequest : OvGBSRequest<SendFriendRequestResponse>
{
    public string QmClientIDToAddAsFriend = "", FriendSource = "";

    public override bool Validate() => base.Validate() && QmClientIDToAddAsFriend != "" && FriendSource != "" && SuccessCallback != null;
}

public sealed class RespondFriendRequestRequest : OvGBSRequest<RespondFriendRequestResponse>
{
    public string RequestKey = "";
    public int ResponseType;

    public override bool Validate() => base.Validate() && RequestKey != "" && ResponseType >= 0;
}

public sealed class BlockPlayerRequest : OvGBSRequest<BlockPlayerResponse>
{
    public string QmClientIDToBlock = "";

    public override bool Validate() => base.Validate() && QmClientIDToBlock != "" && SuccessCallback != null;
}

public sealed class UnblockPlayerRequest : OvGBSRequest<UnblockPlayerResponse>
{
    public string QmClientIDToUnblock = "";

    public override bool Validate() => base.Validate() && QmClientIDToUnblock != "" && SuccessCallback != null;
}

public sealed class RemoveFriendRequest : OvGBSRequest<RemoveFriendResponse>
{
    public string QmClientIDToRemove = "";

    public override bool Validate() => base.Validate() && QmClientIDToRemove != "" && SuccessCallback != null;
}

public sealed class SendGiftRequest : OvGBSRequest<SendGiftResponse>
{
    public string QmClientIDToSendGift = "", GiftID = "";

    public override bool Validate() => base.Validate() && QmClientIDToSendGift != "" && GiftID != "" && SuccessCallback != null;
}

public sealed class GetFriendListsRequest : OvGBSRequest<GetFriendListsResponse>
{
    public bool FetchActiveFriendsListFlag, FetchHiddenFriendsListFlag, FetchBlockedPlayerListFlag;

    public override bool Validate() => base.Validate() && SuccessCallback != null;
}

public sealed class GetGiftListsRequest : OvGBSRequest<GetGiftListsResponse>
{
    public bool FetchReceivedGiftsListFlag, FetchSentGiftsListFlag;

    public override bool Validate() => base.Validate() && SuccessCallback != null;
}

public sealed class RespondGiftRequestRequest : OvGBSRequest<RespondGiftRequestResponse>
{
    public string GiftKey = "";
    public int ResponseType;

    public override bool Validate() => base.Validate() && GiftKey != "" && ResponseType >= 0;
}

public sealed class RespondGiftRequestBulkRequest : OvGBSRequest<RespondGiftRequestBulkResponse>
{
    public int ResponseType;

    public override bool Validate() => base.Validate() && ResponseType >= 0;
}

public sealed class GetFriendRequestsRequest : OvGBSRequest<GetFriendRequestsResponse>
{
    public override bool Validate() => base.Validate() && SuccessCallback != null;
}

public sealed class GetRandomFriendSuggestionsRequest : OvGBSRequest<GetRandomFriendSuggestionsResponse>
{
    public int Count;

    public override bool Validate() => base.Validate() && Count > 0 && SuccessCallback != null;
}
