namespace Nimbrook;

/// <summary>A driftland floats on: its lanterns as they burned, and the gifts that came along. Those that were not reached are offered once more.</summary>
public class UIPanel_Common_ReclaimPanel : PopupUIBase
{
    const float Width = 1070, WidthOfStep = 152, HangsAt = 308, Largest = 0.72f, PlaceOfOnly = 474;

    // From the template.
    public UI_EventLevelEnter_RewardItem rewardItemPrefab = null!;
    public Node rewardItemGrid = null!, cord = null!, BuyBtn = null!, CancelBtn = null!, ContinueBtn = null!;
    public Label title = null!, GemCost = null!, GemCost_Discount = null!, VipCost = null!, BuyTips = null!;

    public EventPoster poster = null!;
    public EventLook look = null!;

    readonly List<UI_EventLevelEnter_RewardItem> itemList = [];
    FinishedTrack over = null!;

    protected virtual EventArea Area => EventArea.Event;

    public override void InitPanel()
    {
        InitByDefaultFormat();
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
        IsInit = true;
    }

    public override void OnRefresh()
    {
        if (EventReclaim.Of(Area) is not { } last) { base.ClickCloseBtnEvent(); return; }

        over = last;
        title.Text = EventReclaim.IsBack(Area, over) ? Area.NameOf(over.Id) : LanguageManager.GetText("Reclaim/Title").With(Area.NameOf(over.Id));
        poster.Show(over.Id);
        look.Show(over.Id);
        var steps = EventLevelScoreRewardData.For(over.Id, Area);
        float gap = Width / steps.Count, scale = MathF.Min(Largest, gap / WidthOfStep);
        cord.Position = cord.Position with { Y = rewardItemGrid.Position.Y + HangsAt * scale };
        for (int i = 0; i < steps.Count; i++)
        {
            var item = rewardItemPrefab.Node.Copy(rewardItemGrid).Get<UI_EventLevelEnter_RewardItem>()!;
            item.Node.Position = new((i - (steps.Count - 1) / 2f) * gap, 0, 0);
            item.Node.Scale = new(scale);
            item.Node.IsOn = true;
            item.Show(Area.Track.GiftsOf(over.Id, steps[i], onlyShow: true), Area.Track.VipGiftsOf(over.Id, steps[i]), "");
            itemList.Add(item);
        }
    }

    /// <summary>Also when the player comes back from a question, or from the gems.</summary>
    public override void OnShowBegin() => UpdateRewardItems();

    void UpdateRewardItems()
    {
        for (int i = 0; i < itemList.Count; i++) itemList[i].UpdateReclaimStatus(i < over.Steps, i == over.Steps, over.IsPayVip);
        var next = EventReclaim.NextStep(Area, over);
        BuyBtn.IsOn = next != null;
        BuyTips.Text = over.Steps == 0 ? "" : LanguageManager.GetText(next == null ? "Reclaim/All" : "Reclaim/Hint").With(over.Steps, itemList.Count);
        CancelBtn.IsOn = !over.IsPayVip && !GameCfgC.IsBlockPayment();
        if (!BuyBtn.IsOn && !CancelBtn.IsOn) ContinueBtn.Position = ContinueBtn.Position with { X = PlaceOfOnly };       // nothing is sold beside it
        VipCost.ShowPrice(Area.Track.BillingId);
        if (next == null) return;

        int price = EventReclaim.PriceOf(next);
        (GemCost.Text, GemCost_Discount.Text) = ($"[s]{next.gemPrice}[/s]", $"{price}");
        Currencies.MarkPrice(GemCost_Discount, Currencies.CanAfford(CurrencyID.Premium, price), isBelowText: true);
    }

    public void Event_ReclaimReward()
    {
        if (EventReclaim.NextStep(Area, over) is not { } next) return;

        string[] names = [.. Area.Track.GiftsOf(over.Id, next, onlyShow: true).Concat(over.IsPayVip ? Area.Track.VipGiftsOf(over.Id, next) : []).Select(static gift => gift.goodsName)];
        string question = LanguageManager.GetText($"Script/Dialog_Replacement_Body{Math.Min(names.Length, 3)}").Replace("{NAME}", NameOf(names[0]));
        for (int i = 0; i < names.Length; i++) question = question.Replace($"{{NAME{i + 1}}}", NameOf(names[i]));
        ModalConfirmPurchaseDefinition.Ask(
            UILayer.MostTop, LanguageManager.GetText("Script/Dialog_ConfirmPurchase_Header"), question, CurrencyID.Premium, EventReclaim.PriceOf(next),
            MatchObjectDefinition.GetDefinition(names[0]), CompletePurchase);
    }

    static string NameOf(string thing) => MatchObjectDefinition.GetDefinition(thing)?.Name ?? thing;

    void CompletePurchase()
    {
        switch (EventReclaim.Buy(Area))
        {
            case TradeResult.TooDear: Currencies.ShowNotEnoughPremiumCurrency(); break;
            case TradeResult.Done:
                AudioPlayer.PlaySound("lotto_common");
                See();
                break;
        }
    }

    /// <summary>Something was bought.</summary>
    void See()
    {
        if (!Node || EventSettlement.Last(Area.IsFestival) is not { } last || last.End != over.End) return;

        over = last;
        UpdateRewardItems();
    }

    public void Event_BuyVip() => Area.Track.BuyVipBilling(See, over);

    /// <summary>The farewell; closed in any other way, it waits on the board for another look. So it does for whoever has paid for golden gifts that he has not reached: he loses none.</summary>
    public void OnConfirm()
    {
        if (!over.IsPayVip || EventReclaim.NextStep(Area, over) == null) EventReclaim.Leave(Area, over);
        ClickCloseBtnEvent();
    }
}

public sealed class UIPanel_Festival_ReclaimPanel : UIPanel_Common_ReclaimPanel
{
    protected override EventArea Area => EventArea.Festival;
}
