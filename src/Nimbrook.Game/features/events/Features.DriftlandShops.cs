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
                TitleNow = static () => "Wheel/Title",
                Tapped = static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_Event_LuckyWheel),
                Shows = static _ => EventArea.Here != null,
                News = static () => WheelHere.HasFreeSpin ? HudButton.Mark : AdManager.CanShowAD() && WheelHere is { SecondsUntilVideo: <= 0, VideosLeft: > 0 } ? HudButton.New : 0,
            },
            new("DiamondPackBtn", HudRow.Left)
            {
                Order = 35,
                IsForSale = true,
                Look = "Hud/ChestsButton",
                Tapped = static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_NewEvent_DiamondPack),
                Shows = static _ => EventArea.Here != null,
                News = static () => new GemChests(EventArea.Here ?? EventArea.Event) is { HasFree: true } or { HasClip: true } ? HudButton.New : 0,
            },
            new("EventClipsBtn", HudRow.Left)
            {
                Order = 30,
                IsForSale = true,
                Icon = "icon_film",
                Tapped = static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_VideoReward_Activity, UILayer.Popup),
                Shows = static _ => EventArea.Here != null && AdManager.CanShowAD(),
            },
            PackButton("PaidPack1Btn", 40, "Hud/LightPackButton", Consts.UIPanel_Event_PaidPack1, EventPacks.Points),
            PackButton("PaidPack2Btn", 41, "Hud/FestlingPackButton", Consts.UIPanel_Event_PaidPack2, EventPacks.Festlings),
            PackButton("PaidPack3Btn", 42, "Hud/ChoicePackButton", Consts.UIPanel_Event_PaidPack3, EventPacks.Choice),
            new("MergingBtn", HudRow.More)
            {
                Order = 60,
                Icon = "icon_merging",
                Tapped = static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_Setting_activity),
                Shows = static _ => EventArea.Here != null || Game.InALevelArea,
            },
        ],
        EventOver = static area =>
        {
            new LuckyWheel(area).Reset();
            new GemChests(area).Reset();
            EventPacks.Reset(area);
            Component_Vexa_VideoReward_Event.Reset(area);
            UIPanel_Setting_activity.ResetEventSetting();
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
            OpenedThere(Consts.UIPanel_Setting_activity),
        ],
    };

    static GalleryPanel OpenedThere(string panel) => new(panel.Split('/')[^1], () => OnDriftland(panel).Forget());

    static HudButton PackButton(string name, int order, string look, string panel, string kind) => new(name, HudRow.Left)
    {
        Order = order, IsForSale = true, Look = look, Tapped = () => UIManager.Instance.OpenUIPanel(panel), Shows = _ => EventArea.Here is { } area && !GameCfgC.IsBlockPayment() && EventPacks.IsOffered(area, kind),
        Ends = static () => EventArea.Here is { } area ? TimeC.Cn.FromUnixTime(area.End) : DateTime.MaxValue,
        News = () => EventArea.Here is { } area && EventPacks.Of(area, kind).Any(pack => EventPacks.CanTakeFree(area, pack)) ? HudButton.New : 0,
    };
}
