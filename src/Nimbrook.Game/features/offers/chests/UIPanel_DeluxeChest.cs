namespace Nimbrook;

/// <summary>Sells something that stands on the land, with all that is in it.</summary>
public class UIPanel_DeluxeChest : PackPanel
{
    public Label price = null!, percent = null!;
    public List<UICommonIconItem> icons = [];

    protected LandOffer chest = null!;

    protected override bool IsOffered => chest.IsOffered;
    protected override DateTime Ends => chest.Ends;

    public override void InitFromAfferentData(PopupUIBaseData data)
    {
        chest = ((UIPanelData_LandOffer)data).Chest;
        price.Text = UIGlobal.GetOrrinIdPrice(chest.BillingID);
        LuckyPackManager.Instance.CreateSign(price.Node.Parent!, chest.BillingID);
        percent.ShowWorth(chest.BillingID, LanguageManager.Percent(chest switch { ChestAutomaticRegister one => $"+{one.Percent}%", Element_GiftChestOrb => Element_GiftChestOrb.Percent, _ => "" }));
        icons.ShowGoods(chest.Goods);
    }

    protected override void Refresh() { }

    public virtual void ClickBuyBtnEvent()
    {
        if (chest is DeluxeNewbieChest) DeluxeNewbieChest.CountClick();
        Buy(chest.BillingID, chest.Goods, [.. icons.Select(static icon => icon.Node)]);
    }

    public override void OnRemove() => chest.Closed();
}
