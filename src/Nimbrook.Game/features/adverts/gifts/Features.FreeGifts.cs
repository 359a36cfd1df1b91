namespace Nimbrook;

public static partial class Features
{
    static Feature FreeGifts() => new()
    {
        GameReady = static () =>
        {
            if (LocalDB.IsFirstVisit) return;

            LocalDB.UpdateVideoShopPushedState(true);
            LocalDB.UpdateLoginRewardNotReceivedPushedState(true);
        },
        Buttons =
        [
            new("UI_VideoReward", HudRow.Left)
            {
                Order = 50, Icon = "icon_film", Tapped = static () => UIManager.Show(Consts.UIPanel_FreeRewards),
                Shows = static _ => Game.InHomeCampArea && KnowsGifts && (LocalDB.GetVideoShopPushedState() || LoginTrack.IsOpen || UI_ElvesLimitlessWork.IsValid),
                News = static () => Component_Vexa_VideoReward.VideoFreeRewardCollectedToday && !ReturnerState.CanReceiveToday && !HasLoginGift && !Component_Vexa_FreeRewards.CanPourTea ? 0 : HudButton.Mark,
            },
        ],
        AutoPanels = [new(AutoPanelMoment.Home, 1, ShowFreeGifts) { ForBeginners = true, IsFree = true }],
        Tools = [new("end the first week of gifts", static () => { while (LocalDB.loginReward7DayIdx < LocalDB.DaysOfFirstTrack) LocalDB.ClaimNormalLoginReward7Day(); })],
        Gallery = [new("UIPanel_Reissue", static () => UIManager.Show(new UIPanelData_Reissue(1)))],
    };

    /// <summary>Whoever leaves on his first day without his gift is told of it, once.</summary>
    internal static bool RemindOfLoginGift()
    {
        if (LocalDB.GetLoginRewardNotReceivedPushedState() || !LoginTrack.IsOpen || !LoginTrack.Week.HasGift && !LoginTrack.Week.HasFilm) return false;

        LocalDB.UpdateLoginRewardNotReceivedPushedState(true);
        UIManager.Instance.TryShowTipActionWithoutUI(false, static () => Component_Vexa_FreeRewards.Show(Component_Vexa_FreeRewards.LoginTab));
        return true;
    }

    /// <summary>On his first day a newcomer meets one new thing after the other.</summary>
    static bool KnowsGifts => LevelDataManager.Level1EverCompleted && (LocalDB.GetLoginDayCount() > 1 || !UI_TutorManager.Instance.GetTutorState(TutorStep.SD_Rewards));

    static bool HasLoginGift => LoginTrack.IsOpen && LoginTrack.Current.HasGift;

    /// <summary>Once a day, to whoever comes home, before anything else. Tea comes before all others.</summary>
    static void ShowFreeGifts()
    {
        if (!KnowsGifts || !AutoPanelC.Instance.CanShowToday(OpenTimesKey.UIPanelFreeRewards)) return;

        if (Component_Vexa_FreeRewards.CanPourTea)
            AutoPanelC.Instance.SetAutoQueue(static () =>
            {
                if (!Component_Vexa_FreeRewards.CanPourTea) return;

                Component_Vexa_UIPanel_UnlimitedEnergy.AutoReceiveEnergy();
                Component_Vexa_FreeRewards.Show(Component_Vexa_FreeRewards.EnergyTab);
            }, kind: HasLoginGift ? null : OpenTimesKey.UIPanelFreeRewards);       // the last of the two counts
        if (HasLoginGift) AutoPanelC.Instance.SetAutoQueue(static () => { if (HasLoginGift) Component_Vexa_FreeRewards.Show(Component_Vexa_FreeRewards.LoginTab); }, kind: OpenTimesKey.UIPanelFreeRewards);
    }
}
