namespace Nimbrook;

/// <summary>The shop of the weekly pass.</summary>
public sealed class UIPanel_DiamondShop : UI_BillingGroup_Item
{
    // from the template
    public List<UI_DiamondShop_Item> DiamondShopItems = [];
    public Label TimeLeft = null!;

    UI_DiamondShop_Btn.MiniBPType? shown;

    public override void InitPanel()
    {
        base.InitPanel();
        LocalSaveManager.SetInt(Consts.DiamondShop_Pip, 1);
    }

    /// <summary>Another week may begin while it is looked at.</summary>
    public override void OnRefresh()
    {
        if (UI_DiamondShop_Btn.Week is not { } week) return;

        if (shown != week.Type)
            for (int i = 0; i < DiamondShopItems.Count; i++) DiamondShopItems[i].SetItemInfo(UI_DiamondShop_Btn.DiamondShopDataItemGroup.ElementAtOrDefault(i));
        shown = week.Type;
        foreach (var item in DiamondShopItems) item.UpdateItemInfo();
        TimeLeft.Text = UIGlobal.GetFormatTime(week.Ends - TimeC.Cn.Now);
    }
}
