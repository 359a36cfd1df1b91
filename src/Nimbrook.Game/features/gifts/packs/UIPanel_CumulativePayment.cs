namespace Nimbrook;

/// <summary>How much was paid so far, and a row for each amount that gives something.</summary>
public sealed class UIPanel_CumulativePayment : PackPanel
{
    public Label phaseNum = null!, nextLevelLabel = null!;      // filled by the template
    public Slider slider = null!;
    public Node grid = null!;
    public UI_CumulativeItem itemPrefab = null!;

    readonly List<UI_CumulativeItem> cards = [];

    protected override bool IsOffered => CumulativePaymentManager.IsOpen;
    protected override DateTime Ends => CumulativePaymentManager.Ends;

    protected override void Refresh()
    {
        var phases = CumulativePaymentManager.Phases;
        int reached = CumulativePaymentManager.GetCurPhase;
        phaseNum.Text = $"{reached}";
        slider.Value = CumulativePaymentManager.GetSliderValue;
        nextLevelLabel.Text = CumulativePaymentManager.CheckIfCanReceive && reached == phases.Count
            ? LanguageManager.GetText("Challenge/AllReached")
            : reached == phases.Count
            ? CnConst.CumulativePayment.ReceivedAllReward
            : CnConst.CumulativePayment.NextLevelLabel.With(phases[reached].needPayNum - CumulativePaymentManager.curPayNum, reached + 1);

        while (cards.Count < phases.Count) cards.Add(itemPrefab.Node.Copy(grid).Get<UI_CumulativeItem>()!);
        for (int i = 0; i < cards.Count; i++) cards[i].SetInfo(phases.ElementAtOrDefault(i), this);
    }

    public void ClickBuyBtn() => PremiumShopSystem.ShowPanel();

    public void Receive(CumulativePaymentConfigData phase, IEnumerable<Node> from)
    {
        GivesFrom = [.. from];
        if (!CumulativePaymentManager.Receive(phase)) return;

        Follow();
        Icon_BasePack.RefreshState();
    }
}
