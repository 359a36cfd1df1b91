/*
 * Sells up to two bundles of goods for the running half. UI_MergeChallengeGift_Btn supplies the
 * goods, billing ids and bought flags; the panel fills its items on showing and passes a press on
 * to the purchase by index, so items, goods and ids must keep the same order.
 */
namespace Nimbrook;

/// <summary>One of the two heaps.</summary>
public sealed class UI_MergeChallengeGift_Item : Component
{
    public List<UICommonIconItem> icons = [];           // filled by the template
    public Label price = null!;
    public Node buy = null!, soldOut = null!;
}

/// <summary>Sells what the merge challenge is about.</summary>
public sealed class UIPanel_MergeChallengeGift : PackPanel
{
    public List<UI_MergeChallengeGift_Item> gifts = [];

    List<List<GoodsData>> goods = [];

    protected override bool IsOffered => UI_MergeChallengeGift_Btn.IsRunning;
    protected override DateTime Ends => MiniBattlePassSystem.Instance.ReclaimTime;

    public override void OnShowBegin()
    {
        // Kept from here on, because Gifts is worked out anew at each read; what is bought is then
        // what was shown.
        goods = UI_MergeChallengeGift_Btn.Gifts;
        for (int i = 0; i < goods.Count; i++)
        {
            gifts[i].icons.ShowGoods(goods[i]);
            gifts[i].price.ShowPrice(UI_MergeChallengeGift_Btn.BillingIds[i]);
        }
        base.OnShowBegin();
    }

    protected override void Refresh()
    {
        // The inner assignment sets the sold-out mark, and the buy button gets its opposite.
        for (int i = 0; i < gifts.Count; i++) gifts[i].buy.IsOn = !(gifts[i].soldOut.IsOn = UI_MergeChallengeGift_Btn.IsBought(i));
    }

    public void Event_Buy_L_Pressed() => Buy(0);
    public void Event_Buy_R_Pressed() => Buy(1);

    void Buy(int gift)
    {
        // With no goods for the running challenge the list is empty, and a press does nothing.
        if (gift < goods.Count) Buy(UI_MergeChallengeGift_Btn.BillingIds[gift], goods[gift], gifts[gift].Node);
    }
}
