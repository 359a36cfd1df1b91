/*
 * Pays out a list of rewards in one pass. Currencies are credited inside the loop, while items are
 * gathered and sent to the goods ship together afterwards. Only a list with at least one item
 * reaches the ship and the forced save at the end.
 */
namespace Nimbrook;

/// <summary>Hands out rewards: currencies at once, things into the goods ship.</summary>
public sealed partial class Globals
{
    const int MostEnergyByReward = 30;

    public static void ClaimGoodsReward(IReadOnlyList<GoodsData> goodsList, RewardFromType rewardFromType, int billingID = -1, bool isGoldenBall = false)
    {
        var things = new List<ShipCollectData>();
        foreach (var goods in goodsList)
        {
            if (goods.goodsCount < 1) continue;
            switch (goods.goodsType)
            {
                case GoodsType.Item:
                    // The ship takes single pieces, so a count of 3 becomes three entries. Their
                    // last argument is true only for rewards from mail.
                    for (var i = 0; i < goods.goodsCount; i++) things.Add(new ShipCollectData(goods.goodsName, "", rewardFromType == RewardFromType.Mail));
                    break;
                case GoodsType.Emblems: Currencies.CreditOrPutBack(CurrencyID.Emblems, goods.goodsCount, GetScreenCenter_WorldSpace()); break;
                case GoodsType.Premium: Currencies.Credit(CurrencyID.Premium, goods.goodsCount, false, $"ClaimGoodsReward {rewardFromType}"); break;
                case GoodsType.Energy:
                    // Fills up to 30 and no further: with 25 in hand a reward of 10 gives 5, and
                    // with 40 the result is -10, so nothing is credited.
                    var energy = Math.Min(goods.goodsCount, MostEnergyByReward - Currencies.Energy);
                    if (energy > 0) Currencies.Credit(CurrencyID.Energy, energy, true, "");
                    break;
                case GoodsType.IslandEnergy: Currencies.Credit(CurrencyID.IslandEnergy, goods.goodsCount, true, ""); break;
                case GoodsType.IslandPower: Currencies.Credit(CurrencyID.IslandPower, goods.goodsCount, true, ""); break;
                case GoodsType.None or GoodsType.Life or GoodsType.EventObjectData: break;
                default: NotBuilt.Yet($"rewards of the kind {goods.goodsType}"); break;
            }
        }
        if (things.Count == 0) return;

        // Comes before the save, which is asked for only once the things have been handed over.
        GoodsShipManager.Instance.CollectToShip(rewardFromType, things, billingID, null, isGoldenBall);
        Game.Instance.Alive()?.SaveLevelOrCamp(0, force: true);
    }
}
