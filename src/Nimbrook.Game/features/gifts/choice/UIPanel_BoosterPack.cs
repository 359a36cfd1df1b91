namespace Nimbrook;

/// <summary>The packs of the week that the player fills himself. What he has picked lasts as long as the page.</summary>
public sealed class UIPanel_BoosterPack : UI_BillingGroup_Item
{
    // from the template
    public List<UI_BoosterPack_Card> cards = [];
    public List<Node> Bgs = [];
    public Label timeLeft = null!;

    public override void InitPanel()
    {
        base.InitPanel();
        LocalSaveManager.SetInt(Consts.BPack_Pop, 1);
        for (int i = 0; i < Bgs.Count; i++) Bgs[i].IsOn = i == UI_BillingGroup_Btn.BoosterPackBtn.BgType;
        for (int i = 0; i < cards.Count; i++) cards[i].SetInfo(UI_BoosterPack_Btn.ThisWeek[i]);
    }

    public override void OnRefresh()
    {
        timeLeft.Text = UIGlobal.GetFormatTime(UI_BoosterPack_Btn.TimeLeft);
        foreach (var card in cards) card.OnRefresh();
    }
}
