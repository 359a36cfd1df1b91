using System.Globalization;
using static Nimbrook.ExLandC;

namespace Nimbrook;

/// <summary>
/// On some days the next rich land costs less. Who owns them all gets gems on top of his first purchase at one price. What is offered is chosen
/// once a day, and it is over with the first purchase that fits.
/// </summary>
public sealed partial class LuckyPackManager
{
    /// <summary>What is offered: 0 the first land with gems on top, 1 to 3 a land for less, 11 the gem land for less, above 29 a price in yuan.</summary>
    const int Nothing = -1, FirstLand = 0, GemLand = 11, HighestLand = 29;
    const int GemsWithFirstLand = 20, DearForMost = 128;
    const int LuckyDayOfFirstWeek = 6;                      // the day on which the player first came is day 0
    const string Page = "LuckyPack", Promise = "lucky_";

    /// <summary>From so many per cent on top to so many.</summary>
    static readonly (int Yuan, int Gems, int Least, int Most)[] tiers = [(30, 100, 20, 40), (68, 250, 20, 40), (128, 600, 15, 30), (328, 2000, 10, 30), (648, 4500, 10, 30)];

    LuckyPackData? today;                                   // read, and chosen if need be; null asks anew
    bool isLuckyDay;

    public static LuckyPackManager Instance { get; } = new();

    public bool IsOpen
    {
        get
        {
            if (GameCfgC.IsBlockPayment()) return false;
            if (today == null || isLuckyDay && IsOwned(today.PushFlag)) Init();
            return isLuckyDay && !TimeC.IsToday(today!.LastPayDate) && !(Find(GetLandIdByPushFlag(today.PushFlag)) is { } land && IsOnItsWay(land));
        }
    }

    internal string? WhyClosed => IsOpen ? null : !isLuckyDay ? "no lucky day, or no land yet" : "bought today";

    public int PushFlag => IsOpen ? today!.PushFlag : Nothing;
    public int Addition => today?.Addition ?? 0;

    /// <summary>On top of a purchase. Otherwise land costs less.</summary>
    public bool BringsGems => GetRewardGemAmount(PushFlag, Addition) > 0;

    public static DateTime Ends => TimeC.Cn.Now.Date.AddDays(1);

    /// <summary>Another day, or another player's save.</summary>
    public void Reset() => today = null;

    /// <summary>For developers: whatever day it is, and also after today's purchase.</summary>
    internal void BeginNow()
    {
        int offer = ChooseOffer();
        isLuckyDay = offer != Nothing;
        Keep(new(default, offer, ChooseAddition(offer), TimeC.Cn.Now));
        TryOpenPanel();
    }

    void Init()
    {
        today = LuckyPackData.Read(LocalSaveManager.GetString(Consts.CKey_LastPay_LuckPackDate, ""));
        isLuckyDay = IsLuckyDay;
        if (!isLuckyDay || TimeC.IsToday(today.LastPayDate) || TimeC.IsToday(today.DataInitTime) && !IsOwned(today.PushFlag)) return;

        int offer = ChooseOffer();
        isLuckyDay = offer != Nothing;
        if (isLuckyDay) Keep(today with { PushFlag = offer, Addition = ChooseAddition(offer), DataInitTime = TimeC.Cn.Now });
    }

    void Keep(LuckyPackData data) => LocalSaveManager.SetString(Consts.CKey_LastPay_LuckPackDate, (today = data).ToString());

    /// <summary>Bought in another way, after it was chosen.</summary>
    bool IsOwned(int pushFlag) => Find(GetLandIdByPushFlag(pushFlag)) is { } land && ExLandC.Instance.LandIsUnlock(land.SaveId);

    /// <summary>The seventh day, the last of each month, and those that the backend names.</summary>
    static bool IsLuckyDay
    {
        get
        {
            int day = BasePackManager.DaysSinceFirstLogin;
            if (day <= LuckyDayOfFirstWeek) return day == LuckyDayOfFirstWeek;

            return TimeC.IsLastDayInMonth(TimeC.Cn.Now)
                || GameCfgC.GetLuckyPackExDate().Split(',') is [var from, var to, ..] && TryRead(from, out var first) && TryRead(to, out var end) && TimeC.Helper.CheckIfTimeBetweenTwoDate(TimeC.Cn.Now, first, end);

            static bool TryRead(string day, out DateTime date) => (date = TimeC.Helper.ParseTime(day, Consts.TimeFormat_Day)) > TimeC.Cn.DefaultStart;
        }
    }

    static int ChooseOffer() => ExLandC.Instance.GetMaxUnlockLand() switch
    {
        null => Nothing,
        LandId.None => ChooseTier(),
        LandId.PremiumLand0 => FirstLand,
        LandId.GemLand1 => GemLand,
        { } land => (int)land,
    };

    /// <summary>Mostly dear ones, and a step less for those who never paid much at once.</summary>
    static int ChooseTier()
    {
        int tier = Globals.RandomInt(1, 5) switch { 1 => 2, 2 or 3 => 3, _ => 4 };
        return tiers[LocalDB.GetHighestPayBeforeDays(36500) <= DearForMost ? tier - 1 : tier].Yuan;
    }

    static int ChooseAddition(int pushFlag) => Array.Find(tiers, tier => tier.Yuan == pushFlag) is { Yuan: > 0 } tier ? Globals.RandomInt(tier.Least, tier.Most) : 0;

    public LandId GetLandIdByPushFlag(int pushFlag) => pushFlag switch { FirstLand => LandId.PremiumLand0, 1 or 2 or 3 => (LandId)pushFlag, GemLand => LandId.GemLand1, _ => LandId.None };
    public string GetLandSaveID() => ExLandC.Instance.GetOriginSaveId(GetLandIdByPushFlag(PushFlag));
    public int GetCurrentBillingID() => ExLandC.Instance.GetBillingId(origin: false, GetLandIdByPushFlag(PushFlag));

    /// <summary>What comes on top.</summary>
    public int GetRewardGemAmount(int pushFlag, int addition) => pushFlag == FirstLand ? GemsWithFirstLand : Array.Find(tiers, tier => tier.Yuan == pushFlag).Gems * addition / 100;

    public void TryOpenPanel()
    {
        if (IsOpen) BasePackManager.Open(Consts.UIPanel_LuckyPack, () => Track(QmAnalyticsHelper.ActionType.Open));
    }

    internal void Track(QmAnalyticsHelper.ActionType action) => BasePackManager.Track(Page, action, GetCurrentBillingID());

    /// <summary>What the store keeps: when it was used last, what is offered, the gems on top in per cent, and when that was chosen.</summary>
    sealed record LuckyPackData(DateTime LastPayDate, int PushFlag, int Addition, DateTime DataInitTime)
    {
        public static LuckyPackData Read(string text)
        {
            string[] parts = text.Split(',');
            return parts.Length < 3 ? new(default, Nothing, 0, default) : new(Time(0), Number(1, Nothing), Number(2, 0), Time(3));

            DateTime Time(int part) => long.TryParse(parts.ElementAtOrDefault(part), NumberStyles.Integer, CultureInfo.InvariantCulture, out long seconds) ? TimeC.Cn.FromUnixTime(seconds) : default;
            int Number(int part, int otherwise) => int.TryParse(parts[part], NumberStyles.Integer, CultureInfo.InvariantCulture, out int number) ? number : otherwise;
        }

        public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{TimeC.Cn.GetTimeStamp(LastPayDate)},{PushFlag},{Addition},{TimeC.Cn.GetTimeStamp(DataInitTime)}");
    }
}
