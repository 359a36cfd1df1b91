namespace Nimbrook;

/// <summary>How far the camp has come, how much time is left, and the gift. On its second tab lies the pack.</summary>
public sealed class TimedTaskPanel : PackPanel
{
    public bool healsLand;                      // by its template; else it is the blessing
    // filled by the template
    public Node tab_event = null!, tab_pack = null!, tab_event_off = null!, tab_pack_off = null!, container_event = null!, container_pack = null!;
    public Slider slider = null!;
    public Label label_Slider = null!, packDesc = null!, label_Buy = null!;
    public List<UICommonIconItem> itemlist = [], packItemlist = [];
    public Node btn_Receive = null!, btn_NotEnough = null!, btn_Buy = null!, btn_SellOut = null!;

    TimedPhase? shown;

    TimedTask Task => healsLand ? LandBaronManager.Instance : AngelBenedictionManager.Instance;
    protected override bool IsOffered => Task.IsOpen;
    protected override DateTime Ends => Task.GetCurrentPhaseEndTime;

    public override void OnShowBegin()
    {
        shown = null;
        packDesc.Text = CnConst.Common.LimitBuy.With("1");
        ShowTask();
        base.OnShowBegin();
    }

    public void ShowTask() => SwitchTab(isPack: false);
    public void ShowPack() => SwitchTab(isPack: true);

    void SwitchTab(bool isPack)
    {
        (container_event.IsOn, tab_event.IsOn, tab_event_off.IsOn) = (!isPack, !isPack, isPack);
        (container_pack.IsOn, tab_pack.IsOn, tab_pack_off.IsOn) = (isPack, isPack, !isPack);
    }

    protected override void Refresh()
    {
        if (Task.Phase is not { } phase) return;

        int needed = Math.Max(1, phase.To - phase.From), have = Math.Clamp(Task.Have - phase.From, 0, needed);
        (slider.Value, label_Slider.Text) = ((float)have / needed, $"{have} / {needed}");
        btn_Receive.IsOn = Task.CanReceive;
        btn_NotEnough.IsOn = !btn_Receive.IsOn;
        btn_Buy.IsOn = !Task.GetPackBuyState;
        btn_SellOut.IsOn = !btn_Buy.IsOn;
        if (shown == phase) return;

        shown = phase;
        itemlist.ShowGoods(GoodsData.GetGoodsData(phase.rewards));
        if (Task.Pack is not { } pack) return;

        packItemlist.ShowGoods(GoodsData.GetGoodsData(pack.rewards));
        label_Buy.ShowPrice(pack.billingID);
    }

    public void ClickReceive()
    {
        GivesFrom = [.. itemlist.Select(static item => item.Node)];
        if (!Task.Receive()) return;

        Follow();
        Icon_BasePack.RefreshState();
    }

    public void ClickBuyPack()
    {
        if (Task.Pack is { } pack && !Task.GetPackBuyState) Buy(pack.billingID, GoodsData.GetGoodsData(pack.rewards), [.. packItemlist.Select(static item => item.Node)]);
    }
}
