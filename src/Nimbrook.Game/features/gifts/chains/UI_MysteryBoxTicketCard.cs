/*
 * Shows one ticket pack, or hides itself when given null, and passes a tap on to the page, which
 * checks again whether the pack can be bought.
 */
namespace Nimbrook;

/// <summary>Gems, and tickets on top of them.</summary>
public sealed class UI_MysteryBoxTicketCard : Component
{
    // filled by the template
    public Label ticketNum = null!, limitTime = null!, gemNumLabel = null!, buyBtnLabel = null!;
    public Node limitObj = null!, btn_Buy = null!, btn_grey = null!;

    MysteryBoxTicketData? pack;
    UIPanel_MysteryBox_Splited page = null!;

    public void SetInfo(MysteryBoxTicketData? pack, UIPanel_MysteryBox_Splited page)
    {
        (this.pack, this.page, Node.IsOn) = (pack, page, pack != null);
        if (pack == null) return;

        gemNumLabel.Text = $"{pack.gemNum}";
        ticketNum.Text = $"x{pack.ticketNum}";
        buyBtnLabel.ShowPrice(pack.billingID);
        // With zero or less no limit is shown, though its text is set all the same.
        limitObj.IsOn = pack.limitTime > 0;
        limitTime.Text = LanguageManager.GetText("Packs/Box/Limit").With(pack.limitTime);
        btn_Buy.IsOn = MysteryBoxManager.CheckIfCanBuyPack(pack);
        // The opposite of btn_Buy, so just one of the two is on.
        btn_grey.IsOn = !btn_Buy.IsOn;
    }

    public void BuyPack() => page.BuyPack(pack!);
}
