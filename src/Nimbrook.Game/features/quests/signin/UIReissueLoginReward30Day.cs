namespace Nimbrook;

/// <summary>The day that was missed.</summary>
public sealed class UIPanelData_Reissue(int day) : ModalDialogDefinition(Consts.UIPanel_Reissue)
{
    public int Day => day;
}

/// <summary>Asks whether the gift of a missed day is worth some gems.</summary>
public sealed class UIReissueLoginReward30Day : QuestionPopup
{
    public Component_Vexa_VideoReward_Item_DrawnObject iconItem = null!;
    public Label gemCostLabel = null!;

    int day;

    public override void InitFromDefinition(ModalDialogDefinition definition)
    {
        base.InitFromDefinition(definition);
        day = ((UIPanelData_Reissue)definition).Day;
        iconItem.SetInfoItem(LoginTrack.Month.GiftOf(day));
        gemCostLabel.Text = $"{LoginTrack.ReissuePremiumCost}";
        Currencies.MarkPrice(gemCostLabel, Currencies.CanAfford(CurrencyID.Premium, LoginTrack.ReissuePremiumCost));
    }

    public void OnReissueLoginReward()
    {
        if (!LoginTrack.Month.TryReissue(day)) return;

        MsgFacade.SendMsg(MsgType.UpdateDailyRewardItemState, day);
        ClickCloseBtnEvent();
    }
}
