namespace Nimbrook;

public static partial class Features
{
    static Feature Picking() => new()
    {
        Buttons =
        [
            Icon_BasePack.Of("timeLimitedPackBtn", 82, "gems_barrel", TimeLimitedPackData.OpenPanel, static () => TimeLimitedPackData.IsOpen, static () => TimeLimitedPackData.Ends, seen: TimeLimitedPackData.Begin),
        ],
        Purchases = OwnChoice.Purchases,
        Offers =
        [
            new("two hours", static () => TimeLimitedPackData.WhyClosed, TimeLimitedPackData.OpenPanel),
            new("own choice", static () => GameCfgC.IsBlockPayment() ? "payments are off" : null, static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_OptionalBilling_UberShop)),
        ],
        Gallery =
        [
            new("UIPanel_SpecialBilling", static () => OpenLimited(TimeLimitedPackData.OpenPanel)),
            new("UIPanel_OptionalBilling_new", static () => OpenLimited(static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_OptionalBilling_new))),
            new("UIPanel_OptionalBilling_UberShop", static () =>
            {
                Fill(OwnChoice.OfShop);
                UIManager.Instance.OpenUIPanel(Consts.UIPanel_OptionalBilling_UberShop);
            }),
        ],
    };

    /// <summary>As for somebody who has bought something.</summary>
    static void OpenLimited(Action open)
    {
        InnerMetrics.NumPurchasesMade = 1;
        Fill(OwnChoice.OfLimitedPack);
        open();
    }

    static void Fill(OwnChoice choice)
    {
        foreach (var data in OptionalBillingData.GetBillingDataList.Skip(5).Take(3)) choice.Pick(data);
        choice.Change(1, 2);
    }
}
