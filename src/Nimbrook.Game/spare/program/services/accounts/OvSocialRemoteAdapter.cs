using CorvaneGames.Module.Services.GameBackend;

namespace CorvaneGames.Nimbrook;

/// <summary>Answers come through the callbacks of a request, and only there.</summary>
public interface IOvSocialRemoteAdapter
{
    void EnableSocialModuleForPlayer(EnableSocialModuleForPlayerRequest request);
    void GetPlayerProfileByID(GetPlayerProfileByIDGBSRequest request);
    void GetPlayerProfileByIDList(GetPlayerProfileByIDListGBSRequest request);
    void GetPlayerProfileByTag(GetPlayerProfileByTagGBSRequest request);
    void UpdatePlayerProfileCampName(UpdatePlayerProfileCampNameRequest request);
    void UpdatePlayerProfilePictureURL(UpdatePlayerProfilePictureURLRequest request);
    void UpdatePlayerProfileCampData(UpdatePlayerProfileCampDataRequest request);
    void UpdatePlayerMetaProfile(UpdatePlayerMetaProfileRequest request);
    void GetPlayerCampData(GetPlayerCampDataRequest request);
    void AddPlayerAsFriend(AddPlayerAsFriendRequest request);
    void SendFriendRequest(SendFriendRequestRequest request);
    void RespondFriendRequest(RespondFriendRequestRequest request);
    void BlockPlayer(BlockPlayerRequest request);
    void UnblockPlayer(UnblockPlayerRequest request);
    void RemoveFriend(RemoveFriendRequest request);
    void SendGift(SendGiftRequest request);
    void GetFriendLists(GetFriendListsRequest request);
    void GetGiftLists(GetGiftListsRequest request);
    void RespondGiftRequest(RespondGiftRequestRequest request);
    void RespondGiftRequestBulk(RespondGiftRequestBulkRequest request);
    void GetFriendRequests(GetFriendRequestsRequest request);
    void GetRandomFriendSuggestions(GetRandomFriendSuggestionsRequest request);
}

/// <summary>Nobody is asked, so no answer ever comes.</summary>
public sealed class GameSparksOvSocialRemoteAdapter : IOvSocialRemoteAdapter
{
    public void EnableSocialModuleForPlayer(EnableSocialModuleForPlayerRequest request) { }
    public void GetPlayerProfileByID(GetPlayerProfileByIDGBSRequest request) { }
    public void GetPlayerProfileByIDList(GetPlayerProfileByIDListGBSRequest request) { }
    public void GetPlayerProfileByTag(GetPlayerProfileByTagGBSRequest request) { }
    public void UpdatePlayerProfileCampName(UpdatePlayerProfileCampNameRequest request) { }
    public void UpdatePlayerProfilePictureURL(UpdatePlayerProfilePictureURLRequest request) { }
    public void UpdatePlayerProfileCampData(UpdatePlayerProfileCampDataRequest request) { }
    public void UpdatePlayerMetaProfile(UpdatePlayerMetaProfileRequest request) { }
    public void GetPlayerCampData(GetPlayerCampDataRequest request) { }
    public void AddPlayerAsFriend(AddPlayerAsFriendRequest request) { }
    public void SendFriendRequest(SendFriendRequestRequest request) { }
    public void RespondFriendRequest(RespondFriendRequestRequest request) { }
    public void BlockPlayer(BlockPlayerRequest request) { }
    public void UnblockPlayer(UnblockPlayerRequest request) { }
    public void RemoveFriend(RemoveFriendRequest request) { }
    public void SendGift(SendGiftRequest request) { }
    public void GetFriendLists(GetFriendListsRequest request) { }
    public void GetGiftLists(GetGiftListsRequest request) { }
    public void RespondGiftRequest(RespondGiftRequestRequest request) { }
    public void RespondGiftRequestBulk(RespondGiftRequestBulkRequest request) { }
    public void GetFriendRequests(GetFriendRequestsRequest request) { }
    public void GetRandomFriendSuggestions(GetRandomFriendSuggestionsRequest request) { }
}

/// <summary>Answers at once, and knows nobody.</summary>
public sealed class MockOvSocialRemoteAdapter : IOvSocialRemoteAdapter
{
    public void EnableSocialModuleForPlayer(EnableSocialModuleForPlayerRequest request) => request.SuccessCallback?.Invoke(new());
    public void GetPlayerProfileByID(GetPlayerProfileByIDGBSRequest request) => request.SuccessCallback?.Invoke(new());
    public void GetPlayerProfileByIDList(GetPlayerProfileByIDListGBSRequest request) => request.SuccessCallback?.Invoke(new());
    public void GetPlayerProfileByTag(GetPlayerProfileByTagGBSRequest request) => request.SuccessCallback?.Invoke(new());
    public void UpdatePlayerProfileCampName(UpdatePlayerProfileCampNameRequest request) => request.SuccessCallback?.Invoke(new());
    public void UpdatePlayerProfilePictureURL(UpdatePlayerProfilePictureURLRequest request) => request.SuccessCallback?.Invoke(new());
    public void UpdatePlayerProfileCampData(UpdatePlayerProfileCampDataRequest request) => request.SuccessCallback?.Invoke(new());
    public void UpdatePlayerMetaProfile(UpdatePlayerMetaProfileRequest request) => request.SuccessCallback?.Invoke(new());
    public void GetPlayerCampData(GetPlayerCampDataRequest request) => request.SuccessCallback?.Invoke(new());
    public void AddPlayerAsFriend(AddPlayerAsFriendRequest request) => request.SuccessCallback?.Invoke(new());
    public void SendFriendRequest(SendFriendRequestRequest request) => request.SuccessCallback?.Invoke(new());
    public void RespondFriendRequest(RespondFriendRequestRequest request) => request.SuccessCallback?.Invoke(new());
    public void BlockPlayer(BlockPlayerRequest request) => request.SuccessCallback?.Invoke(new());
    public void UnblockPlayer(UnblockPlayerRequest request) => request.SuccessCallback?.Invoke(new());
    public void RemoveFriend(RemoveFriendRequest request) => request.SuccessCallback?.Invoke(new());
    public void SendGift(SendGiftRequest request) => request.SuccessCallback?.Invoke(new());
    public void GetFriendLists(GetFriendListsRequest request) => request.SuccessCallback?.Invoke(new());
    public void GetGiftLists(GetGiftListsRequest request) => request.SuccessCallback?.Invoke(new());
    public void RespondGiftRequest(RespondGiftRequestRequest request) => request.SuccessCallback?.Invoke(new());
    public void RespondGiftRequestBulk(RespondGiftRequestBulkRequest request) => request.SuccessCallback?.Invoke(new());
    public void GetFriendRequests(GetFriendRequestsRequest request) => request.SuccessCallback?.Invoke(new());
    public void GetRandomFriendSuggestions(GetRandomFriendSuggestionsRequest request) => request.SuccessCallback?.Invoke(new());
}

public static class OvSocialRemoteAdapterFactory
{
    public static IOvSocialRemoteAdapter GetOvSocialRemoteAdapter(string adapterName) =>
        adapterName == GameBackendServiceConsts.Adapter.GAMESPARKS ? new GameSparksOvSocialRemoteAdapter() : new MockOvSocialRemoteAdapter();
}
