namespace Nimbrook;

/// <param name="ItemName">What is sold.</param>
/// <param name="ExBuyAction">When it was bought.</param>
public sealed class UIPanel_AirBalloon_DiamondData(string ItemName, Action? ExBuyAction) : PopupUIBaseData
{
    public readonly string ItemName = ItemName;
    public readonly Action? ExBuyAction = ExBuyAction;
}

/// <summary>One more of something for gems, for less than elsewhere.</summary>
public sealed class UIPanel_AirBalloon_Diamond : PopupUIBase
{
    const float ShareOfPrice = 0.6f;

    // filled by the template
    public UICommonIconItem _itemCard = null!;
    public Label _label_desc = null!, _label_cost = null!, _label_oldPrice = null!;
    public Node shipPlace = null!;

    UIPanel_AirBalloon_DiamondData? _data;
    MatchObjectDefinition? _matchDef;
    int _cost;

    public override bool AsksForGems => true;

    internal static int PriceOf(int fullPrice) => (int)(fullPrice * ShareOfPrice);

    public override void InitPanel()
    {
        InitAsPopup(speed: UITweenSpeed.Slow);
        ShipSetting = new() { closeToCollectToShipImmediately = false, homeShipPos = shipPlace, levelShipPos = shipPlace };
    }

    public override void InitFromAfferentData(PopupUIBaseData data) => _data = (UIPanel_AirBalloon_DiamondData)data;

    public override void OnShowBegin()
    {
        if (!MatchObjectDefinition.TryGetValue(_data?.ItemName ?? "", out _matchDef))
        {
            Log.Error($"the balloon carries \"{_data?.ItemName}\", which does not exist");
            ClickCloseBtnEvent();
            return;
        }

        int fullPrice = _matchDef.GetDupeCostGems(Game.InAnEventArea);
        _cost = PriceOf(fullPrice);
        _itemCard.InitIconAsync(_matchDef.PrefabName, 1);
        _label_desc.Text = LanguageManager.GetText("Offers/Balloon/Body").With(_matchDef.Name);
        (_label_cost.Text, _label_oldPrice.Text) = ($"{_cost}", $"{fullPrice}");
        Currencies.MarkPrice(_label_cost, Currencies.CanAfford(CurrencyID.Premium, _cost));
        QmAnalyticsHelper.TrackNormalStatistics("AirShop_Item", QmAnalyticsHelper.ActionType.Open);
    }

    /// <summary>The first press counts.</summary>
    public void Event_Buy()
    {
        if (_matchDef is not { } sold || !isShowUI) return;

        _matchDef = null;
        var result = Trade.Buy(CurrencyID.Premium, _cost, [new(sold.PrefabName, "", false)], RewardFromType.Default, () =>
        {
            LocalDB.UpdateGemSpendInOneDay(GemSpendTo.GemBottle, _cost);
            return true;
        });
        if (result == TradeResult.Done)
        {
            _data!.ExBuyAction?.Invoke();
            QmAnalyticsHelper.TrackNormalStatistics("AirShop_Item", QmAnalyticsHelper.ActionType.Buy, $"{_cost}", sold.PrefabName);
        }
        ClickCloseBtnEvent();
        if (result == TradeResult.TooDear) Currencies.ShowNotEnoughPremiumCurrency();
    }
}
