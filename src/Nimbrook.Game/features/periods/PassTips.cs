namespace Nimbrook;

/// <summary>Offers the paid row of a pass: the best five gifts on cushions, all others in a line that shows itself once, and the price. Whoever leaves is asked whether he means it.</summary>
public abstract class PassTips : PopupUIBase
{
    const float SecondsUntilPreview = 0.3f, SecondsOfPreview = 1.6f, SecondsAtEnd = 0.5f;

    public Label VIPGemCost = null!;
    public TimeLeft timeLeft = null!;
    public ScrollView scrollView = null!;
    public Node UiGrid = null!;
    public UICommonIconItem cloneItem = null!;
    public List<UICommonIconItem> greatest = [];        // the last one is the best

    readonly List<GoodsData> best = [];                  // on the cushions, the best one first

    protected abstract IEnumerable<GoodsData> Rewards { get; }
    protected abstract int BillingId { get; }
    protected abstract bool IsBought { get; }
    protected abstract void Pay();

    /// <summary>The pass itself.</summary>
    protected abstract DateTime Ends { get; }

    public override void InitPanel()
    {
        InitAsPopup();
        var rest = Rewards.ToList();
        var shown = new HashSet<string>();
        foreach (var place in Enumerable.Reverse(greatest))
        {
            if (rest.FindLast(goods => !shown.Contains(goods.IconName)) is not { } great) break;     // the later, the greater

            place.InitIconAsync(great.IconName, great.goodsCount);
            shown.Add(great.IconName);
            best.Add(great);
            rest.Remove(great);
        }
        foreach (var goods in rest)
        {
            var item = cloneItem.Node.Copy(UiGrid).Get<UICommonIconItem>()!;
            item.Node.IsOn = true;
            item.InitIconAsync(goods.IconName, goods.goodsCount);
        }
        scrollView.ContentChanged();
    }

    public override void OnShowBegin()
    {
        VIPGemCost.ShowPrice(BillingId);
        timeLeft.Ends = Ends;
        Run(Preview());
    }

    /// <summary>To the last reward, which is the greatest, and back.</summary>
    IEnumerator<Wait> Preview()
    {
        yield return Wait.Seconds(SecondsUntilPreview);
        scrollView.GlideTo(Vector2.UnitX, SecondsOfPreview);
        yield return Wait.Seconds(SecondsOfPreview + SecondsAtEnd);
        scrollView.GlideTo(Vector2.Zero, SecondsOfPreview / 2);
    }

    public void ClickBuyBtn()
    {
        if (!IsBought)
        {
            Billing.SellPassUntil(Ends, BillingId, best);
            Pay();
            return;
        }

        Toast.ShowTip("TaskResult/AlreadyPay", InfoTextColorID.Blue, Toast.TextTypeID.LocKey);
        ClickCloseBtnEvent();
    }

    /// <summary>The button, a tap beside the panel, and Escape. Whoever does the same to the question has answered it.</summary>
    public void ClickCloseBtn()
    {
        var question = (ModalGeneric2ButtonDefinition)ModalGeneric2ButtonDefinition.Presets.Simple2Button(
            LanguageManager.GetText("Pass/Leave"), LanguageManager.GetText("UI/Elves Promotion/ConfirmExit/Tips3"), LanguageManager.GetText("Pass/Leave/Yes"), obscureScreen: true,
            () => { if (!IsDestroyed) ClickCloseBtnEvent(); });
        question.OutsideTapConfirms = true;
        UIManager.Show(question, UILayer.PopupFront);
    }

    public override void TapBeside() => ClickCloseBtn();
}
