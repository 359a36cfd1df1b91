namespace Nimbrook;

/// <summary>Sells something that stands on the land, with all that is in it.</summary>
public class UIPanel_DeluxeChest : PackPanel
{
    public Label price = null!, percent = null!;
    public List<UICommonIconItem> icons = [];
    public Node clock = null!;
    public Node? no;                            // beside the button that buys, where the panel has such a refusal

    protected LandOffer chest = null!;

    protected override bool IsOffered => chest.IsOffered;
    protected override DateTime Ends => chest.IsGift ? DateTime.MaxValue : chest.Ends;

    public override void InitFromAfferentData(PopupUIBaseData data)
    {
        chest = ((UIPanelData_LandOffer)data).Chest;
        price.ShowPrice(chest.BillingID);
        percent.ShowWorth(chest.BillingID, LanguageManager.Percent(chest switch { ChestAutomaticRegister one => $"+{one.Percent}%", Element_GiftChestOrb => Element_GiftChestOrb.Percent, _ => "" }));
        icons.ShowGoods(chest.Goods);
        if (chest.IsGift) ShowAsGift();
    }

    void ShowAsGift()
    {
        clock.IsOn = false;
        var buy = price.Node.Parent!;
        if (no.Alive() is not { IsOn: true } refusal) return;

        refusal.IsOn = false;
        buy.Position = (buy.Position + refusal.Position) / 2;
    }

    protected override void Refresh() { }

    public virtual void ClickBuyBtnEvent()
    {
        if (chest is DeluxeNewbieChest) DeluxeNewbieChest.CountClick();
        Buy(chest.BillingID, chest.Goods, [.. icons.Select(static icon => icon.Node)]);
    }

    public override void OnRemove() => chest.Closed();
}
