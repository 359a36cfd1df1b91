namespace Nimbrook;

/// <summary>A pass is over, and its next gift was near: Odda has kept it, for gems.</summary>
public sealed class UIPanel_BPReclaimPanel : PopupUIBase
{
    const float Near = 0.5f;                            // of the way to it
    const string KeptStep = "MS_Step", KeptUntil = "MS_Until";

    sealed class Sale(MissedStep step) : PopupUIBaseData
    {
        public readonly MissedStep Step = step;
    }

    public UICommonIconItem DrawnObjectIconA = null!, DrawnObjectIconB = null!;        // of the paid row, and of the free one
    public Label VIPGemCost = null!, title = null!;

    MissedStep step = null!;
    bool isSold;

    /// <summary>For whoever had almost reached it. The next period runs already.</summary>
    internal static void Offer(MissedStep? missed)
    {
        if (missed is not { Share: >= Near, Price: > 0 } || !AutoPanelC.Instance.Offer(() => Open(missed))) return;

        LocalSaveManager.SetString(KeptStep, string.Join('|', missed.Panel, Text(missed.Free), Text(missed.Paid), (int?)missed.SpentOn, missed.Title));
        LocalSaveManager.SetTime(KeptUntil, AutoPanelC.Instance.AsideEnds);

        static string Text(GoodsData? goods) => goods == null ? "" : $"{goods.goodsType},{goods.goodsName},{goods.goodsCount}";
    }

    /// <summary>The game was closed in between.</summary>
    internal static void PutBack()
    {
        if (LocalSaveManager.GetString(KeptStep, "").Split('|') is not [var panel, var free, var paid, var spentOn, var title] || Read(free) is not { } gift) return;

        var missed = new MissedStep(panel, 0, 1, gift, Read(paid), int.TryParse(spentOn, out int sum) ? (GemSpendTo)sum : null, static () => { }) { Title = title == "" ? null : title };
        AutoPanelC.Instance.PutBack(() => Open(missed), LocalSaveManager.GetTime(KeptUntil));

        static GoodsData? Read(string text) => text.Split(',') is [var type, var name, var count] && Enum.TryParse(type, out GoodsType kind) && int.TryParse(count, out int number) ? new(kind, name, number) : null;
    }

    public static void Open(MissedStep missed) => UIManager.Instance.OpenUIPanel(missed.Panel, UILayer.MostTop, afferentData: new Sale(missed));

    public override void InitPanel() => InitAsPopup();

    public override void InitFromAfferentData(PopupUIBaseData data)
    {
        (step, isSold) = (((Sale)data).Step, false);
        step.Tell?.Invoke("show_replenish", 1);
    }

    public override void OnRefresh()
    {
        if (step.Title is { } key) title.Text = LanguageManager.GetText(key);
        VIPGemCost.Text = $"{step.Price}";
        Currencies.MarkPrice(VIPGemCost, Currencies.CanAfford(CurrencyID.Premium, step.Price));
        DrawnObjectIconB.InitIconAsync(step.Free.IconName, step.Free.goodsCount);
        DrawnObjectIconA.Node.IsOn = step.Paid != null;
        if (step.Paid is { } paid) DrawnObjectIconA.InitIconAsync(paid.IconName, paid.goodsCount);
    }

    /// <summary>The first press counts.</summary>
    public void Event_Buy_Pressed()
    {
        if (isSold || !Currencies.CanAffordOrTip(CurrencyID.Premium, step.Price, useInfoText: false)) return;

        isSold = Trade.Pay(CurrencyID.Premium, step.Price, step.SpentOn, () => Rewards.Give(step.Paid is { } paid ? [step.Free, paid] : [step.Free], RewardFromType.Default, RewardPlace.Home));
        if (isSold)
        {
            AudioPlayer.PlaySound("SFX_BuyFromShop");
            step.Tell?.Invoke("buy_replenish", step.Price);
        }
        ClickCloseBtnEvent();
    }

    /// <summary>Bought or not, it is over.</summary>
    public override void OnRemove() => LocalSaveManager.SetString(KeptStep, "");

    public void ClickCloseBtn() => UIPanel_SecondConfirm.Ask(this, UIPanel_SecondConfirm.KeyType.BPReclaim);
    public override void TapBeside() => ClickCloseBtn();
}
