namespace Nimbrook;

/// <summary>The player has arrived: at home the calendar is looked at, on a driftland his points and gifts are made ready.</summary>
public static class EventVisit
{
    public static void Begin()
    {
        if (EventArea.Here is not { } area)
        {
            CommonMythicDungeon.Instance.CheckEvent();
            return;
        }

        CommonMythicDungeon.NoteVisit(area);
        area.Track.LoadScoreRewardData().Forget();
        Game.Instance.CurrentLevel!.UpdateEventLevelScore(0, autoSave: false);
    }
}
