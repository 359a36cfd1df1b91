namespace Nimbrook;

public sealed partial class Component_OnTapBehavior
{
    /// <summary>It counts in the step in which it leaves the board. Where nobody can count it, it waits for the next event; what is too much stays.</summary>
    public bool CustomCall_EventCurrencyTapped()
    {
        int points = (int)m_owner.Strength;
        if (!QmEventManager.HasRoomFor(points))
        {
            m_owner.ShakeHead("Song/WaitsLong", InfoTextColorID.Yellow);
            return false;
        }
        if (!m_owner.TrySetToSetToDying(DeathReasonID.Tapped)) return false;

        QmEventManager.RecieveEventCurrency(points, m_owner.DrawnObjectPosition2D);
        QmEventManager.GiveReached();
        FloatingText.CreateEventCurrencyAtLocation(m_owner.PositionTopCenter, points);
        if (QmEventManager.State != CampEventState.Live) FloatingText.CreateInfoText(LanguageManager.GetText("Song/Waits"), InfoTextColorID.Yellow, m_owner, parentToObject: false);
        return true;
    }
}
