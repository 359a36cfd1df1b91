using static Nimbrook.GemChests;

namespace Nimbrook;

/// <summary>Four chests side by side, with what they hold.</summary>
public sealed class UIPanel_NewCommon_DiamondPack : PopupUIBase
{
    public UI_GemChest[] chests = [];                                   // from the template
    public Node shipPlace = null!;

    int shownSecond = -1;

    GemChests shop = null!;

    public override void InitPanel() => InitAsPopup(new() { closeToCollectToShipImmediately = false, levelShipPos = shipPlace });

    public override void OnShowBegin()
    {
        base.OnShowBegin();
        if (EventArea.Here is not { } area) { ClickCloseBtnEvent(); return; }

        shop = new(area);
        if (shop.HasFree) QmAnalyticsHelper.FirebaseTrackEvent("remains_freechest_show");
        for (int i = 0; i < chests.Length; i++) chests[i].Show(this, shop, (Chest)i);
    }

    /// <summary>A new day brings a new chest, and gems may come while it is open.</summary>
    protected override void OnFrame()
    {
        if (shop == null || shownSecond == (int)UI_EventTimeLeft.serTime) return;

        shownSecond = (int)UI_EventTimeLeft.serTime;
        Refresh();
    }

    void Refresh()
    {
        foreach (var chest in chests) chest.Refresh();
    }

    internal void Take(UI_GemChest from, Chest chest, Way way)
    {
        if (way == Way.Clip) shop.Watch(result => See(result, from, chest));
        else if (way == Way.Free) See(shop.Take(chest, way), from, chest);
        else if (shop.CostOf(chest) > Currencies.Premium) See(TradeResult.TooDear, from, chest);
        else if (MatchObjectDefinition.GetDefinition(shop.NameOf(chest)) is { } kind)
            ModalConfirmPurchaseDefinition.Ask(UILayer.MostTop, kind.Name, CurrencyID.Premium, shop.CostOf(chest), kind, () => See(shop.Take(chest, way), from, chest));
    }

    /// <summary>It is the player's already; now it flies, and its light with it.</summary>
    void See(TradeResult result, UI_GemChest from, Chest chest)
    {
        if (result == TradeResult.TooDear) Currencies.ShowNotEnoughPremiumCurrency();
        if (result != TradeResult.Done || !Node || !isShowUI) return;

        AudioPlayer.PlaySound("lotto_common");
        GoodsShipManager.Instance.ReadyFlyToShip([new(shop.NameOf(chest), "", false)], from.Node);
        EventLevelScoreRewardPanel.ShowGain(shop.PointsOf(chest), from.Node.WorldPosition);
        Refresh();
    }
}

/// <summary>One of the chests.</summary>
public sealed class UI_GemChest : Component
{
    // From the template.
    public UICommonIconItem icon = null!;
    public UICommonIconItem[] loot = [];
    public Label[] prices = [];
    public Label pointsLabel = null!;
    public Node Btn_Free = null!, Btn_FreeAD = null!, Btn_FreeBuy = null!, Btn_Buy = null!, shines = null!;

    UIPanel_NewCommon_DiamondPack panel = null!;
    GemChests shop = null!;
    Chest chest;
    readonly DoubleTap gift = new();

    public void Show(UIPanel_NewCommon_DiamondPack panel, GemChests shop, Chest chest)
    {
        (this.panel, this.shop, this.chest) = (panel, shop, chest);
        icon.InitIconAsync(shop.NameOf(chest), 0);
        var inside = LootOf(shop.NameOf(chest)).ToList();
        for (int i = 0; i < loot.Length; i++)
        {
            loot[i].Node.IsOn = i < inside.Count;
            if (i >= inside.Count) continue;

            loot[i].InitIconAsync(inside[i].Thing, 1);
            loot[i].countLabel.Text = $"x{inside[i].Count.ToReadableString()}";
        }
        Refresh();
    }

    public void Refresh()
    {
        bool isSmall = chest == Chest.free;
        pointsLabel.Text = $"+{shop.PointsOf(chest):N0}";
        Btn_Free.IsOn = shines.IsOn = isSmall && shop.HasFree;
        Btn_FreeAD.IsOn = Btn_FreeBuy.IsOn = isSmall && shop.HasClip;
        Btn_Buy.IsOn = !Btn_Free.IsOn && !Btn_FreeAD.IsOn;
        foreach (var price in prices)
        {
            price.Text = $"{shop.CostOf(chest)}";
            Currencies.MarkPrice(price, Currencies.CanAfford(CurrencyID.Premium, shop.CostOf(chest)));
        }
    }

    public void OnFree()
    {
        gift.NoteFirst();
        panel.Take(this, chest, Way.Free);
    }

    // Both come to the place of the free one, where the second tap of a double tap finds them.

    public void OnClip()
    {
        if (!gift.IsSecond) panel.Take(this, chest, Way.Clip);
    }

    public void OnBuy()
    {
        if (!gift.IsSecond) panel.Take(this, chest, Way.Gems);
    }
}
