namespace Nimbrook;

/// <summary>What the player has picked, and its price. It lasts for the run, also after it was bought.</summary>
public sealed class OwnChoice(int places)
{
    const int FirstPricePoint = 1000, DearestPrice = 100;       // the price points are 0.99, 1.99 … 99.99; each has a billing id of its own

    public static readonly OwnChoice OfLimitedPack = new(4), OfShop = new(8);

    /// <summary>All of them, by their billing ids.</summary>
    internal static Dictionary<int, Action<int, List<GoodsData>>> Purchases =>
        Enumerable.Range(FirstPricePoint + 1, DearestPrice).ToDictionary(static id => id, static _ => (Action<int, List<GoodsData>>)(static (_, _) => ShopSaveManager.CountPurchase(nameof(OwnChoice), today: true)));

    public static bool WaitsForTomorrow => ShopSaveManager.IsGivenToday(nameof(OwnChoice), FirstPricePoint + 1);

    readonly (CellBillingData? Data, int Count)[] picked = new (CellBillingData?, int)[places];

    public (CellBillingData? Data, int Count) this[int place] => picked[place];

    public int Gems => picked.Sum(static one => one.Count * (one.Data?.extraPremium ?? 0));
    public float PriceBefore => picked.Sum(static one => one.Count * (one.Data?.originPrice ?? 0));

    float Price => picked.Sum(static one => one.Count * (one.Data?.discountPrice ?? 0));
    int WholePrice => (int)MathF.Round(Price);

    /// <summary>Where no money is taken, it grows with the camp.</summary>
    static int MostItHolds => UIGlobal.IsForMoney(FirstPricePoint + 1) ? DearestPrice : Math.Min(ShopSaveManager.LargestPack, DearestPrice);

    static float LeastPrice => OptionalBillingData.GetBillingDataList.Select(static data => data.discountPrice).DefaultIfEmpty().Min();

    /// <summary>With a single thing in it.</summary>
    public static int LeastBillingId => FirstPricePoint + Math.Max(1, (int)MathF.Round(LeastPrice));

    /// <summary>Whether something fits into a free place, the first of which is number 0.</summary>
    public bool HasRoomFor(int free) => MathF.Round(Price + (free + 1) * LeastPrice) <= MostItHolds;

    /// <summary>0 while there is nothing to pay for.</summary>
    public int BillingId => WholePrice > 0 ? FirstPricePoint + WholePrice : 0;

    public int PlaceOf(CellBillingData data) => Array.FindIndex(picked, one => one.Data?.goodsName == data.goodsName);

    /// <summary>Into the first free place. False, with the reason on the screen, when that is not possible.</summary>
    public bool Pick(CellBillingData data)
    {
        int free = Array.FindIndex(picked, static one => one.Data == null);
        if (free >= 0) return PlaceOf(data) < 0 && Put(free, data, 1);

        Say(LanguageManager.GetText("UI/ItemLimit").With(places));
        return false;
    }

    /// <summary>One more, or one less; without any the place is free.</summary>
    public bool Change(int place, int by) => picked[place] is { Data: { } data, Count: var count } && (count + by > 0 ? Put(place, data, count + by) : Put(place, null, 0));

    public void Clear() => Array.Clear(picked);

    bool Put(int place, CellBillingData? data, int count)
    {
        var before = picked[place];
        picked[place] = (data, count);
        if (WholePrice <= MostItHolds) return true;

        picked[place] = before;
        Say(MostItHolds < DearestPrice ? LanguageManager.GetText("OwnChoice/Full").With(picked.Sum(static one => one.Count)) : LanguageManager.GetText("UI/OverPrice"));
        return false;
    }

    static void Say(string why) => UIManager.ShowUIFloatingText(why);

    /// <summary>The gems come first: the shop names them.</summary>
    public List<GoodsData> Goods => [new("gems", Gems), .. picked.Where(static one => one.Data != null).Select(static one => new GoodsData(one.Data!.goodsName, one.Count))];

    /// <summary>In the money of the shop, struck out.</summary>
    public string PriceBeforeText => BillingId > 0 ? UIGlobal.Compare(BillingId, $"{PriceBefore:0.00}") : "";
}
