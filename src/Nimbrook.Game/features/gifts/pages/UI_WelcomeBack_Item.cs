namespace Nimbrook;

/// <summary>One pack for somebody who has come back.</summary>
public sealed class UI_WelcomeBack_Item : Component
{
    // from the template
    public List<UICommonIconItem> IconItems = [];
    public List<Image> kinds = [];                      // a sign on each of them
    public Label buyPrice = null!, chaoZhi = null!, leftCount = null!;
    public Node BuyBtn = null!, SoldOut = null!;

    LimitedPack pack = null!;

    public void SetItemInfo(LimitedPack pack)
    {
        (this.pack, Node.IsOn) = (pack, true);
        buyPrice.ShowPrice(pack.BillingId);
        chaoZhi.Text = UI_WelcomeBack_Btn.ValueOf(pack);
        IconItems.ShowGoods(pack.Goods);
        foreach (var (sign, goods) in kinds.Zip(pack.Goods)) sign.PictureName = SignOf(goods);
    }

    /// <summary>Gems, a friend, something to tap, something to merge.</summary>
    static string SignOf(GoodsData goods) =>
        goods.goodsType != GoodsType.Item || MatchObjectDefinition.GetDefinition(goods.goodsName) is not { } kind ? "icon_gem"
        : kind.HasCategory(CategoryID.Dragons) ? "icon_paw"
        : kind.HasCategory(CategoryID.LifeOrbs) || kind.HasCategory(CategoryID.Coins) ? "icon_hand"
        : "icon_merging";

    public void UpdateItemInfo()
    {
        (BuyBtn.IsOn, SoldOut.IsOn) = (pack.Left > 0, pack.Left < 1);
        leftCount.Text = UI_WelcomeBack_Btn.IsDaily(pack) ? LanguageManager.GetText("GiftCentre/LeftToday").With(Math.Max(0, pack.Left)) : LanguageManager.GetText("GiftCentre/OnlyOnce");
    }

    /// <summary>After the first gems he is back on his land: the rest waits.</summary>
    public void Event_BuyClicked() =>
        UI_BillingGroup_Item.Buy(pack.Bill, UI_WelcomeBack_Btn.TimeLeft, pack.BillingId == Billing.WelcomeBackBillingID1 ? static () => UIPanel_BillingGroup.Open.Alive()?.ClickCloseBtnEvent() : null);
}
