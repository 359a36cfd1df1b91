namespace Nimbrook;

/// <summary>The panel of an offer beside the board. It only shows: what is bought or taken is the player's before anything moves.</summary>
public abstract class PackPanel : PopupUIBase
{
    public Label? countDown;                    // filled by the template, when the offer ends some day
    public Node shipPlace = null!;

    int shownSecond = -1;
    bool wasOffered;

    /// <summary>From where things fly into the ship.</summary>
    protected Node[] GivesFrom = [];

    protected abstract bool IsOffered { get; }
    protected virtual DateTime Ends => DateTime.MaxValue;
    protected virtual int DaysItLasts => 0;     // none: what it brings is for good

    public override void InitPanel()
    {
        InitAsPopup(speed: UITweenSpeed.Slow);
        ShipSetting = new() { closeToCollectToShipImmediately = false, homeShipPos = shipPlace, levelShipPos = shipPlace };
    }

    public override void OnShowBegin() => Follow();

    /// <summary>What can change while it is open.</summary>
    protected abstract void Refresh();

    protected override void OnFrame()
    {
        if (isShowUI && shownSecond != (int)Time.RealNow) Follow();
    }

    /// <summary>Shows how things stand now. With its offer the panel goes, too.</summary>
    protected void Follow()
    {
        shownSecond = (int)Time.RealNow;
        bool isOver = wasOffered && !IsOffered;
        wasOffered = IsOffered;
        if (isOver)
        {
            ClickCloseBtnEvent();
            return;
        }
        countDown.Alive()?.Text = UIGlobal.GetFormatTime(Ends - TimeC.Cn.Now);
        Refresh();
    }

    /// <summary>Nobody pays twice because the first payment is slow.</summary>
    protected void Buy(int billingId, List<GoodsData> goods, params Node[] from)
    {
        if (Billing.HasOpenOrder(billingId))
        {
            Toast.ShowTip(LanguageManager.GetText("Packs/OnItsWay"), InfoTextColorID.Yellow, Toast.TextTypeID.Text);
            return;
        }

        GivesFrom = from;
        if (DaysItLasts > 0) Billing.SellForDays(DaysItLasts, billingId);
        else Billing.SellUntil(Ends, billingId);
        Billing.Instance.MainPayWithCallBack(billingId, goods, () =>
        {
            if (!IsDestroyed) OnBought();
            Icon_BasePack.RefreshState();
        });
    }

    protected virtual void OnBought()
    {
        if (isShowUI) Follow();
    }

    public override Vector3[]? GetRewardItemsPos() => GivesFrom.Length == 0 ? null : [.. GivesFrom.Select(static place => place.WorldPosition)];
}
