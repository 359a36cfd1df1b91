namespace Nimbrook;

public static partial class Features
{
    const int DaysOfGreeting = 3;                       // the camp itself says good morning; the board waits behind its button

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
                Shelf = Shelf.Today, Order = 50, Icon = "icon_gift", Tapped = static () => UIManager.Show(Consts.UIPanel_FreeRewards),
                Shows = static _ => Game.InHomeCampArea && LoginTrack.IsOpen,
                News = static () => Component_Vexa_VideoReward.VideoFreeRewardCollectedToday && !ReturnerState.CanReceiveToday && !HasLoginGift && !Component_Vexa_FreeRewards.CanPourTea ? 0 : HudButton.Mark,
                Take = static () =>
                {
                    while (HasLoginGift && LoginTrack.Current.TryTake()) { }         // after the first week's the month's
                    if (Component_Vexa_FreeRewards.CanPourTea) Component_Vexa_UIPanel_UnlimitedEnergy.AutoReceiveEnergy();
                    Component_Vexa_VideoReward.VideoRewardItems.FirstOrDefault(static slot => slot.IsFree)?.TryTakeFree();
                    for (int day = 1; day <= ReturnRewardData.Days.Count; day++) ReturnerState.TryReceive(day);
                },
            },
        ],
        Leaving = RemindOfLoginGift,
        EverySecond = OfferMoreTea,
        AutoPanels = [new(AutoPanelMoment.Home, 1, ShowFreeGifts) { ForBeginners = true, IsFree = true }],
        Tools = [new("end the first week of gifts", static () => { while (LocalDB.loginReward7DayIdx < LocalDB.DaysOfFirstTrack) LocalDB.ClaimNormalLoginReward7Day(); })],
        Gallery =
        [
            new("UIPanel_Reissue", static () => UIManager.Show(new UIPanelData_Reissue(1))),
            new("UIPanel_FreeRewards", static () => Component_Vexa_FreeRewards.Show(Component_Vexa_FreeRewards.LoginTab)),
        ],
    };

    /// <summary>Whoever leaves on his first day without his gift is told of it, once.</summary>
    static bool RemindOfLoginGift()
    {
        if (LocalDB.GetLoginRewardNotReceivedPushedState() || !LoginTrack.IsOpen || !LoginTrack.Week.HasGift && !LoginTrack.Week.HasFilm) return false;

        LocalDB.UpdateLoginRewardNotReceivedPushedState(true);
        UIManager.Instance.TryShowTipActionWithoutUI(false, static () => Component_Vexa_FreeRewards.Show(Component_Vexa_FreeRewards.LoginTab));
        return true;
    }

    static bool wasTireless;

    /// <summary>Nobody has tired for a while, and now they do again: there may be more among the gifts. Counts as the greeting of the day, and comes to no newcomer.</summary>
    static void OfferMoreTea()
    {
        bool isOver = wasTireless && Game.InHomeCampArea && !LocalDB.isELF_LimitlessWork;
        wasTireless = LocalDB.isELF_LimitlessWork;
        if (isOver && LocalDB.GetLoginDayCount() > 1 && AutoPanelC.Instance.CanShowToday(OpenTimesKey.UIPanelFreeRewards))
            AutoPanelC.Instance.SetAutoQueue(static () => Component_Vexa_FreeRewards.Show(Component_Vexa_FreeRewards.VideoTab), kind: OpenTimesKey.UIPanelFreeRewards);
    }

    static bool HasLoginGift => LoginTrack.IsOpen && LoginTrack.Current.HasGift;

    /// <summary>Once a day the board shows whoever comes home his gifts, when his camp has greeted him. Who plays already finds them himself.</summary>
    static void ShowFreeGifts()
    {
        if (LocalDB.GetLoginDayCount() > DaysOfGreeting && LoginTrack.IsOpen && (LoginTrack.Current.HasGift || Component_Vexa_FreeRewards.CanPourTea) && AutoPanelC.Instance.CanShowToday(OpenTimesKey.UIPanelFreeRewards))
            AutoPanelC.Instance.AfterGreeting(UIPanel_DailyTask.Show, OpenTimesKey.UIPanelFreeRewards);
    }
}
