namespace Nimbrook;

/// <summary>What the player has picked: a place for each thing, the gems with it, and the price. It follows each tap, wherever that is.</summary>
public sealed class UIOwnChoice : Component, MsgMediator
{
    // from the template
    public List<UIOptionalBuyItem> buyItemList = [];
    public Label premiumCountLabel = null!, originPriceLabel = null!, discountPriceLabel = null!;
    public Image buyButton = null!;
    public UIBtnType whenEmpty = UIBtnType.Grey;        // green where the button leads to the things; grey, it says from which price on

    OwnChoice? choice;

    protected override void OnShown() => MsgFacade.RegistorMediator(this);
    protected override void OnHidden() => MsgFacade.RemoveMediator(this);

    public void Show(OwnChoice choice)
    {
        this.choice = choice;
        int free = 0;
        for (int i = 0; i < buyItemList.Count; i++)
        {
            buyItemList[i].SetInfo(choice, i);
            buyItemList[i].Node.IsOn = choice[i].Data != null || choice.HasRoomFor(free++);
        }
        premiumCountLabel.Text = choice.Gems > 0 ? $"x{choice.Gems}" : "";
        originPriceLabel.Text = choice.PriceBeforeText;
        bool isEmpty = choice.BillingId == 0;
        UIGlobal.SetButtonLook(buyButton, discountPriceLabel, isEmpty ? whenEmpty : UIBtnType.Yellow);
        discountPriceLabel.ShowPrice(isEmpty ? OwnChoice.LeastBillingId : choice.BillingId, isEmpty && whenEmpty == UIBtnType.Green ? LanguageManager.GetText("OwnChoice/Fill") : null);
    }

    public void HandleMsg(MsgType msgId, object? data)
    {
        if (msgId == MsgType.UpdateOptionalSelectItemState && choice != null) Show(choice);
    }
}
