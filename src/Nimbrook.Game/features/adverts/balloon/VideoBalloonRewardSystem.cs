using System.Globalization;
using System.Text.Json.Nodes;

namespace Nimbrook;

/// <summary>A balloon drifts over the camp; whoever taps it and watches a film gets all that is in its basket. The first one of a day simply brings it.</summary>
public sealed class VideoBalloonRewardSystem : SingletonClass<VideoBalloonRewardSystem>
{
    const string Balloon = "Fly_AD_Root";
    const int UsualTimes = 3;                           // a day
    const string LastKey = "AD_Balloon_Last";

    static readonly TimeSpan pause = TimeSpan.FromMinutes(10);

    readonly bool show;
    readonly int times = UsualTimes;
    readonly List<RewardItemSystem.RewardID> gifts = [];

    /// <summary>The one in the sky.</summary>
    public DrawnObject? ADWindLoot;

    public VideoBalloonRewardSystem()
    {
        var set = RemoteConfigData.Of(RemoteConfigKey.freeballoon_video);
        show = bool.TryParse(set?["show"]?.ToString(), out bool shown) && shown;
        if (int.TryParse(set?["times"]?.ToString(), CultureInfo.InvariantCulture, out int number)) times = number;
        foreach (var (_, item) in set?["items"] as JsonObject ?? [])
            gifts.AddRange(RewardItemSystem.ParseRewardGroup(item?.ToString(), GroupLibUseType.BalloonVideo)?.groupData.Where(static gift => gift.count > 0 && MatchObjectDefinition.ContainsKey(gift.name)) ?? []);
    }

    public IReadOnlyList<RewardItemSystem.RewardID> GetReward() => gifts;

    /// <summary>An empty basket is worth no film.</summary>
    public bool CanShow() => AdManager.CanShowAD() && show && GetRemainTimes() > 0 && gifts.Count > 0;

    public int GetRemainTimes() => IsRewardedToday && LocalSaveManager.GetInt(Consts.AD_VideoBalloon, times) is >= 0 and var left ? left : times;

    static bool IsRewardedToday => long.TryParse(LocalSaveManager.GetString(Consts.AD_VideoBalloonWatchTime, ""), CultureInfo.InvariantCulture, out long time) && !TimeC.Helper.IsLaterDay(FileTime.Read(time));

    /// <summary>Not long ago. A clock that was set back counts for nothing.</summary>
    static bool WasJustHere => TimeC.Cn.Now - LocalSaveManager.GetTime(LastKey) is var since && since >= TimeSpan.Zero && since < pause;

    /// <summary>One at a time, and only at home.</summary>
    public void TryLaunch(float speed)
    {
        if (!Game.InAHomeArea || ADWindLoot || WasJustHere || !CanShow() || DrawnObject.Make(Balloon) is not { } balloon) return;

        LocalSaveManager.SetTime(LastKey, TimeC.Cn.Now);
        balloon.Node.Add<Component_WindCarried>().Init(speed);
        balloon.Initialize();
        ADWindLoot = balloon;
    }

    /// <summary>The one that was tapped stays, and no other beside it.</summary>
    public void Catch(DrawnObject balloon)
    {
        if (ADWindLoot && ADWindLoot != balloon) ADWindLoot.DestroyDrawnObject(DeathReasonID.PurposeFulfilled);
        ADWindLoot = balloon;
    }

    /// <summary>The first one of a day asks for no film.</summary>
    public static bool IsFirst => !IsRewardedToday;

    public bool TryTakeFirst() => IsFirst && Give();

    public void ShowAD(Action given) => AdManager.PlayAd(AdManager.ADTag.Default, () =>
    {
        Give();
        QmAnalyticsHelper.FirebaseTrackEvent("freeballoon_video_success");
        given();
    });

    bool Give()
    {
        if (!OfferClaim.Run(() =>
        {
            LocalSaveManager.SetInt(Consts.AD_VideoBalloon, Math.Max(0, GetRemainTimes() - 1));
            LocalSaveManager.SetString(Consts.AD_VideoBalloonWatchTime, FileTime.Of(TimeC.Cn.Now).ToString(CultureInfo.InvariantCulture));
            RewardItemSystem.GiveReward(gifts, RewardFromType.RewardAd, RewardShow.Quiet);
        })) return false;

        if (ADWindLoot) ADWindLoot.DestroyDrawnObject(DeathReasonID.PurposeFulfilled);
        ADWindLoot = null;
        return true;
    }
}
