namespace Nimbrook;

public enum QmBoosterType { None, ShovelSelected, BombSelected, SwapperSelected }

/// <summary>Sells one kind of booster, singly or by the handful. No place uses them today, so only the gallery opens it.</summary>
public sealed class Component_Vexa_Modal_BoosterShop : PopupUIBase
{
    public Label header = null!, owned = null!, labelCostOfOne = null!, labelCostOfBundle = null!, countOfBundle = null!;
    public Image thing = null!;

    /// <summary>Two kinds of price: for one, and for as many as the bundle holds.</summary>
    sealed record Ware(CurrencyID Booster, string Name, string Picture, int Price, int BundlePrice, int BundleSize);

    Ware ware = null!;

    static Ware WareOf(QmBoosterType type) => type switch
    {
        QmBoosterType.BombSelected => new(CurrencyID.Booster_Bomb, "Booster/Bomb", "icon_bomb", Currencies.k_PremiumCostBomb, Currencies.k_PremiumCostBundleBomb, Currencies.k_BombBundleSize),
        QmBoosterType.SwapperSelected => new(CurrencyID.Booster_Swapper, "Booster/Swapper", "icon_swapper", Currencies.k_PremiumCostSwapper, Currencies.k_PremiumCostBundleSwapper, Currencies.k_SwapperBundleSize),
        _ => new(CurrencyID.Booster_Shovel, "Booster/Shovel", "icon_shovel", Currencies.k_PremiumCostShovel, Currencies.k_PremiumCostBundleShovel, Currencies.k_ShovelBundleSize),
    };

    public static void Open(QmBoosterType type) => UIManager.Instance.OpenUIPanel(
        "Prefabs/Vexa/GameUI/UIPanel_BoosterShop", UILayer.Popup, success: panel => (panel as Component_Vexa_Modal_BoosterShop).Alive()?.Show(type));

    public override void InitPanel() => InitAsPopup();

    void Show(QmBoosterType type)
    {
        ware = WareOf(type);
        header.Text = LanguageManager.GetText(ware.Name);
        thing.PictureName = ware.Picture;
        countOfBundle.Text = $"x{ware.BundleSize}";
        (labelCostOfOne.Text, labelCostOfBundle.Text) = ($"{ware.Price}", $"{ware.BundlePrice}");
        owned.Text = $"{Currencies.GetCurrencyAmount(ware.Booster)}";
    }

    public void ShovelTapped() => Show(QmBoosterType.ShovelSelected);
    public void BombTapped() => Show(QmBoosterType.BombSelected);
    public void SwapperTapped() => Show(QmBoosterType.SwapperSelected);

    public void OnPurchaseSingleClicked() => PurchaseAndCreditBooster(1, ware.Price);
    public void OnPurchaseBundleClicked() => PurchaseAndCreditBooster(ware.BundleSize, ware.BundlePrice);

    /// <summary>All of it is there, also where more than that was to be had only now and then.</summary>
    void PurchaseAndCreditBooster(int quantity, int price)
    {
        if (!Trade.Pay(CurrencyID.Premium, price, null, () => Currencies.Credit(ware.Booster, quantity, forceAdd: true, "CreditBooster"))) return;

        AudioPlayer.PlaySound("SFX_BuyBoost");
        ClickCloseBtnEvent();
    }
}
