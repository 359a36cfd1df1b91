namespace Nimbrook;

/// <summary>The time of a pass is over, and its next gift was near: it can still be had for gems, with all that waits besides. Whatever the player answers, the next period begins.</summary>
public sealed class UIPanel_BPReclaimPanel : PopupUIBase
{
    const float Near = 0.5f;                            // of the way to it

    sealed class Sale(IPassPeriod pass) : PopupUIBaseData
    {
        public readonly IPassPeriod Pass = pass;
    }

    static IPassPeriod? asked;                          // whose player has not answered yet, or will be asked as soon as the screen is free
    static bool isOpen;

    public UICommonIconItem DrawnObjectIconA = null!, DrawnObjectIconB = null!;        // of the paid row, and of the free one
    public Label VIPGemCost = null!, title = null!;

    IPassPeriod pass = null!;
    MissedStep step = null!;

    public static void Open(IPassPeriod pass)
    {
        if (pass.Missed is not { } step) return;

        (asked, isOpen) = (pass, true);
        UIManager.Instance.OpenUIPanel(step.Panel, UILayer.MostTop, afferentData: new Sale(pass));
    }

    /// <summary>Asks once, where the player is at home, and holds the period for so long.</summary>
    internal static bool IsAsking(IPassPeriod pass)
    {
        if (!isOpen && !AutoPanelC.MayOfferToday) Forget();             // another offer was quicker
        if (asked != null) return asked == pass;
        if (!Game.InAHomeArea && !Game.InDemonIsland || !AutoPanelC.MayOfferToday || pass.Missed is not { Share: >= Near, Price: > 0 }) return false;

        if (AutoPanelC.Instance.IsFree && AutoPanelC.Instance.Offer(() => Open(pass))) asked = pass;
        return true;
    }

    internal static void Forget() => (asked, isOpen) = (null, false);

    public override void InitPanel() => InitAsPopup();

    public override void InitFromAfferentData(PopupUIBaseData data)
    {
        pass = ((Sale)data).Pass;
        step = pass.Missed!;
        step.Tell?.Invoke("show_replenish", 1);
    }

    public override void OnRefresh()
    {
        if (step.Title is { } key) title.Text = LanguageManager.GetText(key);
        VIPGemCost.Text = $"{step.Price}";
        Currencies.MarkPrice(VIPGemCost, Currencies.CanAfford(CurrencyID.Premium, step.Price));
        DrawnObjectIconB.InitIconAsync(step.Free.IconName, step.Free.goodsCount);
        DrawnObjectIconA.Node.IsOn = step.Paid != null;
        if (step.Paid is { } paid) DrawnObjectIconA.InitIconAsync(paid.IconName, paid.goodsCount);
    }

    public void Event_Buy_Pressed()
    {
        if (!Currencies.CanAffordOrTip(CurrencyID.Premium, step.Price, useInfoText: false)) return;

        if (TryBuy(pass, step))
        {
            AudioPlayer.PlaySound("SFX_BuyFromShop");
            step.Tell?.Invoke("buy_replenish", step.Price);
        }
        ClickCloseBtnEvent();
    }

    /// <summary>Price, gift and all that waited are one step. False when it has been reached meanwhile: a second press buys nothing.</summary>
    internal static bool TryBuy(IPassPeriod pass, MissedStep step) => Trade.Buy(CurrencyID.Premium, step.Price, [], RewardFromType.Default, mark: () =>
    {
        if (pass.Missed?.Level != step.Level) return false;

        step.Reach();
        if (step.SpentOn is { } what) LocalDB.UpdateGemSpendInOneDay(what, step.Price);
        pass.ReceiveAll();
        return true;
    }) == TradeResult.Done;

    public void ClickCloseBtn() => UIPanel_SecondConfirm.Ask(this, UIPanel_SecondConfirm.KeyType.BPReclaim);
    public override void TapBeside() => ClickCloseBtn();

    public override void OnRemove()
    {
        Forget();
        PassEnd.Settle(pass);
    }
}
