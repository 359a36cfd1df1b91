namespace Nimbrook;

public static partial class Features
{
    static LuckyWheel WheelHere => new(EventArea.Here ?? EventArea.Event);

    /// <summary>What there is around the board of a driftland.</summary>
    static Feature DriftlandShops() => new()
    {
        Tables = [new("fields of the lucky wheel", LuckyWheelData.Load)],
        Buttons =
        [
            new("LuckyWheelBtn", HudRow.Left) { Order = 10, Look = "Hud/WheelButton", Tapped = static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_Event_LuckyWheel), Shows = static _ => EventArea.Here != null, News = static () => WheelHere.HasFreeSpin ? HudButton.Mark : AdManager.CanShowAD() && WheelHere.SecondsUntilVideo <= 0 ? WheelHere.VideosLeft : 0 },
            new("MergingBtn", HudRow.More) { Order = 60, Icon = "icon_merge_help", Tapped = static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_Setting_activity), Shows = static _ => EventArea.Here != null || Game.InALevelArea },
        ],
        EventOver = static area =>
        {
            new LuckyWheel(area).Reset();
            UIPanel_Setting_activity.ResetEventSetting();
        },
        Gallery = [new(Consts.UIPanel_Event_LuckyWheel, static () => OnDriftland(Consts.UIPanel_Event_LuckyWheel).Forget())],
    };
}
