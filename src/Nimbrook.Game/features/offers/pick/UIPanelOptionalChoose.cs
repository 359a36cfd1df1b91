/*
 * Lists the things to pick from and sells what was put together. OnRefresh makes an entry for each
 * thing, all on the same OwnChoice, and OnShowBegin hands that choice to the picked row. From then
 * on each change travels as a message: this panel renews the marks, while the row registers by
 * itself and renews counts and price.
 */
namespace Nimbrook;

/// <summary>The player puts together what he buys. The price follows each tap.</summary>
public sealed class UIPanelOptionalChoose : PackPanel, MsgMediator
{
    // from the template
    public UIOwnChoice picked = null!;
    public ScrollView selectItemScrollView = null!;
    public Grid selectItemGrid = null!;
    public UIOptionalSelectItem selectItemPrefab = null!;
    public bool isInShop;                               // with more places, and at any time

    readonly List<UIOptionalSelectItem> selectItemList = [];

    /// <summary>
    /// Shop and limited pack keep separate choices, so everything here must go through this
    /// property to stay with the right one.
    /// </summary>
    OwnChoice Choice => isInShop ? OwnChoice.OfShop : OwnChoice.OfLimitedPack;
    protected override bool IsOffered => isInShop ? !GameCfgC.IsBlockPayment() && !OwnChoice.WaitsForTomorrow : TimeLimitedPackData.IsOpen;

    public override void OnRefresh()
    {
        foreach (var data in OptionalBillingData.GetBillingDataList)
        {
            selectItemList.Add(selectItemPrefab.Node.Copy(selectItemGrid.Node).Get<UIOptionalSelectItem>()!);
            selectItemList[^1].InitData(data, Choice);
        }
        selectItemGrid.Arrange();
        selectItemScrollView.ToStart();
    }

    public override void OnShowBegin()
    {
        MsgFacade.RegistorMediator(this);
        picked.Show(Choice);
        base.OnShowBegin();
    }

    public override void OnHideBegin() => MsgFacade.RemoveMediator(this);

    public void HandleMsg(MsgType msgId, object? data)
    {
        if (msgId != MsgType.UpdateOptionalSelectItemState) return;

        foreach (var item in selectItemList) item.CheckSelectedState();
    }

    /// <summary>
    /// Nothing to do here, as HandleMsg and the picked row redraw on each change.
    /// </summary>
    protected override void Refresh() { }

    public void OnDeselectAll()
    {
        Choice.Clear();
        MsgFacade.SendMsg(MsgType.UpdateOptionalSelectItemState);
    }

    public void OnBuy()
    {
        // A BillingId of 0 stands for an empty choice, which has no price to buy at.
        if (Choice.BillingId > 0) Buy(Choice.BillingId, Choice.Goods, [.. picked.buyItemList.Select(static item => item.Node)]);
    }
}
