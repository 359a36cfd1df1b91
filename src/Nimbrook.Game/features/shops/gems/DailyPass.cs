namespace Nimbrook;

/// <summary>The monthly card: gems for each day on which the player fetches them. A day that passes is lost.</summary>
public sealed class DailyPass
{
    public const int BillingID = 22;

    public static DailyPass? Instance;

    public int GemsPerDay, TotalDaysStartedWith, DaysCollected, DaysLeftToCollect;      // less than none are left after missed days
    public DateTime CreationTime, LastCollectedTime, LastUpdatedTime;                   // the last one is when missed days were counted

    DailyPass() { }

    DailyPass(PremiumCurrencyPackDefinition pack)
    {
        (GemsPerDay, DaysLeftToCollect, TotalDaysStartedWith) = (pack.NumberOfGems, pack.SubscriptionDays, pack.SubscriptionDays);
        CreationTime = LastUpdatedTime = TimeC.Cn.Now;
    }

    public bool CollectedToday => DaysCollected != 0 && !TimeC.Helper.IsLaterDay(LastCollectedTime);

    /// <summary>Another card prolongs the one that still runs. The first day's gems are given at once.</summary>
    public static void NewDailyPassPurchased(int billingId, List<GoodsData> goods)
    {
        if (PremiumCurrencyPackDefinition.GetPackDefinition(billingId) is not { IsSubscription: true } pack)
        {
            GuiManager.ErrorMessage("Trying to init a Daily Pass with a PremiumCurrencyDef that isn't a subscription.");
            return;
        }

        if (Instance is { DaysLeftToCollect: > 0 } pass)
        {
            pass.DaysLeftToCollect += pack.SubscriptionDays;
            PayRechargeManager.GiveExtras(PayRechargeManager.PanelType.DailyPass);
        }
        else Instance = new(pack);
        TryGiveTodaysGems();
    }

    public static bool HasGemsToCollectToday()
    {
        if (Instance is not { } pass || pass.CollectedToday) return false;

        pass.UpdateMissedDays();
        return pass.DaysLeftToCollect > 0;
    }

    /// <summary>False when there are none, or nothing can be stored now.</summary>
    public static bool TryGiveTodaysGems()
    {
        if (!HasGemsToCollectToday()) return false;

        var pass = Instance!;
        if (!Trade.Claim([new("gems", pass.GemsPerDay)], RewardFromType.Subscription, pass.Collect)) return false;

        AudioPlayer.PlaySound("SFX_CollectDailyGems");
        QmAnalyticsHelper.TrackMonthly(nameof(DailyPass), pass.DaysLeftToCollect);
        return true;
    }

    void Collect()
    {
        DaysCollected++;
        DaysLeftToCollect--;
        LastCollectedTime = LastUpdatedTime = TimeC.Cn.Now;
    }

    /// <summary>Neither today nor the day on which they were counted last is a missed one.</summary>
    public void UpdateMissedDays()
    {
        int missed = TimeC.Helper.DaysAgo(LastUpdatedTime) - 1;
        if (missed < 1) return;

        DaysLeftToCollect -= missed;
        LastUpdatedTime = TimeC.Cn.Now;
    }

    public static SaveData_DailyPass? GetSaveDataObject() => Instance is not { DaysLeftToCollect: > 0 } pass ? null : new()
    {
        GemsPerDay = pass.GemsPerDay, TotalDaysStartedWith = pass.TotalDaysStartedWith, DaysCollected = pass.DaysCollected, DaysLeftToCollect = pass.DaysLeftToCollect,
        CreationTime = pass.CreationTime, LastCollectedTime = pass.LastCollectedTime, LastUpdatedTime = pass.LastUpdatedTime,
    };

    public static void InitFromSaveData(SaveData_DailyPass? data)
    {
        Instance = data == null ? null : new()
        {
            GemsPerDay = data.GemsPerDay, TotalDaysStartedWith = data.TotalDaysStartedWith, DaysCollected = data.DaysCollected, DaysLeftToCollect = data.DaysLeftToCollect,
            CreationTime = data.CreationTime, LastCollectedTime = data.LastCollectedTime, LastUpdatedTime = data.LastUpdatedTime,
        };
        Instance?.UpdateMissedDays();
        if (Instance is { DaysLeftToCollect: < 1 }) Instance = null;
    }
}
