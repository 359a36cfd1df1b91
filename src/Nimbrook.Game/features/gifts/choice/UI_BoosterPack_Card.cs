/*
 * Holds the player's picks for one pack and shows which step comes next. Event_ChooseItem hands
 * the Picks list itself to the picker, which changes it in place and calls UpdatePicks as it
 * hides; the card then shows the picks, and OnRefresh sets the buttons. SetInfo must run first,
 * since the rest reads Pack.
 */
namespace Nimbrook;

/// <summary>One pack to be filled: its gems, and a place for each thing.</summary>
public sealed class UI_BoosterPack_Card : Component
{
    // from the template
    public List<UI_BoosterPack_Item> items = [];
    public Grid room = null!;
    public Label GemNum = null!, BuyBtnPrice = null!, BuyTimes = null!;
    public Node SelectBtn = null!, BuyBtn = null!, ResetBtn = null!, SoldOut = null!;

    const int Places = 3;                                   // beside each other

    readonly List<GoodsData> Picks = [];
    UI_BoosterPack_Btn.Pack Pack = null!;

    public void SetInfo(UI_BoosterPack_Btn.Pack pack)
    {
        Pack = pack;
        GemNum.Text = $"x{pack.Gems}";
        // Up to three picks stand in one line; four stand two by two, and five take three lines.
        room.PerLine = pack.Picks > Places ? 2 : Places;
        BuyBtnPrice.ShowPrice(pack.BillingId);
        UpdatePicks();
    }

    void UpdatePicks()
    {
        if (!this) return;                                  // the page was closed behind the picker

        for (int i = 0; i < items.Count; i++)
        {
            items[i].Node.IsOn = i < Pack.Picks;
            items[i].UpdateItemIcon(Picks.ElementAtOrDefault(i));
        }
        OnRefresh();
    }

    public void OnRefresh()
    {
        // With 2 of 3 picked only SelectBtn is on; with all 3, BuyBtn and ResetBtn; with no
        // purchase left, just SoldOut.
        bool isFull = Picks.Count == Pack.Picks, isSoldOut = Pack.Left < 1;
        (SoldOut.IsOn, SelectBtn.IsOn, BuyBtn.IsOn, ResetBtn.IsOn) = (isSoldOut, !isSoldOut && !isFull, !isSoldOut && isFull, !isSoldOut && isFull);
        BuyTimes.Text = LanguageManager.GetText("GiftCentre/Left").With(Pack.Left, UI_BoosterPack_Btn.MostPurchases);
    }

    public void Event_ChooseItem()
    {
        if (Pack.Left < 1) return;

        UIManager.Instance.OpenUIPanel(Consts.UIPanel_BoosterPack_SelectPool, UILayer.Tip, ShowUIType.AddFirst, hideOpenUI: false, success: panel =>
            (panel as UIPanel_BoosterPack_SelectPool).Alive()?.UpdateSelectItemPool(UI_BillingGroup_Btn.BoosterPackBtn.PoolOf(Pack), Picks, Pack.Picks, UpdatePicks));
    }

    public void Event_BuyClicked()
    {
        // The spread copies the picks into the order, so later changes to Picks leave its list
        // alone.
        if (Pack.Left > 0 && Picks.Count == Pack.Picks) UI_BillingGroup_Item.Buy(new(Pack.BillingId, [new("gems", Pack.Gems), .. Picks]), UI_BoosterPack_Btn.TimeLeft);
    }
}
