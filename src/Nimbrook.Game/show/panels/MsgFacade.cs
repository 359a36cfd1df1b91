namespace Nimbrook;

/// <summary>What parts of panels tell each other.</summary>
public enum MsgType
{
    None, UpdateDiscoveredAndUnlockableCount, UpdateOptionalSelectItemState, UpdateTimeLimitedPackOptionalItemState, UpdateDailyRewardItemState,
    UpdateEventLevelScoreRewardState, UpdateSelfRankInfoWhenInfoChanged,
}

public interface MsgMediator
{
    void HandleMsg(MsgType msgId, object? data);
}

/// <summary>Brings news to all who have registered, for as long as they live.</summary>
public static class MsgFacade
{
    static readonly List<MsgMediator> mediators = [];

    public static void RegistorMediator(MsgMediator mediator)
    {
        if (!mediators.Contains(mediator)) mediators.Add(mediator);
    }

    public static void RemoveMediator(MsgMediator mediator) => mediators.Remove(mediator);

    /// <summary>Anybody may come or leave meanwhile, and one who fails keeps it from nobody.</summary>
    public static void SendMsg(MsgType msgId, object? data = null)
    {
        mediators.RemoveAll(static mediator => mediator is Thing thing && !thing);
        foreach (var mediator in mediators.ToArray())
            try { if (mediators.Contains(mediator)) mediator.HandleMsg(msgId, data); }
            catch (Exception error) { Log.Error(error, $"telling of {msgId}:"); }
    }
}
