namespace Nimbrook;

/// <summary>One size of the gift.</summary>
public sealed class UI_EnergyGift_Item : Component
{
    public List<UICommonIconItem> icons = [];           // filled by the template
    public Label price = null!;
}

/// <summary>Three sizes of work without a break, with something to gather beside each.</summary>
public sealed class UIPanel_EnergyGift : PackPanel
{
    public List<UI_EnergyGift_Item> sizes = [];

    List<List<GoodsData>> goods = [];

    protected override bool IsOffered => EnergyGift.IsOpen;
    protected override DateTime Ends => EnergyGift.Ends;

    public override void OnShowBegin()
    {
        goods = EnergyGift.RewardGroups;
        for (int i = 0; i < sizes.Count && i < goods.Count; i++)
        {
            sizes[i].icons.ShowGoods(goods[i]);
            sizes[i].price.ShowPrice(EnergyGift.BillingIds[i]);
        }
        base.OnShowBegin();
    }

    protected override void Refresh() { }

    public void Event_Buy1() => Buy(0);
    public void Event_Buy2() => Buy(1);
    public void Event_Buy3() => Buy(2);

    void Buy(int size)
    {
        if (size < goods.Count) Buy(EnergyGift.BillingIds[size], goods[size], sizes[size].Node);
    }
}
