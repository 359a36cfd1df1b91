namespace Nimbrook;

public static partial class Features
{
    static readonly TimeSpan filmsAtHand = TimeSpan.FromMinutes(5);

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
                News = static () => Component_Vexa_FreeRewards.HasGiftWithoutFilm || ReturnerState.CanReceiveToday || HasLoginGift || Component_Vexa_FreeRewards.IsTeaWanted ? HudButton.Mark : 0,
                Take = static () =>
                {
                    while (HasLoginGift && LoginTrack.Current.TryTake()) { }         // after the first week's the month's
                    if (Component_Vexa_FreeRewards.IsTeaWanted) Component_Vexa_UIPanel_UnlimitedEnergy.AutoReceiveEnergy();
                    Component_Vexa_VideoReward.VideoRewardItems.FirstOrDefault(static slot => slot.IsFree)?.TryTakeFree();
                    for (int day = 1; day <= ReturnRewardData.Days.Count; day++) ReturnerState.TryReceive(day);
                },
            },
            new("FilmsAfterWork")
            {
                Tapped = static () => Component_Vexa_FreeRewards.Show(Component_Vexa_FreeRewards.VideoTab),
                Shows = static _ => Game.InHomeCampArea && LocalDB.GetVideoShopPushedState() && AdManager.CanShowAD() && HasWorkJustEnded,
            },
        ],
        Leaving = RemindOfLoginGift,
        Tools =
        [
            new("end the first week of gifts", static () => { while (LocalDB.loginReward7DayIdx < LocalDB.DaysOfFirstTrack) LocalDB.ClaimNormalLoginReward7Day(); }),
            new("nobody tires for ten seconds", static () => RewardItemSystem.EnableUnlimitedWorkSystem(TimeSpan.FromSeconds(10))),
        ],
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

    /// <summary>Work without rest, which a film brings back.</summary>
    static bool HasWorkJustEnded => TimeC.Cn.Now - LocalDB.LimitlessEnd is var since && since >= TimeSpan.Zero && since < filmsAtHand;

    static bool HasLoginGift => LoginTrack.IsOpen && LoginTrack.Current.HasGift;
}
