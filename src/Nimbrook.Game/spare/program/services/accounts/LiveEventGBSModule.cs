namespace CorvaneGames.Module.Services.GameBackend;

public partial interface ILiveEventRemoteAdapter
{
    void GetLiveEvent(string id, Action<LiveEventRO> onSuccess, Action<GameBackendServiceException>? onError);
    void GetActiveLiveEvent(Action<LiveEventRO> onSuccess, Action<GameBackendServiceException>? onError);
    void IsLiveEventActive(string id, Action<bool> onSuccess, Action<GameBackendServiceException>? onError);
}

public partial class LiveEventGBSModule
{
    public void GetLiveEvent(string id, Action<LiveEventRO> onSuccess, Action<GameBackendServiceException>? onError) =>
        Ask(adapter => adapter.GetLiveEvent(id, onSuccess, onError), onError);

    public void GetActiveLiveEvent(Action<LiveEventRO> onSuccess, Action<GameBackendServiceException>? onError) =>
        Ask(adapter => adapter.GetActiveLiveEvent(onSuccess, onError), onError);

    public void IsLiveEventActive(string id, Action<bool> onSuccess, Action<GameBackendServiceException>? onError) =>
        Ask(adapter => adapter.IsLiveEventActive(id, onSuccess, onError), onError);
}

partial class GameSparksLiveEventRemoteAdapter
{
    public void GetLiveEvent(string id, Action<LiveEventRO> onSuccess, Action<GameBackendServiceException>? onError) { }
    public void IsLiveEventActive(string id, Action<bool> onSuccess, Action<GameBackendServiceException>? onError) { }

    /// <summary>Each caller gets a record of his own.</summary>
    public void GetActiveLiveEvent(Action<LiveEventRO> onSuccess, Action<GameBackendServiceException>? onError) => onSuccess(new()
    {
        ID = EventName,
        Name = EventName,
        Description = EventName + " Ssss",
        IsActive = true,
        Platform = "android",
        AppId = "123456",
        MinAppVersion = "1.0",
        TeaserStartDateTimestamp = Seconds(new(2020, 7, 3)),
        StartDateTimestamp = Seconds(new(2020, 7, 3)),
        EndDateTimestamp = Seconds(new(2020, 7, 17)),
        CustomData = $$"""{"level_name":"{{EventName}}","event_type":"sss"}""",
        RewardData = new() { ID = "1", Tiers = [.. rewards.Select(static reward => new LiveEventRewardTierRO { Tier = 1, RewardObjectID = reward })] },
    });
}

partial class LiveEventRemoteAdapterMockImpl
{
    public void GetLiveEvent(string id, Action<LiveEventRO> onSuccess, Action<GameBackendServiceException>? onError) => throw new NotImplementedException();
    public void GetActiveLiveEvent(Action<LiveEventRO> onSuccess, Action<GameBackendServiceException>? onError) => throw new NotImplementedException();
    public void IsLiveEventActive(string id, Action<bool> onSuccess, Action<GameBackendServiceException>? onError) => throw new NotImplementedException();
}
