namespace Nimbrook;

/// <summary>Here tickets become things. What is drawn lies in the ship before the first card turns.</summary>
public sealed class UIPanel_MysteryBox : PackPanel
{
    const string Few = "[FF8A8A]{0}[-]";
    const int FewLeftToday = 100;       // before that nobody needs to know of a limit

    // filled by the template
    public Label drawOnceTicketLabel = null!, drawTenTimesTicketLabel = null!, ticketNumLabel = null!, drawLimitTimes = null!;
    public Node btn_WatchAD = null!, freeDraw = null!, box = null!;
    public List<UICommonIconItem> specials = [];

    protected override bool IsOffered => MysteryBoxManager.IsValid;
    protected override DateTime Ends => MysteryBoxManager.Ends;

    public override void OnShowBegin()
    {
        specials.ShowGoods(MysteryBoxManager.Pool.Where(static entry => entry.isSpReward).Select(static entry => entry.reward));
        base.OnShowBegin();
    }

    protected override void Refresh()
    {
        int tickets = MysteryBoxManager.GetTicketAmount;
        ticketNumLabel.Text = $"{tickets}";
        drawOnceTicketLabel.Text = Needs(tickets, 1);
        drawTenTimesTicketLabel.Text = Needs(tickets, 10);
        freeDraw.IsOn = MysteryBoxManager.GetFreeDrawState;
        drawOnceTicketLabel.Node.IsOn = !freeDraw.IsOn;
        btn_WatchAD.IsOn = !MysteryBoxManager.HasWatchADThisTime && AdManager.CanShowAD();
        drawLimitTimes.Node.IsOn = MysteryBoxManager.limitDrawTimes - MysteryBoxManager.GetDrawTimes < FewLeftToday;
        drawLimitTimes.Text = CnConst.MysteryBox.DrawToday.With($"{MysteryBoxManager.GetDrawTimes}/{MysteryBoxManager.limitDrawTimes}");
    }

    static string Needs(int tickets, int needed) => $"{(tickets < needed ? Few.With(tickets) : tickets)}/{needed}";

    public void OnClick_DrawOneBtn() => Draw(1);
    public void OnClick_DrawTenBtn() => Draw(10);
    public void ClickDetailBtn() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_MysteryBoxPool);

    void Draw(int times)
    {
        if (MysteryBoxManager.PlayDice(times) is { } drawn)
        {
            GivesFrom = [box];
            UIPanel_MysteryBox_DrawAnim.Show(drawn);
            Follow();
        }
        else ShowTip_1();
    }

    static void ShowTip_1() => UIManager.Show(new UIPanelData_CommonPopupSmall(CnConst.MysteryBox.NotEnoughTicket, CnConst.MysteryBox.GoToPackContent, UIBtnType.Green, LanguageManager.GetText("Packs/Box/Go"),
        static () => UIPanel_BillingGroup.Show(UIPanel_BillingGroup.BillingGroupType.MysteryBox)), hideOpenUI: false);

    public void OnClick_WatchAD()
    {
        if (!MysteryBoxManager.HasWatchADThisTime) AdManager.PlayAd(AdManager.ADTag.Default, () =>
        {
            MysteryBoxManager.GiveFreeDraw();
            if (!IsDestroyed && isShowUI) Draw(1);
        });
    }
}
