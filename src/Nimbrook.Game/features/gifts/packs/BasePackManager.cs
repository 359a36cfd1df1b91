namespace Nimbrook;

/// <summary>What the packs beside the board share.</summary>
public static class BasePackManager
{
    /// <summary>No event that sells something goes on for longer.</summary>
    public static readonly TimeSpan LongestEvent = TimeSpan.FromDays(62);

    /// <summary>Whole days. The day on which the player first came is day 0.</summary>
    public static int DaysSinceFirstLogin => (TimeC.Cn.Now - GameUtil.GetFirstLoginTime()).Days;

    /// <summary>Opens the panel at once for somebody who taps its card on a shelf, else as soon as nothing else is open.</summary>
    public static void Open(string panel, Action opened)
    {
        if (UIManager.Instance.GetLastShowingUI() is { IsShelf: true }) Show();
        else AutoPanelC.Instance.SetAutoQueue(Show, ignoreLimit: true);

        void Show()
        {
            UIManager.Instance.OpenUIPanel(panel);
            opened();
        }
    }

    /// <summary>For the badge of a pack: so much more than for the same money elsewhere.</summary>
    public static string MoreThan(int percent) => LanguageManager.Percent($"+{percent}%");

    /// <summary>Tells that packs were seen, opened, or have opened by themselves.</summary>
    public static void Track(string page, QmAnalyticsHelper.ActionType action, params ReadOnlySpan<int> billingIds)
    {
        foreach (int id in billingIds) QmAnalyticsHelper.TrackBillStatistics(page, action, Billing.GetBillingTitle($"{id}"), $"{id}");
    }
}
