namespace Nimbrook;

/// <summary>A tab of the shop. The number tells what waits behind it.</summary>
public sealed class Component_Vexa_UberShop_Tab : Component
{
    const float StepForward = 12;                       // the chosen tab looks out further

    // from the template
    public ShopTab shop;
    public Image plate = null!;
    public Node shopIcon = null!, lockIcon = null!, pip = null!;
    public Label pipCount = null!;
    [MayBeEmpty] public Node MaplePip = null!;          // where leaf baskets are

    float? place;
    bool isSelected;

    public void SetBtnState(bool isSelected)
    {
        this.isSelected = isSelected;
        place ??= Node.Position.X;
        Node.Position = Node.Position with { X = place.Value - (isSelected ? StepForward : 0) };
        plate.PictureName = isSelected ? "tab_side_on" : "tab_side_off";
        Refresh();
    }

    public void Refresh()
    {
        bool canOpen = UberShopSystem.CanOpen(shop);
        (shopIcon.IsOn, lockIcon.IsOn) = (canOpen, !canOpen);
        MaplePip.IsOn = Game.InAHomeArea && LeafActivityManager.Instance.IsActivityNow;
        Node.IsOn = canOpen || Game.InAHomeArea && shop is not (ShopTab.Island or ShopTab.Offers);            // elsewhere it would never open
        int news = isSelected ? 0 : UberShopSystem.NewsOf(shop);
        pip.IsOn = news > 0;
        pipCount.Text = news.ToString();
    }
}
