namespace Nimbrook;

public sealed partial class Game
{
    static double? toldUntil;                               // in seconds of the game; what is less than one counts next time
    static string playedPlace = "";

    /// <summary>Tells how long the player was in the place of the last call.</summary>
    public static void TryTrackPlayTime()
    {
        if (!HasResetMainPanel || !InLevelOrHome) return;

        long seconds = (long)(Time.Now - (toldUntil ??= Time.Now));
        if (seconds > 0) QmAnalyticsHelper.TrackPlayTime(seconds, playedPlace);
        toldUntil += seconds;
        playedPlace = CurrentLevelID + (Visiting ? "__friend" : "");
    }
}
