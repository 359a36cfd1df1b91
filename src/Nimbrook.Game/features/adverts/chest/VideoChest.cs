using System.Globalization;

namespace Nimbrook;

/// <summary>A chest for three films. The operator says how many there are a day, and how long it rests after a film and after a chest.</summary>
public static class VideoChest
{
    public const int Films = 3;
    const int UsualTimes = 1, UsualPause = 60, UsualLongPause = 10800;

    static readonly int[] starsForNext = [100, 200];

    /// <summary>It grows with the stars that the player has earned.</summary>
    public static string ChestName => "SingleTime_VideoBox_" + (1 + starsForNext.Count(static stars => LevelDataManager.TotalStarsEarned > stars));

    public static int ChestsLeft => IsFromToday ? Math.Max(0, LocalSaveManager.GetInt(Consts.AD_VideoChest, Times)) : Times;
    public static int FilmsSeen => IsFromToday ? Films - Math.Clamp(LocalSaveManager.GetInt(Consts.AD_VideoChestWatched, Films), 1, Films) : 0;

    static int Times => Remote("times", UsualTimes);
    static TimeSpan Pause => TimeSpan.FromSeconds(LocalSaveManager.GetInt(Consts.AD_VideoChestCollected, 0) != 0 ? Remote("box_cd", UsualLongPause) : Remote("video_cd", UsualPause));
    static bool IsFromToday => long.TryParse(LocalSaveManager.GetString(Consts.AD_VideoChestWatchTime, ""), CultureInfo.InvariantCulture, out long time) && !TimeC.Helper.IsLaterDay(FileTime.Read(time));

    public static bool Rests => !AdManager.JustifyCanWatchADNow(Consts.AD_VideoChestID, Pause);
    public static TimeSpan RestsFor => AdManager.TryGetLastWatchADDatetime(Consts.AD_VideoChestID, out var last) ? last + Pause - TimeC.Server.Now() : TimeSpan.Zero;

    static int Remote(string name, int usual) => RemoteConfigData.Number(RemoteConfigKey.freechest_video, name, usual);

    public static void PlayAD(Action counted)
    {
        if (ChestsLeft == 0) return;

        QmAnalyticsHelper.FirebaseTrackEvent("freechest_video_click");
        AdManager.PlayAd_WithInterval(AdManager.ADTag.Default, Consts.AD_VideoChestID, Pause, () =>
        {
            OfferClaim.Run(CountFilm);
            QmAnalyticsHelper.FirebaseTrackEvent("freechest_video_success");
            counted();
        });
    }

    static void CountFilm()
    {
        var (chests, toWatch) = (ChestsLeft, Films - FilmsSeen - 1);
        bool isEarned = toWatch == 0;
        LocalSaveManager.SetInt(Consts.AD_VideoChestWatched, isEarned ? Films : toWatch);
        LocalSaveManager.SetInt(Consts.AD_VideoChest, isEarned ? chests - 1 : chests);
        LocalSaveManager.SetInt(Consts.AD_VideoChestCollected, isEarned ? 1 : 0);
        LocalSaveManager.SetString(Consts.AD_VideoChestWatchTime, FileTime.Of(TimeC.Cn.Now).ToString(CultureInfo.InvariantCulture));
        if (isEarned) RewardItemSystem.GiveReward([new(ChestName, 1)], RewardFromType.RewardAd);
    }
}
