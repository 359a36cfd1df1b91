using System.Text.Json.Nodes;

namespace Nimbrook;

/// <summary>
/// The gifts for coming, one a day: seven for a newcomer in their order, and afterwards that of the day of the month. A film doubles it. Whatever
/// is taken and remembered goes through here and <see cref="LocalDB"/>.
/// </summary>
public sealed class LoginTrack(string setting, bool isWeek)
{
    public const int ReissuePremiumCost = 5;

    const int ShortestSetting = 10;
    const string Usual = """{"1":"gems,2"}""";              // while nothing is known of the others

    public static readonly LoginTrack Week = new("starter_sign_in", isWeek: true), Month = new("sign_in_rewards", isWeek: false);

    public static LoginTrack Current => LocalDB.loginReward7DayIdx >= LocalDB.DaysOfFirstTrack || Month.HasGift || Month.HasFilm ? Month : Week;

    /// <summary>A newcomer meets one new thing after the other. He knows of the gifts when he has been told, or has come home often enough.</summary>
    public static bool IsOpen =>
        !UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_FreeReward) || UI_TutorManager.Instance.IsTutoring(TutorStep.Tip_FreeReward)
        || LevelDataManager.Level1EverCompleted && Lessons.HasComeHome(Lessons.ReturnWithGifts);

    List<RewardItemSystem.RewardID>? gifts;

    public bool IsWeek => isWeek;
    public bool HasGift => isWeek ? LocalDB.hasNormalLoginReward7Day : LocalDB.hasNormalLoginReward30Day;
    public bool HasFilm => isWeek ? LocalDB.hasVideoLoginReward7Day : LocalDB.hasVideoLoginReward30Day;

    public int Days => isWeek ? LocalDB.DaysOfFirstTrack : LocalDB.DayCountInCurrentMonth();

    /// <summary>From 1. In the first week that of the next gift, or of the one that was taken today.</summary>
    public int Today => isWeek ? Math.Max(1, LocalDB.loginReward7DayIdx + (HasGift ? 1 : 0)) : LocalDB.DayIdxInCurrentMonth();

    /// <summary>For the plain gift and the film together, or for the film alone.</summary>
    public int TimesForFilm => HasGift ? 2 : 1;

    /// <summary>Short months go without the first ones, so that the greatest always falls on the last day.</summary>
    public RewardItemSystem.RewardID? GiftOf(int day)
    {
        gifts ??= Read();
        int place = day - 1 + (isWeek ? 0 : Math.Max(0, gifts.Count - Days));
        return gifts.Count == 0 ? null : gifts[place % gifts.Count];
    }

    List<RewardItemSystem.RewardID> Read()
    {
        string text = RemoteCfgC.Instance.TryGetConfigString(setting);
        try
        {
            var days = JsonNode.Parse(text.Length < ShortestSetting ? Usual : text) as JsonObject ?? [];
            return [.. days.Select(static day => RewardItemSystem.ParseRewardGroup($"{day.Value}")?.groupData.FirstOrDefault()).OfType<RewardItemSystem.RewardID>()];
        }
        catch (Exception error)
        {
            Log.Error(error, $"the gifts of {setting} cannot be read: {text}");
            return [];
        }
    }

    public bool IsTaken(int day) => isWeek ? day <= LocalDB.loginReward7DayIdx : LocalDB.LoginRewardState30DayList().Contains(day);
    public bool IsMissed(int day) => !isWeek && day >= 1 && day < Today && !IsTaken(day);

    /// <summary>False when it was taken today, or while the game may not save.</summary>
    public bool TryTake() => HasGift && TryGive(1, isWeek ? LocalDB.ClaimNormalLoginReward7Day : LocalDB.ClaimNormalLoginReward30Day);

    /// <param name="taken">After the film, when it has brought something.</param>
    public void Watch(Action taken)
    {
        if (!HasFilm) return;

        QmAnalyticsHelper.FirebaseTrackEvent("sign_video_click");
        AdManager.PlayAd(AdManager.ADTag.Default, () =>
        {
            if (!HasFilm || !TryGive(TimesForFilm, isWeek ? LocalDB.ClaimVideoLoginReward7Day : LocalDB.ClaimVideoLoginReward30Day)) return;

            QmAnalyticsHelper.FirebaseTrackEvent("sign_video_success");
            taken();
        });
    }

    bool TryGive(int times, Action mark) => GiftOf(Today) is { } gift && Trade.Claim([(gift with { count = gift.count * times }).ToGoods()], RewardFromType.DailyReward, mark);

    /// <summary>A missed day of this month, for gems.</summary>
    public bool TryReissue(int day)
    {
        return IsMissed(day) && GiftOf(day) is { } gift && Trade.Pay(CurrencyID.Premium, ReissuePremiumCost, GemSpendTo.Reissue, () =>
            Trade.Claim([gift.ToGoods()], RewardFromType.DailyReward, () => LocalDB.ClaimMissedLoginReward30Day(day)));
    }
}
