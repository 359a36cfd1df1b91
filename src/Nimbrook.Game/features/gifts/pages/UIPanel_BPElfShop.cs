namespace Nimbrook;

/// <summary>The shop of a brooklings' week: first the player chooses a brookling, then he finds the boxes that are about it.</summary>
public sealed class UIPanel_BPElfShop : UI_BillingGroup_Item
{
    // from the template
    public Node chooseElfObj = null!, buyCardObj = null!, chooseAgainBtn = null!;
    public List<UICommonIconItem> ChooseIconItems = [];
    public List<UI_BPElfShop_Box> boxes = [];
    public Label title = null!, TimeLeft = null!;

    GoodsData? shown;

    public override void InitPanel()
    {
        base.InitPanel();
        LocalSaveManager.SetInt(Consts.AnniversaryBilling_ElfShopPip, 1);
        QmAnalyticsHelper.SendPlain("elfbox", ("choose_elf", UI_BPElfShop_Btn.Chosen?.goodsName ?? "NotChosenYet"), ("show_elfbox", 1));
        ChooseIconItems.ShowGoods(UI_BPElfShop_Btn.Choices);
    }

    public override void OnRefresh()
    {
        var chosen = UI_BPElfShop_Btn.Chosen;
        (chooseElfObj.IsOn, buyCardObj.IsOn, chooseAgainBtn.IsOn) = (chosen == null, chosen != null, chosen != null && UI_BPElfShop_Btn.CanChooseAgain);
        TimeLeft.Text = UIGlobal.GetFormatTime(UI_BillingGroup_Btn.ValueBpElfPackBtn.TimeLeft);
        if (chosen != null && chosen != shown) ShowShop(chosen);
        shown = chosen;
        foreach (var box in boxes) box.OnRefresh();
    }

    void ShowShop(GoodsData chosen)
    {
        title.Text = LanguageManager.GetText("UI/Birthday/ShopElf_GemTitle").With(MatchObjectDefinition.GetDefinition(chosen.goodsName)?.ChainName);
        var offered = UI_BPElfShop_Btn.BoxesOf(chosen);
        for (int i = 0; i < boxes.Count; i++) boxes[i].SetInfo(offered.ElementAtOrDefault(i));
    }

    public void Event_ChooseType1() => Choose(0);
    public void Event_ChooseType2() => Choose(1);
    public void Event_ChooseType3() => Choose(2);
    public void Event_ChooseAgain() => Choose(-1);

    void Choose(int index)
    {
        UI_BPElfShop_Btn.Choose(index);
        OnRefresh();
    }
}
