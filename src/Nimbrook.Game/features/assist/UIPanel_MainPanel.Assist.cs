namespace Nimbrook;

public sealed partial class UIPanel_MainPanel
{
    const int GlowForAssistant = 20;

    public static void MergeAssistantTapped()
    {
        if (LocalDB.TryGetHomeDragonPower() < GlowForAssistant)
        {
            UIManager.Show(Consts.UIPanel_MergeAssist_OpenTips);
            return;
        }

        UIManager.Show(Consts.UIPanel_MergeAssist);
        string subscription = $"{Billing.SubscriptionBillindID}";
        QmAnalyticsHelper.TrackBillStatistics("Subscript", QmAnalyticsHelper.ActionType.Open, Billing.GetBillingTitle(subscription) + (Game.InAHomeArea ? "_Home" : "_Event"), subscription);
    }
}
