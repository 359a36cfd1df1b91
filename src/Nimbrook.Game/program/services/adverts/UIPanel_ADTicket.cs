namespace Nimbrook;

/// <summary>Asks whether to watch the clip or to give a ticket for it. At the end it says that it has closed, whatever was chosen.</summary>
public sealed class UIPanelData_ADTicket(Action watchCB, Action skipCB, Action closed) : ModalDialogDefinition(Consts.UIPanel_ADTicket)
{
    public readonly Action watchCB = watchCB, skipCB = skipCB, closed = closed;
}

/// <summary>The player has tickets.</summary>
public sealed class UIPanel_ADTicket : QuestionPopup
{
    public Label title = null!, content = null!, label_Watch = null!, label_Skip = null!, label_ticketAmount = null!;
    public UI_ItemCard ticketIcon = null!;

    UIPanelData_ADTicket question = null!;

    public override void InitFromDefinition(ModalDialogDefinition definition)
    {
        base.InitFromDefinition(definition);
        question = (UIPanelData_ADTicket)definition;
        (title.Text, content.Text, label_Watch.Text, label_Skip.Text) = (CnConst.ADTicket.Title, CnConst.ADTicket.Content, CnConst.ADTicket.Watch, CnConst.ADTicket.Skip);
        label_ticketAmount.Text = CnConst.ADTicket.HoldingNum.With(ADTicketManager.Instance.TicketAmount);
        ticketIcon.InitIcon(new(GoodsType.Special_OtherCurrency, ADTicketManager.TicketObjectPrefabName, 0));
    }

    public void ClickWatchBtnEvent() => Answer(question.watchCB);
    public void ClickSkipBtnEvent() => Answer(question.skipCB);

    public override void OnHideBegin()
    {
        base.OnHideBegin();
        question.closed();                                  // however that came
    }
}
