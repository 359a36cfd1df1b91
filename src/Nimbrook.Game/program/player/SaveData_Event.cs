using Keys = Nimbrook.SyncData_Event.Keys;

namespace Nimbrook;

/// <summary>An event in the camp: how far the player is, and what he has seen of it. Its gifts are kept here, too, for those that come when it is over.</summary>
public sealed partial class SaveData_Event : SaveRecord<SyncData_Event>
{
    public string? m_eventId, m_eventAtlasName, m_eventIconName;
    public string m_eventName = "";
    public int m_eventProgress, m_rewardsGiven, m_doubleRolls;
    public long m_timeOfLastFreeGacha;                  // a file time
    public long m_timeOfEventEnd;                       // Unix seconds
    public bool m_hasUserStartedEvent, m_hasTeaserBeenShown, m_hasEventStartedBeenShown, m_hasUserSeenEventUpSellPopup, m_hasUserSeenDoubleOffer;
    public List<string> m_rewardIds = [];               // things, each for as many points as the other list says
    public List<int> m_rewardProgressThresholds = [];
    public List<int> m_rewardsDoubled = [];             // places of gifts that come once more, until they are taken

    public DateTime End => TimeC.Cn.FromUnixTime(m_timeOfEventEnd);
    public bool IsEventOver => TimeC.Cn.Now > End;

    protected override void Fields(RecordFields f) => f
        .Value(Keys.EventId, ref m_eventId).Value(Keys.EventProgress, ref m_eventProgress).Value(Keys.HasUserStartedEvent, ref m_hasUserStartedEvent)
        .Value(Keys.TimeOfLastFreeGacha, ref m_timeOfLastFreeGacha).Value(Keys.TimeOfEventEnd, ref m_timeOfEventEnd)
        .Value(Keys.HasTeaserBeenShown, ref m_hasTeaserBeenShown).Value(Keys.HasEventStartedBeenShown, ref m_hasEventStartedBeenShown)
        .Value(Keys.EventName, ref m_eventName).List(Keys.RewardIds, ref m_rewardIds).List(Keys.RewardProgressThresholds, ref m_rewardProgressThresholds)
        .Value(Keys.HasUserSeenEventOverPopup, ref m_hasUserSeenEventUpSellPopup).Value(Keys.HasUserSeenDoubleOffer, ref m_hasUserSeenDoubleOffer)
        .Value(Keys.EventAtlasName, ref m_eventAtlasName).Value(Keys.EventIconName, ref m_eventIconName)
        .Value(Keys.RewardsGiven, ref m_rewardsGiven).List(Keys.RewardsDoubled, ref m_rewardsDoubled).Value(Keys.DoubleRolls, ref m_doubleRolls);

    /// <summary>The game goes on while it is written.</summary>
    public SaveData_Event Copy()
    {
        var copy = (SaveData_Event)MemberwiseClone();
        (copy.m_rewardIds, copy.m_rewardProgressThresholds, copy.m_rewardsDoubled) = ([.. m_rewardIds], [.. m_rewardProgressThresholds], [.. m_rewardsDoubled]);
        return copy;
    }
}

public sealed class SyncData_Event : KeyedSyncObject<SyncData_Event.Keys>
{
    public enum Keys
    {
        EventId, EventProgress, HasUserStartedEvent, TimeOfLastFreeGacha, TimeOfEventEnd, HasTeaserBeenShown, HasEventStartedBeenShown, EventName, RewardIds,
        RewardProgressThresholds, HasUserSeenEventOverPopup, HasUserSeenDoubleOffer, EventAtlasName, EventIconName, RewardsGiven, RewardsDoubled, DoubleRolls,
    }
}
