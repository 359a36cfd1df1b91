/*
 * Shows the gem bank in two states: choosing a time and an amount, or waiting for a deposit to
 * ripen. Each card passes its tap to Choose, and each action ends in Refresh, which rebuilds the
 * page from GemBank. The page itself keeps only the chosen business and the amount on the slider;
 * the deposit belongs to the bank.
 */
namespace Nimbrook;

/// <summary>The bank: first for how long, then how much; afterwards how long it still takes.</summary>
public sealed class EventItem_GoldStorage : EventItem
{
    const int SecondsPerDay = 86400;

    public List<Event_GoldStorageCard> goldStorageCard = [];        // filled by the template
    public Node depositInfoGO = null!, progressInfoGO = null!;
    public Slider depositScrollBar = null!, timeSlider = null!;
    public Label count = null!, allReward = null!, timerCountDownLabel = null!, withdrawBtnLabel = null!;

    /// <summary>
    /// Begins with the last entry, the 30 days, which is free for everybody.
    /// </summary>
    BankBusiness chosen = GemBank.BusinessConfig[^1];
    int depositCount;

    static GemBank Bank => SaleManager.Instance.gemBank;

    public override int Waiting => Bank.IsExpire ? 1 : 0;

    public override void Refresh()
    {
        depositScrollBar.Changed = Drag;
        // A running deposit decides the business shown, whatever was chosen before. If its id is
        // no longer known, the earlier choice stays.
        if (Bank.HasDeposit && GemBank.GetBusinessById(Bank.SaveId) is { } held) chosen = held;
        // Cards and businesses are matched by index, so the template may not hold more cards than
        // BusinessConfig has entries.
        for (int i = 0; i < goldStorageCard.Count; i++) goldStorageCard[i].RefreshInfo(GemBank.BusinessConfig[i], chosen, this);

        depositInfoGO.IsOn = !Bank.HasDeposit;
        progressInfoGO.IsOn = Bank.HasDeposit;
        // The amount starts at 0 and is lifted to the minimum here, so 0 becomes 1000 before the
        // slider and the deposit button use it.
        depositCount = Math.Clamp(depositCount, chosen.minNumber, chosen.maxNumber);
        // The slider runs from 0 to 1 between the limits: 1250 of 1000 to 1500 gives 0.5. The
        // limits must differ, or this divides by zero.
        depositScrollBar.Value = (float)(depositCount - chosen.minNumber) / (chosen.maxNumber - chosen.minNumber);
        ShowCount(Bank.HasDeposit ? Bank.SaveGemNumber : depositCount);
        if (Bank.HasDeposit) ShowTime();
    }

    /// <summary>
    /// The reverse of the sum in Refresh: 0.5 gives 1250, rounded to whole gems.
    /// </summary>
    void Drag(float value) => ShowCount(depositCount = (int)MathF.Round(value * (chosen.maxNumber - chosen.minNumber) + chosen.minNumber));

    void ShowCount(int gems)
    {
        count.Text = $"{gems}";
        allReward.Text = $"{chosen.WithInterest(gems)}";
    }

    void ShowTime()
    {
        int total = chosen.days * SecondsPerDay, passed = TimeStamp.GetElapsedSecondsSince(Bank.SaveTime);
        timeSlider.Value = (float)passed / total;
        timerCountDownLabel.Text = UIGlobal.GetFormatTime(Math.Max(0, total - passed));
        withdrawBtnLabel.Text = LanguageManager.GetText(Bank.IsExpire ? "SceneUI/Event/GoldStorage_Collect" : "SceneUI/Event/GoldStorage_Quit");
    }

    public void Choose(BankBusiness business)
    {
        if (!Bank.IsUnlocked(business))
        {
            // Only one order at a time is started for the unlock. The answer may come after the
            // page is gone, hence the check before redrawing.
            if (!Billing.HasOpenOrder(Billing.GemBankBillingID)) Billing.Instance.MainPayWithCallBack(Billing.GemBankBillingID, null, () => { if (!IsDestroyed) Refresh(); });
            return;
        }

        // While gems are saved, a tap on another card must not change the time and interest shown.
        if (!Bank.HasDeposit) chosen = business;
        Refresh();
    }

    public void ClickDepositBtn()
    {
        Bank.SaveGem(chosen.keyId, depositCount);
        Refresh();
    }

    public void ClickWithdrawBtn()
    {
        // Serves both labels of the button: TakeGem itself decides whether interest is added.
        Bank.TakeGem(Bank.SaveId);
        Refresh();
    }
}

/// <summary>For so many days, with so much interest.</summary>
public sealed class Event_GoldStorageCard : Component
{
    public Label upTitleLabel = null!, rateCount = null!, price = null!;       // filled by the template
    public Node selected = null!, LockGO = null!;

    BankBusiness business = null!;
    EventItem_GoldStorage page = null!;

    public void RefreshInfo(BankBusiness business, BankBusiness chosen, EventItem_GoldStorage page)
    {
        (this.business, this.page) = (business, page);
        upTitleLabel.Text = business.Name;
        rateCount.Text = LanguageManager.Percent($"+{business.rate}%");
        selected.IsOn = business == chosen;
        LockGO.IsOn = !SaleManager.Instance.gemBank.IsUnlocked(business);
        if (LockGO.IsOn) price.ShowPrice(Billing.GemBankBillingID);
    }

    public void ClickCard() => page.Choose(business);
}
