/*
 * Connects the endless gifts to the game: a button that opens their panel, a callback for what is
 * paid, a tool that restarts the chain, and Look, which begins a new cycle when one is due.
 */
namespace Nimbrook;

public static partial class Features
{
    /// <summary>
    /// Both ends of the billing ids belong to the range: 508 - 501 + 1 makes 8 callbacks. Take
    /// gives no node, so TakeFree lets the reward tell of itself.
    /// </summary>
    static Feature EndlessGifts() => new()
    {
        Buttons =
        [
            Icon_BasePack.Of(
                "EndlessTreasureBtn", 90, "parcel", static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_EndlessTreasure),
                static () => UI_EndlessTreasureBtn.IsOpen, static () => UI_EndlessTreasureBtn.Ends, static () => UI_EndlessTreasureBtn.Step(0).freeReward)
                with
                {
                    After = TutorStep.Tip_ItemStore,
                    Take = static () => UI_EndlessTreasureBtn.TakeFree(UI_EndlessTreasureBtn.Step(0)),
                },
        ],
        Purchases = Enumerable.Range(Billing.EndlessTreasureBillingIDStart, Billing.EndlessTreasureBillingIDEnd - Billing.EndlessTreasureBillingIDStart + 1)
            .ToDictionary(static id => id, static _ => (Action<int, List<GoodsData>>)UI_EndlessTreasureBtn.BuySucceedCallBack),
        Tools = [new("endless gifts from the start", UI_EndlessTreasureBtn.BeginCycle)],
        PlaceReady = UI_EndlessTreasureBtn.Look,
        EverySecond = UI_EndlessTreasureBtn.Look,
    };
}
