/*
 * Hands goods to the player through Rewards.Give. The long ClaimGoodsReward chooses the place from
 * the goods ship setting and its flags, and may show a panel with the goods; the shorter forms
 * wrap a single item or pass on a currency pack. ShowGoods builds that panel and fills in missing
 * texts.
 */
namespace Nimbrook;

public sealed partial class Globals
{
    /// <summary>Without goods ships, things lie on the board at once, wait for the player on the shore, or come down in the camp.</summary>
    public static void ClaimGoodsReward(IReadOnlyList<GoodsData>? goodsList, RewardFromType rewardFromType, bool showGoodsPanel = false, string titleStr = "", string bodyStr = "", string subTextStr = "",
        bool giveLevel = false, int billingID = -1, bool giveIsland = false, Node? startTrans = null, Node? gemStartTrans = null, bool isGoldenBall = false, bool banFly = false)
    {
        // With ships on, a billingID of 0 or more means Here, and a negative one leaves the place
        // null. With ships off, giveLevel wins over giveIsland: with just giveIsland set, the
        // goods lie loose on the shore.
        var place = Game.GoodsShipOn ? billingID < 0 ? null : RewardPlace.Here : giveLevel ? RewardPlace.Board : (giveIsland ? RewardPlace.Shore : RewardPlace.Home).Loose;
        Rewards.Give(goodsList, rewardFromType, place, new() { ThingsFrom = startTrans, GemsFrom = gemStartTrans, Flies = !banFly, IsGolden = isGoldenBall });
        // The goods were already given above, so the panel does not decide whether the player gets
        // them. The count is checked because ShowGoods may read the first item.
        if (showGoodsPanel && !Game.GoodsShipOn && goodsList is { Count: > 0 }) OfferClaim.Show(() => ShowGoods(goodsList, titleStr, bodyStr, subTextStr));
    }

    public static void ClaimGoodsReward(GoodsData? goods, RewardFromType rewardFromType, bool banFly)
    {
        // Null goods or an empty name give nothing.
        if (!string.IsNullOrEmpty(goods?.goodsName)) ClaimGoodsReward([goods], rewardFromType, banFly: banFly);
    }

    public static void ClaimGoodsReward(PremiumCurrencyPackDefinition? packDef) => Rewards.Give(packDef);

    /// <summary>Everything but things that can stand by themselves is left out.</summary>
    public static void ClaimGoodsRewardWithoutShip(IReadOnlyList<GoodsData>? goodsList) =>
        Rewards.Give(goodsList?.Where(static one => MatchObjectDefinition.GetDefinition(one.goodsName) is { CanSpawnDirectly: true }).ToList(), RewardFromType.Default, RewardPlace.Board, RewardShow.Quiet);

    /// <summary>
    /// An empty text is replaced by a general one. The default body names the count of the first
    /// goods alone, even when there are several.
    /// </summary>
    static void ShowGoods(IReadOnlyList<GoodsData> goods, string title, string body, string subText) => UIManager.Show(new ModalDefinition_DailyPassConfirm_v2(goods,
        title != "" ? title : LanguageManager.GetText("Dialogs/BoughtGems_Title"),
        body != "" ? body : LanguageManager.GetText("Script/Dialog_BoughtGems_Body").With(goods[0].goodsCount),
        subText != "" ? subText : LanguageManager.GetText("Dialogs/IAP_Bonus_Objects"),
        UIBtnType.Green, LanguageManager.GetText("UI/Btn/OK")), UILayer.Tip);
}
