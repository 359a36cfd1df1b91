namespace Nimbrook;

public static partial class Features
{
    static Feature Ladder() => new()
    {
        Buttons =
        [
            new(UIPanel_PrimaryPack.ButtonName, HudRow.Offers)
            {
                Order = 80, IconNow = static () => UIPanel_PrimaryPack.ButtonIcon, Tapped = static () => GlobalPackManager.Instance.TryOpenPrimaryPack(auto: false), After = TutorStep.Tip_HomeLevelGoal,
                Shows = static place => place.IsAHomeArea && UIPanel_PrimaryPack.IsOpen, Ends = static () => UIPanel_PrimaryPack.ButtonEnds,
            },
        ],
        AutoPanels = [new(AutoPanelMoment.Home, 6, UIPanel_PrimaryPack.OpenByItself)],
        Purchases = Of(([.. UIPanel_PrimaryPack.AllPacks.Select(static pack => pack.BillingId)], UIPanel_PrimaryPack.BuySucceedCallBack)),
        EverySecond = UIPanel_PrimaryPack.TakeTurns,
        Gallery =
        [
            new("UIPanel_PrimaryPack", static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_PrimaryPack)),
            new("UIPanel_CommonPack2", static () => GlobalPackManager.Instance.OpenTinyPack(GlobalPackManager.TinyPackOfFirstDay)),
            new("UIPanel_SecondConfirm", static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_PrimaryPack, success: static panel => UIPanel_SecondConfirm.Ask(panel!, UIPanel_SecondConfirm.KeyType.ResourcePack))),
        ],
        Offers = [new("ladder", static () => UIPanel_PrimaryPack.WhyClosed, static () => GlobalPackManager.Instance.TryOpenPrimaryPack(auto: false))],
    };
}
