namespace Nimbrook;

/// <summary>Paid once, it holds a gift for each of three days. Whoever buys it often is offered a better one.</summary>
public sealed class UI_3DaysPack_Btn : UI_BillingGroup_Btn_Item
{
    /// <summary>Missed: the day is over, and its gift comes by post when all of them are.</summary>
    public enum DayState { Unpaid, Later, Next, Today, Received, Missed }

    public const int Days = 3;
    const int PurchasesUntilBetter = 2, WeeksUntilWorse = 2;

    static readonly string[] received = [Consts.ThreeDays_ReceiveIndex1, Consts.ThreeDays_ReceiveIndex2, Consts.ThreeDays_ReceiveIndex3];

    readonly List<List<GoodsData>> days = [];           // of all grades

    public override UIPanel_BillingGroup.BillingGroupType BillingGroupType => UIPanel_BillingGroup.BillingGroupType.ThreeDaysPack;
    public override IEnumerable<int> AllBillingIds => [Billing.ThreeDaysBillingID, Billing.ThreeDaysBillingIDPlus1, Billing.ThreeDaysBillingIDPlus2];
    public override IEnumerable<int> BillingIds => [billingID];

    static int typeIndex => Math.Clamp(LocalSaveManager.GetInt(Consts.ThreeDays_TypeIndex, 0), 0, 2);
    public static int billingID => typeIndex switch { 0 => Billing.ThreeDaysBillingID, 1 => Billing.ThreeDaysBillingIDPlus1, _ => Billing.ThreeDaysBillingIDPlus2 };
    public static bool hasPaid => LocalSaveManager.GetInt(Consts.ThreeDays_HasPaid, 0) > 0;

    /// <summary>From 1.</summary>
    static int DayOfPack => (TimeC.Cn.Now.Date - DayIn(Consts.ThreeDays_BuyTime)).Days + 1;

    /// <summary>It was paid for, and there is something left to take.</summary>
    static bool Runs => hasPaid && DayOfPack <= Days && !IsReceived(Days);

    public override bool IsOpen => Game.InAHomeArea && AreRewardsKnown && (hasPaid ? Runs : TimeC.Cn.Now.DayOfWeek is DayOfWeek.Sunday or DayOfWeek.Monday or DayOfWeek.Tuesday);
    public override bool ShouldShowPip => IsOpen && (LocalSaveManager.GetInt(Consts.ThreeDays_PipThisTime, 0) == 0 || HasGift);
    public override bool HasGift => StateOf(DayOfPack) == DayState.Today;

    /// <summary>Nobody pays for nothing.</summary>
    bool AreRewardsKnown => days.Count > typeIndex * Days && days.Skip(typeIndex * Days).Take(Days).All(static goods => goods.Count > 0);

    /// <summary>Who has not paid until Wednesday begins has to wait for Sunday.</summary>
    public static TimeSpan TimeLeft => TimeC.Helper.GetNextTargetWeekDayFromNow(DayOfWeek.Wednesday) - TimeC.Cn.Now;

    public override void AStart()
    {
        days.Clear();
        var settings = RemoteConfigData.Of(RemoteConfigKey.threedays_pack);
        if (TimeC.Helper.ParseTime(settings?["start_time"]?.ToString(), Consts.TimeFormat_Day) == TimeC.Cn.Epoch) return;       // not for sale

        for (int day = 1; settings!.TryGetPropertyValue($"day{day}", out var goods); day++) days.Add(GroupLibData.GetGoodsOfToday(goods?.ToString(), GroupLibUseType.ThreeDaysPack1 + (day - 1) % Days));
    }

    /// <summary>A new week has its own grade. What was paid for runs to its end first.</summary>
    public override void CheckStatus()
    {
        if (Runs || hasPaid && !TrySendMissed() || TimeC.Helper.IsSameWeek(DayIn(Consts.ThreeDays_LastTime), TimeC.Cn.Now)) return;

        Endings.Run(() =>
        {
            LocalSaveManager.SetInt(Consts.ThreeDays_TypeIndex, NextGrade());
            LocalSaveManager.SetString(Consts.ThreeDays_LastTime, Today);
            foreach (string key in (string[])[Consts.ThreeDays_HasPaid, Consts.ThreeDays_PipThisTime, .. received]) LocalSaveManager.SetInt(key, 0);
            LocalSaveManager.SetString(Consts.ThreeDays_LastUITime, "");
        });
    }

    /// <summary>False as long as nobody has told what they are.</summary>
    bool TrySendMissed()
    {
        int[] missed = [.. Enumerable.Range(1, Days).Where(static day => !IsReceived(day))];
        if (missed.Length == 0) return true;
        if (!AreRewardsKnown) return false;

        Endings.Run(() =>
        {
            Letter.SendLeftovers([.. missed.SelectMany(GoodsOf)], "GiftCentre/Title/ThreeDays");
            foreach (int day in missed) LocalSaveManager.SetInt(received[day - 1], 1);
        });
        return true;
    }

