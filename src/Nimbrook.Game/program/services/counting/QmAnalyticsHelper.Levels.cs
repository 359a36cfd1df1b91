/*
 * Builds the fields for each step of a level and hands them to SendLevel, which puts the action
 * and the level's id in front and picks the event name by IsChallenge. Send then passes them on,
 * and the player's own fields are added on the way. Challenges use their own field names, and
 * their wins and defeats also carry TimeBought, read from the ChallengeLevelController at that
 * moment. TrackRoad goes past SendLevel, with events whose names alone tell the news.
 */
using Nimbrook;

namespace CorvaneGames.Nimbrook;

// How levels are entered, won and left. Challenges are counted apart.
public static partial class QmAnalyticsHelper
{
    const string Normal = "normal_level", Challenge = "challenge_level";

    public static void TrackEnter(LevelData level)
    {
        if (level.IsChallenge) SendLevel(level, "enter", ("challenge_enter_times", "1"), ("challenge_level_user", "1"));
        else SendLevel(level, "enter", ("enter_times", "1"), ("level_user", "1"));
    }

    public static void TrackSuccess(Level level)
    {
        // level.Data must be set by now. Only a normal level reports the seconds used; a challenge
        // reports the time that was bought instead.
        if (level.Data!.IsChallenge) SendLevel(level.Data, "success", [("challenge_success_times", "1"), .. TimeBought]);
        else SendLevel(level.Data, "success", ("success_times", "1"), ("level_time", TextOf(level.trackEventUsedSeconds)));
    }

    /// <summary>How far over the islets newcomers come.</summary>
    public static void TrackRoad(LevelData won, bool isFirstWin)
    {
        if (isFirstWin && UI_TutorManager.MilestoneOf(won) is { } milestone) FirebaseTrackEvent(milestone);
        // LevelIndex 2, 6 and 10 give user_unlock_level_3, _7 and _11. Winning again sends nothing
        // more, since the name is remembered on the device.
        if (won.LevelIndex is 2 or 6 or 10) FirebaseTrackEventOnlyOnce($"user_unlock_level_{won.LevelIndex + 1}");
    }

    /// <summary>The time was over, and the player wanted no more of it.</summary>
    public static void TrackFailure(LevelData challenge) => SendLevel(challenge, "fail", [("challenge_fail_times", "1"), .. TimeBought]);

    public static void TrackBackToGarden(LevelData level) => SendLevel(level, "back", (level.IsChallenge ? "challenge_pause_garden" : "pause_garden", "1"));
    public static void TrackReset(LevelData level) => SendLevel(level, "reset", (level.IsChallenge ? "challenge_pause_reset" : "pause_reset", "1"));

    /// <summary>For rewards of a level that was won.</summary>
    public static void TrackGemsAtEnd(LevelData level, int gems)
    {
        if (gems > 0) SendLevel(level, "diamond_spend", (level.IsChallenge ? "challenge_finish_diamond_spend" : "finish_diamond_spend", TextOf(gems)));
    }

    static (string, string)[] TimeBought =>
        [("challenge_revival_times", TextOf(ChallengeLevelController.Instance.NumPurchasesMade)), ("challenge_diamond_spend", TextOf(ChallengeLevelController.Instance.trackEventSpendDiamond))];

    /// <summary>
    /// A later field replaces an earlier one with the same key, so the fields must not bring their
    /// own action or level_id.
    /// </summary>
    static void SendLevel(LevelData level, string action, params (string, string)[] fields) =>
        Send(level.IsChallenge ? Challenge : Normal, [("action", action), ("level_id", level.trackEventLevelID), .. fields]);
}
