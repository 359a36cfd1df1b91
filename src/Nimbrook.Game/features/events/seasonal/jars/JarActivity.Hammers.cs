using System.Globalization;

namespace Nimbrook;

/// <summary>What a hammer can bring.</summary>
public sealed class JarPrize(ExcelRow row)
{
    public readonly int ID = row.Cell("ID").Int32;                      // above 0; saved
    public readonly GoodsData Goods = new(row.Cell("Item").String, row.Cell("Num").Int32);
    public readonly int Weight = row.Cell("Weight").Int32;
}

// Its hammers, and what they bring.
public abstract partial class JarActivity
{
    public const int OneHammerCost = 25, FiveHammerCost = 100;          // gems
    const string DateFormat = "yyyyMMdd";

    static readonly TimeSpan betweenTips = TimeSpan.FromSeconds(5);

    protected List<JarPrize> _allPrizeList = [];
    DateTime _lastWatchAdTime, _lastTipShow;

    public int GetHammerAmount { get; protected set; }

    /// <summary>Those that come while there is no party wait for the next one.</summary>
    public void GainHammer(int count, string reason)
    {
        if (count < 1) return;

        if (IsReady)
        {
            GetHammerAmount += count;
            SaveData_Activity();
        }
        else LocalSaveManager.SetInt(names.WaitingHammers, LocalSaveManager.GetInt(names.WaitingHammers, 0) + count);
        names.TrackActivity("get_hammer", count, reason);
    }

    void TakeWaitingHammers()
    {
        GetHammerAmount += LocalSaveManager.GetInt(names.WaitingHammers, 0);
        LocalSaveManager.DeleteKey(names.WaitingHammers);
        SaveData_Activity();
    }

    /// <summary>False when there are not enough gems.</summary>
    public bool TryBuyHammers(int count) => Trade.Pay(CurrencyID.Premium, count == 5 ? FiveHammerCost : OneHammerCost * count, null, () => GainHammer(count, $"gem_{count}"));

    /// <summary>All that are left, and takes what many of them bring.</summary>
    protected abstract IEnumerable<GoodsData> SpendHammers();

    /// <summary>One clip a day brings a hammer.</summary>
    public bool IsTodayWatchAD => !TimeC.Helper.IsLaterDay(_lastWatchAdTime);

    public void WatchADToday() => OfferClaim.Run(() =>
    {
        _lastWatchAdTime = TimeC.Cn.Now;
        GainHammer(1, "ad");
        SaveData_Activity();
    });

    /// <summary>Says so when there are too few, but not at every tap.</summary>
    protected bool HasHammers(int count)
    {
        if (GetHammerAmount >= count) return true;
        if (TimeC.Cn.Now - _lastTipShow <= betweenTips) return false;

        _lastTipShow = TimeC.Cn.Now;
        Toast.ShowTip(LanguageManager.GetText(names.Key("noitem")).With(count), InfoTextColorID.Red, Toast.TextTypeID.Text);
        return false;
    }

    /// <summary>The first one has one chance more than its weight. Energy for which there is no room would be nothing, so it is left out. None of an empty pool.</summary>
    protected static JarPrize? RandomOnePrize(IEnumerable<JarPrize> prizes)
    {
        var pool = prizes.Where(static prize => prize.Goods.goodsType != GoodsType.Energy || Currencies.Energy + prize.Goods.goodsCount <= Rewards.MostEnergy).ToList();
        return PrizeAt(pool, Globals.RandomInt(0, pool.Sum(static prize => prize.Weight)));
    }

    internal static JarPrize? PrizeAt(IReadOnlyList<JarPrize> pool, int pick)
    {
        foreach (var prize in pool)
            if ((pick -= prize.Weight) < 0) return prize;
        return pool.FirstOrDefault();
    }

    /// <summary>Into the barge, or to the energy. Nothing flies yet: that is the panel's.</summary>
    protected void Give(GoodsData goods) => Rewards.Give([goods], names.Prize, RewardPlace.Home, RewardShow.Nothing);

    protected string DateToSave => _lastWatchAdTime.ToString(DateFormat, CultureInfo.InvariantCulture);
    protected void ReadDate(string? saved) => DateTime.TryParseExact(saved, DateFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out _lastWatchAdTime);

    protected abstract string ActivityToSave { get; }
    protected abstract void LoadSaveData_Activity(string[] saved);
    protected void SaveData_Activity() => LocalSaveManager.SetString(names.Activity, ActivityToSave);
}
