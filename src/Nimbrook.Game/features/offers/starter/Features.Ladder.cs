namespace Nimbrook;

public static partial class Features
{
    static Feature Ladder() => new()
    {
        Packs = static () => UIPanel_PrimaryPack.AllPacks.Select(static pack => new BillingData(pack.BillingId, pack.GetGoods())),
        Buttons =
        [
            new(UIPanel_PrimaryPack.ButtonName, HudRow.Offers)
            {
                Shelf = Shelf.Shop,
                Order = 80,
                IconNow = static () => UIPanel_PrimaryPack.ButtonIcon,
                TitleNow = static () => UIPanel_PrimaryPack.ButtonTitle,
                Tapped = GlobalPackManager.Instance.TryOpenPrimaryPack,
                After = TutorStep.Tip_HomeLevelGoal,
                Shows = static place => place.IsAHomeArea && UIPanel_PrimaryPack.IsOpen,
                Ends = static () => UIPanel_PrimaryPack.ButtonEnds,
                Seen = UIPanel_PrimaryPack.TrackButton,
            },
            Icon_BasePack.Of("NewbieGiftBtn", 81, "icon_gift", NewbieGift.Open, static () => NewbieGift.IsOpen, static () => NewbieGift.Ends),
            Icon_BasePack.Of("EnergyGiftBtn", 82, "icon_energy", EnergyGift.Open, static () => EnergyGift.IsOpen, static () => EnergyGift.Ends),
        ],
        Purchases = Of(([.. UIPanel_PrimaryPack.AllPacks.Select(static pack => pack.BillingId)], UIPanel_PrimaryPack.BuySucceedCallBack), (EnergyGift.BillingIds, EnergyGift.BuySucceedCallBack)),
        PlaceReady = NewbieGift.BeginAtHome,
        EverySecond = static () =>
        {
            UIPanel_PrimaryPack.TakeTurns();
            EnergyGift.BeginAfterWork();
        },
        Gallery =
        [
            new("UIPanel_PrimaryPack", static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_PrimaryPack)),
            new("UIPanel_CommonPack2", static () => GlobalPackManager.Instance.OpenTinyPack(GlobalPackManager.TinyPackOfFirstDay)),
            new("UIPanel_NewbieGIft", static () => Begin(isOpen: false, NewbieGift.ActivePopupCheck, NewbieGift.Open)),
            new("UIPanel_EnergyGift", static () => Begin(isOpen: false, EnergyGift.ActivePopupCheck, EnergyGift.Open)),
            new("UIPanel_SecondConfirm", static () => UIManager.Instance.OpenUIPanel(
                Consts.UIPanel_PrimaryPack, success: static panel => UIPanel_SecondConfirm.Ask(panel!, UIPanel_SecondConfirm.KeyType.ResourcePack))),
        ],
        Offers =
        [
            new("ladder", static () => UIPanel_PrimaryPack.WhyClosed, GlobalPackManager.Instance.TryOpenPrimaryPack),
            new("newcomer's gift", static () => NewbieGift.WhyClosed, static () => Begin(NewbieGift.IsOpen, NewbieGift.ActivePopupCheck, NewbieGift.Open)),
            new("energy gift", static () => EnergyGift.WhyClosed, static () => Begin(EnergyGift.IsOpen, EnergyGift.ActivePopupCheck, EnergyGift.Open)),
        ],
    };

    /// <summary>Some offers wait for somebody to begin them.</summary>
    static void Begin(bool isOpen, Action begin, Action open)
    {
        if (!isOpen) begin();
        open();
    }
}
