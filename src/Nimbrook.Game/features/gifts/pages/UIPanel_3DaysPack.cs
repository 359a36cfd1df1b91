namespace Nimbrook;

/// <summary>Three days with a gift each, for one payment.</summary>
public sealed class UIPanel_3DaysPack : UI_BillingGroup_Item
{
    // from the template
    public List<UI_3DaysPack_Day> days = [];
    public Label timeLeft = null!, BuyPrice = null!;
    public Node BuyPriceBtn = null!, offer = null!, thanks = null!;

    public override void InitPanel()
    {
        base.InitPanel();
        UI_3DaysPack_Btn.NoteSeen();
        if (!UI_3DaysPack_Btn.hasPaid) UI_3DaysPack_Btn.Tell(("show", 1), ("purchase_id", UI_3DaysPack_Btn.billingID));
        BuyPrice.ShowPrice(UI_3DaysPack_Btn.billingID);
        for (int day = 1; day <= UI_3DaysPack_Btn.Days; day++) days[day - 1].InitPanel(day);
    }

    public override void OnRefresh()
    {
        foreach (var day in days) day.OnRefresh();
        (offer.IsOn, thanks.IsOn) = (!UI_3DaysPack_Btn.hasPaid, UI_3DaysPack_Btn.hasPaid);
        timeLeft.Text = UIGlobal.GetFormatTime(UI_3DaysPack_Btn.TimeLeft);
    }

    public void Event_BuyBtnClick()
    {
        UI_3DaysPack_Btn.Tell(("click_time", 1), ("purchase_id", UI_3DaysPack_Btn.billingID));
        Buy(new(UI_3DaysPack_Btn.billingID), UI_3DaysPack_Btn.TimeLeft);     // everything in it comes with the days
    }
}
