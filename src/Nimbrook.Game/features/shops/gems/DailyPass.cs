namespace Nimbrook;

/// <summary>The monthly card: gems for each day on which the player fetches them. A day that passes is lost.</summary>
public static class DailyPass
{
    public const int BillingID = 22;

    /// <summary>Null before the first one, and after the last.</summary>
    public static SaveData_DailyPass? Instance { get => ShopSaveManager.Record.m_dailyPass; private set => ShopSaveManager.Record.m_dailyPass = value; }

    /// <summary>On which there are gems.</summary>
    public static int DaysLeft => Instance is { } pass ? Math.Max(0, pass.DaysLeftToCollect - Endings.MissedDays(pass.LastUpdatedTime)) : 0;

    static bool CollectedToday => Instance is { DaysCollected: not 0 } pass && !TimeC.Helper.IsLaterDay(pass.LastCollectedTime);

    /// <summary>Another card prolongs the one that still runs. The first day's gems are given at once.</summary>
    public static void NewDailyPassPurchased(int billingId, List<GoodsData> goods)
    {
        if (PremiumCurrencyPackDefinition.GetPackDefinition(billingId) is not { IsSubscription: true } pack)
        {
            GuiManager.ErrorMessage("Trying to init a Daily Pass with a PremiumCurrencyDef that isn't a subscription.");
            return;
        }

        if (Instance is { } pass && DaysLeft > 0)
        {
            int days = pass.DaysLeftToCollect + pack.SubscriptionDays, gems = pass.DaysLeftToCollect * pass.GemsPerDay + pack.SubscriptionDays * pack.NumberOfGems;
            (pass.DaysLeftToCollect, pass.GemsPerDay) = (days, (gems + days - 1) / days);       // the one that runs may give more a day, or less
            PayRechargeManager.GiveExtras(PayRechargeManager.PanelType.DailyPass);
        }
        else Instance = new()
        {
            GemsPerDay = pack.NumberOfGems,
            DaysLeftToCollect = pack.SubscriptionDays,
            TotalDaysStartedWith = pack.SubscriptionDays,
            DaysBefore = Instance is { } last ? Math.Max(0, last.DaysLeftToCollect) + last.DaysBefore : 0,
            CreationTime = TimeC.Cn.Now,
            LastUpdatedTime = Endings.BeginOfPurchase,
        };
        TryGiveTodaysGems();
    }

    public static bool HasGemsToCollectToday()
    {
        if (Instance is not { } pass || CollectedToday) return false;

        UpdateMissedDays(pass);
        return DaysLeft > 0;
    }

    /// <summary>False when there are none, or nothing can be stored now.</summary>
    public static bool TryGiveTodaysGems()
    {
        if (!HasGemsToCollectToday()) return false;

        if (!Trade.Claim([new("gems", Instance!.GemsPerDay)], RewardFromType.Subscription, Collect)) return false;

        AudioPlayer.PlaySound("SFX_CollectDailyGems");
        QmAnalyticsHelper.TrackMonthly(nameof(DailyPass), DaysLeft);
        return true;
    }

    static void Collect()
    {
        var pass = Instance!;
        pass.DaysCollected++;
        pass.DaysLeftToCollect--;
        pass.LastCollectedTime = TimeC.Cn.Now;
    }

    /// <summary>Those between two days on which the player came, once that is sure.</summary>
    static void UpdateMissedDays(SaveData_DailyPass pass)
    {
        var seen = Endings.Sure;
        if (seen.Date <= pass.LastUpdatedTime.Date) return;

        pass.DaysLeftToCollect -= TimeC.Helper.DaysAgo(pass.LastUpdatedTime, seen) - 1;
        (pass.DaysBefore, pass.LastUpdatedTime) = (0, seen);
    }

    /// <summary>When the player comes back.</summary>
    internal static void CountMissedDays()
    {
        if (Instance is not { } pass) return;

        if (Endings.BeganAhead(pass.LastUpdatedTime))           // bought while the clock was ahead, when the one before seemed to be over
        {
            pass.DaysLeftToCollect += pass.DaysBefore;
            (pass.DaysBefore, pass.LastUpdatedTime) = (0, Endings.BeginOfPurchase);
        }
        UpdateMissedDays(pass);
        if (pass.DaysLeftToCollect < 1) Instance = null;
    }
}
