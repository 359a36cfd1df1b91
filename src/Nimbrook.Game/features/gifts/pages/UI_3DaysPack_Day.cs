namespace Nimbrook;

/// <summary>One of the three days: what it brings, and whether it can be taken.</summary>
public sealed class UI_3DaysPack_Day : Component
{
    // from the template
    public List<UICommonIconItem> CommonIconItems = [];
    public Label title = null!, NextTime = null!;
    public Node ReceiveBtn = null!, CollectedBtn = null!, MissBtn = null!, LockBtn = null!, next = null!, goldenFrame = null!;

    int day;                                                // from 1

    public void InitPanel(int day)
    {
        this.day = day;
        title.Text = LanguageManager.GetText("UI/DayCount").With(day);
        CommonIconItems.ShowGoods(UI_BillingGroup_Btn.ThreeDaysPackBtn.GoodsOf(day));
    }

    public void OnRefresh()
    {
        var state = UI_3DaysPack_Btn.StateOf(day);
        ReceiveBtn.IsOn = goldenFrame.IsOn = state == UI_3DaysPack_Btn.DayState.Today;
        CollectedBtn.IsOn = state == UI_3DaysPack_Btn.DayState.Received;
        MissBtn.IsOn = state == UI_3DaysPack_Btn.DayState.Missed;
        LockBtn.IsOn = state is UI_3DaysPack_Btn.DayState.Unpaid or UI_3DaysPack_Btn.DayState.Later;
        next.IsOn = state == UI_3DaysPack_Btn.DayState.Next;
        if (next.IsOn) NextTime.Text = Tools.GetCurrentDayRemainString();
    }

    public void Event_ReceiveBtnClick()
    {
        if (UI_BillingGroup_Btn.ThreeDaysPackBtn.TryReceive(day)) UIPanel_BillingGroup.RefreshOpen();
    }
}
