/*
 * Draws one card of the row and answers its button. The panel hands it a step through InitData; a
 * click on the open card then starts a payment or takes the free gift, and both lead to the
 * panel's Refresh. When the row moves up, the panel calls ShowTaken on the leaving card and, after
 * refilling the row, ShowOpening on the new first one.
 */
namespace Nimbrook;

/// <summary>A step of the endless gifts: open, locked or just taken.</summary>
public sealed class UI_EndlessTreasure_Item : Component
{
    public const float StampSeconds = 0.45f;
    const float SecondsToRead = 1.3f, SecondsToOpen = 0.35f;

    /// <summary>
    /// Bounds are inclusive and must rise, since the first that fits is taken: 10 gems give the
    /// handful, 11 the pouch. The last bound makes sure that one is found.
    /// </summary>
    static readonly (int UpTo, string Picture)[] heaps = [(10, "gems_handful"), (50, "gems_pouch"), (200, "gems_bucket"), (500, "gems_barrel"), (1000, "gems_cart"), (int.MaxValue, "gems_casket")];

    // from the template
    public Image card = null!, window = null!, GemIcon = null!, button = null!;
    public Label GemCount = null!, CostText = null!;
    public List<UICommonIconItem> things = [];
    public Node gems = null!, LockedBG = null!, SoldOutBG = null!, NotEnoughCurrencies = null!;

    bool isOpen;

    public UI_EndlessTreasureBtn.EndlessRewardItem? Step { get; private set; }

    public void InitData(UI_EndlessTreasureBtn.EndlessRewardItem step, bool isOpen)
    {
        (Step, this.isOpen) = (step, isOpen);
        // Gems are summed into one number and kept out of the list of things, so they are not
        // shown twice.
        int gemCount = step.Goods.Where(static goods => goods.goodsType == GoodsType.Premium).Sum(static goods => goods.goodsCount);
        gems.IsOn = gemCount > 0;
        GemCount.Text = $"+{gemCount:n0}";
        GemIcon.PictureName = heaps.First(heap => gemCount <= heap.UpTo).Picture;
        things.ShowGoods(step.Goods.Where(static goods => goods.goodsType != GoodsType.Premium));

        card.PictureName = isOpen ? "card_gold" : "panel_card";
        window.PictureName = isOpen ? "window_sun" : "window_sky";
        (LockedBG.IsOn, SoldOutBG.IsOn, NotEnoughCurrencies.IsOn) = (!isOpen, false, false);
        button.Node.IsOn = true;
        // Only the open card can wait: its bought step was already paid for once today. It stays
        // open but turns grey.
        bool waits = isOpen && UI_EndlessTreasureBtn.WaitsForTomorrow;
        UIGlobal.SetButtonLook(button, CostText, isOpen && !waits ? UIBtnType.Green : UIBtnType.Grey);
        // A null text leaves the price on the button, so only a bought step that does not wait
        // shows one.
        CostText.ShowPrice(step.BillingID, waits ? LanguageManager.GetText("Shop/BackTomorrow") : step.freeReward ? LanguageManager.GetText("Fixed/Common/Claim") : null);
    }

    public void Event_ClickBtn()
    {
        // A taken card stays in sight while it slides away; its stamp keeps it from being used
        // again.
        if (Step is not { } step || SoldOutBG.IsOn) return;

        if (!isOpen) SayThatItWaits();
        else if (Billing.HasOpenOrder(step.BillingID) || UI_EndlessTreasureBtn.WaitsForTomorrow) return;                 // it is paid already, or comes tomorrow
        else if (!step.freeReward)
        {
            Billing.SellUntil(UI_EndlessTreasureBtn.Ends, step.BillingID);
            Billing.Instance.MainPayWithCallBack(step.BillingID, step.Goods, Component_UIPanel_EndlessTreasure.Refresh);
        }
        else if (UI_EndlessTreasureBtn.TakeFree(step, GemIcon.Node)) Component_UIPanel_EndlessTreasure.Refresh();
    }

    void SayThatItWaits()
    {
        // While the sign is up, more taps neither shake it again nor start another delay.
        if (NotEnoughCurrencies.IsOn) return;

        NotEnoughCurrencies.IsOn = true;
        Tween.PunchScale(NotEnoughCurrencies, new(0.1f, 0.1f, 0), 0.4f);
        // The card can be gone when the delay ends, so the sign is tested before it is touched.
        DelayInvoke.DelayDo(() => { if (NotEnoughCurrencies) NotEnoughCurrencies.IsOn = false; }, SecondsToRead);
    }

    public void ShowTaken()
    {
        (SoldOutBG.IsOn, button.Node.IsOn) = (true, false);
        SoldOutBG.Scale = new(1.8f);
        // The stamp lands after 0.45 * 0.6 = 0.27 seconds. The panel pauses for the full 0.45,
        // which leaves 0.18 to see it before the card moves.
        Tween.Scale(SoldOutBG, Vector3.One, StampSeconds * 0.6f).With(Ease.OutBack);
    }

    public void ShowOpening() => Tween.PunchScale(Node, new(0.08f, 0.08f, 0), SecondsToOpen);
}
