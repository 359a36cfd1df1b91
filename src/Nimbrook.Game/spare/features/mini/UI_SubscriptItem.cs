/*
 * Turns a subscription on by asking through the panel, or off at once.
 */
namespace Nimbrook;

public partial class UI_SubscriptItem
{
    public void ChangeSubscriptState()
    {
        if (!receiveIcon.IsOn) { panel.Ask([thisTemp]); return; }

        Show(false);
        MessageSubscriptionC.SetSubscriptReceiveState(thisTemp, false);
        // Plain and hourly messages are separate, so both must be deleted.
        MessageSubscriptionC.Instance.DeleteMsg(thisTemp);
        MessageSubscriptionC.Instance.DeleteHourMsg(thisTemp);
        QmAnalyticsHelper.TrackSubscriptState($"{thisTemp}", false);
        panel.ShowRest();
    }
}
