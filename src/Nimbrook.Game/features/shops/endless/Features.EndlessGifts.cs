namespace Nimbrook;

public static partial class Features
{
    static Feature EndlessGifts() => new()
    {
        Buttons =
        [
            new("EndlessTreasureBtn", HudRow.Offers)
            {
                Order = 90, Icon = "icon_gift", After = TutorStep.Tip_ItemStore, Tapped = static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_EndlessTreasure),
                Shows = static place => place.IsAHomeArea && UI_EndlessTreasureBtn.IsOpen, News = static () => UI_EndlessTreasureBtn.Step(0).freeReward ? HudButton.Mark : 0, Ends = static () => UI_EndlessTreasureBtn.Ends,
            },
        ],
        Purchases = Enumerable.Range(Billing.EndlessTreasureBillingIDStart, Billing.EndlessTreasureBillingIDEnd - Billing.EndlessTreasureBillingIDStart + 1).ToDictionary(static id => id, static _ => (Action<int, List<GoodsData>>)UI_EndlessTreasureBtn.BuySucceedCallBack),
        PlaceReady = UI_EndlessTreasureBtn.Look,
        EverySecond = UI_EndlessTreasureBtn.Look,
    };
}
