namespace Nimbrook;

/// <summary>How much energy there is, when more comes, and what it costs at once.</summary>
public sealed class Component_Vexa_ModalEnergyInfo : PopupUIBase
{
    public Label labelAmount = null!, labelCap = null!, labelNext = null!, labelFull = null!, GemCost = null!, GemCostOfBoost = null!;
    public Slider slider = null!;
    public Node clock = null!, fillBtn = null!;

    long shownTime = -1;
    int shownAmount = -1;
    int wanted;                                         // for an islet that costs more than there is; 0: none

    public override void InitPanel() => InitAsPopup(cycle: UICycleType.Cycle);

    /// <summary>Who pays with gems sees how many he has.</summary>
    public override void OnShowBegin()
    {
        (shownTime, shownAmount, wanted) = (-1, -1, 0);
        UIPanel_MainPanel.Current?.SetFront("Gems", true);
    }

    /// <summary>It also tells when there is enough for an islet.</summary>
    public void WaitFor(int energy) => (wanted, shownAmount) = (energy, -1);

    public override void OnHideBegin() => UIPanel_MainPanel.Current?.SetFront("Gems", false);

    protected override void OnFrame()
    {
        long left = Currencies.GetEnergyToFullTime();
        int amount = Currencies.Energy;
        if (left == shownTime && amount == shownAmount) return;

        (shownTime, shownAmount) = (left, amount);
        ShowAmount(amount, Currencies.GetCurrencyCaps(CurrencyID.Energy));
        ShowTimes(left);
        ShowPrice(GemCost, Currencies.CostToRefillEnergy);
        ShowPrice(GemCostOfBoost, Currencies.CostToBoostEnergy);
    }

    void ShowAmount(int amount, int cap)
    {
        labelAmount.Text = amount.ToString();
        labelCap.Text = LanguageManager.GetText("Energy/Of").With(cap);
        slider.Value = Math.Min(1, (float)amount / cap);
    }

    void ShowTimes(long untilFull)
    {
        clock.IsOn = fillBtn.IsOn = untilFull > 0;
        long next = Math.Max(0, Currencies.s_nextEnergyTime?.SecondsLeft ?? 0);
        labelNext.Text = LanguageManager.GetText("Energy/Next").With($"{next / 60}:{next % 60:00}");
        labelFull.Text =
            wanted > Currencies.Energy ? LanguageManager.GetText("Energy/EnoughAgain").With(Timer.GetDisplayString(Currencies.SecondsUntilEnergy(wanted), false, 2))
            : untilFull > 0 ? LanguageManager.GetText("Energy/FullAgain").With(Timer.GetDisplayString(untilFull, false, 2))
            : LanguageManager.GetText("Energy/Full");
    }

    static void ShowPrice(Label price, int gems)
    {
        price.Text = gems.ToString();
        Currencies.MarkPrice(price, Currencies.CanAfford(CurrencyID.Premium, gems));
    }

    public void Event_FillClicked() => Currencies.ShowRefillEnergyDialog();
    public void Event_BoostClicked()
    {
        if (Currencies.IsFull(CurrencyID.Energy)) UIManager.Show(Consts.UIPanel_EnergyBuyLimit);
        else Currencies.ShowBoostEnergyDialog();
    }
}
