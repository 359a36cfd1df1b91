using CorvaneGames.Nimbrook;

namespace Nimbrook;

// The first place of this run, and what follows each arrival at home.
public sealed partial class CommonUISystem
{
    const float SecondsUntilVersionIsKnown = 5, SecondsOfTapArrows = 5;

    public OpeningCloudManager? OpeningCloud;

    bool firstStart = true;

    /// <summary>From now on until the clouds have parted, everything that shows by itself waits.</summary>
    public void Take(OpeningCloudManager? cloud)
    {
        OpeningCloud = cloud;
        IsOpeningCloudShowing = cloud;
    }

    partial void BeginRun()
    {
        if (firstStart || ChangeAnimation.IsDue)        // or an earlier camp has come back in which it was not over
        {
            IsOpeningCloudShowing = OpeningCloud;
            OpeningCloud.Alive()?.Play();
        }
        if (!firstStart) return;

        firstStart = false;
        TellHabits();
        DelayInvoke.DelayDo(LocalDB.LastVersionCodeUpgradeToNew, SecondsUntilVersionIsKnown);
    }

    /// <summary>How often the player came in the last days, what he paid, and his points.</summary>
    static void TellHabits()
    {
        LocalDB.GetPayDataBeforeToday(5, out int daysPlayed, out _, out _, minPayUsdNum: -1);
        LocalDB.GetPayDataBeforeToday(5, out int daysPaid, out int payments, out float paid);
        LocalDB.GetPayDataBeforeToday(3, out _, out _, out float paidLately);
        (string, float)[] figures =
        [
            ("last_5d_active", daysPlayed),
            ("last_5d_pay_days", daysPaid),
            ("last_5d_pay_num", payments),
            ("last_5d_payment", paid),
            ("last_3d_payment", paidLately),
            ("total_score", Level.TryGetCampHighScore()),
        ];
        foreach (var (key, value) in figures)
            QmAnalyticsHelper.SetUserProperty(key, value.ToString(System.Globalization.CultureInfo.InvariantCulture));
    }

    /// <summary>The arrows over what can be tapped have been seen by then.</summary>
    partial void CheckAndRemoveTapArrow(LevelData level)
    {
        if (!level.IsAHomeArea) return;

        DelayInvoke.DelayDo(static () =>
        {
            if (Game.GameState != GameStateID.InLevel || !Game.InAHomeArea) return;

            foreach (var thing in XUtils.Tools.GetAllDrawnObjects(removeDead: false, removeInFog: true)) thing.TryRemoveTapArrow();
        }, SecondsOfTapArrows);
    }
}
