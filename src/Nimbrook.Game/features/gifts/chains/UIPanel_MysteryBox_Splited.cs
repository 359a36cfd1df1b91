/*
 * Fills the cards and both labels anew at each refresh from MysteryBoxManager, and takes the
 * cards' purchases back through BuyPack, since each card is handed this page.
 */
namespace Nimbrook;

/// <summary>Three packs of gems with tickets, and the way to the boxes.</summary>
public sealed class UIPanel_MysteryBox_Splited : UI_BillingGroup_Item
{
    public List<UI_MysteryBoxTicketCard> cards = [];            // filled by the template
    public Label countDown = null!, ticketNum = null!;

    public override void OnRefresh()
    {
        countDown.Text = UIGlobal.GetFormatTime(MysteryBoxManager.Ends - TimeC.Cn.Now);
        ticketNum.Text = $"{MysteryBoxManager.GetTicketAmount}";
        // With two packs and three cards, the third card gets null and hides itself.
        for (int i = 0; i < cards.Count; i++) cards[i].SetInfo(MysteryBoxManager.TicketPacks.ElementAtOrDefault(i), this);
    }

    public void GoToMysteryBox()
    {
        UIManager.Instance.CloseAllUI();
        MysteryBoxManager.OpenPanel();
    }

    public void BuyPack(MysteryBoxTicketData pack)
    {
        // Asked again at the tap, as the card's buttons show only the answer of the last refresh.
        if (MysteryBoxManager.CheckIfCanBuyPack(pack)) Buy(new(pack.billingID, [new("gems", pack.gemNum), new(GoodsData.TicketForBox, pack.ticketNum)]), MysteryBoxManager.Ends - TimeC.Cn.Now);
    }
}
