namespace Nimbrook;

public enum TradeResult { Done, TooDear, SoldOut, NotAllowed }

/// <summary>The only way to take a price or to give goods. Nothing of it is shown: that comes afterwards.</summary>
public static class Trade
{
    /// <summary>Checks, counts, charges and delivers in one step that is stored whole or not at all.</summary>
    /// <param name="mark">Counts the purchase; false when there is nothing left to buy, and then it has changed nothing.</param>
    public static TradeResult Buy(CurrencyID currency, int price, IReadOnlyList<ShipCollectData> objects, RewardFromType from, Func<bool> mark)
    {
        if (price > 0 && currency == CurrencyID.Premium && !Game.CanMakePurchase) return TradeResult.NotAllowed;
        if (price > Currencies.GetCurrencyAmount(currency)) return TradeResult.TooDear;
        if (objects.FirstOrDefault(static thing => !MatchObjectDefinition.ContainsKey(thing.prefabName)) is { IsEmpty: false } unknown)
        {
            Log.Error($"there is no object \"{unknown.prefabName}\" to sell");
            return TradeResult.NotAllowed;
        }

        var result = TradeResult.NotAllowed;
        OfferClaim.Run(() =>
        {
            if (!mark())
            {
                result = TradeResult.SoldOut;
                return;
            }
            if (price > 0) Currencies.Charge(currency, price, DailyTaskAvailable: true);
            GoodsShipManager.Instance.CollectToShip(from, objects, -1, null, false);
            result = TradeResult.Done;
        });
        return result;
    }

    /// <summary>Goods that cost nothing, or were paid for before, together with the mark that they were taken. False while nothing can be stored.</summary>
    public static bool Claim(IReadOnlyList<GoodsData> goods, RewardFromType from, Action mark) => OfferClaim.Run(() =>
    {
        mark();
        Globals.ClaimGoodsReward(goods, from);
    });
}
