using CorvaneGames.Nimbrook.Goals;
using MyGame.Task;

namespace Nimbrook;

public enum TradeResult { Done, TooDear, SoldOut, NotAllowed }

/// <summary>The only way to take a price or to give goods.</summary>
public static partial class Trade
{
    /// <summary>
    /// Takes the price and does what it buys, in one step that is stored whole or not at all. False, and nothing has changed, when the
    /// player has too little, which he is told, or while nothing can be stored.
    /// </summary>
    /// <param name="spentOn">Counts the gems of the day.</param>
    public static bool Pay(CurrencyID currency, int price, GemSpendTo? spentOn, Action change) =>
        (price <= 0 || Currencies.CanAffordOrTip(currency, price, useInfoText: true)) && OfferClaim.Run(() =>
        {
            Charge(currency, price);
            if (spentOn is { } what && currency == CurrencyID.Premium && price > 0) LocalDB.UpdateGemSpendInOneDay(what, price);
            change();
        });

    /// <summary>Checks, counts, charges and delivers in one step that is stored whole or not at all.</summary>
    /// <param name="mark">Counts the purchase; false when there is nothing left to buy, and then it has changed nothing.</param>
    /// <param name="at">Where the objects wait; as for <see cref="Rewards.Give"/>.</param>
    public static TradeResult Buy(CurrencyID currency, int price, IReadOnlyList<ShipCollectData> objects, RewardFromType from, Func<bool> mark, RewardPlace? at = null)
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
            Charge(currency, price);
            GoodsShipManager.Instance.CollectToShip(from, objects, at);
            result = TradeResult.Done;
        });
        return result;
    }

    /// <summary>Goods that cost nothing, or were paid for before, together with the mark that they were taken. False while nothing can be stored.</summary>
    public static bool Claim(IReadOnlyList<GoodsData> goods, RewardFromType from, Action mark, RewardPlace? at = null) => OfferClaim.Run(() =>
    {
        mark();
        Rewards.Give(goods, from, at);
    });

    static void Charge(CurrencyID currency, int price)
    {
        bool isFree = price <= 0;
        SeeWhatIsEndless(currency, ref isFree);
        if (isFree) return;

        Currencies.UpdateCurrencyAmount(currency, -price, isNewGame: false, forceAdd: false, "");
        if (currency != CurrencyID.Premium) return;

        InnerMetrics.GemsSpent += price;
        GameTaskHandler.TryTriggerAction(GameActionTypeID.Diamond, price, isTotal: false);
    }

    /// <summary>For a while the player may have as much of it as he likes.</summary>
    static partial void SeeWhatIsEndless(CurrencyID currency, ref bool isFree);
}
