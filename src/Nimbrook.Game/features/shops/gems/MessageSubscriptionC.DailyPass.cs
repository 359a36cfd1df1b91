namespace Nimbrook;

public sealed partial class MessageSubscriptionC
{
    partial void PlanMonthlyCard()
    {
        if (GetSubscriptReceiveState(SubscriptTemplate.MonthlyCardReceive) && DailyPass.DaysLeft is > 0 and var days)
            TrySetHoursMsgSubs(OptionType.Update, SubscriptTemplate.MonthlyCardReceive, InDays(1), InDays(days), MorningHour);

        static string InDays(int days) => Written(TimeC.Cn.Now.Date.AddDays(days));
    }
}
