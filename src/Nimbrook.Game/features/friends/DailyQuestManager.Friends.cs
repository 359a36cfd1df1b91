namespace Nimbrook;

// Neighbours can finish a trade for the player.
public sealed partial class DailyQuestManager
{
    /// <summary>Unix seconds. A request for help ends with the trade.</summary>
    public static long GetNextRefreshTimeUTC => (long)TimeC.Cn.GetTimeStamp(TimeC.Cn.Now.Date.AddDays(1));

    /// <summary>Whether that is what the player was asked for today, and still has to do.</summary>
    public bool IsActive(TaskHelpData help) => !IsCompleted && quest.activeQuestInfo is { questId: not "" } trade && trade.questId == help.QuestID && help.EndTime == GetNextRefreshTimeUTC;
}
