namespace Nimbrook;

/// <summary>A row for each number of days that gives a gift.</summary>
public sealed class UIPanel_CumulativeByDay : PackPanel
{
    public Node grid = null!;                       // filled by the template
    public UI_CumulativeByDayItem itemPrefab = null!;

    readonly List<UI_CumulativeByDayItem> cards = [];

    protected override bool IsOffered => CumulativeByDayManager.IsOpen;
    protected override DateTime Ends => CumulativeByDayManager.Ends;

    protected override void Refresh()
    {
        var stages = CumulativeByDayManager.Stages;
        while (cards.Count < stages.Count) cards.Add(itemPrefab.Node.Copy(grid).Get<UI_CumulativeByDayItem>()!);
        for (int i = 0; i < cards.Count; i++) cards[i].SetInfo(stages.ElementAtOrDefault(i), this);
    }

    public void ClickGoto()
    {
        ClickCloseBtnEvent();
        PremiumShopSystem.ShowPanel();
    }

    public void Receive(CumulativeByDayConfigData stage, IEnumerable<Node> from)
    {
        GivesFrom = [.. from];
        if (!CumulativeByDayManager.Receive(stage)) return;

        Follow();
        Icon_BasePack.RefreshState();
    }
}

/// <summary>So many days with a purchase, and what they give.</summary>
public sealed class UI_CumulativeByDayItem : Component
{
    public Label needPayNum = null!, progressLabel = null!;     // filled by the template
    public List<UICommonIconItem> itemList = [];
    public Node btn_Receive = null!, btn_NotEnough = null!, finishIcon = null!;

    CumulativeByDayConfigData? curData;
    UIPanel_CumulativeByDay panel = null!;

    public void SetInfo(CumulativeByDayConfigData? stage, UIPanel_CumulativeByDay panel)
    {
        Node.IsOn = stage != null;
        if (stage == null) return;

        if (curData != stage) itemList.ShowGoods(GoodsData.GetGoodsData(stage.rewards));
        (curData, this.panel) = (stage, panel);
        needPayNum.Text = LanguageManager.GetText("PaidDays/On").With(stage.needPayDay);
        progressLabel.Text = $"{Math.Min(CumulativeByDayManager.curPayDay, stage.needPayDay)} / {stage.needPayDay}";
        finishIcon.IsOn = CumulativeByDayManager.GetFinishState(stage);
        btn_Receive.IsOn = CumulativeByDayManager.CheckIfCanReceivePhase(stage);
        btn_NotEnough.IsOn = !finishIcon.IsOn && !btn_Receive.IsOn;
    }

    public void ClickReceiveBtn() => panel.Receive(curData!, itemList.Select(static item => item.Node));
}