    static int NextGrade()
    {
        if (LocalSaveManager.GetInt(Consts.ThreeDays_CountBuyTime, 0) < PurchasesUntilBetter) return 0;
        if (LocalSaveManager.GetInt(Consts.ThreeDays_CountBuyTimePlus, 0) < PurchasesUntilBetter) return 1;

        int unpaid = hasPaid ? 0 : LocalSaveManager.GetInt(Consts.ThreeDays_NotBuyTimesPlus2, 0) + 1;
        bool isWorse = unpaid >= WeeksUntilWorse;
        LocalSaveManager.SetInt(Consts.ThreeDays_NotBuyTimesPlus2, isWorse ? 0 : unpaid);
        if (isWorse) LocalSaveManager.SetInt(Consts.ThreeDays_CountBuyTimePlus, 0);
        return isWorse ? 1 : 2;
    }

    /// <param name="day">From 1.</param>
    public List<GoodsData> GoodsOf(int day) => days[typeIndex * Days + day - 1];

    /// <summary>A clock that was set back gives nothing.</summary>
    public static DayState StateOf(int day)
    {
        if (!hasPaid) return DayState.Unpaid;
        if (IsReceived(day)) return DayState.Received;
        if (day > DayOfPack) return day == DayOfPack + 1 ? DayState.Next : DayState.Later;

        bool isClockBack = LocalSaveManager.GetTime(Consts.ThreeDays_LastUITime) > TimeC.Cn.Now;
        return day < DayOfPack || isClockBack ? DayState.Missed : DayState.Today;
    }

    /// <summary>The page is in front of the player.</summary>
    public static void NoteSeen()
    {
        LocalSaveManager.SetInt(Consts.ThreeDays_PipThisTime, 1);
        if (TimeC.Cn.Now > LocalSaveManager.GetTime(Consts.ThreeDays_LastUITime)) LocalSaveManager.SetTime(Consts.ThreeDays_LastUITime, TimeC.Cn.Now);
    }

    /// <summary>False when there is nothing to take today, or while the game may not save.</summary>
    public bool TryReceive(int day)
    {
        if (StateOf(day) != DayState.Today || !Trade.Claim(GoodsOf(day), RewardFromType.None, () => LocalSaveManager.SetInt(received[day - 1], 1))) return false;

        if (day < Days) Tell(($"receive_day{day}", 1), ("purchase_id", billingID));
        else Tell(($"receive_day{day}", 1), ("purchase_id", billingID), ("receive_all", received.All(static key => LocalSaveManager.GetInt(key, 0) > 0) ? 1 : 0));
        return true;
    }

    public void ReceiveToday() => TryReceive(DayOfPack);

    public override void BuySucceedCallBack(int billingId, List<GoodsData> goods)
    {
        int count = billingId switch
        {
            Billing.ThreeDaysBillingID => CountOne(Consts.ThreeDays_CountBuyTime),
            Billing.ThreeDaysBillingIDPlus1 => CountOne(Consts.ThreeDays_CountBuyTimePlus_TrackEvent),
            _ => CountOne(Consts.ThreeDays_CountBuyTimePlus2_TrackEvent),
        };
        if (billingId == Billing.ThreeDaysBillingIDPlus1) CountOne(Consts.ThreeDays_CountBuyTimePlus);
        Begin(billingId);
        Tell(("purchase_time", 1), ("purchase_id", billingId), ("user_purchase_time", count));
    }

    /// <summary>Each grade.</summary>
    internal IEnumerable<LastingPurchase> Lasting =>
        AllBillingIds.Select(static id => new LastingPurchase([id], static () => Game.InAHomeArea && (!hasPaid || Enumerable.Range(1, Days).All(IsReceived)), () => Begin(id)));

    static void Begin(int billingId)
    {
        Endings.NoteBought(billingId, [Consts.ThreeDays_TypeIndex, Consts.ThreeDays_HasPaid, Consts.ThreeDays_BuyTime, .. received]);
        LocalSaveManager.SetInt(Consts.ThreeDays_TypeIndex, billingId switch { Billing.ThreeDaysBillingID => 0, Billing.ThreeDaysBillingIDPlus1 => 1, _ => 2 });   // it may come weeks later
        LocalSaveManager.SetInt(Consts.ThreeDays_HasPaid, 1);
        LocalSaveManager.SetString(Consts.ThreeDays_BuyTime, Today);
        foreach (string key in received) LocalSaveManager.SetInt(key, 0);
    }

    internal static void Tell(params (string, object)[] fields) => QmAnalyticsHelper.SendPlain("threedays_pack", fields);

    static bool IsReceived(int day) => LocalSaveManager.GetInt(received[day - 1], 0) > 0;
    static string Today => TimeC.Cn.Now.ToString(Consts.TimeFormat_Day);
    static DateTime DayIn(string key) => TimeC.Helper.ParseTime(LocalSaveManager.GetString(key, ""), Consts.TimeFormat_Day);

    static int CountOne(string key)
    {
        int count = LocalSaveManager.GetInt(key, 0) + 1;
        LocalSaveManager.SetInt(key, count);
        return count;
    }
}
