namespace Nimbrook;

public static partial class Features
{
    static Feature FreeGifts() => new()
    {
        GameReady = static () => { if (LocalDB.GetLoginDayCount() > 1 || !LocalDB.isNewDay) LocalDB.UpdateVideoShopPushedState(true); },    // a newcomer has enough to look at
        Buttons =
        [
            new("UI_VideoReward", HudRow.Left)
            {
                Order = 50, Icon = "icon_film", Tapped = static () => UIManager.Show(Consts.UIPanel_FreeRewards),
                Shows = static _ => Game.InHomeCampArea && LevelDataManager.GetLevel1Data() is { EverCompleted: true } && LocalDB.GetVideoShopPushedState(),
                News = static () => Component_Vexa_VideoReward.VideoFreeRewardCollectedToday && !ReturnerState.CanReceiveToday ? 0 : HudButton.Mark,
            },
        ],
    };
}
