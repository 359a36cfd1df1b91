namespace Nimbrook;

/// <summary>Things drawn for gems. Each tenth single card is one of the good ones, and so is one of ten drawn together.</summary>
public sealed partial class LuckyCard : SaveRecord<QmSyncObject>
{
    public const int CARD_PUMP_GEM = 10, CARD_PUMP_GEM_TEN = 100;

    const int CARD_TYPE_NORMAL = 1, CARD_TYPE_GOODS = 2, UntilGoods = 10;

    enum Keys { UnLuckyTimes }

    static readonly WeightedList<string> none = new();

    static WeightedList<string> NormalCardList = none, GoodsCardList = none;

    int unLuckyTimes = UntilGoods;      // single cards up to the next good one

    /// <summary>What can be drawn, the good ones first.</summary>
    public static IEnumerable<string> Things => [.. GoodsCardList.Elements.Concat(NormalCardList.Elements).Select(static card => card.Element)];

    public static void LoadCardData()
    {
        var rows = new ExcelTextDatabase().InitByResources("LuckyCard").Rows;
        (NormalCardList, GoodsCardList) = (OfType(CARD_TYPE_NORMAL), OfType(CARD_TYPE_GOODS));

        WeightedList<string> OfType(int type)
        {
            var cards = new WeightedList<string>();
            foreach (var row in rows)
                if (row.Cell("type").Int32 == type) cards.Add(row.Cell("prefabName").String, row.Cell("weight").Int32);
            return cards;
        }
    }

    /// <summary>Null, and nothing is paid, with too few gems.</summary>
    public string? SinglePump()
    {
        int left = unLuckyTimes - 1;
        return Pay(CARD_PUMP_GEM, [Draw(isGood: left < 1)], () => unLuckyTimes = left < 1 ? UntilGoods : left)?[0];
    }

    /// <summary>They don't count for the single ones.</summary>
    public List<string>? TenPump()
    {
        int good = Globals.RandomInt(1, 10);
        return Pay(CARD_PUMP_GEM_TEN, [.. Enumerable.Range(1, 10).Select(place => Draw(isGood: place == good))], static () => { });
    }

    static string Draw(bool isGood) => (isGood ? GoodsCardList : NormalCardList).GetRandomElementWeighted() ?? "";

    static List<string>? Pay(int price, List<string> drawn, Action mark)
    {
        var result = Trade.Buy(CurrencyID.Premium, price, [.. drawn.Select(static thing => new ShipCollectData(thing, "", true))], RewardFromType.Default, () =>
        {
            mark();
            SaleManager.Instance.SaveSales();
            return true;
        });
        if (result == TradeResult.TooDear) Currencies.ShowNotEnoughPremiumCurrency();
        return result == TradeResult.Done ? drawn : null;
    }

    protected override void Fields(RecordFields f) => f.Value(Keys.UnLuckyTimes, ref unLuckyTimes);
}
