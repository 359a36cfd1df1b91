namespace Nimbrook;

/// <summary>What the player has picked: a place for each thing, the gems with it, and the price. It follows each tap, wherever that is.</summary>
public sealed class UIOwnChoice : Component, MsgMediator
{
    // from the template
    public List<UIOptionalBuyItem> buyItemList = [];
    public Label premiumCountLabel = null!, originPriceLabel = null!, discountPriceLabel = null!;
    public Image buyButton = null!;
    public UIBtnType whenEmpty = UIBtnType.Grey;        // green where the button leads to the things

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
        UIGlobal.SetButtonLook(buyButton, discountPriceLabel, choice.BillingId > 0 ? UIBtnType.Yellow : whenEmpty);
        discountPriceLabel.ShowPrice(choice.BillingId, choice.BillingId > 0 ? null : LanguageManager.GetText("OwnChoice/Fill"));
    }

    public void HandleMsg(MsgType msgId, object? data)
    {
        if (msgId == MsgType.UpdateOptionalSelectItemState && choice != null) Show(choice);
    }
}
