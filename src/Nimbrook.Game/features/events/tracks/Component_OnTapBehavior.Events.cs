namespace Nimbrook;

public sealed partial class Component_OnTapBehavior
{
    /// <summary>Light counts where it was found. It is counted in the step in which it leaves the board; what flies only tells of it.</summary>
    public bool CustomCall_EventLevelPointsTapped()
    {
        if (EventArea.Here is not { } area || Game.Instance.CurrentLevel is not { } place)
        {
            m_owner.ShakeHead("Event/OnlyThere");
            return false;
        }

        int points = EventPoints.For(area, (int)m_owner.Strength);
        if (!m_owner.TrySetToSetToDying(DeathReasonID.Tapped)) return false;

        place.UpdateEventLevelScore(points, autoSave: true);
        EventLevelScoreRewardPanel.ShowGain(points, m_owner);
        return true;
    }
}
