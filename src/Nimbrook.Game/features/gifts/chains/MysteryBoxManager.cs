namespace Nimbrook;

/// <summary>Boxes that open for tickets. What is in them is drawn and given in one step; the cards only show it.</summary>
public static partial class MysteryBoxManager
{
    public const int limitDrawTimes = 999;              // a day; the last request may go beyond
    const int LeastGlow = 20;
    const int DrawsUntilSpecial = 10;
    static string Gems => Currencies.CurrencyIconPrefabs[CurrencyID.Premium];           // as it names them in a save
    const string Page = "MysteryBox", Title = "精灵盲盒", Prefix = "MysteryBox_";
    const string TicketAmount = Prefix + "TicketAmount", TodayDrawTimes = Prefix + "TodayDrawTimes", LastDrawTime = Prefix + "LastDrawTime", AccumulateTimes = Prefix + "AccumulateTimes",
        TempSaveReward = Prefix + "TempSaveReward", FreeDrawState = Prefix + "FreeDrawState", WatchADTime = Prefix + "WatchADTime", LastEndTime = Prefix + "LastEndTime", PackBuyTimes = Prefix + "PackBuyTimes_";

    static readonly PackConfig<MysteryBoxConfig> config = new("mysteryBoxPack");
    static readonly PackConfig<MysteryBoxTicketPackConfig> ticketConfig = new("mysteryBoxTicket");

    public static IReadOnlyList<RewardData> Pool => config.Value?.poolsList ?? [];
    public static IReadOnlyList<MysteryBoxTicketData> TicketPacks => ticketConfig.Value?.ticketDataList ?? [];
    public static DateTime Ends => TimeC.Helper.ParseTime(config.Value?.endTime);

    public static bool IsValid =>
        !GameCfgC.IsBlockPayment() && ticketConfig.Value != null && Pool.Sum(static entry => entry.weight) > 0
        && TimeC.Helper.CheckIfTimeBetweenTwoDate(TimeC.Cn.Now, TimeC.Helper.ParseTime(config.Value!.openTime), Ends)
        && NewcomersEvents.HasSecondBegun && GameUtil.GetCampDragonPower() >= LeastGlow;

    public static int GetTicketAmount => LocalSaveManager.GetInt(TicketAmount, 0);
    public static int GetDrawTimes => TimeC.IsToday(LocalSaveManager.GetTime(LastDrawTime)) ? LocalSaveManager.GetInt(TodayDrawTimes, 0) : 0;
    public static bool GetFreeDrawState => LocalSaveManager.GetBool(FreeDrawState, false);

    /// <summary>A film brings one draw in each event.</summary>
    public static bool HasWatchADThisTime => LocalSaveManager.GetTime(WatchADTime) is var watched && watched > TimeC.Helper.ParseTime(config.Value?.openTime) && watched < Ends;

    public static void GainTicket(int count) => LocalSaveManager.SetInt(TicketAmount, GetTicketAmount + count);

    /// <summary>A new event forgets the draws without a special reward, and what the last film brought. Tickets stay.</summary>
    public static void CheckIfNeedRefresh()
    {
        if (!IsValid || !TimeC.Helper.IsOver(LocalSaveManager.GetTime(LastEndTime), BasePackManager.LongestEvent)) return;

        Endings.Run(() =>
        {
            LocalSaveManager.SetTime(LastEndTime, Ends);
            LocalSaveManager.SetInt(AccumulateTimes, 0);
            LocalSaveManager.SetBool(FreeDrawState, false);
            LocalSaveManager.SetTime(WatchADTime, TimeC.Cn.Epoch);
        });
    }

    /// <summary>A save from elsewhere can hold things that were drawn there and not given yet.</summary>
    internal static void CheckSaveAndSend()
    {
        var waiting = GoodsData.GetGoodsData(LocalSaveManager.GetString(TempSaveReward, "").Replace(Gems, "gems", StringComparison.Ordinal));
        if (waiting.Count > 0) Trade.Claim(waiting, RewardFromType.Default, static () => LocalSaveManager.DeleteKey(TempSaveReward));
    }

    public static void OpenPanel()
    {
        if (!IsValid) return;

        UIManager.Instance.OpenUIPanel(Consts.UIPanel_MysteryBox);
        Track(QmAnalyticsHelper.ActionType.Open);
    }

    internal static void Track(QmAnalyticsHelper.ActionType action) => QmAnalyticsHelper.TrackBillStatistics(Page, action, Title);

    /// <summary>After a film. The draw waits until it is used.</summary>
    public static void GiveFreeDraw() => OfferClaim.Run(static () =>
    {
        LocalSaveManager.SetBool(FreeDrawState, true);
        LocalSaveManager.SetTime(WatchADTime, TimeC.Cn.Now);
    });

    public static bool CheckIfCanBuyPack(MysteryBoxTicketData pack) => pack.limitTime < 1 || LocalSaveManager.GetInt(PackBuyTimes + pack.billingID, 0) < pack.limitTime && !Billing.HasOpenOrder(pack.billingID);
    public static void OnBuySuccess(int billingId, List<GoodsData> goods) => LocalSaveManager.SetInt(PackBuyTimes + billingId, LocalSaveManager.GetInt(PackBuyTimes + billingId, 0) + 1);
}
