using System.Globalization;

namespace Nimbrook;

/// <summary>One place among the free gifts: one a day for nothing, or some for films. Its counts live here and in the store; a row only shows them.</summary>
/// <param name="index">Its place in the operator's list, under which everything is kept.</param>
/// <param name="area">Begins the keys of those that only one place has.</param>
/// <param name="counted">The name under which it is counted, if it has one of its own.</param>
public sealed class VideoRewardSlot(int index, RewardItemSystem.VideoRewardItem item, string area = "", string? counted = null)
{
    public enum VideoStatus { None, Available, CD, TimesOut, Free }

    public bool IsFree => item.freeReward;
    public int ViewCount => Math.Max(1, item.viewCount);

    /// <summary>Films until the next gift.</summary>
    public int ToWatch { get => Get(Consts.AD_VideoRewardUnlock, ViewCount); private set => Set(Consts.AD_VideoRewardUnlock, value); }
    public int GiftsLeft { get => Get(Consts.AD_VideoRewardTimes, item.dayTimes); private set => Set(Consts.AD_VideoRewardTimes, value); }

    int Collected { get => Get(Consts.AD_VideoRewardCollected, 0); set => Set(Consts.AD_VideoRewardCollected, value); }
    string AdId => area + Consts.AD_VideoReward + index;
    string Counted => counted ?? (area == "" ? $"freereward{index}_video" : $"remains_videoshop{index + 1}");
    TimeSpan Pause => TimeSpan.FromSeconds(item.cdTime);

    /// <summary>What it gives now: another gift after each one, and for films also on each new day.</summary>
    public IReadOnlyList<RewardItemSystem.RewardID> Gift => NumberedGift(Collected);

    /// <summary>What is to be seen of it: when nothing more comes today, what has come last.</summary>
    public IReadOnlyList<RewardItemSystem.RewardID> ShownGift => NumberedGift(Status() == VideoStatus.TimesOut && Collected > 0 ? Collected - 1 : Collected);

    IReadOnlyList<RewardItemSystem.RewardID> NumberedGift(int number) => item.rewardGroup.Count == 0 ? [] : item.rewardGroup[number % item.rewardGroup.Count].groupData;

    public int SecondsLeft => AdManager.TryGetLastWatchADDatetime(AdId, out var last) ? (int)Math.Ceiling((last + Pause - TimeC.Server.Now()).TotalSeconds) : 0;

    public VideoStatus Status()
    {
        BeginDay();
        if (IsFree) return IsToday(Consts.AD_VideoRewardWatched) ? VideoStatus.TimesOut : VideoStatus.Free;
        if (GiftsLeft <= 0) return VideoStatus.TimesOut;
        if (!AdManager.JustifyCanWatchADNow(AdId, Pause)) return VideoStatus.CD;
        return AdManager.CanShowAD() ? VideoStatus.Available : VideoStatus.None;
    }

    void BeginDay()
    {
        if (IsToday(Consts.AD_VideoRewardNewDayUpdate)) return;

        if (!IsFree && LocalSaveManager.HasKey(area + Consts.AD_VideoRewardNewDayUpdate + index)) Collected++;
        if (!IsToday(Consts.AD_VideoRewardWatched)) (ToWatch, GiftsLeft) = (ViewCount, item.dayTimes);
        Note(Consts.AD_VideoRewardNewDayUpdate);
    }

    /// <summary>False when it was taken today, or while the game may not save.</summary>
    public bool TryTakeFree() => Status() == VideoStatus.Free && OfferClaim.Run(() =>
    {
        Note(Consts.AD_VideoRewardWatched);
        Give();
    });

    /// <summary>The page with it has opened.</summary>
    public void Seen()
    {
        if (Status() == VideoStatus.Available) QmAnalyticsHelper.FirebaseTrackEvent(Counted + "_show");
    }

    /// <param name="counted">Afterwards, whether or not it was the last film for the gift.</param>
    public void Watch(Action counted)
    {
        QmAnalyticsHelper.FirebaseTrackEvent(Counted + "_click");
        AdManager.PlayAd_WithInterval(AdManager.ADTag.Default, AdId, Pause, () =>
        {
            OfferClaim.Run(CountFilm);
            QmAnalyticsHelper.FirebaseTrackEvent(Counted + "_success");
            counted();
        });
    }

    void CountFilm()
    {
        BeginDay();
        Note(Consts.AD_VideoRewardWatched);
        ToWatch--;
        if (ToWatch > 0) return;

        (ToWatch, GiftsLeft) = (ViewCount, GiftsLeft - 1);
        Give();
    }

    void Give()
    {
        var gift = Gift;
        Collected++;
        RewardItemSystem.GiveReward(gift, RewardFromType.RewardAd);
    }

    int Get(string key, int usual) => LocalSaveManager.GetInt(area + key + index, usual);
    void Set(string key, int value) => LocalSaveManager.SetInt(area + key + index, value);
    void Note(string key) => LocalSaveManager.SetString(area + key + index, FileTime.Of(TimeC.Cn.Now).ToString(CultureInfo.InvariantCulture));
    bool IsToday(string key) => long.TryParse(LocalSaveManager.GetString(area + key + index, ""), CultureInfo.InvariantCulture, out long noted) && !TimeC.Helper.IsLaterDay(FileTime.Read(noted));
}
