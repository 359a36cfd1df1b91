/*
 * Lists the event's fields in file order, one list for reading and writing. New fields belong at
 * the end behind a higher Since, as older files stop earlier: format 1 ends before m_eventName.
 */
namespace Nimbrook;

public sealed partial class SaveData_Event : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Format(3)
        .Value(ref m_eventId).Value(ref m_eventProgress).Value(ref m_hasUserStartedEvent)
        .Value(ref m_timeOfLastFreeGacha).Value(ref m_timeOfEventEnd)
        .Value(ref m_hasTeaserBeenShown).Value(ref m_hasEventStartedBeenShown)
        .Since(2).Value(ref m_eventName).List(ref m_rewardIds).List(ref m_rewardProgressThresholds)
        .Value(ref m_hasUserSeenEventUpSellPopup).Value(ref m_hasUserSeenDoubleOffer)
        .Since(3).Value(ref m_eventAtlasName).Value(ref m_eventIconName);
}
