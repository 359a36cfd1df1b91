namespace Nimbrook;

public static partial class Features
{
    static Feature Fog() => new()
    {
        Tables = [new("presents for new land", FogUnlockPackManager.Instance.InitConfig)],
        Records = [new("presents for new land", FogUnlockPackManager.Instance.InitRewardList)],
        Buttons =
        [
            new("Icon_FogUnlockPack", HudRow.Left)
            {
                Order = 30, Icon = "icon_gift", After = TutorStep.SD_MergeStep3, Tapped = FogUnlockPackManager.Show,
                Shows = static place => place.IsAHomeArea && FogUnlockPackManager.Instance.WantsButton,
                News = static () => FogUnlockPackManager.Instance.HasRewardsToReceive() ? HudButton.Mark : 0,
            },
        ],
        AutoPanels = [new(AutoPanelMoment.Home, 50, FogUnlockPackManager.Instance.RemindPlayer) { ForBeginners = true, IsFree = true }],
        Daily = [new(FogUnlockPackManager.RemindedKey)],
        PlaceReady = static () => Game.Instance.CheckToUnfogInHomeAreaOnEnterHome(),
        LeavePlace = static () => Game.Instance.ForgetPowerFlights(),
    };
}
