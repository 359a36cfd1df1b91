namespace Nimbrook;

/// <summary>While the boat is on its way: how long still, an early end for gems, and back again from where it left.</summary>
public sealed class UIPanel_DemonShip_GemComplete : PopupUIBase
{
    // filled by the template
    public Label timeLeft = null!, cost = null!;
    public Slider progress = null!;
    public Node buyBtn = null!, freeBtn = null!, cancelBtn = null!;

    int gemCost, shownSecond = -1;

    static DemonShipManager Boat => DemonShipManager.Instance;

    public override void InitPanel() => InitAsPopup();

    public override void OnRefresh()
    {
        cancelBtn.IsOn = Boat.IsGone;
        ShowNow(Boat.ShippingTimeLeft());
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!isShowUI) return;

        int left = Boat.ShippingTimeLeft();
        if (left == 0) ClickCloseBtnEvent();
        else if (left != shownSecond) ShowNow(left);
    }

    /// <summary>The price falls with the time.</summary>
    void ShowNow(int left)
    {
        shownSecond = left;
        gemCost = UIUtils.GetSkipTimeCrystal(left, freeLeft: true);
        timeLeft.Text = UIGlobal.GetFormatTime(left);
        progress.Value = 1 - left / (float)DemonShipManager.ShipSpendTime.TotalSeconds;
        (buyBtn.IsOn, freeBtn.IsOn) = (gemCost > 0, gemCost == 0);
        cost.Text = $"{gemCost}";
        Currencies.MarkPrice(cost, Currencies.CanAfford(CurrencyID.Premium, gemCost));
    }

    public void Event_ConfirmClicked()
    {
        if (isShowUI && Boat.FastShip(gemCost)) ClickCloseBtnEvent();
    }

    public void Event_CancelClicked()
    {
        if (!isShowUI) return;

        Boat.CancelShip();
        ClickCloseBtnEvent();
    }
}
