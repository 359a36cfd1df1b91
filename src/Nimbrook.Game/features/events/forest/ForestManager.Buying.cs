namespace Nimbrook;

// What costs gems: the price and what it is for are one step. False, and nothing has changed, when the player has too few.
public sealed partial class ForestManager
{
    public bool BuyRun() => Buy(GemCostOfRun, StarGame);

    /// <summary>From a safe level.</summary>
    public bool BuySecondChest() => IsExtraRewardInCurLevel && Buy(Level.extraRewardPrice, () =>
    {
        OpenedBoxGemCost += Level.extraRewardPrice;
        CompleteCurLevel(true);
    });

    public bool BuyRevive() => SafeLevelCount == Met && Buy(GetReviveCost(), () =>
    {
        ReviveGemCost += GetReviveCost();
        Revive(false);
    });

    static bool Buy(int price, Action change) => Trade.Pay(CurrencyID.Premium, price, GemSpendTo.ForestGem, change);
}
