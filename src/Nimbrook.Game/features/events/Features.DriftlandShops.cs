namespace Nimbrook;

public static partial class Features
{
    static LuckyWheel WheelHere => new(EventArea.Here ?? EventArea.Event);

    /// <summary>What there is around the board of a driftland.</summary>
    static Feature DriftlandShops() => new()
    {
        Packs = static () => [new(Billing.FestivalVipBillingID), new(Billing.EventVipBillingID)],
        Tables = [new("fields of the lucky wheel", LuckyWheelData.Load)],
        Buttons =
        [
            new("LuckyWheelBtn", HudRow.Left)
            {
                Order = 10,
                Look = "Hud/WheelButton",
                TitleNow = static () => "Board/LuckyWheelBtn",
                Tapped = static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_Event_LuckyWheel),
                Shows = static _ => EventArea.Here != null,
                News = static () => WheelHere.HasFreeSpin ? HudButton.Mark : 0,
            },
            new("DiamondPackBtn", HudRow.Left)
            {
                Order = 35,
                Shelf = Shelf.Fair,
                IconNow = static () => TravellersHat.LookHere("paperchest_3"),
                TitleNow = static () => "DriftPacks/Chests",
                Task = static () => LanguageManager.GetText("DriftPacks/Chests/Do"),
                Tapped = static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_NewEvent_DiamondPack),
                Shows = static _ => EventArea.Here != null,
                News = static () => new GemChests(EventArea.Here ?? EventArea.Event).HasFree ? HudButton.New : 0,
            },
            new("EventClipsBtn", HudRow.Left)
            {
                Order = 30,
                Shelf = Shelf.Fair,
                Icon = "icon_film",
                TitleNow = static () => "DriftPacks/Clips",
                Task = static () => LanguageManager.GetText("DriftPacks/Clips/Do"),
                Tapped = static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_VideoReward_Activity, UILayer.Popup),
                Shows = static _ => EventArea.Here != null && AdManager.CanShowAD(),
            },
            PackCard("PaidPack1Btn", 40, "glint_6", "DriftPacks/Light", "DriftPacks/Light/Do", Consts.UIPanel_Event_PaidPack1, EventPacks.Points),
            PackCard("PaidPack2Btn", 41, "head_elf_lantern", "DriftPacks/Festlings", "DriftPacks/Festlings/Do", Consts.UIPanel_Event_PaidPack2, EventPacks.Festlings),
            PackCard("PaidPack3Btn", 42, "head_elf_bell", "DriftPacks/Choice", "DriftPacks/ChoiceHint", Consts.UIPanel_Event_PaidPack3, EventPacks.Choice),
        ],
        EventOver = static area =>
        {
            new LuckyWheel(area).Reset();
            new GemChests(area).Reset();
            EventPacks.Reset(area);
            Component_Vexa_VideoReward_Event.Reset(area);
            SaveData_Settings.ResetEventSetting();
        },
        Purchases = ElvesBookBillingManager.BillingIds.ToDictionary(static id => id, static _ => (Action<int, List<GoodsData>>)ElvesBookBillingManager.BuySucceedCallBack),
        DriftlandPacks = EventPacks.ForSale,
        GivesElsewhere = static (billingId, things) => EventPacks.Owns(billingId, things) ? EventPacks.Give : null,
        Gallery =
        [
            OpenedThere(Consts.UIPanel_Event_LuckyWheel),
            OpenedThere(Consts.UIPanel_NewEvent_DiamondPack),
            OpenedThere(Consts.UIPanel_Event_PaidPack1),
            OpenedThere(Consts.UIPanel_Event_PaidPack2),
            OpenedThere(Consts.UIPanel_Event_PaidPack3),
            OpenedThere(Consts.UIPanel_VideoReward_Activity),
        ],
    };

    static GalleryPanel OpenedThere(string panel) => new(panel.Split('/')[^1], () => OnDriftland(panel).Forget());

    static HudButton PackCard(string name, int order, string icon, string title, string words, string panel, string kind) => new(name, HudRow.Left)
    {
        Order = order, Shelf = Shelf.Fair, IconNow = () => TravellersHat.LookHere(icon), TitleNow = () => title, Task = () => LanguageManager.GetText(words), Tapped = () => UIManager.Instance.OpenUIPanel(panel), Shows = _ => EventArea.Here is { } area && !GameCfgC.IsBlockPayment() && EventPacks.IsOffered(area, kind),
        Ends = static () => EventArea.Here is { } area ? TimeC.Cn.FromUnixTime(area.End) : DateTime.MaxValue,
        News = () => EventArea.Here is { } area && EventPacks.Of(area, kind).Any(pack => EventPacks.CanTakeFree(area, pack)) ? HudButton.New : 0,
    };
}
