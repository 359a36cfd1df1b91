/*
 * Ties the counting to the game's rhythm: CountPlace runs when a place is ready, the daily events
 * are tried each second, and play time is told every three minutes. In levels CountPlace starts a
 * clock and returns; in the camp it stops the level clock and tells of the player's state.
 */
namespace Nimbrook;

public static partial class Features
{
    const double SecondsUntilSummary = 10;                  // of the program: it has other things to do first

    static Feature Counting() => new()
    {
        Tools = [new("show or hide counted events", EventsList.Toggle)],
        PlaceReady = CountPlace,
        EverySecond = static () =>
        {
            // Both calls below come again each second and rely on their own flags to send only
            // once.
            if (Game.GameState != GameStateID.InLevel || Time.RealNow < SecondsUntilSummary) return;

            QmAnalyticsHelper.UpdateNewDayStatus();
            QmAnalyticsHelper.ElfTrackEvent();
        },
        Every3Minutes = Game.TryTrackPlayTime,
    };

    static void CountPlace()
    {
        QmAnalyticsHelper.TrackGemMonitor("ResetMain " + Game.CurrentLevelID, Currencies.Premium);
        // On arrival this books the time since the last call under the place just left.
        Game.TryTrackPlayTime();
        if (Game.Instance.CurrentLevel?.Data is not { } place) return;

        if (Game.InALevelArea) QmAnalyticsHelper.TrackEnter(place);
        if (!place.IsAHomeArea)
        {
            QmAnalyticsHelper.FirebaseTrackEventOnlyOnce("passlevel_player", [new("level", $"{place.LevelIndex}")]);
            if (place.IsDemonIsland) QmAnalyticsHelper.StartInIslandTime();
            else QmAnalyticsHelper.StartInLevelTime();
            return;
        }
        QmAnalyticsHelper.StopInLevelTime();
        QmAnalyticsHelper.SetUserPropertyIfGreater("elf_power", DrawnObject.TotalDragonPower);
        QmAnalyticsHelper.OnEnterCampSetUserPropertys();
        QuenbySdk.ReportPlayer();
        if (!LocalDB.isNewDay) return;

        QmAnalyticsHelper.TrackBrevinEventPlayerCoinStock();
        QmAnalyticsHelper.TrackBrevinEventGardenWonder();
    }
}
