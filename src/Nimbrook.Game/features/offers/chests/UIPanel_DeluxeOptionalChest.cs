namespace Nimbrook;

/// <summary>A chest with three places to fill. They are picked anew each time it is opened.</summary>
public sealed class UIPanel_DeluxeOptionalChest : UIPanel_DeluxeChest
{
    const int ChooseCount_A = 3;
    const float RoomOfChest = 500;

    public List<UI_BoosterPack_Item> DeluxeOptionalChestItems = [];     // filled by the template
    public Image BuyBtn_A = null!, view = null!;
    public Label choose = null!;

    readonly List<GoodsData> picks = [];

    ChestAutomaticRegister Chest => (ChestAutomaticRegister)chest;
    bool IsFull => picks.Count == ChooseCount_A;

    public override void InitFromAfferentData(PopupUIBaseData data)
    {
        base.InitFromAfferentData(data);
        view.ShowFitted(Chest.View, RoomOfChest);
        Chest.Tell(("show", 1));
        ShowPicks();
    }

    void ShowPicks()
    {
        if (!this) return;                                      // it went behind the picker

        for (int i = 0; i < ChooseCount_A; i++) DeluxeOptionalChestItems[i].UpdateItemIcon(picks.ElementAtOrDefault(i));
        UIGlobal.SetButtonLook(BuyBtn_A, price, !IsFull ? UIBtnType.Grey : chest.IsGift ? UIBtnType.Green : UIBtnType.Yellow);
        choose.Text = LanguageManager.GetText(IsFull ? "LandOffers/PickAgain" : "LandOffers/Pick");
    }

    public void Event_ChoosePackAItem() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_DeluxeOptionalChest_SelectPool, UILayer.Tip, ShowUIType.AddFirst, hideOpenUI: false, success: panel =>
        (panel as UIPanel_BoosterPack_SelectPool).Alive()?.UpdateSelectItemPool(Chest.Pool, picks, ChooseCount_A, ShowPicks));

    /// <summary>With a place still empty it leads to the things.</summary>
    public override void ClickBuyBtnEvent()
    {
        if (!IsFull)
        {
            Event_ChoosePackAItem();
            return;
        }

        Chest.Tell(("click_time", 1));
        Chest.Tell(("purchase_items", string.Join('-', picks.Select(static goods => goods.goodsName))), ("purchase_area", Game.Instance.CurrentLevel!.FreeAreas));
        Buy(chest.BillingID, [.. chest.Goods, .. picks], [.. icons.Select(static icon => icon.Node), .. DeluxeOptionalChestItems.Select(static item => item.Node)]);
    }
}
